/*
 * Fills the community feed. Hand-written posts and generated everyday ones are merged newest
 * first, given ages, and written together with their comments. Reposts follow, because they need
 * the ids and times of originals that are already in the world. Likes, the top news entry and the
 * topic counts come last, since they work on the posts written before them.
 */
import type { World } from '../world/types';
import { everydayPost } from './olderPosts';
import { PLAYER_SEEDS } from './players';
import { readPosts, type CommentText, type PostText } from './readPosts';
import { ANSWERS, REMARKS } from './texts/comments';
import { writeComments, writePost } from './writePosts';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;
const EVERYDAY_POSTS = 230;
/** This many of the newest posts are all hand-written. */
const BY_HAND_FIRST = 110;
const NAMES = PLAYER_SEEDS.map(([name]) => name);

/** Yields every entry once before repeating any. */
function dealer<T>(world: World, list: readonly T[]): () => T {
  let rest: T[] = [];
  return () => {
    // Popping empties this array, so shuffle has to return a copy, or the shared list itself would
    // run dry. An empty list yields undefined.
    if (!rest.length) rest = world.random.shuffle(list);
    return rest.pop()!;
  };
}

/** Newest first; everyday posts are mixed in with the older hand-written ones. */
function mix(world: World, written: PostText[]): { post: PostText; remarks?: readonly string[] }[] {
  const { random } = world;
  const nextName = dealer(world, NAMES);
  const everyday = Array.from({ length: EVERYDAY_POSTS }, () => {
    const { remarks, ...text } = everydayPost(random);
    return { post: { ...text, by: nextName(), comments: [] }, remarks };
  });
  const older = written.slice(BY_HAND_FIRST).map((post) => ({ post }));
  const mixed: { post: PostText; remarks?: readonly string[] }[] = written
    .slice(0, BY_HAND_FIRST)
    .map((post) => ({ post }));
  while (older.length || everyday.length) {
    // A coin decides while both lists still have posts. Once one is empty the other supplies the
    // rest, and each list keeps its own order.
    const byHand = older.length && (random.chance(0.5) || !everyday.length);
    mixed.push((byHand ? older : everyday).shift()!);
  }
  return mixed;
}

/** Minutes apart at first, hours later on: five weeks in all. */
function ageOf(world: World, i: number, count: number): number {
  // A post lands in the first 70% of the gap between its own step and the next, so ages strictly
  // grow with i and the newest-first order survives. The first step is 8 minutes.
  const step = (n: number) => 8 * MINUTE * (n + 1) + 34 * DAY * (n / count) ** 1.7;
  return Math.round(step(i) + (step(i + 1) - step(i)) * 0.7 * world.random.next());
}

export function seedCommunity(world: World): void {
  const { random, startedAt } = world;
  const files = ['posts-1.txt', 'posts-2.txt', 'posts-3.txt', 'posts-4.txt'];
  const reposts = readPosts('reposts.txt');
  const posts = mix(world, files.flatMap(readPosts).reverse());

  const keys = new Map<string, string>();
  const nextRemark = dealer(world, REMARKS);
  const nextAnswer = dealer(world, ANSWERS);
  // The speaker is someone other than the post's author. If the post brings its own remarks, they
  // are used 70% of the time, otherwise the shared deck is dealt from; in 15% of cases the author
  // answers.
  const remark = (by: string, from?: readonly string[]): CommentText => ({
    by: random.pick(NAMES.filter((name) => name !== by)),
    text: from && random.chance(0.7) ? random.pick(from) : nextRemark(),
    replies: random.chance(0.15) ? [{ by, text: nextAnswer() }] : [],
  });

  const ages = posts.map((_post, i) => ageOf(world, i, posts.length));
  for (let i = posts.length - 1; i >= 0; i--) {
    const { post, remarks } = posts[i];
    const made = writePost(world, post, startedAt - ages[i]);
    if (post.key) keys.set(post.key, made.message_id);
    const more = Array.from({ length: post.comments.length ? 0 : random.int(0, 3) }, () =>
      remark(post.by, remarks),
    );
    writeComments(world, made, [...post.comments, ...more]);
  }
  for (const post of reposts) {
    const replyTo = keys.get(post.repostOf!)!;
    // A repostOf that matches no key leaves replyTo undefined, and this line throws. The factor
    // below runs from 0.1 to 0.95, so a repost of a post 100 minutes old is 10 to 95 minutes old,
    // younger than its original.
    const since = startedAt - world.posts.get(replyTo)!.ts;
    writePost(world, post, Math.round(startedAt - since * (0.1 + 0.85 * random.next())), {
      replyTo,
    });
  }
  for (const post of world.posts.values()) {
    for (const viewer of ['10001', '10002']) if (random.chance(0.12)) post.likedBy.add(viewer);
  }
  world.config.top_news_list = { data: [{ message_id: keys.get('secret-door') }] };
  heatTopics(world);
}

/** Topic counts from before the seeded posts. */
function heatTopics(world: World): void {
  for (const topic of world.topics.values()) {
    // A count of 4 with a draw of 50 becomes 598. A second run would multiply the result again.
    topic.total_hot_count = topic.total_hot_count * 137 + world.random.int(3, 120);
  }
  for (const post of world.posts.values()) {
    post.extra.topics?.forEach((topic) => {
      topic.total_hot_count = world.topics.get(topic.name)!.total_hot_count;
    });
  }
}
