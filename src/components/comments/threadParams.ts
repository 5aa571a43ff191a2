import type { CommentRecord } from '@/core/records/social';

/** What the screens of one comment's replies are opened with. */
export interface ThreadParams {
  comment: CommentRecord;
  /** The item that the comment belongs to. */
  messageId: string;
  /** The reply that a notification speaks of. */
  targetComment?: unknown;
}
