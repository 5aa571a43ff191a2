/*
 * Reshapes the game catalogue into the tables of the encyclopedia, afresh on each request and
 * without storing anything.
 */
import { CareerText } from '../../src/core/enums/career';
import type {
  EquipmentConfigItem,
  GemConfigItem,
  SuitConfigItem,
  ThreeAndFourConfigItem,
} from '../../src/core/records/encyclopedia';
import { catalogue } from '../world/game/catalogue';
import { skillWord } from '../world/game/items';
import { ok, type Commands } from './command';

export const encyclopediaCommands: Commands = {
  // `skillId` and `word` are pulled out just to keep them from the reply; the rest of the item
  // passes as it is.
  get_equipment_config: ({ world }) =>
    ok({
      list: catalogue(world).legends.map(
        ({ skillId: _skillId, word: _word, ...item }): EquipmentConfigItem => item,
      ),
    }),

  // Two views of the same suits: `invs` and `invNames` run in parallel, and `green_list` holds all
  // pieces in one flat list.
  get_suit_equipment_config({ world }) {
    const { suits } = catalogue(world);
    return ok({
      suit_list: suits.map(({ name, attrs, pieces }): SuitConfigItem => ({
        name,
        attrs,
        invs: pieces.map((piece) => piece.id),
        invNames: pieces.map((piece) => piece.name),
      })),
      green_list: suits.flatMap(({ pieces }) => pieces),
    });
  },

  // `id` is the place in the catalogue counted from 1, so it shifts if the order changes;
  // `skillId` doesn't.
  get_3and4_config: ({ world }) =>
    ok({
      list: catalogue(world).skills.map((skill, i): ThreeAndFourConfigItem => ({
        id: i + 1,
        skillId: skill.id,
        name: skill.name,
        desc: skillWord(skill),
        icon: skill.icon,
        careerName: CareerText[skill.career],
      })),
    }),

  // The cap leaves lower values alone: 2 stars stay 2.
  get_gem_config: ({ world }) =>
    ok({
      list: catalogue(world).legendGems.map(
        // This table writes five stars as 3.
        ({ stars, ...gem }): GemConfigItem => ({ ...gem, startLimit: Math.min(stars, 3) }),
      ),
    }),
};
