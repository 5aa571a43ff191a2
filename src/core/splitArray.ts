/** Cuts a list into the rows of a grid. The last row is filled up with `false`. */
export function splitArray<Item>(list: readonly Item[], perRow: number): (Item | false)[][] {
  return Array.from({ length: Math.ceil(list.length / perRow) }, (_, row) =>
    Array.from({ length: perRow }, (_cell, column) => list[row * perRow + column] ?? false),
  );
}
