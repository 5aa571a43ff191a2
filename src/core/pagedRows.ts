export type Place = [page: number, index: number];

/** The rows of all pages in order, deduplicated: a row that moves during paging is returned twice. */
export function joinPages<Row>(pages: Row[][], idOf: (row: Row) => string): Row[] {
  const seen = new Set<string>();
  return pages.flat().filter((row) => !seen.has(idOf(row)) && seen.add(idOf(row)));
}

/** Finds a row at its remembered position, or searches the pages if it has moved. */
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
