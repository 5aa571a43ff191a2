import { useBaseLike } from '@/hooks/useBaseLike';
import { useAppDispatch } from '@/store/hooks';
import { setUserLikedState } from '@/store/slices/articleDetail';

/** For the article that stands open. */
export function useLikeArticle() {
  const dispatch = useAppDispatch();
  return useBaseLike({ afterChangeLike: (liked) => dispatch(setUserLikedState(liked)) });
}
