/*
 * Turns the text tables into the game's lists of skills, gear, gems and pets, with numeric ids,
 * picture addresses and marked-up descriptions. Ids are computed from positions in those tables,
 * so reordering a table gives its entries new ids. makeCatalogue puts the lists together and
 * catalogue keeps the result per world under one key. Sharing that one result matters, because the
 * ranking of feature groups compares groups by identity.
 */
import { EquipmentType as Slot, InventoryColor } from '../../../src/core/enums/equipment';
import type {
  EquipmentConfigItem,
  SuitPieceConfigItem,
} from '../../../src/core/records/encyclopedia';
import { pictureUrl } from '../../media/catalog';
import { domainData } from '../domainData';
import type { World } from '../types';
import { colored, withFigures } from './markup';
import { CAREERS } from './texts/careers';
import {
  FEATURE_GROUPS,
  FLAVOURS,
  LEGEND_EFFECTS,
  LEGEND_GEMS,
  NORMAL_GEMS,
  PET_FEATURES,
  PETS,
  SUITS,
} from './texts/items';

/**
 * Careers count from 1, which lets callers treat a falsy career as none chosen.
 */
export const CAREER_IDS = CAREERS.map((_, i) => i + 1);

/**
 * The order is tied to legends, which gives two consecutive items to each slot and pairs the slots
 * with four armour shapes followed by the career's weapons.
 */
export const LEGEND_SLOTS = [
  Slot.Helmet,
  Slot.Cloth,
  Slot.Shoulder,
  Slot.Leg,
  Slot.MainHand,
  Slot.AssistanceHand,
];

/**
 * Each row holds slot, picture shape and the noun put after the set's prefix. The position becomes
 * the last digits of a piece's id, so new rows belong at the end.
 */
const SUIT_PIECES = [
  [Slot.Necklace, 'necklace', '坠饰'],
  [Slot.Ring, 'ring', '印戒'],
  [Slot.Ring_2, 'band', '指环'],
  [Slot.Wrist, 'wrist', '护手'],
  [Slot.Belt, 'belt', '束带'],
  [Slot.Shoe, 'shoe', '长靴'],
  [Slot.Bracelet, 'bracelet', '手镯'],
  [Slot.Bracelet_2, 'bracelet', '臂环'],
] as const;

/** Which of its career's skills each of the twelve legendary items changes. */
const CHANGED_SKILL = [2, 3, 2, 4, 3, 5, 4, 6, 2, 7, 3, 5];

/** Pieces needed for each bonus of a set, and levels for each line of a legendary gem. */
export const SUIT_STEPS = [2, 4, 6];
/**
 * Level 1 belongs to the gem's own effect, so legendGems labels its further lines from the second
 * step on.
 */
export const GEM_STEPS = [1, 3, 5, 7];

/**
 * The two names made from this list are also what baseAttrValue compares with, so a renamed one
 * has to change in both places.
 */
const DAMAGE_SLOTS = [Slot.MainHand, Slot.AssistanceHand, Slot.Necklace, Slot.Ring, Slot.Ring_2];
const baseAttrName = (slot: Slot) => (DAMAGE_SLOTS.includes(slot) ? '伤害' : '生命');

/** The base attribute of an item before its wearer's level raises it. */
export const baseAttrValue = (item: { baseAttrName: string }) =>
  item.baseAttrName === '伤害' ? 420 : 3600;

/**
 * The third skill of career 2 gets 2 * 1000 + 2 + 1 = 2003. legends works out its skillId by the
 * same formula, so the two must change together.
 */
function skills(origin: string) {
  return CAREERS.flatMap((career, c) =>
    career.skills.map(([name, icon, effect, cd, text], i) => ({
      id: (c + 1) * 1000 + i + 1,
      career: c + 1,
      name,
      icon: pictureUrl(origin, 'skill', icon),
      cd,
      tags: [colored('bright', effect), ...(cd ? [] : [colored('bright', '基础')])],
      // With cd 10, the third skill (i = 2) shows (900 + 2100 + 74) * 2 = 6148 at level 1; level 0
      // shows the plain 3074.
      describe: (level: number) =>
        withFigures(text.replace('{n}', String((900 + cd * 210 + i * 37) * (1 + level)))),
    })),
  );
}

/**
 * Item names are split at spaces, so a name can't contain one. A career has room for twelve, the
 * length of CHANGED_SKILL and two for each slot.
 */
function legends(origin: string): (EquipmentConfigItem & { skillId: number; word: string })[] {
  return CAREERS.flatMap((career, c) =>
    career.items.split(' ').map((name, i) => {
      // Items 0 and 1 go to the helmet, 2 and 3 to the cloth, and so on up to 10 and 11 for the
      // last weapon slot.
      const place = Math.floor(i / 2);
      const shape = ['helmet', 'cloth', 'shoulder', 'leg', ...career.weapons][place];
      const [word, text] = LEGEND_EFFECTS[(i * 5 + c) % LEGEND_EFFECTS.length];
      // CHANGED_SKILL holds positions from 0, while skill ids count from 1. The first item of
      // career 1 has position 2, which gives skillId 1003.
      const [skillName] = career.skills[CHANGED_SKILL[i]];
      return {
        id: 210000 + (c + 1) * 100 + i + 1,
        name,
        career: c + 1,
        pos: LEGEND_SLOTS[place],
        color: InventoryColor.ORANGE,
        icon: pictureUrl(origin, 'gear', `${shape}-${career.tones[i % 2]}`),
        desc: FLAVOURS[(c * 12 + i) % FLAVOURS.length],
        baseAttrName: baseAttrName(LEGEND_SLOTS[place]),
        attrs: [withFigures(text).replace('{s}', colored('orange', skillName))],
        skillId: (c + 1) * 1000 + CHANGED_SKILL[i] + 1,
        word,
      };
    }),
  );
}

function suits(origin: string) {
  return SUITS.map(([name, prefix, tone, ...bonuses], s) => {
    // The fourth piece of the second set gets 302 * 1000 + 3 + 1 = 302004.
    const id = 301 + s;
    const pieces = SUIT_PIECES.map(([pos, shape, noun], i): SuitPieceConfigItem => ({
      id: id * 1000 + i + 1,
      name: prefix + noun,
      icon: pictureUrl(origin, 'gear', `${shape}-${tone}`),
      pos,
      color: InventoryColor.GREEN,
      desc: FLAVOURS[(s * 8 + i) % FLAVOURS.length],
      baseAttrName: baseAttrName(pos),
      suitid: id,
    }));
    // Bonuses pair with SUIT_STEPS by position, so a set can have three at most without a longer
    // list of steps.
    const attrs = bonuses.map(
      (text, i) => colored('green', `${SUIT_STEPS[i]}件：`) + withFigures(text),
    );
    return { id, name, attrs, pieces };
  });
}

/**
 * The later lines grow with the stars: a five-star gem gets 30%, 15% and 7% at levels 3, 5 and 7.
 */
function legendGems(origin: string) {
  return LEGEND_GEMS.map(([name, picture, stars, effect], i) => ({
    id: 4001 + i,
    name,
    icon: pictureUrl(origin, 'gem', `legend-${picture}`),
    stars,
    desc: '可镶嵌于头部、衣服、肩膀、裤子与武器，提升等级可获得更高的共鸣度。',
    attrs: [
      colored('orange', `${name}：`) + withFigures(effect),
      ...[
        `上述效果提高${10 + stars * 4}%`,
        `寻宝几率提高${stars * 3}%`,
        `对精英造成的伤害提高${stars + 2}%`,
      ].map((text, step) => withFigures(`${GEM_STEPS[step + 1]}级：${text}`)),
    ],
  }));
}

function makeCatalogue(origin: string) {
  // Made before the returned object, so that the feature groups hold the very objects listed under
  // features.
  const features = PET_FEATURES.map(([featureId, name, icon, desc]) => ({
    featureId,
    name,
    icon: pictureUrl(origin, 'skill', icon),
    desc,
  }));
  // Gems and pets start a thousand apart, so their ids stay distinct while each list has fewer
  // than a thousand entries. Groups find their features by name and keep the order of
  // PET_FEATURES; a name without a match drops out silently.
  return {
    skills: skills(origin),
    legends: legends(origin),
    suits: suits(origin),
    legendGems: legendGems(origin),
    normalGems: NORMAL_GEMS.map(([name, picture, color, attrName, attrValue], i) => ({
      id: 5001 + i,
      name,
      icon: pictureUrl(origin, 'gem', picture),
      color,
      attrName,
      attrValue,
    })),
    pets: PETS.map(([name, picture, petTag, skillIcon, skillDesc, passive], i) => ({
      id: 6001 + i,
      name,
      icon: pictureUrl(origin, 'pet', picture),
      petTag,
      skillIcon: pictureUrl(origin, 'skill', skillIcon),
      skillDesc,
      passive,
    })),
    features,
    featureGroups: FEATURE_GROUPS.map(([name, members]) => ({
      name,
      features: features.filter((feature) => members.includes(feature.name)),
    })),
  };
}

export type Catalogue = ReturnType<typeof makeCatalogue>;

/** Everything that can be worn, learnt or tamed in the game. */
export const catalogue = (world: World): Catalogue =>
  domainData(world, 'game-catalogue', () => makeCatalogue(world.baseUrl));
