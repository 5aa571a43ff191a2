/*
 * Works out what a role has collected and explored, without storing any of it. The draws are
 * seeded by the role's uid and the thresholds rise with its progress, so repeated calls agree.
 * Both summaries count the rows that the detail functions return, which keeps totals and details
 * in step.
 */
import type { GameRole } from '../../../src/core/records/account';
import type { CollectionEntry, CollectionSummary } from '../../../src/core/records/roleData';
import type { ExploreCount, ExploreDetail, ExploreSummary } from '../../../src/core/records/scores';
import { pictureUrl } from '../../media/catalog';
import type { World } from '../types';
import { sum } from './numbers';
import { randomFor } from './randomFor';
import { progressOf } from './roles';
import { FASHION, OTHER } from './texts/collections';
import { FISH_KINDS, MAPS, MONSTER_GRADES } from './texts/places';

/** By kind, from 1. */
const KINDS = [...FASHION, ...OTHER];
const OUTFITS = 1;
/**
 * These are picture names as well: each is joined with the last part of the outfit's picture name,
 * its tone.
 */
const OUTFIT_PIECES = ['helmet', 'shoulder', 'cloth', 'leg'];

/**
 * An unknown kind gives an empty list. Entries draw from one generator in order, so inserting one
 * can change the luck of those after it.
 */
export function collectionEntries(world: World, role: GameRole, kind: number): CollectionEntry[] {
  const { entries = [], sources = [] } = KINDS[kind - 1] ?? {};
  const random = randomFor('collection', role.uid, kind);
  return entries.map(([name, picture, desc], i) => {
    // The later in its list, the rarer.
    const luck = 0.45 + progressOf(role) - (i / entries.length) * 1.2;
    // Sources are dealt out in turn: with three of them, the fifth entry gets the second.
    const entry = { name, desc, source: sources[i % sources.length] };
    if (kind !== OUTFITS) {
      const icon = pictureUrl(world.baseUrl, 'keepsake', picture);
      return { ...entry, icon, unlock: random.chance(luck) };
    }
    // Each piece makes its own draw at the same luck, and the outfit counts as unlocked only with
    // all four, so whole outfits are rarer than single pieces.
    const children = OUTFIT_PIECES.map((piece) => ({
      icon: pictureUrl(world.baseUrl, 'gear', `${piece}-${picture.split('-').at(-1)}`),
      unlock: random.chance(luck),
    }));
    const icon = pictureUrl(world.baseUrl, 'outfit', picture);
    return { ...entry, icon, children, unlock: children.every(({ unlock }) => unlock) };
  });
}

export function collectionSummary(world: World, role: GameRole): CollectionSummary {
  const tiles = KINDS.map(({ name }, i) => {
    const entries = collectionEntries(world, role, i + 1);
    const curNum = entries.filter(({ unlock }) => unlock).length;
    // The first entry's picture stands for the kind, so no kind may have an empty list.
    return { kind: i + 1, name, icon: entries[0].icon!, curNum, maxNum: entries.length };
  });
  // Numbering runs on from fashion into the others, so the cut has to follow the order in which
  // KINDS joins them.
  return { fashion: tiles.slice(0, FASHION.length), other: tiles.slice(FASHION.length) };
}

export function exploration(world: World, role: GameRole) {
  // Map, monsters and fishing share this generator in that order; swapping them would change every
  // role's figures. With progress 0.5 and a draw of 0.5, a first row gets 0.35 + 0.5 - 0.1 = 0.75.
  const random = randomFor('exploration', role.uid);
  /** The share found of the i-th of a list; the later ones are harder. */
  const found = (i: number, { length }: readonly unknown[]) =>
    Math.min(1, Math.max(0, 0.35 + progressOf(role) - (i / length) * 0.7 - random.next() * 0.2));
  const counts = (kinds: readonly (readonly [string, number])[]) =>
    kinds.map(([name, maxNum], i) => ({
      name,
      maxNum,
      curNum: Math.round(maxNum * found(i, kinds)),
    }));
  return {
    map: MAPS.map(([name, scene], i) => ({
      name,
      icon: pictureUrl(world.baseUrl, 'mapRow', scene),
      progress: Math.round(100 * found(i, MAPS)),
    })),
    monster: counts(MONSTER_GRADES),
    fishing: counts(FISH_KINDS),
  } satisfies ExploreDetail;
}

export function explorationSummary(world: World, role: GameRole): ExploreSummary {
  const { map, monster, fishing } = exploration(world, role);
  // Weighs rows by their size: 1 of 10 and 45 of 90 make 46%, not the 30% that averaging the two
  // would give.
  const share = (rows: ExploreCount[]) => ({
    progress: Math.round((100 * sum(rows, (row) => row.curNum)) / sum(rows, (row) => row.maxNum)),
  });
  return {
    map: { progress: Math.round(sum(map, ({ progress }) => progress) / map.length) },
    monster: share(monster),
    fishing: share(fishing),
  };
}
