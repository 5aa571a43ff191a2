/** A fault that a test can inject into a command. */
export interface Fault {
  /** Name of an app-server command ("user_info"), or main and number of a social one ("3/41"). */
  target: string;
  /** Reply code: `code` of the app server, `errorcode` of the social service. */
  code?: number;
  message?: string;
  /** `data` of the app server's reply, or the social service's payload. */
  data?: unknown;
  /** Social service: put the error code into the frame's header instead of its body. */
  inHeader?: boolean;
  /** Milliseconds to wait first; alone, it just delays the normal reply. */
  delay?: number;
  /**
   * 'silent' never answers, 'notJson' answers with a page of text, 'drop' drops the connection, 'twice' repeats a
   * social reply.
   */
  mode?: 'silent' | 'notJson' | 'drop' | 'twice';
  /** How many calls it applies to; without it, until the next reset. */
  times?: number;
}

/** A record of a call or event, for tests to read. */
interface JournalEntry {
  /** 'command' and 'social' are calls, 'log' the error log's uploads, others as their writer names them. */
  kind: string;
  at: number;
  name?: string;
  body?: unknown;
}

const JOURNAL_LENGTH = 2000;

export class Control {
  private faults: Fault[] = [];
  private entries: JournalEntry[] = [];

  add(fault: Fault): void {
    this.faults.unshift({ ...fault });
  }

  /** The fault that applies to this call, if any; counts it as used. */
  take(target: string): Fault | undefined {
    const fault = this.faults.find((f) => f.target === target);
    if (fault?.times !== undefined && --fault.times <= 0) {
      this.faults = this.faults.filter((f) => f !== fault);
    }
    return fault;
  }

  note(kind: string, name?: string, body?: unknown): void {
    this.entries.push({ kind, at: Date.now(), name, body });
    if (this.entries.length > JOURNAL_LENGTH) this.entries.shift();
  }

  journal(kind?: string): JournalEntry[] {
    return this.entries.filter((entry) => !kind || entry.kind === kind);
  }

  clearFaults(): void {
    this.faults = [];
  }

  clear(): void {
    this.clearFaults();
    this.entries = [];
  }
}
