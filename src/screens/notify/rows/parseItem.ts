import { BDIcon } from '@/components/icons/tabs';
import { CATEGORY } from '@/core/enums/content';
import type { NotifyItem } from '@/core/records/notify';
import type { DetailRouteName, ThreadRouteName } from '@/core/routeParams';
import { NotifyType } from '@/data/notify/types';

import {
  asTarget,
  getCategoryIcon,
  getCite,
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
    Icon: getCategoryIcon(timeline),
    userLocation: toPerson(user),
    citeLocation: id ? to('newsDetailScreen', { id }) : { toast: '该动态已被删除' },
  };
}

const COMMENTED: Record<string, { actionDesc: string; screen: DetailRouteName } | undefined> = {
  [CATEGORY.NEWS]: { actionDesc: '评论了我的动态', screen: 'newsDetailScreen' },
  [CATEGORY.BD]: { actionDesc: '评论了我的配装', screen: 'bdDetailScreen' },
};

/** A thread links to its post, so it must be of the post's kind. Any other category opens a build's. */
const THREAD_SCREENS: Record<string, ThreadRouteName | undefined> = {
  [CATEGORY.NEWS]: 'newsCommentsScreen',
  [CATEGORY.GAMESPECIAL]: 'newsCommentsScreen',
  [CATEGORY.ARTICLE]: 'articleCommentDetailScreen',
};

function parseComment({ timeline, comment_response: comment }: NotifyItem): ParsedItem {
  const id = timeline?.message_id;
  const target = { targetComment: asTarget(comment) };
  const common = {
    user: comment?.user,
    content: comment?.content,
    Icon: getCategoryIcon(timeline),
    userLocation: toPerson(comment?.user),
  };

  if (!comment?.reply_to_comment_id) {
    const kind = COMMENTED[timeline?.category ?? ''];
    const open = (more?: typeof target) =>
      kind && id ? to(kind.screen, { id, ...more }) : undefined;
    return {
      ...common,
      actionDesc: kind?.actionDesc ?? '',
      cite: getCite(timeline),
      citeLocation: open(),
      quoteLocation: open(target),
    };
  }

  const replyedComment = timeline?.comments?.find(
    (one) => one?.comment_id === comment.reply_to_comment_id,
  );
  const screen = THREAD_SCREENS[timeline?.category ?? ''] ?? 'bdCommentsScreen';
  const openThread = (more?: typeof target): Destination => {
    if (!replyedComment) return { toast: '该评论已被删除' };
    return id ? to(screen, { messageId: id, comment: replyedComment, ...more }) : undefined;
  };
  return {
    ...common,
    actionDesc: '回复了我的评论',
    cite: replyedComment?.content || '该评论已删除',
    citeLocation: openThread(),
    quoteLocation: openThread(target),
  };
}

/** A liked comment of any other category opens the build detail. */
const LIKED_COMMENT_SCREENS: Record<string, DetailRouteName | undefined> = {
  [CATEGORY.NEWS]: 'newsDetailScreen',
  [CATEGORY.GAMESPECIAL]: 'newsDetailScreen',
  [CATEGORY.ARTICLE]: 'articleDetailScreen',
};

function parseLike(item: NotifyItem): ParsedItem {
  const { notify_type, timeline, comment_response: comment } = item;
  const { message_id: id, category = '' } = timeline ?? {};
  const user = (
    notify_type === NotifyType.like_message
      ? item.like_message_response
      : item.like_comment_response
  )?.user;
  const row = (actionDesc: string, cite: string, destination?: Destination): ParsedItem => ({
    user,
    actionDesc,
    cite,
    Icon: getCategoryIcon(timeline),
    userLocation: toPerson(user),
    citeLocation: destination,
  });
  const open = (screen: DetailRouteName, more?: object) =>
    id ? to(screen, { id, ...more }) : undefined;

  if (notify_type === NotifyType.like_comment) {
    const screen = LIKED_COMMENT_SCREENS[category] ?? 'bdDetailScreen';
    const destination = open(screen, { targetComment: asTarget(comment) });
    return row('点赞了我的评论', comment?.content ?? '', destination);
  }
  const cite = getCite(timeline);
  if (category === CATEGORY.NEWS) return row('点赞了我的动态', cite, open('newsDetailScreen'));
  if (category !== CATEGORY.BD) return row('', cite);
  return row('点赞了我的配装', cite, open('bdDetailScreen', { showComment: false }));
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
    citeLocation: id ? to('bdDetailScreen', { id, showComment: false }) : undefined,
  };
}

export type CitingGroup = 'comment' | 'like' | 'bd';

export function parseItem(group: CitingGroup, item: NotifyItem): ParsedItem {
  if (group === 'like') return parseLike(item);
  if (group === 'bd') return parseBuildHeat(item);
  return item.notify_type === NotifyType.reply_message ? parseRepost(item) : parseComment(item);
}
