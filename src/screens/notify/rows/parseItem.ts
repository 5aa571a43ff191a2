import { BDIcon } from '@/components/icons/tabs';
import type { NotifyItem } from '@/core/records/notify';
import { NotifyType } from '@/data/notify/types';

import {
  asTarget,
  getCite,
  kindOf,
  MY_BUILD,
  readBuild,
  to,
  toPerson,
  type Destination,
  type ParsedItem,
} from './notification';

function parseRepost({ user, timeline }: NotifyItem): ParsedItem {
  const id = timeline?.message_id;
  return {
    user,
    actionDesc: '转发了我的动态',
    cite: getCite(timeline),
    Icon: kindOf(timeline).Icon,
    userLocation: toPerson(user),
    citeLocation: id ? to('newsDetailScreen', { id }) : { toast: '该动态已被删除' },
  };
}

function parseComment({ timeline, comment_response: comment }: NotifyItem): ParsedItem {
  const id = timeline?.message_id;
  const { detail, thread, noun, Icon } = kindOf(timeline);
  const target = { targetComment: asTarget(comment) };
  const common = {
    user: comment?.user,
    content: comment?.content,
    Icon,
    userLocation: toPerson(comment?.user),
  };

  if (!comment?.reply_to_comment_id) {
    const open = (more?: typeof target) => (noun && id ? to(detail, { id, ...more }) : undefined);
    return {
      ...common,
      actionDesc: noun ? `评论了我的${noun}` : '',
      cite: getCite(timeline),
      citeLocation: open(),
      quoteLocation: open(target),
    };
  }

  const replyedComment = timeline?.comments?.find(
    (one) => one?.comment_id === comment.reply_to_comment_id,
  );
  const openThread = (more?: typeof target): Destination => {
    if (!replyedComment) return { toast: '该评论已被删除' };
    if (!id) return undefined;
    return thread
      ? to(thread, { messageId: id, comment: replyedComment, ...more })
      : to(detail, { id, ...more });
  };
  return {
    ...common,
    actionDesc: '回复了我的评论',
    cite: replyedComment?.content || '该评论已删除',
    citeLocation: openThread(),
    quoteLocation: openThread(target),
  };
}

function parseLike(item: NotifyItem): ParsedItem {
  const { notify_type, timeline, comment_response: comment } = item;
  const id = timeline?.message_id;
  const { detail, noun, Icon } = kindOf(timeline);
  const user = (
    notify_type === NotifyType.like_message
      ? item.like_message_response
      : item.like_comment_response
  )?.user;
  const common = { user, Icon, userLocation: toPerson(user) };

  if (notify_type === NotifyType.like_comment) {
    return {
      ...common,
      actionDesc: '点赞了我的评论',
      cite: comment?.content ?? '',
      citeLocation: id ? to(detail, { id, targetComment: asTarget(comment) }) : undefined,
    };
  }
  return {
    ...common,
    actionDesc: noun ? `点赞了我的${noun}` : '',
    cite: getCite(timeline),
    citeLocation: noun && id ? to(detail, { id }) : undefined,
  };
}

const HEAT_ACTIONS: Record<number, string | undefined> = {
  [NotifyType.favourite_message]: '收藏了我的配装',
  [NotifyType.r58_save_action]: '保存了我的配装至游戏',
};

function parseBuildHeat({ notify_type, user, timeline }: NotifyItem): ParsedItem {
  const id = timeline?.message_id;
  return {
    user,
    name: user?.name || '匿名用户',
    actionDesc: HEAT_ACTIONS[notify_type] ?? '',
    cite: readBuild(timeline).title || MY_BUILD,
    Icon: BDIcon,
    userLocation: toPerson(user) ?? { toast: '该用户是匿名用户，无法查看其信息' },
    citeLocation: id ? to(kindOf(timeline).detail, { id }) : undefined,
  };
}

export type CitingGroup = 'comment' | 'like' | 'bd';

export function parseItem(group: CitingGroup, item: NotifyItem): ParsedItem {
  if (group === 'like') return parseLike(item);
  if (group === 'bd') return parseBuildHeat(item);
  return item.notify_type === NotifyType.reply_message ? parseRepost(item) : parseComment(item);
}
