/** A dungeon's difficulties as [gamemode, label], the easiest first. */
export const DUNGEON_MODES = [
  ['normal', '普通'],
  ['hell', '地狱-1'],
  ['hell2', '地狱-2'],
  ['hell3', '地狱-3'],
  ['hell4', '地狱-4'],
  ['hell5', '地狱-5'],
  ['hell6', '地狱-6'],
  ['hell7', '地狱-7'],
  ['hell8', '地狱-8'],
  ['hell9', '灾厄-1'],
  ['hell10', '灾厄-2'],
  ['hell11', '灾厄-3'],
] as const;
