import type { TimelineExtra, TimelineItem, TimelineMedia } from '../../src/core/records/social';
import { indexed } from './indexed';
import { newId } from './newId';
import { addNotice } from './notices';
import { socialUser } from './players';
import { heatTopic } from './topics';
import { NOTIFY, type Post, type World } from './types';

export interface NewPost {
  aid: string;
  category: string;
  content: string;
  media_type: number;
  media_url: TimelineMedia[];
  extra: TimelineExtra;
  columns?: string[];
  location?: string;
  /** Post that is reposted; a repost of a repost points to the root. */
  replyTo?: string;
  title?: string;
  tags?: string[];
  ts?: number;
  messageId?: string;
  config_server?: Record<string, string>;
}

/**
 * The record as the social service returns it to one player ("" = a guest). Its fields are written out one by one:
 * spreading a post takes ten times as long.
 */
export function timelineItem(world: World, post: Post, viewer = ''): TimelineItem {
  const root = post.replyTo ? world.posts.get(post.replyTo) : undefined;
  return {
    message_id: post.message_id,
    category: post.category,
    columns: post.columns,
    title: post.title,
    content: post.content,
    media_type: post.media_type,
    media_url: post.media_url,
    extra: JSON.stringify(post.extra),
    user: socialUser(world, post.aid, viewer),
    ts: post.ts,
    location: post.location,
    like_count: post.like_count,
    comment_count: post.comment_count,
    reply_count: post.reply_count,
    favourite_count: post.favourite_count,
    config_server: post.config_server,
    liked: post.likedBy.has(viewer),
    added_favourite: post.savedBy.has(viewer),
    reply_to_timeline: root ? timelineItem(world, root, viewer) : null,
    comments: [],
    tags: post.tags,
  };
}

export function addPost(world: World, input: NewPost): Post {
  const { aid } = input;
  const root = rootOf(world, input.replyTo);
  const isViaRepost = root && root.message_id !== input.replyTo;
  // Every post gets the same fields in the same order, which keeps iteration fast.
  const post: Post = {
    message_id: input.messageId ?? newId(world, 'm'),
    aid,
    category: input.category,
    columns: input.columns ?? [],
    title: input.title ?? '',
    content: input.content,
    media_type: input.media_type,
    media_url: input.media_url,
    extra: input.extra,
    location: input.location,
    tags: input.tags,
    ts: input.ts ?? Date.now(),
    replyTo: root?.message_id,
    replyVia: isViaRepost ? input.replyTo : undefined,
    like_count: 0,
    comment_count: 0,
    reply_count: 0,
    favourite_count: 0,
    config_server: input.config_server ?? {},
    hot: 0,
    likedBy: new Set(),
    savedBy: new Set(),
  };
  world.posts.set(post.message_id, post);
  for (const topic of input.extra.topics ?? []) heatTopic(world, topic.name);
  for (const source of sourcesOf(world, post)) {
    source.reply_count += 1;
    addNotice(world, source.aid, {
      type: NOTIFY.repost,
      fromAid: aid,
      messageId: post.message_id,
      ts: post.ts,
    });
  }
  return post;
}

/** The posts that count this one among their reposts. */
const sourcesOf = (world: World, { replyTo, replyVia }: Post) =>
  [replyTo, replyVia].flatMap((id) => world.posts.get(id ?? '') ?? []);

function rootOf(world: World, messageId?: string): Post | undefined {
  const post = messageId ? world.posts.get(messageId) : undefined;
  return post?.replyTo ? (world.posts.get(post.replyTo) ?? post) : post;
}

/** Only the author may delete; returns whether anything was deleted. */
export function deletePost(world: World, aid: string, messageId: string): boolean {
  const post = world.posts.get(messageId);
  if (!post || post.aid !== aid) return false;
  for (const source of sourcesOf(world, post)) source.reply_count -= 1;
  return world.posts.delete(messageId);
}

/** False when the post is in that state already. */
export function setLike(world: World, aid: string, messageId: string, liked: boolean): boolean {
  const post = world.posts.get(messageId);
  if (!post || post.likedBy.has(aid) === liked) return false;
  if (liked) {
    post.likedBy.add(aid);
    addNotice(world, post.aid, { type: NOTIFY.like, fromAid: aid, messageId });
  } else post.likedBy.delete(aid);
  post.like_count += liked ? 1 : -1;
  return true;
}

/** False when the post is in that state already. */
export function setFavourite(
  world: World,
  aid: string,
  messageId: string,
  saved: boolean,
): boolean {
  const post = world.posts.get(messageId);
  if (!post || post.savedBy.has(aid) === saved) return false;
  if (saved) {
    post.savedBy.add(aid);
    addNotice(world, post.aid, { type: NOTIFY.favourite, fromAid: aid, messageId });
  } else post.savedBy.delete(aid);
  countUp(post, 'favourite_count', saved ? 1 : -1);
  post.favourite_count = Number(post.config_server?.favourite_count);
  return true;
}

/** The service keeps these counters as text. */
export function countUp(post: Post, counter: string, by = 1): void {
  const counters = (post.config_server ??= {});
  counters[counter] = String(Math.max(0, Number(counters[counter] ?? 0) + by));
}

export interface PostFilter {
  category?: string;
  column?: string;
  topic?: string;
  authors?: string[];
  replyTo?: string;
  savedBy?: string;
  /** Found in the text, the title or the topics. */
  text?: string;
  /** Only posts older than this time (0 = from the newest). */
  before?: number;
}

/** Newest first. */
export function findPosts(world: World, filter: PostFilter): Post[] {
  const text = filter.text?.trim().toLowerCase();
  return indexed(world, world.posts, 'newest', (all) => all.sort((a, b) => b.ts - a.ts)).filter(
    (post) =>
      (!filter.category || post.category === filter.category) &&
      (!filter.column || post.columns.includes(filter.column)) &&
      (!filter.topic || post.extra.topics?.some((t) => t.name === filter.topic)) &&
      (!filter.authors || filter.authors.includes(post.aid)) &&
      (!filter.replyTo || post.replyTo === filter.replyTo || post.replyVia === filter.replyTo) &&
      (!filter.savedBy || post.savedBy.has(filter.savedBy)) &&
      (!filter.before || post.ts < filter.before) &&
      (text === undefined || searchText(post).includes(text)),
  );
}

function searchText(post: Post): string {
  const parts = post.extra.contentInfo?.map((part) => part.text) ?? [];
  return [post.content, post.title, ...parts].join(' ').toLowerCase();
}

export function heatOf(post: Post): number {
  return post.hot + post.like_count + 3 * post.comment_count + 5 * post.reply_count;
}

export function hottestFirst(posts: Post[]): Post[] {
  return posts
    .map((post) => ({ post, heat: heatOf(post) }))
    .sort((a, b) => b.heat - a.heat)
    .map(({ post }) => post);
}

/** The hot feed is paged by time, so it lists the hottest third of the posts, newest first. */
export function hotFeed(world: World, category: string, before = 0): Post[] {
  const all = findPosts(world, { category });
  const heats = Float64Array.from(all, heatOf).sort();
  const least = heats[Math.floor((heats.length * 2) / 3)] ?? 0;
  return all.filter((post) => heatOf(post) >= least && (!before || post.ts < before));
}
