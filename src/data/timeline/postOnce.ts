import type { TimelineItem, TimelineMedia } from '@/core/records/social';
import { getTimeLineList, type NewTimeline } from '@/data/social/commands';
import { sendOnce } from '@/data/social/sendOnce';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

type SentPost = Pick<NewTimeline, 'aid' | 'category' | 'content' | 'media_url'> &
  Partial<Pick<NewTimeline, 'reply_to_timeline'>>;

export const urlsOf = (medias?: Pick<TimelineMedia, 'url'>[] | null) =>
  (medias ?? []).map(({ url }) => url).join();

const isCopyOf = (sent: SentPost, post: TimelineItem) =>
  // An event's post without a text is sent as one space.
  post.content?.trim() === sent.content.trim() &&
  urlsOf(post.media_url) === urlsOf(sent.media_url) &&
  (post.reply_to_timeline?.message_id ?? '') === (sent.reply_to_timeline ?? '');

/** The author's newest posts of a category that `isCopy` takes for a draft. */
export async function findPosted(
  { aid, category }: Pick<SentPost, 'aid' | 'category'>,
  isCopy: (post: TimelineItem) => boolean,
) {
  const request = { author_aid: aid, category, before_time: 0, limit: DEFAULT_PAGESIZE };
  const reply = await getTimeLineList(request);
  return (reply?.data ?? []).filter(isCopy).map(({ message_id, ts }) => ({ id: message_id, ts }));
}

/** Publishes a post through `send` and resolves to its id; a retry after a time-out doesn't publish it twice. */
export const postOnce = <Post extends SentPost>(
  sent: Post,
  send: (sent: Post) => Promise<{ data?: { message_id?: string } | null } | null>,
) =>
  sendOnce({
    key: JSON.stringify(sent),
    send: async () => (await send(sent))?.data?.message_id,
    findCopies: () => findPosted(sent, (post) => isCopyOf(sent, post)),
  });
