import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ImagePicker2 } from '@/components/form/ImagePicker2';
import { frameLine } from '@/components/post/frameLine';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { fileOf } from '@/core/mediaFile';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { SceneType } from '@/platform/permissions';
import { useAppSelector } from '@/store/hooks';
import { getBdDraftId, getCreatedBdInfo, getUploadingCount } from '@/store/slices/bd';

import { getRoom, uploadPictures } from './uploadPictures';

/** The pictures of the draft; what is picked is uploaded at once. */
export function ImageGallery() {
  const navigation = useRootNavigation();
  const { medias } = useAppSelector(getCreatedBdInfo);
  const draftId = useAppSelector(getBdDraftId);
  const isUploading = useAppSelector(getUploadingCount) > 0;
  const room = useAppSelector(getRoom);
  const [isPicking, setIsPicking] = useState(false);

  const show = (defaultIndex: number) => {
    Keyboard.dismiss();
    const params = { canShare: false, canDelete: true, pics: medias, defaultIndex };
    navigation.navigate('showPicsScreen', { ...params, type: 'image' });
  };

  return (
    <View style={styles.row}>
      {medias.map((media, index) => (
        <Touchable
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={fileOf(media)?.fileName || '查看图片'}
          onPress={() => show(index)}
        >
          <DFastImage
            source={{ uri: fileOf(media)?.uri || media.url }}
            resizeMode="cover"
            style={[styles.tile, frameLine]}
          />
        </Touchable>
      ))}
      {isUploading && (
        <View accessibilityRole="progressbar" style={[styles.tile, styles.uploading, frameLine]}>
          <Text.Secondary size={11}>上传中...</Text.Secondary>
        </View>
      )}
      {room > 0 && (
        <Touchable accessibilityLabel="添加图片" onPress={() => setIsPicking(true)}>
          <DFastImage
            source={images['community/add-pic'].source}
            resizeMode="stretch"
            style={styles.tile}
          />
        </Touchable>
      )}
      <ImagePicker2
        isShowActionSheet={isPicking}
        onClose={() => setIsPicking(false)}
        sceneType={SceneType.CREATE_BD}
        limit={room}
        onPhoto={(files) => void uploadPictures(files, draftId)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Five tiles fill a row.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: ws(8), marginTop: ws(12) },
  tile: { width: ws(60), height: ws(60) },
  uploading: { alignItems: 'center', justifyContent: 'center' },
});
