import { memo } from 'react';

import { ContestPicture } from '@/components/post/ContestPicture';
import { PictureGrid } from '@/components/post/PictureGrid';
import { SinglePicture } from '@/components/post/SinglePicture';
import { VideoCover } from '@/components/post/VideoCover';
import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { isBdActTimeline } from '@/data/builds/isBdActTimeline';
import { useRootNavigation } from '@/hooks/useRootNavigation';

/** A post's pictures, or the cover of its video. */
export const MediaWidget = memo(
  function MediaWidget({ item }: { item: TimelineItem }) {
    const navigation = useRootNavigation();
    const { media_url: medias, media_type: type } = item;
    if (!medias?.length) return null;

    const isContest = isBdActTimeline(item);
    const show = (defaultIndex: number) =>
      navigation.navigate('showPicsScreen', { pics: medias, defaultIndex, canShare: true });

    return (
      <>
        {type === MEDIA_TYPE.VIDEO && <VideoCover media={medias[0]} />}
        {isContest && <ContestPicture media={medias[0]} onPress={() => show(0)} />}
        {type === MEDIA_TYPE.PICTURE && medias.length === 1 && !isContest && (
          <SinglePicture media={medias[0]} onPress={() => show(0)} />
        )}
        {type === MEDIA_TYPE.PICTURE && medias.length > 1 && (
          <PictureGrid medias={medias} onPress={show} />
        )}
      </>
    );
  },
  (before, after) => before.item.message_id === after.item.message_id,
);
