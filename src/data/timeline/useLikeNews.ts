import { useBaseLike } from '@/data/timeline/useBaseLike';
import { getNewsDetail, setUserLikedState } from '@/store/slices/newsDetail';
import { store } from '@/store/store';

function afterChangeLike(liked: boolean, messageId: string) {
  const isOpen = getNewsDetail(store.getState())?.message_id === messageId;
  if (isOpen) store.dispatch(setUserLikedState(liked));
}

/** For the post that is open in the post detail. */
export const useLikeNews = () => useBaseLike({ afterChangeLike });
