/** The entries of a list from a server, which may be missing, malformed or hold nulls. */
export const listOf = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== null && item !== undefined) : [];
