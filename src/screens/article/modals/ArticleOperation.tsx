import { OperationsSheet } from '@/components/overlay/OperationsSheet';
import { blockArticle } from '@/data/articles/blockedArticles';
import { readArticle } from '@/data/articles/readArticle';
import { reportContent } from '@/data/timeline/reportContent';
import { useGuest } from '@/hooks/useGuest';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useModalPayload } from '@/store/slices/modal';

/** Hides an article from the columns, or reports it. */
export function ArticleOperation() {
  const dispatch = useAppDispatch();
  const article = useModalPayload('ArticleOperation')?.article;
  const { loginPressIntercept } = useGuest();
  if (!article) return null;

  const { message_id } = article;
  const close = () => void dispatch(clearModalConfig());
  const block = () => {
    close();
    void blockArticle(String(message_id));
  };
  const report = () =>
    loginPressIntercept(() => {
      close();
      void reportContent({ message_id });
    });

  return (
    <OperationsSheet
      isOpen
      hideDragIndicator
      onClose={close}
      title={readArticle(article).title}
      titleStyle={{ textAlign: 'center' }}
      operations={[
        { label: '屏蔽', onPress: block },
        { label: '举报', onPress: report },
        { label: '举报: 包含未成年人有害信息', onPress: report },
      ]}
    />
  );
}
