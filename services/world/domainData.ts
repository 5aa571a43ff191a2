import type { World } from './types';

/** A domain's own data in the world, created on first use. */
export function domainData<Data>(world: World, key: string, make: () => Data): Data {
  if (!world.domains.has(key)) world.domains.set(key, make());
  return world.domains.get(key) as Data;
}
