import { glow, id, linear, nail, round, svg, type Stop } from './shapes/motifs';

// The towers of a guild war, on a 32 grid.

const SIDES = {
  blue: { light: '#9FDDF5', middle: '#3F8FB0', dark: '#173C4A' },
  red: { light: '#FFA08C', middle: '#C8402F', dark: '#56140B' },
};

type TowerSide = keyof typeof SIDES;

const EDGE = '#110D07';
const FOOT = 29;

const OUTER = {
  top: 5,
  body: 'M9,29L10.5,26L12,13L9.5,11V5H12.4V7.4H14.6V5H17.4V7.4H19.6V5H22.5V11L20,13L21.5,26L23,29Z',
  lines: 'M9.5,11H22.5M10.5,26H21.5',
  window: 16.5,
};
const INNER = {
  top: 1,
  body: 'M4,29L5.5,26V15L4.5,14L8,7.5L11.5,14V10.5H10.5L16,1L21.5,10.5H20.5V14L24,7.5L27.5,14L26.5,15V26L28,29Z',
  lines: 'M11.5,10.5H20.5M11.5,14V26M20.5,14V26M5.5,15H11.5M20.5,15H26.5M5.5,26H26.5',
  window: 16,
};
const RUIN = {
  outer: 'M9,29L10.5,26L11.4,18L14,21L16,19.5L18,23L21,21.5L21.5,26L23,29Z',
  inner: 'M4,29L5.5,26V19L8.5,22L11.5,20V15L15,19L17,17.5L20.5,23L23,21L26.5,23V26L28,29Z',
  rubble: 'M1.5,29L3,26.5L5.5,27L6,29ZM25,29L26.5,26L29,27L30.5,29Z',
};
/** One more for each quarter lost. */
const CRACKS = [
  'M19,9L17.5,12L19.5,14L18.5,17',
  'M12,15L14,18L12.5,21L14,23',
  'M20.5,19L18,21L19.5,24',
];

/** The side's colour fills the tower as high as its HP, from 0 to 1, reaches. */
export function tower(size: number, side: TowerSide, isInner: boolean, hp: number) {
  const { light, middle, dark } = SIDES[side];
  const { top, body, lines, window } = isInner ? INNER : OUTER;
  const [stone, colour, halo, standing] = [id(), id(), id(), id()];
  const lit = (name: string, ...shades: string[]) =>
    linear(
      name,
      6,
      0,
      26,
      0,
      shades.map((shade, place): Stop => [place / 2, shade]),
    );
  const level = round(FOOT - (FOOT - top) * hp);
  const defs = `<defs>${lit(stone, '#938D7E', '#5C5447', '#35302A')}${lit(colour, light, middle, dark)}${glow(
    halo,
    16,
    20,
    16,
    12,
    [
      [0, middle, 0.55 * hp],
      [1, middle, 0],
    ],
  )}<clipPath id="${standing}"><rect y="${level}" width="32" height="32"/></clipPath></defs>`;
  const base = `<path d="M3,30.2H29" stroke="${middle}" stroke-width="1"/>`;
  const outline = `stroke="${EDGE}" stroke-width=".7"`;
  const ruin = `<path d="${RUIN[isInner ? 'inner' : 'outer']}${RUIN.rubble}" fill="url(#${stone})" ${outline} opacity=".8"/>`;
  const whole =
    `<rect width="32" height="32" fill="url(#${halo})"/><path d="${body}" fill="url(#${stone})"/><path d="${body}" fill="url(#${colour})" clip-path="url(#${standing})"/>` +
    `<path d="${body}${lines}${CRACKS.slice(0, 4 - hp * 4).join('')}" ${outline}/><path d="M14,29V25Q14,23 16,22Q18,23 18,25V29Z" fill="${EDGE}"/><path d="${nail(16, window, 2.8, 0.7)}" fill="${hp > 0.25 ? '#FAEEBA' : EDGE}"/>`;
  return svg(size, size, defs + (hp ? whole : ruin) + base, '0 0 32 32');
}
