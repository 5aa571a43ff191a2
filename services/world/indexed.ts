import type { World } from './types';

interface Kept {
  size: number;
  nextId: number;
  value: unknown;
}

const kept = new WeakMap<object, Map<string, Kept>>();

/**
 * A value derived from a whole table, cached until an entry is added or removed. It must not depend on the entries'
 * mutable fields.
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
