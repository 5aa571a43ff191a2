import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ImagePicker2 } from '@/components/form/ImagePicker2';
import { Touchable } from '@/components/Touchable';
import { MEDIA_TYPE } from '@/core/enums/content';
import { BUS_EVENT_PIC_DELETE } from '@/core/eventBus';
import type { UploadTicket } from '@/core/records/account';
import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { getFilepickerToken } from '@/core/uploadTicket';
import { useBusEvent } from '@/core/useBusEvent';
import { IMAGE_LIMIT } from '@/data/timeline/postLimits';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { SceneType } from '@/platform/permissions';
import { useAppSelector } from '@/store/hooks';
import {
  getCreateNewsInfo,
  getDraftId,
  getGallery,
  type GalleryEntry,
} from '@/store/slices/newsCreate';

import { addressOf } from './galleryEntry';
import { GalleryTile, tileSize } from './GalleryTile';
import { addFiles, ONE_KIND_ONLY, removeEntry, resumeUploads, uploadEntry } from './upload';
import { VideoTile } from './VideoTile';

export interface GalleryHandle {
  openPicker: () => void;
}

/** The pictures or the video of the post; what is picked is uploaded at once. */
export function ImageGallery({ ref }: { ref?: Ref<GalleryHandle> }) {
  const navigation = useRootNavigation();
  const { isGuest, loginPressIntercept } = useGuest();
  const draftId = useAppSelector(getDraftId);
  const gallery = useAppSelector(getGallery);
  const { newsType, medias } = useAppSelector(getCreateNewsInfo);
  const [isPicking, setIsPicking] = useState(false);
  const ticket = useRef<UploadTicket | null>(null);
  const isVideo = newsType === MEDIA_TYPE.VIDEO && gallery.length > 0;
  const room = IMAGE_LIMIT - gallery.length;

  const openPicker = () => {
    Keyboard.dismiss();
    if (isVideo) return showToast(`${ONE_KIND_ONLY}，请先删除视频`);
    if (room <= 0) return showToast(`最多只能选取${IMAGE_LIMIT}张照片`);
    setIsPicking(true);
  };

  useImperativeHandle(ref, () => ({
    openPicker() {
      openPicker();
      if (ticket.current) return;
      void getFilepickerToken().then((fetched) => {
        ticket.current = fetched;
      });
    },
  }));

  useBusEvent(BUS_EVENT_PIC_DELETE, ({ name }) => removeEntry(name));

  useEffect(() => {
    if (!isGuest) resumeUploads();
  }, [isGuest]);

  const show = (type: 'image' | 'video', pics: TimelineMedia[], defaultIndex: number) => {
    Keyboard.dismiss();
    const params = { type, canShare: false, canDelete: true, pics, defaultIndex };
    navigation.navigate('showPicsScreen', params);
  };

  const toolsOf = (entry: GalleryEntry) => ({
    // The ticket may be what failed: a new one is fetched.
    onRetry: () => loginPressIntercept(() => void uploadEntry(entry)),
    onReplace: () => {
      removeEntry(entry.name);
      setIsPicking(true);
    },
  });

  const shown = gallery.map((entry) => ({ ...entry, url: addressOf(entry) }));
  return (
    <View style={styles.row}>
      {isVideo ? (
        <VideoTile
          entry={gallery[0]}
          onPress={() => show('video', medias.length ? medias : shown, 0)}
          {...toolsOf(gallery[0])}
        />
      ) : (
        gallery.map((entry, index) => (
          <GalleryTile
            key={entry.name}
            entry={entry}
            onPress={() => show('image', shown, index)}
            {...toolsOf(entry)}
          />
        ))
      )}
      {!isVideo && room > 0 && (
        <Touchable accessibilityLabel="添加图片" onPress={openPicker} style={styles.add}>
          <DFastImage
            source={images['community/add-pic'].source}
            resizeMode="stretch"
            style={tileSize}
          />
        </Touchable>
      )}
      <ImagePicker2
        isShowActionSheet={isPicking}
        onClose={() => setIsPicking(false)}
        sceneType={SceneType.CREATE_NEWS}
        limit={room}
        isSupportVideo={gallery.length === 0}
        onPhoto={(files) =>
          addFiles(files, MEDIA_TYPE.PICTURE, { draftId, ticket: ticket.current })
        }
        onVideo={(files) => addFiles(files, MEDIA_TYPE.VIDEO, { draftId, ticket: ticket.current })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ws(6) },
  add: { marginBottom: ws(5) },
});
