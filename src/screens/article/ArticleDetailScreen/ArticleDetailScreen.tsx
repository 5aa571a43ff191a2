import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CommentOperate } from '@/components/comments/CommentOperate';
import { ArticleCommentReply } from '@/components/comments/CommentReply';
import {
  CommentsSectionList,
  type CommentsSectionListHandle,
} from '@/components/comments/CommentsSectionList';
import { useCommentsListTab } from '@/components/comments/useCommentsListTab';
import { Divider } from '@/components/decor/Divider';
import { DetailVideo } from '@/components/DetailVideo/DetailVideo';
import { useVideo } from '@/components/DetailVideo/useVideo';
import { HeaderBar } from '@/components/header/HeaderBar';
import { LoadFailed } from '@/components/status/LoadFailed';
import { Status } from '@/components/status/Status';
import { styleConfig } from '@/components/theme/styleConfig';
import { MEDIA_TYPE, SORT_TABS_INDEX } from '@/core/enums/content';
import { ws } from '@/core/scale';
import { useArticleDetail } from '@/data/articles/useArticleDetail';
import { asTargetComment } from '@/data/comments/targetComment';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

import { ArticleContent } from './ArticleContent';
import { DetailHeader } from './DetailHeader';
import { TabBar } from './TabBar';

const line = <Divider type="solid" height={ws(6)} backgroundColor={styleConfig.background.$dark} />;

/** An article with its comments. Junior mode leaves out everything social. */
export function ArticleDetailScreen() {
  const params = useRouteParams<'articleDetailScreen'>();
  const id = String(params.id ?? '');
  const { article, status, reload } = useArticleDetail(id, params.needReview === true);
  const isJunior = useAppSelector(getJuniorProtectEnabled);

  const [sortType, setSortType] = useState(SORT_TABS_INDEX.LASTEST);
  const comments = useCommentsListTab({
    id: isJunior ? '' : id,
    sortType,
    from: 'articleDetail',
    targetComment: asTargetComment(params.targetComment),
  });

  const scrollY = useSharedValue(0);
  const list = useRef<CommentsSectionListHandle>(null);
  useEffect(() => list.current?.rewind(), [sortType]);
  const { videoHeight } = useVideo();

  const retry = () => {
    reload();
    // What took the article away has mostly taken its comments, too.
    if (comments.commentState.isError) void comments.commentState.refresh();
  };

  if (!article) {
    return (
      <View style={styles.screen}>
        <HeaderBar />
        {status === 'failed' && <LoadFailed onRetry={retry} />}
        {status === 'missing' && <Status type="empty" description="文章不存在" />}
        {status === 'loading' && <Status type="loading" description="加载中..." />}
      </View>
    );
  }

  const isVideo = article.media_type === MEDIA_TYPE.VIDEO;
  const video = isVideo ? article.media_url?.[0] : undefined;
  return (
    <View style={styles.screen}>
      <DetailHeader article={article} scrollY={scrollY} />
      {!!video?.url && <DetailVideo videoUri={video.url} poster={video.extra?.videoCover} />}
      <CommentsSectionList
        {...comments}
        ref={list}
        scrollY={scrollY}
        style={!!video?.url && { marginTop: videoHeight }}
        header={
          <>
            {line}
            <ArticleContent article={article} isVideo={isVideo} />
            {!isJunior && line}
          </>
        }
        sectionHeader={
          <>
            {!isJunior && (
              <TabBar count={article.comment_count} sortType={sortType} onSort={setSortType} />
            )}
          </>
        }
        sections={isJunior ? [] : comments.commentSections}
      />
      {!isJunior && (
        <>
          <ArticleCommentReply
            id={id}
            detail={article}
            onScrollToComment={() => list.current?.scrollToComments()}
          />
          <CommentOperate from="articleDetail" />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
