import { brass, cusp, fading, id, nail } from '../../../art/shapes/motifs';
import { glow, times } from './shapes';

// What a set of secret skills is mounted on: a chain of sockets, from its type to its extra skill.

const PIT = '#110D07';
const MIDDLE = 47;
const TYPE_X = 29;
const SKILLS = 4;
const skillX = (place: number) => 82 + 39 * place;

const socket = (x: number, y: number, r: number, metal: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${PIT}" stroke="url(#${metal})" stroke-width="1.3"/><circle cx="${x}" cy="${y}" r="${r + 2.2}" fill="none" stroke="#D9BA83" stroke-opacity=".25" stroke-width=".5"/><path d="${nail(x, y - r - 1.5, 4, 0.7)}${nail(x, y + r + 1.5, 4, 0.7)}" fill="url(#${metal})"/>`;

/** The long strip runs on to the extra skill, which brings its own ring. */
function strip(w: number, h: number, isLong: boolean): string {
  const [metal, line] = [id('m'), id('l')];
  const end = isLong ? w - 46 : w - 14;
  const rail = cusp(4, w - 4, 13, 4);
  const links = times(SKILLS, (place) => nail(skillX(place) - (place ? 19.5 : 23), MIDDLE, 3, 0.8));
  const tip = isLong
    ? nail((skillX(SKILLS - 1) + 15 + end) / 2, MIDDLE, 7, 1.3)
    : nail(end, MIDDLE, 7, 1.3);
  return (
    `<defs>${brass(metal, h)}${fading(line, w, '#B08F5E', 0.7)}</defs>` +
    glow(TYPE_X + 14, MIDDLE + 6, 43, 38, '#A8431A', 0.55) +
    `<g fill="none" stroke="url(#${line})" stroke-width=".7"><path d="${rail}"/><path transform="matrix(1 0 0 -1 0 ${h})" d="${rail}"/></g>` +
    `<path d="M${TYPE_X},${MIDDLE}H${end}" stroke="#927C55"/>` +
    `<path d="${links}${tip}" fill="#D9BA83"/>` +
    socket(TYPE_X, MIDDLE, 22.5, metal) +
    times(SKILLS, (place) => socket(skillX(place), MIDDLE, 14, metal))
  );
}

function extraRing(size: number): string {
  const [metal, m] = [id('m'), size / 2];
  const rays = times(
    8,
    (turn) =>
      `<path transform="rotate(${turn * 45} ${m} ${m})" d="${nail(m, 7.5, turn % 2 ? 3.5 : 7, 0.6)}"/>`,
  );
  return `<defs>${brass(metal, size)}</defs>${glow(m, m, m, m, '#E8702A', 0.9)}<g fill="url(#${metal})">${rays}</g><circle cx="${m}" cy="${m}" r="15" fill="${PIT}" stroke="#F4B66E" stroke-width="1.3"/>`;
}

/** Stands in for a missing icon: an unlit star, of eight points for a type and four for a skill. */
function blank(size: number, isType: boolean): string {
  const m = size / 2;
  const star = `<path d="${nail(m, m, m * 0.62, 1)}"/>`;
  const turned = `<g transform="rotate(45 ${m} ${m})" opacity=".55">${star}</g>`;
  return `<circle cx="${m}" cy="${m}" r="${m}" fill="#29231D"/><g fill="#877D6B">${isType ? turned : ''}${star}</g>`;
}

export function secret(name: string, w: number, h: number): string {
  if (name.startsWith('strip-')) return strip(w, h, name === 'strip-long');
  return name === 'extra' ? extraRing(w) : blank(w, name === 'type');
}
