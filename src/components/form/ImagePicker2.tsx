import type { StyleProp, ViewStyle } from 'react-native';

import { CancelButton } from '@/components/overlay/CancelButton';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { DList } from '@/components/overlay/DList';
import { asActiveAccount } from '@/core/activeLogin';
import { myDressRoutesKey } from '@/core/defaults';
import { log } from '@/core/log';
import type { MediaFile } from '@/core/mediaFile';
import { getBottomNavbarHeight, ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { mediaPicker } from '@/platform/mediaPicker';
import { DeviceType, dPermissionAndroidRequest, type SceneType } from '@/platform/permissions';
import { isAndroid } from '@/platform/platformName';

interface ImagePicker2Props {
  isShowActionSheet?: boolean;
  /** Called on every dismissal, and before a choice runs. */
  onClose: () => void;
  sceneType?: SceneType;
  /** The maximum number of pictures per pick. */
  limit?: number;
  isSupportVideo?: boolean;
  isShowHeaderFrameEdit?: boolean;
  /** Both get an empty list when nothing was chosen. */
  onPhoto?: (pictures: MediaFile[]) => void;
  onVideo?: (videos: MediaFile[]) => void;
  style?: StyleProp<ViewStyle>;
}

async function pickWithPermission(
  pick: () => Promise<MediaFile[]>,
  device: DeviceType,
  scene?: SceneType,
) {
  try {
    const asks = isAndroid && !!scene;
    if (asks && !(await dPermissionAndroidRequest(scene, device))) return [];
    return await asActiveAccount(pick);
  } catch (error) {
    log.error('catch error:', error);
    return [];
  }
}

/** Lets the player choose pictures or a video of their own. */
export function ImagePicker2({
  isShowActionSheet = false,
  onClose,
  sceneType,
  limit = 1,
  isSupportVideo = false,
  isShowHeaderFrameEdit = false,
  onPhoto,
  onVideo,
  style,
}: ImagePicker2Props) {
  const navigation = useRootNavigation();

  const choose = async (
    device: DeviceType,
    pick: () => Promise<MediaFile[]>,
    onPick?: (files: MediaFile[]) => void,
  ) => {
    onClose();
    onPick?.(await pickWithPermission(pick, device, sceneType));
  };

  const choices = [
    {
      name: '从手机相册选择',
      run: () => choose(DeviceType.PHOTO, () => mediaPicker.pickPictures(limit), onPhoto),
    },
    {
      name: '拍照',
      run: () => choose(DeviceType.CAMERA, mediaPicker.takePicture, onPhoto),
    },
    isShowHeaderFrameEdit && {
      name: '设置头像挂件',
      run: () => {
        onClose();
        navigation.navigate('myDressScreen', { tab: myDressRoutesKey.header });
      },
    },
    isSupportVideo && {
      name: '选择视频',
      run: () => choose(DeviceType.VIDEO, mediaPicker.pickVideo, onVideo),
    },
  ].filter((choice) => !!choice);

  return (
    <DActionsheet
      type="l"
      isOpen={isShowActionSheet}
      onClose={onClose}
      hideDragIndicator
      style={[{ marginBottom: getBottomNavbarHeight() }, style]}
      contentChildren={
        <>
          <DList>
            {choices.map(({ name, run }) => (
              <DList.Item key={name} _press={{ onPress: () => void run() }}>
                {name}
              </DList.Item>
            ))}
          </DList>
          <CancelButton onPress={onClose} style={{ marginTop: ws(16) }} />
        </>
      }
    />
  );
}
