import { BDRankColumn, petRankRate } from '../../../src/core/enums/buildRank';
import type { HotBuildRef, PetFeatureGroup } from '../../../src/core/records/builds';
import type { TimelineExtra, TimelineItem } from '../../../src/core/records/social';
import { socialUser } from '../players';
import { findPosts, timelineItem } from '../posts';
import type { World } from '../types';
import { postedBuilds, usesOf } from './builds';
import { CAREER_IDS, catalogue, type Catalogue } from './catalogue';
import type { Loadout } from './loadouts';
import { apportion, highestFirst, sum } from './numbers';
import { randomFor } from './randomFor';

interface Thing {
  id: number;
  name: string;
  icon: string;
  extra?: TimelineExtra;
}

interface Column {
  things: (all: Catalogue) => Thing[];
  isUsed: (loadout: Loadout, thing: Thing) => boolean;
}

const isWorn: Column['isUsed'] = ({ items }, { id }) =>
  items.some(({ detail }) => detail.inventoryId === id);

const ITEM_COLUMNS: Record<string, Column> = {
  [BDRankColumn.LInv]: { things: (all) => all.legends, isUsed: isWorn },
  [BDRankColumn.GInv]: { things: (all) => all.suits.flatMap((s) => s.pieces), isUsed: isWorn },
  [BDRankColumn.Skill]: {
    things: (all) => all.skills,
    isUsed: ({ skills }, { id }) => skills.some((skill) => skill.id === id),
  },
  [BDRankColumn.LGem]: {
    things: (all) => all.legendGems,
    isUsed: ({ items }, { id }) => items.some(({ detail }) => detail.legendGem?.legendGemId === id),
  },
  [BDRankColumn.NGem]: {
    things: (all) => all.normalGems,
    isUsed: ({ items }, { name }) =>
      items.some(({ detail }) => detail.normalGems?.some((gem) => gem.normalGemName === name)),
  },
  [BDRankColumn.PET]: {
    things: (all) =>
      all.pets.map(({ id, name, icon, petTag, skillIcon }) => ({
        id,
        name,
        icon,
        extra: { petId: id, petTag, skillIcon },
      })),
    isUsed: ({ pet }, { id }) => pet.id === id,
  },
  [BDRankColumn.PET_SKILL]: {
    things: (all) =>
      all.features.map(({ featureId, name, icon }) => ({ id: featureId, name, icon })),
    isUsed: ({ featureGroup }, { id }) => featureGroup.features.some((f) => f.featureId === id),
  },
};

const BOARD_SIZE = 10;

export const rankTags = (career: number | 'ALL', playType: number | 'ALL' = 'ALL') => [
  `TAGS-CAREER-${career}`,
  'TAGS-LV-ALL',
  `TAGS-PLAYTYPE-${playType}`,
];

/** Every asked tag must be on the row; one that ends in "-ALL" fits any. */
const fits = (tags: string[], wanted: string[]) =>
  wanted.every(
    (tag) =>
      tag.endsWith('-ALL') ||
      tags.includes(tag) ||
      tags.includes(`${tag.slice(0, tag.lastIndexOf('-'))}-ALL`),
  );

/** Sorts rows by their score and adds today's and yesterday's place. */
function ranked(rows: { item: TimelineItem; score: number }[]): TimelineItem[] {
  const yesterday = highestFirst(
    rows,
    ({ item, score }) => score * (1 - randomFor('trend', item.message_id).next() * 0.2),
  );
  return highestFirst(rows, ({ score }) => score).map((row, i) => {
    const last = yesterday.indexOf(row) + 1;
    const config_server = {
      ...row.item.config_server,
      bd_rank_save_action: String(row.score),
      rank_now_rank: String(i + 1),
      rank_last_rank: String(last > BOARD_SIZE ? -1 : last),
    };
    return { ...row.item, config_server };
  });
}

const buildsOf = (world: World, career?: number) =>
  postedBuilds(world).filter(({ loadout }) => !career || loadout.role.careerId === career);

/** An item counts once for every save of a build that uses it; pets get their share of all saves. */
function itemRank(world: World, column: string, career?: number): TimelineItem[] {
  const { things, isUsed } = ITEM_COLUMNS[column];
  const builds = buildsOf(world, career);
  const all = things(catalogue(world));
  const counts = all.map((thing) => sum(builds, (b) => (isUsed(b.loadout, thing) ? b.uses : 0)));
  const scores = column === BDRankColumn.PET ? apportion(10_000, counts) : counts;
  const rows = all.map(({ id, name, icon, extra }, i) => ({
    score: scores[i],
    item: {
      message_id: `${column}-${career ?? 'ALL'}-${id}`,
      category: 'bdrank',
      columns: [column],
      content: name,
      media_type: 2,
      media_url: [{ url: icon, name }],
      extra: JSON.stringify({ id, career, ...extra }),
      user: socialUser(world, ''),
      ts: world.startedAt,
      like_count: 0,
      comment_count: 0,
      reply_count: 0,
      liked: false,
      tags: rankTags(career ?? 'ALL'),
    },
  }));
  return ranked(rows.filter(({ score }) => score > 0));
}

/** The app merges the careers' rows and keeps their order, so they come sorted by the merged share. */
function petsOfAllCareers(world: World): TimelineItem[] {
  const rows = CAREER_IDS.flatMap((career) =>
    itemRank(world, BDRankColumn.PET, career).map((item) => ({
      item,
      share: Number(item.config_server?.bd_rank_save_action) * petRankRate[career],
    })),
  );
  const merged = (name: string) => sum(rows, (row) => (row.item.content === name ? row.share : 0));
  return highestFirst(rows, ({ item }) => merged(item.content)).map(({ item }) => item);
}

/** One column of the ranking tab, narrowed by tags. */
export function buildRank(world: World, column: string, tags: string[], viewer = '') {
  if (!Object.hasOwn(ITEM_COLUMNS, column)) {
    return ranked(
      findPosts(world, { category: 'bdrank', column })
        .filter((post) => fits(post.tags ?? [], tags))
        .map((post) => ({ item: timelineItem(world, post, viewer), score: usesOf(post) })),
    );
  }
  const career = CAREER_IDS.find((id) => tags.includes(`TAGS-CAREER-${id}`));
  if (!career && column === BDRankColumn.PET) return petsOfAllCareers(world);
  if (!career && column === BDRankColumn.PET_SKILL) {
    return CAREER_IDS.flatMap((id) => itemRank(world, column, id));
  }
  return itemRank(world, column, career);
}

export function hotBuilds(world: World, column: string, id: number): HotBuildRef[] {
  if (!Object.hasOwn(ITEM_COLUMNS, column)) return [];
  const { things, isUsed } = ITEM_COLUMNS[column];
  const thing = things(catalogue(world)).find((one) => one.id === id);
  const using = postedBuilds(world).filter(({ loadout }) => thing && isUsed(loadout, thing));
  return highestFirst(using, ({ uses }) => uses)
    .slice(0, BOARD_SIZE)
    .map(({ post, uses }) => ({ message_id: post.message_id, useCount: uses }));
}

export function hotFeatureGroups(world: World, id: number, career?: number): PetFeatureGroup[] {
  const builds = buildsOf(world, career);
  const groups = catalogue(world)
    .featureGroups.filter(({ features }) => features.some(({ featureId }) => featureId === id))
    .map((group) => ({
      ...group,
      groupKey: group.features.map(({ featureId }) => featureId).join('_'),
      useCount: sum(builds, ({ loadout, uses }) => (loadout.featureGroup === group ? uses : 0)),
    }))
    .filter(({ useCount }) => useCount > 0);
  return highestFirst(groups, ({ useCount }) => useCount);
}
