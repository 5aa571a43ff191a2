import type { ComponentType } from 'react';

import type { IconProps } from '@/components/icons/Icon';
import { BDIcon, TorchIcon } from '@/components/icons/tabs';
import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import { safeJSONParse } from '@/core/json';
import type { CommentRecord, SocialUser, TimelineExtra, TimelineItem } from '@/core/records/social';
import type { RouteArgs } from '@/core/routeParams';
import { formatContentInfo } from '@/data/builds/content';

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

export function getCategoryIcon(post?: TimelineItem) {
  if (post?.category === CATEGORY.NEWS) return TorchIcon;
  return post?.category === CATEGORY.BD ? BDIcon : undefined;
}

export function readBuild(post?: TimelineItem) {
  const extra = post?.extra ? safeJSONParse<TimelineExtra | null>(post.extra) : null;
  return formatContentInfo(extra?.contentInfo);
}

export function getCite(post?: TimelineItem): string {
  if (post?.content) {
    return post.category === CATEGORY.BD ? readBuild(post).content || MY_BUILD : post.content;
  }
  if (post?.media_type === MEDIA_TYPE.PICTURE) return '[我的图片动态]';
  return post?.media_type === MEDIA_TYPE.VIDEO ? '[我的视频动态]' : '';
}
