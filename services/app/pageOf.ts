/** `limit` rows from `cursor` on; `nextCursor` is -1 on the last page. */
export function pageOf<Row>(all: readonly Row[], body: Record<string, unknown>) {
  const from = Math.max(0, Number(body.cursor) || 0);
  const to = from + (Number(body.limit) || 10);
  return { rows: all.slice(from, to), nextCursor: to < all.length ? to : -1 };
}
