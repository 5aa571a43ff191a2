import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

import type { MediaFile } from '@/core/mediaFile';
import { showToast } from '@/core/toast';
import type { MediaPicker } from '@/platform/mediaPicker.types';

const toMediaFile = (asset: ImagePickerAsset): MediaFile => ({
  uri: asset.uri,
  type: asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg'),
  fileName: asset.fileName,
  fileSize: asset.fileSize,
  width: asset.width,
  height: asset.height,
  duration: asset.duration ? asset.duration / 1000 : undefined,
});

const filesOf = ({ assets }: ImagePickerResult) => (assets ?? []).map(toMediaFile);

const openAlbum = async (options: ImagePickerOptions) =>
  filesOf(
    await launchImageLibraryAsync({
      // Other players' phones and the file service can't read every format of the newest cameras.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      ...options,
    }),
  );

export const mediaPicker: MediaPicker = {
  pickPictures: (limit) =>
    openAlbum({
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
    }),
  async takePicture() {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) {
      showToast('没有相机权限，请在系统设置中开启');
      return [];
    }
    return filesOf(await launchCameraAsync({ mediaTypes: 'images', cameraType: CameraType.back }));
  },
  pickVideo: () => openAlbum({ mediaTypes: 'videos' }),
};
