import { act, waitFor } from '@testing-library/react-native';

import { SORT_TABS_INDEX } from '@/core/enums/content';
import { queryClient } from '@/core/queries';
import type { CommentRecord, TimelineItem } from '@/core/records/social';
import { operateComment } from '@/data/comments/operateComment';
import { commentsPatchers } from '@/data/comments/patch';
import { SocialApi } from '@/data/social/socialApi';
import { postKey } from '@/data/timeline/patch';
import { fakeServer } from '@/testing/fakeServer';
import { makeComment, makePost } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { useCommentsListTab } from './useCommentsListTab';

const replyOf = (comment_id: string) =>
  makeComment({ comment_id, reply_to_comment_id: 'head', page: 0 });
const head = makeComment({ comment_id: 'head', reply_count: 4, reply_comments: [replyOf('old')] });
const notified = { ...head, isTarget: true };

test.each([
  ['a listed comment', [head], undefined],
  ['a notified comment that is listed too', [head], notified],
  ['a comment that was notified earlier', [head], { ...notified, reply_count: 9 }],
  ['a notified comment from a later page', [makeComment()], notified],
])('the preview of %s follows its replies', async (_case, comments, targetComment) => {
  fakeServer(
    {},
    {
      [SocialApi.GetComment]: { data: { comments } },
      [SocialApi.DeleteComment]: (asked) => ({ data: asked }),
    },
  );
  queryClient.setQueryData(postKey('post-1'), makePost({ comment_count: 9 }));
  const sortType = SORT_TABS_INDEX.LASTEST;
  const { result } = renderAppHook(() =>
    useCommentsListTab({ id: 'post-1', sortType, from: 'newDetail', targetComment }),
  );
  const preview = () => {
    const { reply_count, reply_comments } = result.current.commentSections[0]
      .data[0] as CommentRecord;
    return `${reply_count}: ${reply_comments?.map(({ comment_id }) => comment_id)}`;
  };
  await waitFor(() => expect(result.current.commentState.isSuccess).toBe(true));

  const inThread = operateComment({ defaultComment: head, onRemoved() {} });
  await act(() => inThread.remove(replyOf('old')));
  await waitFor(() => expect(preview()).toBe('3: '));
  expect(queryClient.getQueryData<TimelineItem>(postKey('post-1'))?.comment_count).toBe(8);

  act(() => commentsPatchers().onAdd(replyOf('here')));
  act(() => commentsPatchers('head').onAddComment(replyOf('thread')));
  await waitFor(() => expect(preview()).toBe('5: thread,here'));
});
