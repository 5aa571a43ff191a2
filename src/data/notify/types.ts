/** What the social service notifies a player of; its numbers. */
export const NotifyType = {
  unknownNotifyType: 0,
  comment_message: 1,
  like_message: 2,
  comment_message_to_user: 3,
  at_by_message: 4,
  zone_note_message: 5,
  zone_note_reply: 6,
  follow_user: 7,
  unfollow_user: 8,
  delete_comment_message: 9,
  unlike_message: 10,
  delete_message: 11,
  like_comment: 12,
  unlike_comment: 13,
  favourite_message: 14,
  unfavourite_message: 15,
  reply_message: 16,
  r58_save_action: 100,
} as const;

/** The groups in which the notification centre shows them. */
export const DNotifyType = {
  comment: 'comment',
  like: 'like',
  bd: 'bd',
  follow: 'follow',
} as const;
export type DNotifyType = keyof typeof DNotifyType;

/** The types that each group asks for; the others are never shown. */
export const NOTIFY_GROUPS: Record<DNotifyType, readonly number[]> = {
  comment: [NotifyType.comment_message, NotifyType.reply_message],
  like: [NotifyType.like_message, NotifyType.like_comment],
  bd: [NotifyType.favourite_message, NotifyType.r58_save_action],
  follow: [NotifyType.follow_user],
};
