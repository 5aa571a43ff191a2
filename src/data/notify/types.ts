/** Notification groups, each with the type ids of the social service that it gathers. */
export const NOTIFY_GROUPS = {
  comment: [1, 16],
  like: [2, 12],
  bd: [14, 100],
  follow: [7],
} as const;

export type NotifyGroup = keyof typeof NOTIFY_GROUPS;
