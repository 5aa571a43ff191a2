import { SocialApi } from '../../../src/data/social/socialApi';
import { commentRecord } from '../../world/comments';
import { markNoticesRead, noticesOf, unreadNotices } from '../../world/notices';
import { socialUser } from '../../world/players';
import { timelineItem } from '../../world/posts';
import { NOTIFY, type Notice } from '../../world/types';
import type { Call, CommandTable } from '../call';

const ALL_TYPES = Object.values(NOTIFY) as number[];

/** The data of one row in the notification centre. */
function notifyItem(call: Call, notice: Notice) {
  const { world, aid } = call;
  const post = world.posts.get(notice.messageId ?? '');
  const target = world.comments.get(notice.targetCommentId ?? '');
  const comment = world.comments.get(notice.commentId ?? '');
  const user = socialUser(world, notice.fromAid, aid);
  const response = comment ?? (notice.type === NOTIFY.commentLike ? target : undefined);
  return {
    notify_id: notice.id,
    notify_type: notice.type,
    ts: notice.ts,
    user,
    timeline: post && {
      ...timelineItem(world, post, aid),
      comments: target ? [commentRecord(world, target, aid)] : [],
    },
    comment_response: response && {
      ...commentRecord(world, response, aid),
      ...(comment && { reply_to_comment_id: notice.targetCommentId ?? '' }),
    },
    like_message_response: notice.type === NOTIFY.like ? { user } : undefined,
    like_comment_response: notice.type === NOTIFY.commentLike ? { user } : undefined,
  };
}

function notices(call: Call, types: number[]) {
  const before = call.number('before_time');
  const { limit } = call;
  const all = noticesOf(call.world, call.aid, types, before);
  const page = all.slice(0, limit);
  // Fetching the newest ones marks them all as read.
  if (!before) markNoticesRead(call.world, call.aid, types);
  return {
    data: {
      notifies: page.map((notice) => notifyItem(call, notice)),
      next_ts: all.length > limit ? page[page.length - 1]!.ts : 0,
    },
  };
}

export const noticeCommands: CommandTable = {
  [SocialApi.GetNotify]: (call) => notices(call, ALL_TYPES),
  [SocialApi.GetNotifyState]: (call) => {
    const readAt = [...(call.world.noticesReadAt.get(call.aid)?.values() ?? [])];
    return {
      data: {
        news_map: unreadNotices(call.world, call.aid),
        last_read_ts: Math.max(0, ...readAt),
      },
    };
  },
  [SocialApi.DismissNotify]: (call) => {
    markNoticesRead(call.world, call.aid, ALL_TYPES);
    return { data: {} };
  },
  [SocialApi.GetNotifyV2]: (call) => notices(call, call.list<number>('notify_type_list')),
};
