import { MEDIA_TYPE } from '@/core/enums/content';
import { isLastCursor } from '@/core/queries';
import type { UserProfile } from '@/core/records/account';
import type { CommentRecord, IpInfo } from '@/core/records/social';
import { getComments, postComment, type NewComment } from '@/data/social/commands';
import { sendOnce } from '@/data/social/sendOnce';

/** The comment that is answered; none for a comment on the item itself. */
export type ReplyTarget = Partial<CommentRecord>;

interface Draft {
  messageId: string;
  content: string;
  user: UserProfile;
  target: ReplyTarget;
  ipInfo: IpInfo | null;
}

/** The request payload. */
const toNewComment = ({ messageId, content, user, target, ipInfo }: Draft): NewComment => ({
  message_id: messageId,
  media_type: MEDIA_TYPE.WORD,
  content,
  aid: String(user.appuid),
  reply_to_user: (target.toUser && target.user?.aid) || '',
  page: target.page ?? 0,
  ...(ipInfo ? { location: JSON.stringify(ipInfo) } : undefined),
  ...(target.comment_id ? { reply_to_comment_id: target.comment_id } : undefined),
});

/** The sent comment as the cached lists show it until they are fetched again. */
export function toLocalComment(
  sent: NewComment,
  { user, target }: Pick<Draft, 'user' | 'target'>,
  { comment_id, extra }: { comment_id: string; extra: string },
): CommentRecord {
  const answered = target.toUser ? target.user : undefined;
  return {
    ...sent,
    comment_id,
    user: {
      aid: sent.aid,
      icon: user.headurl,
      name: user.nickname,
      intro: user.signature ?? '',
      runtime_kv: {},
      extra,
    },
    ts: Date.now(),
    like_count: 0,
    reply_count: 0,
    liked: false,
    reply_comments: [],
    reply_to_comment_id: sent.reply_to_comment_id ?? '',
    reply_to_direct_comment_id: '',
    reply_to_user: answered?.name ? answered : undefined,
    reply_comment_author: answered?.aid || undefined,
  };
}

const LOOKUP_PAGE_SIZE = 50;
const LOOKUP_THREAD_PAGES = 10;

/** The author's comments with the same words, in the list that the sent one would have joined. */
async function findCopies({ message_id, aid, content }: NewComment, target: ReplyTarget) {
  const comment_id = target.reply_to_comment_id || target.comment_id || '';
  const list = { message_id, comment_id, sort_by: 'ts', limit: LOOKUP_PAGE_SIZE } as const;
  const listed: CommentRecord[] = [];
  // An item's newest comments come first, a thread's last.
  for (let cursor = 0, pagesLeft = comment_id ? LOOKUP_THREAD_PAGES : 1; pagesLeft--;) {
    const page = (await getComments({ ...list, cursor }))?.data;
    listed.push(...(page?.comments ?? []));
    if (isLastCursor(page?.next_cursor)) break;
    cursor = page!.next_cursor!;
  }
  return listed
    .filter((comment) => comment.user?.aid === aid && comment.content === content)
    .map(({ comment_id: id, ts }) => ({ id, ts }));
}

/** Sends a comment and returns it in list form; throws if the service did not accept it. */
export async function sendComment(draft: Draft, extra: string): Promise<CommentRecord> {
  const sent = toNewComment(draft);
  const comment_id = await sendOnce({
    key: JSON.stringify([sent.aid, sent.message_id, sent.reply_to_comment_id, sent.content]),
    send: async () => (await postComment(sent))?.data?.comment_id,
    findCopies: () => findCopies(sent, draft.target),
  });
  if (!comment_id) throw new Error('The service took no comment.');
  return { ...toLocalComment(sent, draft, { comment_id, extra }), isNew: true };
}
