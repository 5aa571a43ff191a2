import { useCursorPages } from '@/core/queries';
import { requiredData } from '@/core/replyData';
import { getAllExamArticles } from '@/data/config/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

/** The player's articles that are awaiting review. */
export const useReveiwArticles = () =>
  useCursorPages({
    cacheKey: ['getAllReviewArticles'],
    fetcher: (cursor) => getAllExamArticles(cursor, DEFAULT_PAGESIZE).then(requiredData),
    rowsOf: (page) => page.articles,
    cursorOf: (page) => page.nextCursor,
    idOf: (article) => article.message_id,
  });
