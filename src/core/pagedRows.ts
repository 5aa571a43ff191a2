/** The rows of all pages in order, deduplicated: a row that moves during paging is returned twice. */
export function joinPages<Row>(pages: Row[][], idOf: (row: Row) => string): Row[] {
  const seen = new Set<string>();
  return pages.flat().filter((row) => !seen.has(idOf(row)) && seen.add(idOf(row)));
}
