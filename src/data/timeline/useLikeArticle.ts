import { useBaseLike } from '@/data/timeline/useBaseLike';
import { getArticleDetail, setUserLikedState } from '@/store/slices/articleDetail';
import { store } from '@/store/store';

function afterChangeLike(liked: boolean, messageId: string) {
  const isOpen = getArticleDetail(store.getState())?.message_id === messageId;
  if (isOpen) store.dispatch(setUserLikedState(liked));
}

/** For the open article. */
export const useLikeArticle = () => useBaseLike({ afterChangeLike });
