import { EventEmitter } from 'node:events';

import { Control } from '../control/control';
import { seedWorld } from '../seed/seedWorld';
import { Random } from './random';
import type { World, WorldData } from './types';

function emptyWorld(): WorldData {
  return {
    startedAt: Date.now(),
    random: new Random(20260618),
    players: new Map(),
    posts: new Map(),
    comments: new Map(),
    topics: new Map(),
    follows: new Map(),
    notices: new Map(),
    noticesReadAt: new Map(),
    mails: [],
    servers: [],
    freeRoles: [],
    config: {},
    domains: new Map(),
    pagedLists: [],
    nextId: 1000,
  };
}

/** The one world that all stand-in servers share; the same at every start. */
export function createWorld(baseUrl: string): World {
  const world: World = {
    ...emptyWorld(),
    baseUrl,
    events: new EventEmitter(),
    control: new Control(),
    reset() {
      Object.assign(world, emptyWorld());
      world.control.clear();
      // Seeding emits no notifications.
      const { events } = world;
      world.events = new EventEmitter();
      seedWorld(world);
      world.events = events;
    },
  };
  seedWorld(world);
  return world;
}
