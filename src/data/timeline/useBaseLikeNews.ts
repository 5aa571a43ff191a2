/** The name by which cards of posts and builds know it. */
export { useBaseLike as useBaseLikeNews } from '@/data/timeline/useBaseLike';
