import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { showToast } from '@/core/toast';
import { log } from '@/core/log';
import type { CommentRecord } from '@/core/records/social';
import { toLocalComment, toNewComment, type ReplyTarget } from '@/data/comments/newComment';
import { commentsPatchers } from '@/data/comments/patch';
import { doEnvSDK, postComment } from '@/data/social/commands';
import { useUserExtra } from '@/hooks/useUserExtra';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCurReplyComment, hideReplyInput } from '@/store/slices/comments';
import { getIpInfo } from '@/store/slices/runtime';
import { getUserInfo } from '@/store/slices/user';

export const MAX_COMMENT_LENGTH = 500;

export interface BottomComment {
  variant: 'article' | 'community';
  /** The item that is commented on. */
  id?: string;
  /** The comment whose replies the screen shows: what is written there answers it. */
  defaultComment?: CommentRecord;
  /** Called after each successful comment. */
  afterComment?: () => void;
}

/** The text of a reply bar, and its way to the service and into the cached lists. */
export function useBottomComment({ id, defaultComment, afterComment }: BottomComment) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserInfo);
  const ipInfo = useAppSelector(getIpInfo);
  const curReplyComment = useAppSelector(getCurReplyComment);
  const extra = useUserExtra();
  const [text, setText] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);

  const target: ReplyTarget =
    curReplyComment ?? (defaultComment ? { ...defaultComment, toUser: false } : {});

  const changeText = (changed: string) => {
    if (changed.length > MAX_COMMENT_LENGTH) showToast('评论内容长度不超过500个字');
    setText(changed.slice(0, MAX_COMMENT_LENGTH));
  };

  const post = async () => {
    const draft = { messageId: String(id), content: text, user: user!, target, ipInfo };
    const sent = toNewComment(draft);
    const reply = await postComment(sent);
    const comment_id = reply?.data?.comment_id;
    if (!comment_id) throw new Error('comment refused');

    const comment = toLocalComment(sent, draft, { comment_id, extra });
    const { onAdd, onAddComment } = commentsPatchers(defaultComment?.comment_id);
    if (defaultComment) onAddComment(comment);
    else onAdd(comment);
    Keyboard.dismiss();
    setText('');
    dispatch(hideReplyInput());
    afterComment?.();
    showToast('评论成功');
  };

  const publish = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    try {
      if (!(await doEnvSDK({ text }))) {
        showToast('内容包含敏感词，无法发布，请修改后重新发布');
        return;
      }
      await post();
    } catch (error) {
      log.info('评论发布失败', error);
      showToast('评论发布失败，请重试');
    } finally {
      isRunning.current = false;
      setIsLoading(false);
    }
  };

  return { text, changeText, target, publish, isLoading };
}
