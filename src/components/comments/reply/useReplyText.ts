import { showToast } from '@/core/toast';
import { useKeptText } from '@/hooks/useKeptText';

export const MAX_COMMENT_LENGTH = 500;

/** The text of the reply bar identified by `place`. */
export function useReplyText(place: string) {
  const [text, setText] = useKeptText(`reply ${place}`);
  return {
    text,
    changeText: (changed: string) => {
      if (changed.length > MAX_COMMENT_LENGTH) showToast('评论内容长度不超过500个字');
      setText(changed.slice(0, MAX_COMMENT_LENGTH));
    },
    /** Empties the field, unless the player has gone on writing. */
    clearText: (sent: string) => setText((current) => (current === sent ? '' : current)),
  };
}
