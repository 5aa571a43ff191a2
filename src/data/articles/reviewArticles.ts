import { useCursorPages } from '@/core/queries';
import { getAllExamArticles } from '@/data/config/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

/** The player's articles that are awaiting review. */
export const useReveiwArticles = () =>
  useCursorPages({
    cacheKey: ['getAllReviewArticles'],
    fetcher: async (cursor) => {
      const { data, message } = await getAllExamArticles(cursor, DEFAULT_PAGESIZE);
      if (!data) throw new Error(message);
      return data;
    },
    rowsOf: (page) => page.articles?.filter(Boolean),
    cursorOf: (page) => page.nextCursor,
    idOf: (article) => article.message_id,
  });
