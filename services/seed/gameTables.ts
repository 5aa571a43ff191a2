/*
 * Converts the world's catalogue and the secret skill texts into lookup tables of the shared
 * configuration. Two small helpers give each table its cfg object, one keyed by the row's own id
 * and the other by position. The secret skill ids are computed by exported functions, so that
 * seeded posts can refer to the same entries.
 */
import type { BdRankCommonConfig } from '../../src/core/records/buildRanks';
import type { GodSkillEntry } from '../../src/core/records/config';
import type { MagicAttrConfigItem, ZaieAttrConfigItem } from '../../src/core/records/encyclopedia';
import { pictureUrl } from '../media/catalog';
import { baseAttrValue, catalogue } from '../world/game/catalogue';
import { colored, withFigures } from '../world/game/markup';
import { randomFor } from '../world/game/randomFor';
import { CURSES, MAGIC_ATTRS } from '../world/game/texts/items';
import { SECRET_SETS } from '../world/game/texts/secretSkills';
import type { World } from '../world/types';

/**
 * If two rows have the same id, the later one replaces the earlier without notice.
 */
const table = <Row extends { id: number }, Entry>(rows: Row[], entry: (row: Row) => Entry) => ({
  cfg: Object.fromEntries(rows.map((row) => [row.id, entry(row)])),
});

/**
 * Keys start at 1 and come from the position alone, so inserting an entry in the middle renumbers
 * all that follow.
 */
const numbered = <Entry>(entries: Entry[]) => ({
  cfg: Object.fromEntries(entries.map((entry, i) => [i + 1, entry])),
});

function rankTables(world: World): Required<BdRankCommonConfig> {
  const all = catalogue(world);
  // The fields that legendary items and set pieces have in common; both tables add their own to
  // these. The required level is the same for all.
  const item = (row: { color: number; desc: string; baseAttrName: string }) => ({
    color: row.color,
    desc: row.desc,
    baseAttrName: row.baseAttrName,
    baseAttrValue: baseAttrValue(row),
    canEquipLevel: 60,
  });
  // The invs of a suit are the ids under which its pieces appear in ginv_cfg_for_bdrank, and each
  // piece points back through a numeric suitid. A legend's null attrs becomes undefined, which
  // JSON leaves out. Gem colours count from 1, so colour 1 reads the first name, red, and a value
  // outside 1 to 3 gives undefined.
  return {
    suit_cfg_for_bdrank: table(all.suits, ({ name, attrs, pieces }) => ({
      name: colored('green', name),
      attrs,
      invs: pieces.map(({ id }) => id),
    })),
    skill_cfg_for_bdrank: table(all.skills, ({ name, tags, cd, describe }) => ({
      name,
      tags,
      cd,
      desc: describe(1),
    })),
    linv_cfg_for_bdrank: table(all.legends, (row) => ({
      ...item(row),
      attrs: row.attrs ?? undefined,
      career: row.career,
    })),
    ginv_cfg_for_bdrank: table(
      all.suits.flatMap(({ pieces }) => pieces),
      (row) => ({ ...item(row), suitid: Number(row.suitid) }),
    ),
    lgem_cfg_for_bdrank: table(all.legendGems, ({ stars, attrs, desc }) => ({
      startLimit: stars,
      attrs,
      desc,
    })),
    ngem_cfg_for_bdrank: table(all.normalGems, ({ name, color, attrName, attrValue }) => ({
      name,
      color: ['红色', '黄色', '蓝色'][color - 1],
      attrName,
      attrValue,
    })),
    pet_cfg_for_bdrank: table(all.pets, ({ id, skillDesc, passive }) => {
      // Keyed by the pet's id, so its figures and feature do not depend on its place in the list.
      const random = randomFor('pet', id);
      const { name, desc } = random.pick(all.features);
      return {
        attrLiliang: random.int(40, 99),
        attrRenxing: random.int(40, 99),
        attrMinjie: random.int(40, 99),
        attrMoli: random.int(40, 99),
        feature: `${name}：${desc}`,
        skillDesc,
        assiveskillDesc: passive,
      };
    }),
    pet_feature_cfg_for_bdrank: table(
      all.features.map(({ featureId, desc }) => ({ id: featureId, desc })),
      ({ desc }) => ({ desc }),
    ),
  };
}

/** Set types count from 1; the skills of type 2 are 201 to 204, its special skill is 251. */
export const secretSkillId = (type: number, index: number) => type * 100 + index + 1;
/**
 * An index of 50 in secretSkillId would give this same number, so a type must have at most 50
 * ordinary skills.
 */
export const extraSecretSkillId = (type: number) => type * 100 + 51;

function secretSkillTables(world: World) {
  // Set types pass no description, so their desc is undefined. The same address is stored under
  // both icon fields.
  const entry = ([name, picture, desc]: readonly [string, string, string?]): GodSkillEntry => {
    const icon = pictureUrl(world.baseUrl, 'sigil', picture);
    return { name, desc, icon, iconUrl: icon };
  };
  // The index i counts from 0 while types count from 1, hence i + 1. The ids match those that the
  // ranked posts list as active skills.
  const skills = SECRET_SETS.flatMap((set, i) =>
    set.skills.map((text, j) => ({ id: secretSkillId(i + 1, j), text })),
  );
  const extras = SECRET_SETS.map((set, i) => ({ id: extraSecretSkillId(i + 1), text: set.extra }));
  return {
    godskill_type: numbered(SECRET_SETS.map(({ name, icon }) => entry([name, icon]))),
    godskill_skill: table(skills, ({ text }) => entry(text)),
    godskill_extraskill: table(extras, ({ text }) => entry(text)),
  };
}

/** The game's catalogue as the shared configuration publishes it. */
export function seedGameTables(world: World): void {
  // Each curse fills two neighbouring numbers, the gain first and the price after it: the third
  // curse takes 5 and 6. Code that looks up one half relies on this pairing.
  Object.assign(world.config, rankTables(world), secretSkillTables(world), {
    magic_atrr_cfg: numbered<MagicAttrConfigItem>(
      MAGIC_ATTRS.map(([name, from, to]) => ({ desc: withFigures(`${name}提高${from}%～${to}%`) })),
    ),
    zaie_atrr_cfg: numbered<ZaieAttrConfigItem>(
      CURSES.flatMap(([name, gain, price]) => [
        { name, desc: `增益：${withFigures(gain)}` },
        { name, desc: `代价：${colored('red', price)}` },
      ]),
    ),
  });
}
