/** An alias used by post and build cards. */
export { useBaseLike as useBaseLikeNews } from '@/data/timeline/useBaseLike';
