import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { MAX_COMMENT_LENGTH, useReplyText } from '@/components/comments/reply/useReplyText';
import { AccountChanged } from '@/core/activeLogin';
import { log } from '@/core/log';
import type { CommentRecord } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { sendComment, type ReplyTarget } from '@/data/comments/newComment';
import { commentsPatchers } from '@/data/comments/patch';
import { checkPublishContent } from '@/data/config/checkPublishContent';
import { doEnvSDK } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { changeCommentCount } from '@/data/timeline/patch';
import { usePublishConsent } from '@/hooks/usePublishConsent';
import { useUserExtra } from '@/hooks/useUserExtra';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCurReplyComment, hideReplyInput } from '@/store/slices/comments';
import { getIpInfo } from '@/store/slices/runtime';
import { getUserInfo } from '@/store/slices/user';

type Check = 'item' | 'length' | 'window' | 'consent' | 'words';

/** What is checked before a comment is sent, in order; the button is busy from `busy` on. */
const CHECKS: Record<BottomComment['variant'], { first: Check[]; busy: Check[] }> = {
  article: { first: ['item', 'length', 'window', 'consent'], busy: ['words'] },
  community: { first: ['window', 'words', 'consent'], busy: ['item', 'length'] },
};

export interface BottomComment {
  /** Articles check the form first and wait for a second press after the consent; the others don't. */
  variant: 'article' | 'community';
  /** The item that is commented on. */
  id?: string;
  /** The comment whose replies the screen shows: what is written there answers it. */
  defaultComment?: CommentRecord;
}

function refuse(reason: string) {
  showToast(reason);
  return false;
}

function tellFailure(error: unknown) {
  if (error instanceof AccountChanged) return;
  log.info('评论发布失败', error);
  showToast('评论发布失败，请重试');
}

/** The text of a reply bar; sends it and adds it to the cached lists. */
export function useBottomComment({ variant, id, defaultComment }: BottomComment) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const user = useAppSelector(getUserInfo);
  const ipInfo = useAppSelector(getIpInfo);
  const curReplyComment = useAppSelector(getCurReplyComment);
  const extra = useUserExtra();
  const { onAdd, onAddComment } = commentsPatchers(defaultComment?.comment_id);

  const { text, changeText, clearText } = useReplyText(`${id} ${defaultComment?.comment_id ?? ''}`);
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);
  // The dialog keeps the reply target: the editor has closed and cleared it by the time of the consent.
  const { hasConsent, askConsent, grantConsent, dialog } = usePublishConsent<ReplyTarget>();

  const target: ReplyTarget =
    curReplyComment ?? (defaultComment ? { ...defaultComment, toUser: false } : {});

  const checks: Record<Check, () => boolean | Promise<boolean>> = {
    item: () => (!!id && !!user) || refuse('当前文章不存在'),
    length: () =>
      (text.length > 0 && text.length <= MAX_COMMENT_LENGTH) ||
      refuse('请输入评论内容，长度不超过500个字'),
    window: checkPublishContent,
    consent: () => {
      if (!hasConsent) askConsent(target);
      return hasConsent;
    },
    words: async () => (await doEnvSDK({ text })) || refuse(REFUSED_WORDS),
  };
  const pass = async (names: Check[]) => {
    for (const name of names) if (!(await checks[name]())) return false;
    return true;
  };

  const send = async (answered: ReplyTarget) => {
    const draft = { messageId: String(id), content: text, user: user!, target: answered, ipInfo };
    const comment = await sendComment(draft, extra);
    if (defaultComment) onAddComment(comment);
    else onAdd(comment);
    clearText(text);
    // The player may have left meanwhile, and be writing elsewhere.
    if (navigation.isFocused()) {
      Keyboard.dismiss();
      dispatch(hideReplyInput());
    }
    changeCommentCount(comment.message_id, 1);
    showToast('评论成功');
  };

  const attempt = async (first: Check[], answered: ReplyTarget) => {
    if (isRunning.current) return;
    isRunning.current = true;
    const run = async () => {
      if (!(await pass(first))) return;
      setIsLoading(true);
      if (await pass(CHECKS[variant].busy)) await send(answered);
    };
    await run().catch(tellFailure);
    isRunning.current = false;
    setIsLoading(false);
  };

  return {
    text,
    changeText,
    target,
    isLoading,
    publish: () => attempt(CHECKS[variant].first, target),
    consent: {
      ...dialog,
      onOk: () => {
        const answered = grantConsent();
        if (variant === 'community' && answered) void attempt([], answered);
      },
    },
  };
}
