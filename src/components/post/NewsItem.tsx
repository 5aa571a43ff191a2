import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { BadPost } from '@/components/post/BadPost';
import { ItemHeader } from '@/components/post/ItemHeader';
import { MediaWidget } from '@/components/post/MediaWidget';
import { PostFooter } from '@/components/post/PostFooter';
import { RepostItem } from '@/components/post/RepostItem';
import { SkillDesc } from '@/components/post/SkillDesc';
import { TeamDetails } from '@/components/post/TeamDetails';
import { TopicBox } from '@/components/post/TopicBox';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { MEDIA_TYPE } from '@/core/enums/content';
import { safeJSONParse } from '@/core/json';
import type { TimelineExtra, TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { isBdActTimeline } from '@/data/builds/isBdActTimeline';
import { usePush } from '@/hooks/usePush';
import { useRouteParams } from '@/hooks/useRouteParams';
import { contained } from '@/platform/containment';
import { useAppDispatch } from '@/store/hooks';
import { showModal, type ModalConfig } from '@/store/slices/modal';

export interface NewsItemProps {
  item: TimelineItem;
  /** Pinned by the editors. */
  isSetTop?: boolean;
  /** Truncates the text to six lines; otherwise it is shown in full, with the keyword in red. */
  tailShowText?: boolean;
  dividerShow?: boolean;
  /** Shows the counters and the post's actions button. */
  operateShow?: boolean;
  videoCoverShow?: boolean;
  keyword?: string;
  from?: 'newsHome' | 'newsDetail' | 'search' | 'topic' | 'myPublic' | 'specialTopic';
  /** A press on the card does nothing. */
  disablePress?: boolean;
  children?: ReactNode;
}

function NewsItemBase(props: NewsItemProps) {
  if (!props.item?.message_id) return <BadPost />;
  return (
    // Much of a post comes from its author's client: bad data must not crash the list.
    <ErrorBoundary fallback={<BadPost />} resetKey={props.item.message_id}>
      <Card {...props} />
    </ErrorBoundary>
  );
}

function Card({
  item,
  isSetTop,
  tailShowText = true,
  dividerShow = true,
  operateShow = true,
  videoCoverShow = true,
  keyword = '',
  from,
  disablePress,
  children,
}: NewsItemProps) {
  const push = usePush();
  const dispatch = useAppDispatch();
  const params = useRouteParams<'topicScreen'>();
  const { message_id: id, media_type, reply_to_timeline } = item;
  const extra = item.extra ? safeJSONParse<TimelineExtra | null>(item.extra) : null;
  const isContest = isBdActTimeline(item);

  const detail = { id, topicName: params.topicName ?? '' };
  const openModal = (config: ModalConfig) => dispatch(showModal(config));
  // Not a disabled button: everything in it would count as disabled, too.
  const Frame = disablePress ? View : Touchable;
  const press = !disablePress && { onPress: () => push('newsDetailScreen', detail) };

  return (
    <>
      <Frame testID="post" role="article" style={styles.card} {...press}>
        <View style={styles.block}>
          <ItemHeader
            item={item}
            isSetTop={isSetTop}
            tailShowText={tailShowText}
            keyword={keyword}
            canOpenAuthor={from !== 'myPublic'}
            onMore={
              operateShow
                ? () => openModal({ modalName: 'ShieldTimeline', payload: { timeline: item } })
                : undefined
            }
          />
        </View>
        {media_type !== MEDIA_TYPE.WORD && videoCoverShow && (
          <View style={[styles.margin, !isContest && styles.media]}>
            <MediaWidget item={item} />
          </View>
        )}
        {reply_to_timeline && <RepostItem item={reply_to_timeline} />}
        {isContest && <SkillDesc skillInfo={extra?.skillInfo} style={styles.block} />}
        {children}
        <TeamDetails actInfo={extra?.actInfo} author={item.user} />
        <TopicBox topics={item.topics} style={styles.topics} />
        <View style={styles.margin}>
          <PostFooter
            item={item}
            showRegion={from === 'newsDetail'}
            showCounters={operateShow}
            onRepost={() =>
              openModal({
                modalName: 'RepostNews',
                payload: { repostNews: item, repostNewsFrom: from },
              })
            }
            onComment={() => push('newsDetailScreen', { ...detail, showComment: true })}
          />
        </View>
      </Frame>
      {dividerShow && <Divider style={styles.margin} />}
    </>
  );
}

/** One community post, wherever posts are listed. */
export const NewsItem = memo(NewsItemBase);

const margin = styleConfig.$appPaddingX;

const styles = StyleSheet.create({
  card: { ...contained, paddingTop: ws(12), paddingBottom: ws(10) },
  margin: { marginHorizontal: margin },
  block: { marginHorizontal: margin, marginBottom: ws(10) },
  media: { marginBottom: ws(10.33) },
  topics: { marginHorizontal: margin, marginBottom: ws(1) },
});
