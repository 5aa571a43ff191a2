import { useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CommentOperate } from '@/components/comments/CommentOperate';
import {
  CommentsSectionList,
  type CommentsSectionListHandle,
} from '@/components/comments/CommentsSectionList';
import { useCommentsListTab } from '@/components/comments/useCommentsListTab';
import { useOpenAtComments } from '@/components/comments/useOpenAtComments';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ListFailed } from '@/components/list/ListFailed';
import { Empty } from '@/components/status/Empty';
import { Loading } from '@/components/status/Loading';
import { Status } from '@/components/status/Status';
import { SectionTab } from '@/components/TabView/SectionTab';
import { styleConfig } from '@/components/theme/styleConfig';
import { SORT_TABS_INDEX } from '@/core/enums/content';
import type { CommentRecord } from '@/core/records/social';
import { ws } from '@/core/scale';
import type { SavableKind } from '@/data/builds/saveToGame';
import { counterOf } from '@/data/timeline/format';
import type { useOpenPost } from '@/data/timeline/useOpenPost';

import { PostFooterBar } from './PostFooterBar';

interface PostPageProps {
  kind: SavableKind;
  id: string;
  held: ReturnType<typeof useOpenPost>;
  title: string;
  headerRight: ReactNode;
  /** The post, once it has loaded. */
  content: ReactElement | null;
  favoriteNum: number;
  onSave: () => void;
  showComment?: boolean;
  targetComment?: CommentRecord;
  /** The content may still change its height, so it is too early to scroll past it. */
  isContentLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const BusyIcon = () => <Loading size={ws(48)} />;

/** A build or a secret-skill set over its comments. */
export function PostPage({
  kind,
  id,
  held: { post, status, reload },
  title,
  headerRight,
  content,
  favoriteNum,
  onSave,
  showComment,
  targetComment,
  isContentLoading,
  style,
}: PostPageProps) {
  const [sortType, setSortType] = useState(SORT_TABS_INDEX.LASTEST);
  const comments = useCommentsListTab({ id, sortType, from: kind, targetComment });
  const scrollY = useSharedValue(0);
  const list = useRef<CommentsSectionListHandle>(null);
  const opening = useOpenAtComments({
    list,
    isAsked: !!showComment || !!targetComment,
    isLoaded: status !== 'loading' && !isContentLoading && !comments.commentState.isPending,
  });
  useEffect(() => list.current?.rewind(), [sortType]);

  const retry = () => {
    reload();
    if (comments.commentState.isError) void comments.commentState.refresh();
  };

  if (!id || (!post && status === 'missing')) {
    return (
      <View style={styles.screen}>
        <HeaderBar title={title} />
        <Status type="empty" description="动态不存在或已被删除" />
      </View>
    );
  }

  const placeholder =
    status === 'failed' ? (
      <ListFailed description="获取动态详情失败" onRetry={retry} />
    ) : (
      <Empty Icon={BusyIcon} />
    );

  return (
    <View style={[styles.screen, style]}>
      <HeaderBar title={title} right={headerRight} wrapperStyle={styles.header} />
      <CommentsSectionList
        ref={list}
        scrollY={scrollY}
        {...opening}
        {...comments}
        sections={comments.commentSections}
        header={content ?? placeholder}
        sectionHeader={
          <SectionTab
            leftTitle={`全部评论 ${counterOf(post, 'comment_count')}`}
            onTabPress={setSortType}
            style={styles.tab}
          />
        }
      />
      <PostFooterBar
        id={id}
        post={post}
        favoriteNum={favoriteNum}
        onSave={onSave}
        onScrollToComment={() => list.current?.scrollToComments()}
      />
      <CommentOperate from={kind} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  // Hides the seam where comments would show above the pinned tabs.
  header: { marginBottom: -1 },
  tab: { borderBottomWidth: ws(0.33), borderBottomColor: styleConfig.border.$thinColor },
});
