export const sum = <T>(rows: readonly T[], value: (row: T) => number | undefined) =>
  rows.reduce((total, row) => total + (value(row) ?? 0), 0);

export const roundTo = (value: number, decimals: number) => Number(value.toFixed(decimals));

export const highestFirst = <T>(rows: readonly T[], value: (row: T) => number) =>
  rows
    .map((row) => ({ row, key: value(row) }))
    .sort((a, b) => b.key - a.key)
    .map(({ row }) => row);

/** Splits a whole number by weights into whole parts that add up to it. */
export function apportion(total: number, weights: readonly number[]): number[] {
  const all = sum(weights, (weight) => weight) || 1;
  let reached = 0;
  let given = 0;
  return weights.map((weight) => {
    reached += weight;
    const part = Math.round((total * reached) / all) - given;
    given += part;
    return part;
  });
}

/** Shares with one decimal that add up to 100. */
export const percentages = (values: readonly number[]) =>
  apportion(1000, values).map((tenths) => tenths / 10);

export const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));
