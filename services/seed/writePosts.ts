/*
 * Turns parsed post and comment texts into records of the world. writePost finds the author by
 * nickname, derives media, topics and location, and returns the stored post, which writeComments
 * then needs for its id and time. Both draw from the world's random generator, so the order of
 * calls affects likes and comment times.
 */
import type { TimelineExtra, TimelineMedia } from '../../src/core/records/social';
import { postPicture, postVideo, type VIDEOS } from '../media/catalog';
import { addComment } from '../world/comments';
import { addPost, type NewPost } from '../world/posts';
import type { Post, World } from '../world/types';
import type { CommentText, PostText } from './readPosts';

const WORD = 1;
const PICTURE = 2;
const VIDEO = 3;
const DAY = 86_400_000;

/**
 * Nicknames are compared exactly, and the first match wins. An unknown name throws, so a misspelt
 * author stops the seeding.
 */
export function playerNamed(world: World, name: string): string {
  for (const { aid, profile } of world.players.values()) if (profile.nickname === name) return aid;
  throw new Error(`No player is called "${name}".`);
}

/**
 * A video takes precedence: pictures given beside it are dropped.
 */
function mediaOf(world: World, { video, pictures }: PostText): [number, TimelineMedia[]] {
  if (video) return [VIDEO, [postVideo(world.baseUrl, video as (typeof VIDEOS)[number])]];
  if (!pictures.length) return [WORD, []];
  return [PICTURE, pictures.map((name) => postPicture(world.baseUrl, name))];
}

/** Topics precede the text, in the form in which the app's composer writes them. */
function withTopics(topics: string[], text: string): string {
  // No space follows the last topic: topics a and b with the text "hi" give "#a# #b#hi".
  return topics.map((name) => `#${name}#`).join(' ') + text;
}

export function writePost(
  world: World,
  text: PostText,
  ts: number,
  more: Partial<NewPost> & { extra?: TimelineExtra } = {},
): Post {
  const aid = playerNamed(world, text.by);
  const [media_type, media_url] = mediaOf(world, text);
  const ipInfo = { subdivisions: world.players.get(aid)!.region };
  const post = addPost(world, {
    aid,
    category: 'community',
    content: withTopics(text.topics, text.text),
    media_type,
    media_url,
    location: JSON.stringify(ipInfo),
    ts,
    ...more,
    extra: {
      topics: text.topics.map((name) => ({ name, total_hot_count: 0 })),
      ipInfo,
      ...more.extra,
    },
  });
  // The cube favours small numbers: a draw of 0.5 gives 0.125 * 180 = 22.5, rounded to 23, plus 1
  // is 24. A given 0 is kept.
  post.like_count = text.likes ?? Math.round(world.random.next() ** 3 * 180) + 1;
  return post;
}

/** Comments come in over the first two days, the answers soon after what they answer. */
export function writeComments(world: World, post: Post, comments: CommentText[]): void {
  const { random, startedAt } = world;
  const span = Math.min(startedAt - post.ts, 2 * DAY);
  comments.forEach((comment, i) => {
    // Comment i falls between i + 0.3 and i + 0.7 steps, so comments stay in order and within the
    // span. With two comments over 48 hours and draws of 0.5, they come after 9.6 and 28.8 hours.
    const ts = post.ts + (span * (i + 0.3 + 0.4 * random.next())) / (comments.length + 0.5);
    const common = { message_id: post.message_id, like_count: Math.round(random.next() ** 2 * 40) };
    const write = (by: string, content: string, at: number, answered?: string, to?: string) => {
      const aid = playerNamed(world, by);
      const location = JSON.stringify({ subdivisions: world.players.get(aid)!.region });
      const id = answered && { replyToComment: answered, replyToAid: to };
      return addComment(world, { aid, content, location, ts: Math.round(at), ...common, ...id })!;
    };
    const head = write(comment.by, comment.text, ts);
    comment.replies.forEach((reply, j) => {
      // Answers come 25 minutes apart, or closer if the comment is recent, so that none lies after
      // the start. With two answers to a comment one hour old, they follow after 10 and 20
      // minutes.
      const later = ((startedAt - ts) * (j + 1)) / (comment.replies.length + 4);
      const at = ts + Math.min(later, (j + 1) * 1_500_000);
      // Replaces the count taken over from the comment: 30 likes there leave 15 for the first
      // answer and 10 for the second.
      write(reply.by, reply.text, at, head.comment_id).like_count = Math.floor(
        head.like_count / (j + 2),
      );
    });
  });
}
