import type { ComponentType } from 'react';

import type { IconProps } from '@/components/icons/Icon';
import { BDIcon, TorchIcon } from '@/components/icons/tabs';
import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import type { CommentRecord, SocialUser, TimelineItem } from '@/core/records/social';
import type { DetailRouteName, RouteArgs, ThreadRouteName } from '@/core/routeParams';
import { formatContentInfo, isSecretSkillSet, readExtra } from '@/data/builds/content';

/** Where a press leads: to a screen, to a toast that says why not, or nowhere. */
export type Destination = { route: RouteArgs } | { toast: string } | undefined;

/** A comment, like, favourite or save, as its row shows it. */
export interface ParsedItem {
  user?: SocialUser;
  /** Shown in place of the user's name. */
  name?: string;
  actionDesc: string;
  /** The quoted comment. */
  content?: string;
  /** What of the player's own the notification is about. */
  cite: string;
  Icon?: ComponentType<IconProps>;
  userLocation: Destination;
  citeLocation: Destination;
  quoteLocation?: Destination;
}

export const MY_BUILD = '[我的配装]';

export const to = (...route: RouteArgs): Destination => ({ route });

export const toPerson = (user?: SocialUser) =>
  user?.aid ? to('personCenterScreen', { appuid: user.aid }) : undefined;

export const asTarget = (comment?: CommentRecord) => comment && { ...comment, isTarget: true };

interface PostKind {
  detail: DetailRouteName;
  /** Shows a comment with its replies; without it a reply opens the post. */
  thread?: ThreadRouteName;
  /** What a player calls their own; the others have no notifications about the post itself. */
  noun?: string;
  Icon?: ComponentType<IconProps>;
}

const NEWS: PostKind = { detail: 'newsDetailScreen', thread: 'newsCommentsScreen' };
const BUILD: PostKind = { detail: 'bdDetailScreen', thread: 'bdCommentsScreen' };
const SECRET_SKILL_SET: PostKind = { detail: 'mijiDetailScreen' };

const KINDS: Record<string, PostKind | undefined> = {
  [CATEGORY.NEWS]: { ...NEWS, noun: '动态', Icon: TorchIcon },
  [CATEGORY.GAMESPECIAL]: NEWS,
  [CATEGORY.ARTICLE]: { detail: 'articleDetailScreen', thread: 'articleCommentDetailScreen' },
  [CATEGORY.BD]: { ...BUILD, noun: '配装', Icon: BDIcon },
};

/** The screens of a post, and how it is named. Ranked builds and secret-skill sets share a category. */
export function kindOf(post?: TimelineItem): PostKind {
  if (post && isSecretSkillSet(post)) return SECRET_SKILL_SET;
  return KINDS[post?.category ?? ''] ?? BUILD;
}

export const readBuild = (post?: TimelineItem) =>
  formatContentInfo(post && readExtra(post).contentInfo);

export function getCite(post?: TimelineItem): string {
  if (post?.content) {
    return post.category === CATEGORY.BD ? readBuild(post).content || MY_BUILD : post.content;
  }
  if (post?.media_type === MEDIA_TYPE.PICTURE) return '[我的图片动态]';
  return post?.media_type === MEDIA_TYPE.VIDEO ? '[我的视频动态]' : '';
}
