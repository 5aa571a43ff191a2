/** The entries of a list from a server, which may be missing, malformed or hold nulls. */
export const listOf = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== null && item !== undefined) : [];

/** A copy of a reply's data whose lists, at any depth, hold no nulls. */
export function dropNulls<Data>(data: Data): Data {
  if (Array.isArray(data)) return listOf(data).map(dropNulls) as Data;
  if (typeof data !== 'object' || data === null) return data;
  const entries = Object.entries(data).map(([key, value]) => [key, dropNulls(value)]);
  return Object.fromEntries(entries) as Data;
}
