import { useBaseLike } from '@/hooks/useBaseLike';
import { useAppDispatch } from '@/store/hooks';
import { setUserLikedState } from '@/store/slices/newsDetail';

/** For the post that stands open in the post detail. */
export function useLikeNews() {
  const dispatch = useAppDispatch();
  return useBaseLike({ afterChangeLike: (liked) => dispatch(setUserLikedState(liked)) });
}
