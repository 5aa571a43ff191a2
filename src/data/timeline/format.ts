import { CATEGORY } from '@/core/enums/content';
import { safeJSONParse } from '@/core/json';
import type { TimelineExtra, TimelineItem } from '@/core/records/social';

function parseExtra(extra?: string): TimelineExtra {
  if (!extra) return { topics: [] };
  const parsed = safeJSONParse<unknown>(extra);
  if (!parsed || typeof parsed !== 'object') return {};
  const { topics, content, ...others } = parsed as TimelineExtra;
  // This comes from the author's client: one malformed post must not crash a feed.
  return {
    ...others,
    topics: Array.isArray(topics) ? topics.filter(Boolean) : undefined,
    content: typeof content === 'string' ? content : undefined,
  };
}

/** Length of the topics that precede a post's text: "#a# #bc#". */
function prefixLength(topics: TimelineExtra['topics']) {
  if (!topics?.length) return 0;
  const names = topics.reduce((sum, { name }) => sum + (name?.length ?? 0), 0);
  return names + 3 * topics.length - 1;
}

function readText({ extra, category, columns, content }: TimelineItem) {
  const parsed = parseExtra(extra);
  const isEventPost = category === CATEGORY.NEWS && columns?.length > 0;
  const text = typeof content === 'string' ? content.slice(prefixLength(parsed.topics)) : '';
  return {
    showContent: isEventPost ? (parsed.content ?? '') : text,
    topics: parsed.topics,
    ipInfo: parsed.ipInfo ?? {},
  };
}

/** Adds what cards and detail screens show of a post: its text without topics, its topics, its region. */
export const removeTopicStrInTimeline = (item: TimelineItem): TimelineItem => ({
  ...item,
  ...readText(item),
});

/** Puts the pinned posts first, the last of them foremost, in place of the page's own copies. */
export const pinPosts = (items: TimelineItem[], pinned: TimelineItem[]) =>
  pinned.reduce(
    (list, pin) => [pin, ...list.filter((item) => item.message_id !== pin.message_id)],
    items,
  );

/** A post's counter, or a dash until the post has loaded. */
export const counterOf = (
  post: TimelineItem | null,
  name: 'reply_count' | 'comment_count' | 'like_count',
) => (post ? (post[name] ?? 0) : '-');
