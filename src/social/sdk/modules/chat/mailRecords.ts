export const MailState = {
  READ: 'read',
  GET: 'get',
  EXPIRED: 'expired',
  KEEP: 'keep',
  DELETED: 'deleted',
} as const;
export type MailState = (typeof MailState)[keyof typeof MailState];

export interface MailRecord {
  mailId: string;
  /** The V4 commands name a mail by both ids. */
  uniqueId?: string;
  title: string;
  content: string;
  send_at: number;
  states: MailState[];
  /** JSON text. */
  extra?: string;
}

export type MailId = Pick<MailRecord, 'mailId' | 'uniqueId'>;

export interface MailQuery {
  before_time?: number;
  beg_ts?: number;
  end_ts?: number;
  includeStates?: MailState[];
  excludeStates?: MailState[];
  limit?: number;
}

export interface MailPage {
  count: number;
  data?: MailRecord[];
  /** The next page's `before_time`; -1, 0 or nothing after the last page. */
  nextCursor?: number;
  has_more?: boolean;
}

export interface MailRange {
  data?: MailRecord[];
}
