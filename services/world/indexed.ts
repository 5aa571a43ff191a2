import type { World } from './types';

interface Kept {
  size: number;
  nextId: number;
  value: unknown;
}

const kept = new WeakMap<object, Map<string, Kept>>();

/**
 * Something worked out from a whole table, kept until an entry comes or goes. It must not depend on
 * what changes inside the entries.
 */
export function indexed<T, V>(
  world: World,
  table: Map<string, T>,
  name: string,
  build: (all: T[]) => V,
): V {
  const ofTable = kept.get(table) ?? new Map<string, Kept>();
  kept.set(table, ofTable);
  const known = ofTable.get(name);
  if (known?.size === table.size && known.nextId === world.nextId) return known.value as V;
  const value = build([...table.values()]);
  ofTable.set(name, { size: table.size, nextId: world.nextId, value });
  return value;
}
