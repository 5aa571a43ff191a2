/*
 * Derives what a role wears and uses from its uid and a variant number. `loadoutOf` passes one
 * generator from the items to the skills, the talisman, the pet and the feature group, so the
 * order of these steps is part of the result. Skills come after items because the words on worn
 * legends decide which skills rank first. The box has a generator keyed by uid without the
 * variant, so a role's builds agree on it.
 */
import { EquipmentType as Slot, WeaponPoseType } from '../../../src/core/enums/equipment';
import type { GameRole } from '../../../src/core/records/account';
import type { Amulet, MoonEaterDetail, Skill } from '../../../src/core/records/equipment';
import { pictureUrl } from '../../media/catalog';
import { domainData } from '../domainData';
import type { Random } from '../random';
import type { World } from '../types';
import { catalogue, LEGEND_SLOTS, type Catalogue } from './catalogue';
import { rollLegend, rollSuitPiece, type RolledItem } from './items';
import { colored, withFigures } from './markup';
import { highestFirst, times } from './numbers';
import { pickPopular, randomFor } from './randomFor';
import { isVeteran, progressOf } from './roles';
import { TALISMANS, TROPHIES } from './texts/items';

/** All that a role takes into battle. It never changes, so builds and snapshots can share it. */
export interface Loadout {
  role: GameRole;
  variant: number;
  /**
   * Says whether a second pair of weapons is worn, and which pair is in use.
   */
  pose: WeaponPoseType;
  /**
   * Legends come first, suit pieces after them; beginners lack a few slots.
   */
  items: RolledItem[];
  talisman?: Amulet;
  /** Five places; one that isn't unlocked has no icon. */
  skills: Skill[];
  /**
   * `battleLv` is `lv` times the number of trophies held. Roles that aren't veterans have zeros
   * and an empty list.
   */
  box: { lv: number; battleLv: number; items: MoonEaterDetail[] };
  pet: Catalogue['pets'][number];
  featureGroup: Catalogue['featureGroups'][number];
}

const SECOND_WEAPONS = new Map([
  [Slot.MainHand, Slot.MainHand_2],
  [Slot.AssistanceHand, Slot.AssistanceHand_2],
]);
const BEGINNER_GAPS = [Slot.Shoulder, Slot.Ring_2, Slot.Shoe];

function poseOf({ godLv, uid }: GameRole): WeaponPoseType {
  // From 600 on, odd uids use the first pose and even ones the second. From 400 to 599 the second
  // set is unlocked but empty.
  if (godLv >= 600) return uid % 2 ? WeaponPoseType.POSE_1 : WeaponPoseType.POSE_2;
  return godLv >= 400 ? WeaponPoseType.UNLOCK_EMPTY : WeaponPoseType.LOCK;
}

function wornItems(all: Catalogue, random: Random, role: GameRole): RolledItem[] {
  // Compares enum numbers, so both poses must lie at or above `POSE_1` and the two states without
  // a second set below it.
  const hasTwoWeapons = poseOf(role) >= WeaponPoseType.POSE_1;
  // A low `id % 100` ranks first, with up to 20 points of luck. A gem ending in 05 lands between
  // -5 and 15, one ending in 30 between -30 and -10, so the latter can't overtake it.
  const gems = highestFirst(all.legendGems, ({ id }) => random.next() * 20 - (id % 100));
  // Taking gems off the front means that no list entry is socketed twice. Other roles than
  // veterans leave about half of their sockets free.
  const nextGem = () => (isVeteran(role) || random.chance(0.5) ? gems.shift() : undefined);
  const legends = LEGEND_SLOTS.flatMap((slot) => {
    const [first, second] = random.shuffle(
      all.legends.filter(({ career, pos }) => career === role.careerId && pos === slot),
    );
    const pos = hasTwoWeapons && SECOND_WEAPONS.get(slot);
    // The second weapon is copied before its slot changes, which leaves the shared catalogue entry
    // as it was.
    return pos ? [first, { ...second, pos }] : [first];
  });

  const major = pickPopular(random, all.suits);
  // The current suit is excluded, so the two differ.
  const minor = random.pick(all.suits.filter((suit) => suit !== major));
  const places = hasTwoWeapons ? 8 : 6;
  // With six places both choices come to 2, a split of four and two. With eight, one draw in three
  // gives an even split of four and four.
  const ofMinor = random.shuffle(times(places, (i) => i)).slice(0, random.pick([2, 2, places - 4]));
  const pieces = times(places, (i) => (ofMinor.includes(i) ? minor : major).pieces[i]);

  // Beginners' gaps are filtered out after rolling, so the skipped slots still use up gems and
  // draws.
  return [
    ...legends.map((item) => rollLegend(random, role, item, nextGem())),
    ...pieces.map((piece) => rollSuitPiece(random, role, piece, all.normalGems)),
  ].filter(({ detail }) => isVeteran(role) || !BEGINNER_GAPS.includes(detail.inventoryPosition));
}

/** A basic attack, then the four skills that the items do most for. */
function chosenSkills(all: Catalogue, random: Random, role: GameRole, items: RolledItem[]) {
  const level = Math.max(1, Math.round(progressOf(role) * 14));
  const known = all.skills
    .filter(({ career }) => career === role.careerId)
    .map(({ id, name, icon, cd, tags, describe }) => ({
      id,
      name,
      icon,
      cd,
      tags,
      level,
      desc: describe(level),
      equAdd: items.flatMap(({ detail }) => {
        // Items whose id isn't among the legends, or whose legend belongs to another skill, add no
        // word.
        const legend = all.legends.find((item) => item.id === detail.inventoryId);
        return legend?.skillId === id
          ? [{ word: legend.word, equPosition: detail.inventoryPosition }]
          : [];
      }),
    }));
  // The first two known skills are the basic attacks and stay out of the ranking. Luck below 1.4
  // lets a skill overtake one with a single word more, but not one with two more.
  const best = highestFirst(known.slice(2), ({ equAdd }) => equAdd.length + random.next() * 1.4);
  const skills: Skill[] = [random.pick(known.slice(0, 2)), ...best.slice(0, 4)];
  // Veterans have five skills; others lose the lowest-ranked one and show a locked place instead.
  return isVeteran(role) ? skills : [...skills.slice(0, 4), { icon: '' }];
}

function talisman(world: World, random: Random, role: GameRole, skills: Skill[]): Amulet {
  const kind = random.int(0, TALISMANS.length - 1);
  // `kind` selects tone, name and id together, so this list must follow the order of `TALISMANS`.
  const tone = ['gold', 'blood', 'moon', 'frost'][kind];
  return {
    id: 7001 + kind,
    name: TALISMANS[kind],
    icon: pictureUrl(world.baseUrl, 'gear', `amulet-${tone}`),
    rank: Math.max(1, Math.round(progressOf(role) * 10)),
    attrs: skills.map(({ icon = '', name }) => [
      icon,
      withFigures(`${name}的效果提高${random.int(2, 10)}%`),
    ]),
    canEquipLevel: role.lv,
    canEquipGodLv: 0,
  };
}

function moonEaterBox(world: World, role: GameRole): Loadout['box'] {
  if (!isVeteran(role)) return { lv: 0, battleLv: 0, items: [] };
  const random = randomFor('box', role.uid);
  const lv = Math.round(progressOf(role) * 60);
  // Progress 0.5 gives three trophies, 2.5 rounded up, at level 30.
  const held = random.shuffle(TROPHIES).slice(0, Math.ceil(progressOf(role) * 5));
  const items = held.map(([name, picture, boss, effect]): MoonEaterDetail => ({
    inventoryName: name,
    inventoryIcon: pictureUrl(world.baseUrl, 'gear', picture),
    battleLevel: [withFigures(`+${lv} 战斗等级`)],
    innateAttr: [withFigures(`魔神挑战中，伤害提高${random.int(3, 9)}%`)],
    specialAttr: [colored('blue', effect)],
    srcDesc: `击败${boss}后获得。`,
    canEquipLevel: 50,
    canEquipGodLv: 0,
    inventoryCareer: role.careerId,
  }));
  // The list has five places whatever is held; empty objects stand for the free ones. Three
  // trophies at level 30 give a `battleLv` of 90.
  return { lv, battleLv: lv * held.length, items: times(5, (i) => items[i] ?? {}) };
}

/** Variant 0 is what the role wears; the others are its libraries and further builds. */
export function loadoutOf(world: World, role: GameRole, variant = 0): Loadout {
  // The key holds uid and variant, the same inputs that seed the generator, so different builds
  // don't share an entry.
  return domainData(world, `loadout-${role.uid}-${variant}`, () => {
    const all = catalogue(world);
    const random = randomFor('loadout', role.uid, variant);
    const items = wornItems(all, random, role);
    const skills = chosenSkills(all, random, role, items);
    return {
      role,
      variant,
      pose: poseOf(role),
      items,
      skills,
      talisman: isVeteran(role) ? talisman(world, random, role, skills) : undefined,
      box: moonEaterBox(world, role),
      pet: pickPopular(random, all.pets),
      featureGroup: pickPopular(random, all.featureGroups),
    };
  });
}
