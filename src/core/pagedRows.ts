export type Place = [page: number, index: number];

/** Where a row stands: at its remembered place, or, when another has taken that, wherever the pages have it. */
export function findPlace<Row>(
  pages: Row[][],
  isWanted: (row: Row) => boolean,
  page?: number,
  index?: number,
): Place | undefined {
  if (page === undefined || index === undefined) return undefined;
  const there = pages[page]?.[index];
  if (!there) return undefined;
  if (isWanted(there)) return [page, index];
  for (const [place, rows] of pages.entries()) {
    const found = rows.findIndex(isWanted);
    if (found >= 0) return [place, found];
  }
  return undefined;
}
