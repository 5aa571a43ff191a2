import type { World } from './types';

/** What a domain keeps in the world under its key; made when it is first asked for. */
export function domainData<Data>(world: World, key: string, make: () => Data): Data {
  if (!world.domains.has(key)) world.domains.set(key, make());
  return world.domains.get(key) as Data;
}
