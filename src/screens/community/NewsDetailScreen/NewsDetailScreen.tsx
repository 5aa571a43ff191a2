import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CommentOperate } from '@/components/comments/CommentOperate';
import { CommentReply } from '@/components/comments/CommentReply';
import {
  CommentsSectionList,
  type CommentsSectionListHandle,
} from '@/components/comments/CommentsSectionList';
import { useCommentsListTab } from '@/components/comments/useCommentsListTab';
import { useOpenAtComments } from '@/components/comments/useOpenAtComments';
import { useReplyListTab } from '@/components/comments/useReplyListTab';
import { DetailVideo } from '@/components/DetailVideo/DetailVideo';
import { useVideo } from '@/components/DetailVideo/useVideo';
import { HeaderBar } from '@/components/header/HeaderBar';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { Empty } from '@/components/status/Empty';
import { Status } from '@/components/status/Status';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY, MEDIA_TYPE, SORT_TABS_INDEX } from '@/core/enums/content';
import { asTargetComment } from '@/data/comments/targetComment';
import { removeTopicStrInTimeline } from '@/data/timeline/format';
import { fetchViewedPost, useOpenPost } from '@/data/timeline/useOpenPost';
import { useRouteParams } from '@/hooks/useRouteParams';

import { DetailHeader } from './DetailHeader';
import { inviteShare } from './inviteShare';
import { ListType, TabBar } from './TabBar';
import { THeader } from './THeader';

export function NewsDetailScreen() {
  const { id: given, showComment, ...params } = useRouteParams<'newsDetailScreen'>();
  const id = String(given ?? '');
  const targetComment = asTargetComment(params.targetComment);
  const {
    post: detail,
    status,
    reload,
  } = useOpenPost(id, async () => {
    const post = await fetchViewedPost(id, CATEGORY.ARTICLE);
    return post && removeTopicStrInTimeline(post);
  });

  const [listType, setListType] = useState(ListType.COMMENTS);
  const [sortType, setSortType] = useState(SORT_TABS_INDEX.LASTEST);
  const comments = useCommentsListTab({ id, sortType, from: 'newDetail', targetComment });
  const reposts = useReplyListTab({ id }, 'newsDetailScreen');

  const scrollY = useSharedValue(0);
  const list = useRef<CommentsSectionListHandle>(null);
  const opening = useOpenAtComments({
    list,
    isAsked: !!showComment || !!targetComment,
    isLoaded: status !== 'loading' && !comments.commentState.isPending,
  });

  useEffect(() => list.current?.rewind(), [listType, sortType]);

  const [isInviting, setIsInviting] = useState(false);
  const { videoHeight } = useVideo();
  const video = detail?.media_type === MEDIA_TYPE.VIDEO ? detail.media_url?.[0] : undefined;

  const retry = () => {
    reload();
    // A removed post has usually lost its comments too.
    if (comments.commentState.isError) void comments.commentState.refresh();
  };

  if (!detail && status === 'missing') {
    return (
      <View style={styles.screen}>
        <HeaderBar />
        <Status type="empty" description="动态不存在或已被删除" />
      </View>
    );
  }

  const frame = {
    ref: list,
    scrollY,
    ...opening,
    header: <THeader detail={detail} status={status} onRetry={retry} />,
    sectionHeader: (
      <TabBar
        detail={detail}
        listType={listType}
        onChangeListType={setListType}
        sortType={sortType}
        onChangeSortType={setSortType}
      />
    ),
  };

  return (
    <View style={styles.screen}>
      <DetailHeader detail={detail} scrollY={scrollY} onInvite={() => setIsInviting(true)} />
      {!!video?.url && <DetailVideo videoUri={video.url} poster={video.extra?.videoCover} />}
      <View style={[flex1, !!video?.url && { marginTop: videoHeight }]}>
        {!id && <Empty description="文章不存在" />}
        {!!id &&
          (listType === ListType.COMMENTS ? (
            <CommentsSectionList {...frame} {...comments} sections={comments.commentSections} />
          ) : (
            <CommentsSectionList {...frame} {...reposts} sections={reposts.relySections} />
          ))}
      </View>
      <CommentReply
        id={id}
        detail={detail}
        onScrollToComment={() => list.current?.scrollToComments()}
      />
      <CommentOperate from="newDetail" />
      {detail && (
        <LinkShareModal
          isOpen={isInviting}
          onClose={() => setIsInviting(false)}
          shareConfig={inviteShare(detail)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
