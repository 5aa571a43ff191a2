import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommentItem } from '@/components/comments/CommentItem';
import { MainComment } from '@/components/comments/MainComment';
import { useComments } from '@/components/comments/useComments';
import { useShowNewest } from '@/components/comments/useShowNewest';
import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { List, type ListHandle } from '@/components/list/List';
import { RetryButton } from '@/components/status/RetryButton';
import { Status } from '@/components/status/Status';
import { flex1 } from '@/components/theme/atoms';
import type { CommentFrom } from '@/core/records/social';
import type { ThreadRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { asTargetComment, useTargetComment } from '@/data/comments/targetComment';
import { useRouteParams } from '@/hooks/useRouteParams';
import { dismissOnDrag } from '@/platform/dismissOnDrag';

/** One comment with all its replies. */
export function BaseComments({ from }: { from: CommentFrom }) {
  const { comment, messageId, targetComment } = useRouteParams<ThreadRouteName>();
  const { commentState, commentsList, newestId, renderFooter, onEndReached } = useComments({
    id: messageId,
    commentId: comment.comment_id,
    targetComment: useTargetComment(asTargetComment(targetComment)),
  });
  const { isPending, isRefetching, isFetchingNextPage, refresh } = commentState;
  // The footer reports a failed next page.
  const isError = commentState.isError && !commentState.isFetchNextPageError;
  const list = useRef<ListHandle>(null);
  useShowNewest(newestId, () => list.current?.scrollToTop());
  const isEmpty = !isPending && !isError && commentsList.length === 0;

  return (
    <View style={flex1}>
      <HeaderBar title="评论详情" />
      <List
        ref={list}
        data={commentsList}
        keyExtractor={({ comment_id }) => comment_id}
        renderItem={({ item, index }) => (
          <>
            {index > 0 && <Divider />}
            <CommentItem
              item={item}
              index={index}
              from={from}
              threadId={comment.comment_id}
              showReplyList={false}
              toUser
            />
          </>
        )}
        ListHeaderComponent={
          <>
            <MainComment from={from} />
            <Divider type="solid" height={ws(6)} />
            {isPending && <Block type="loading" description="加载中..." />}
            {isError && (
              <Block
                type="error"
                description="出错了..."
                operate={<RetryButton onPress={refresh} />}
              />
            )}
            {isEmpty && <Block type="empty" description="暂无数据..." />}
          </>
        }
        ListFooterComponent={renderFooter()}
        onEndReached={onEndReached}
        refreshing={isRefetching && !isFetchingNextPage}
        onRefresh={() => void refresh()}
        {...dismissOnDrag}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

function Block(props: ComponentProps<typeof Status>) {
  return (
    <View style={styles.block}>
      <Status {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { height: ws(250) } });
