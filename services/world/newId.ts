import type { World } from './types';

export function newId(world: World, prefix: string): string {
  return `${prefix}${world.nextId++}`;
}
