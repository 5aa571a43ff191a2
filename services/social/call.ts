import type { World } from '../world/types';

/** Body error codes of the social service. */
export const CODE = {
  noSuchPlayer: 40001,
  needsLogin: 40003,
  badToken: 40011,
  alreadyDone: 40032,
  alreadyLiked: 40034,
  badContent: 40037,
  notLiked: 41004,
} as const;

export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly inHeader = false,
  ) {
    super(message);
  }
}

/** One command of one player, with readers for the fields of its payload. */
export class Call {
  constructor(
    readonly world: World,
    /** The caller; a guest has an id too, but no player in the world. */
    readonly aid: string,
    readonly payload: Record<string, unknown>,
  ) {}

  text(field: string): string {
    const value = this.payload[field];
    return value == null ? '' : String(value);
  }

  number(field: string, otherwise = 0): number {
    const value = Number(this.payload[field]);
    return Number.isFinite(value) ? value : otherwise;
  }

  list<T>(field: string): T[] {
    const value = this.payload[field];
    return Array.isArray(value) ? (value as T[]) : [];
  }

  /** The requested page size. */
  get limit(): number {
    return this.number('limit') || 10;
  }

  /** `limit` rows from `cursor` on; `next_cursor` is -1 on the last page. */
  page<T>(all: readonly T[]): { rows: T[]; next_cursor: number } {
    const from = Math.max(0, this.number('cursor'));
    const to = from + this.limit;
    return { rows: all.slice(from, to), next_cursor: to < all.length ? to : -1 };
  }

  /**
   * Like `page`, for lists that players add to and delete from. The cursor identifies the remaining rows, so that a
   * change before it neither repeats nor skips one.
   */
  pageOfChanging<T extends object>(all: readonly T[]): { rows: T[]; next_cursor: number } {
    const { pagedLists } = this.world;
    const rest = pagedLists[this.number('cursor') - 1] as T[] | undefined;
    const present = new Set(all);
    const coming = rest?.filter((row) => present.has(row)) ?? all;
    const { limit } = this;
    const next_cursor = coming.length > limit ? pagedLists.push(coming.slice(limit)) : -1;
    return { rows: coming.slice(0, limit), next_cursor };
  }

  /** Only an expired login is reported in the frame's header: the app then opens the login. */
  mustBePlayer(): void {
    if (!this.world.players.has(this.aid))
      throw new Refusal(CODE.needsLogin, 'unauthorized: guest', true);
  }
}

/** Returns the payload of the reply; null is a reply without one. */
export type Handler = (call: Call) => unknown;

export type CommandTable = Record<number, Handler>;
