/*
 * Draws a build as a small SVG card: rows of skills above a centred line of suits. pairSkills
 * groups the skills into rows, skillRow divides a row's width by flex, and skillItem fills its
 * share with an icon and word chips. Each step returns markup in its own local coordinates, which
 * the caller then moves into place with at. The fixed offsets leave room for two rows above the
 * suits.
 */
import { chip, emptyChip, heritage, shade } from '../../../art/itemCards';
import { id, round } from '../../../art/shapes/motifs';
import * as icons from '../../../src/components/icons/equipmentDrawings';
import { EquipmentType as Slot } from '../../../src/core/enums/equipment';
import type { BuildInfo } from '../../../src/core/records/equipment';
import { pairSkills, type SkillEntry } from '../../../src/screens/bd/CreateBDScreen/pairSkills';
import { plainText } from '../../world/game/markup';
import { bareSkill } from './icons';
import { seedOf } from './shapes';
import { write } from './text';

// A seeded build's card, laid out like the `BDPreview` that the app captures for a new post.

export const CARD = { w: 323, h: 118 };
/**
 * Skill drawings are on a 100 grid and are scaled by ICON / 100. The icon ends at 29.33, the
 * heritage mark fills 30.7 to 48.7, and the words start at WORDS_LEFT, so these numbers depend on
 * each other.
 */
const ICON = 29.33;
const WORDS_LEFT = 50;
const GREEN = '#0BB850';
const BRASS = '#B08F5E';
const INK = '#D8CAAD';

/**
 * Keyed by the plain text of a skill's first tag; other tags get the brown in skillIcon.
 */
const EFFECT_COLORS: Record<string, string | undefined> = {
  拉怪: '#2C3763',
  控制: '#46337A',
  增益: '#2C5224',
  输出: '#7A2209',
};

/**
 * Both slots of a hand share one drawing. A position without an entry gives a chip with no mark,
 * and the word gets that space.
 */
const SLOT_ICONS: Partial<Record<number, { line?: string; solid?: string }>> = {
  [Slot.Helmet]: icons.helmet,
  [Slot.Shoulder]: icons.shoulder,
  [Slot.Cloth]: icons.cloth,
  [Slot.Leg]: icons.leg,
  [Slot.MainHand]: icons.mainHand,
  [Slot.MainHand_2]: icons.mainHand,
  [Slot.AssistanceHand]: icons.offHand,
  [Slot.AssistanceHand_2]: icons.offHand,
};

type Word = NonNullable<SkillEntry['equAdd']>[number];

/**
 * The scale applies to the body alone, not to x and y, because the translation comes first.
 */
const at = (x: number, y: number, body: string, scale = 1) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${scale})">${body}</g>`;

/** Chinese characters are square; digits and brackets are about half as wide. */
const textWidth = (text: string, size: number) =>
  [...text].reduce((sum, sign) => sum + (sign > '~' ? size : size * 0.45), 0);

function wordChip(item: Word | undefined, w: number): string {
  if (!item) return emptyChip(w, 18);
  const icon = SLOT_ICONS[item.equPosition];
  const iconWidth = icon ? 13 : 0;
  // Measuring at size 1 gives the width in ems, so the division yields the largest size that fits,
  // capped at 11. Four Chinese characters with an icon in a chip 52 wide get (52 - 13 - 3) / 4 =
  // 9, and the content starts at 1.5.
  const size = round(Math.min(11, (w - iconWidth - 3) / textWidth(item.word, 1)));
  const length = textWidth(item.word, size);
  const left = (w - length - iconWidth) / 2;
  const mark = `<path d="${icon?.line ?? ''}" fill="none" stroke="${BRASS}" stroke-width="1.8"/><path d="${icon?.solid ?? ''}" fill="${BRASS}"/>`;
  return (
    chip(w, 18, '#4A2412') +
    write(item.word, left, 9 + size * 0.37, { size, fill: INK }) +
    at(left + length, 2.5, mark, 13 / 24)
  );
}

function skillIcon({ icon = '', tags }: SkillEntry): string {
  // Takes the file name without folder or extension: "a/b/fire.png" gives "fire". A missing icon
  // matches nothing and leaves a plain dark disc.
  const name = /([^/]+)\.\w+$/.exec(icon)?.[1];
  if (!name) return `<circle cx="14.7" cy="14.7" r="14" fill="#16120E" stroke="#46413A"/>`;
  // A card holds several icons in one SVG, so each asks for its own clip id.
  const clip = id('c');
  const effect = plainText(tags?.[0] ?? '');
  const picture = `<clipPath id="${clip}"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#${clip})">${bareSkill(name, seedOf(name))}</g>`;
  const label =
    chip(ICON, 12, EFFECT_COLORS[effect] ?? '#6E4A10') +
    write(effect, ICON / 2, 8.7, { size: 7.33, anchor: 'middle', fill: INK });
  return at(0, 0, picture, ICON / 100) + at(0, 23, label);
}

function skillItem(skill: SkillEntry, w: number): string {
  const words = skill.equAdd?.length ? skill.equAdd : [{ word: '其他效果', equPosition: -1 }];
  // Three or more words make two lines of up to two, and words after the fourth are dropped. With
  // one word the second line holds undefined, which wordChip draws as an empty chip.
  const lines =
    words.length >= 3 ? [words.slice(0, 2), words.slice(2, 4)] : [[words[0]], [words[1]]];
  const chips = lines.flatMap((line, row) => {
    // The added 2 cancels the gap after the last chip, so the line ends exactly at w. For w = 152
    // and two words, step is 52 and the chips cover 50 to 100 and 102 to 152.
    const step = (w - WORDS_LEFT + 2) / line.length;
    return line.map((item, i) => at(WORDS_LEFT + i * step, row * 21.5, wordChip(item, step - 2)));
  });
  return at(0, 2.5, skillIcon(skill)) + at(30.7, 11, heritage(18)) + chips.join('');
}

function skillRow([first, second]: SkillEntry[]): string {
  const room = CARD.w - 6;
  // A missing second skill still counts as flex 1, so a lone skill of flex 1 keeps half the row,
  // 158.5 of 317, instead of stretching.
  const w = (room * first.flex) / (first.flex + (second?.flex ?? 1));
  return skillItem(first, w) + (second ? at(w + 6, 0, skillItem(second, room - w)) : '');
}

function suitLine(suits: BuildInfo['suits']): string {
  const gap = 11;
  const tags = (suits ?? []).flatMap(({ name, inventoryIds }) => {
    const worn = inventoryIds?.length ?? 0;
    const label = `${plainText(name)}(${worn})`;
    // Suits with fewer than two worn pieces are left out; flatMap drops the empty array.
    return worn < 2 ? [] : { label, w: textWidth(label, 10) + 12 };
  });
  // The sum counts one gap too many, which the added gap takes back. Tags of 60 and 80 start at
  // (323 + 11 - 162) / 2 = 86 and end at 237, leaving 86 on the right as well.
  let x = (CARD.w + gap - tags.reduce((sum, { w }) => sum + w + gap, 0)) / 2;
  return tags
    .map(({ label, w }, i) => {
      // Sits halfway into the gap before the tag, so the first tag has none.
      const divider = i
        ? `<rect x="${-gap / 2}" y="2" width=".5" height="10" fill="${GREEN}"/>`
        : '';
      const text = write(label, w / 2, 10.7, { size: 10, anchor: 'middle', fill: GREEN });
      const tag = at(x, 103.5, divider + shade(w, 14, '#24481B', '#7DB05E') + text);
      // The next tag reads this x, so the tags must be mapped in order and at must run before the
      // step.
      x += w + gap;
      return tag;
    })
    .join('');
}

/**
 * Two rows end above the suits at 103.5; a third would start at 105.4 and run into them.
 */
export const buildCard = (build?: BuildInfo) =>
  pairSkills(build?.skill_list)
    .map((row, i) => at(0, i * 52.7, skillRow(row)))
    .join('') + suitLine(build?.suits);
