import { safeJSONParse } from '@/core/json';
import type { TimelineExtra, TimelineItem } from '@/core/records/social';
import { formatContentInfo } from '@/data/builds/content';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** What an article carries in its `extra`; empty texts for whatever is missing or unreadable. */
export function readArticle({ extra }: Pick<TimelineItem, 'extra'>) {
  const parsed = extra ? safeJSONParse<TimelineExtra | null>(extra) : null;
  const { title, content } = formatContentInfo(parsed?.contentInfo);
  return { title: asText(title), html: asText(content), actLink: asText(parsed?.actLink) };
}
