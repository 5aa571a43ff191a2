import { skipToken, useQuery } from '@tanstack/react-query';
import { useId } from 'react';

import type { CommentRecord } from '@/core/records/social';

export const targetCommentKey = (commentId?: string) => ['TargetComment', commentId];

/**
 * A comment that the route names, held in the cache while it is shown so that `patchComment` reaches it. None once it
 * is removed.
 */
export function useTargetComment(given?: CommentRecord): CommentRecord | undefined {
  // One for each screen: a thread may be opened with a newer copy than the notification's below it.
  const queryKey = [...targetCommentKey(given?.comment_id), useId()];
  const { data = given } = useQuery<CommentRecord | null>({
    queryKey,
    queryFn: skipToken,
    initialData: given,
    gcTime: 0,
  });
  return data ?? undefined;
}

/** Puts the comment that a notification names first. If the list has it too, that copy is the newer one. */
export function setTargetCommentTop(list: CommentRecord[], target?: CommentRecord) {
  if (!target) return list;
  const isTarget = ({ comment_id }: CommentRecord) => comment_id === target.comment_id;
  return [{ ...target, ...list.find(isTarget) }, ...list.filter((one) => !isTarget(one))];
}

/** A link can put anything in this route parameter. */
export const asTargetComment = (value: unknown) =>
  value && typeof value === 'object' && (value as CommentRecord).comment_id
    ? (value as CommentRecord)
    : undefined;
