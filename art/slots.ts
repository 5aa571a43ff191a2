import type { Drawing } from '../src/components/icons/Icon';
import { gear, isTall } from './shapes/gear';
import type { GearName } from './shapes/gear';
import { EMBER, materials, metalDefs, toned } from './shapes/metal';
import type { Tone } from './shapes/metal';
import { glow, gold, id, linear, nail, plate, round, svg } from './shapes/motifs';

// Equipment slots: the tile, the quality glow, the empty-slot placeholder and the slot's icon.

/** Stroke and glow of each quality. */
export const qualities = {
  white: ['#A69873', '#4A4037'],
  blue: ['#7F92C8', '#2C3763'],
  gold: ['#E3C061', '#6E4A10'],
  orange: ['#F4A45C', '#8F2A08'],
  green: ['#7DB05E', '#24481B'],
};
export type Quality = keyof typeof qualities;

/** Light from below. Square frames are also laid over an item, so they come without a background. */
export function qualityFrame(w: number, h: number, quality: Quality, ground = '#110D07') {
  const [line, light] = qualities[quality];
  const [below, edge] = [id(), id()];
  const defs =
    glow(below, w / 2, h, w * 0.9, h * 0.8, [
      [0, light],
      [0.5, light, 0.5],
      [1, light, 0],
    ]) +
    linear(edge, 0, 0, 0, h, [
      [0, line, 0.25],
      [1, line, 0.9],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="${ground}"/><rect width="${w}" height="${h}" fill="url(#${below})"/><path d="${plate(2.7, 2.7, w - 5.4, h - 5.4, 3.5)}" stroke="url(#${edge})" stroke-width=".7"/>`,
  );
}

/** The brass that holds every tile; its middle is open. */
export function tileFrame(w: number, h: number) {
  const metal = id();
  const m = w / 2;
  const inner = plate(0.9, 0.9, w - 1.8, h - 1.8, 4);
  const nails = [1.6, w - 1.6]
    .flatMap((x) => [nail(x, 1.6, 1.6, 1, 0.35), nail(x, h - 1.6, 1.6, 1, 0.35)])
    .join('');
  const cusps = `M${m - 7},.4C${m - 3},.4 ${m - 1.2},1.5 ${m},4C${m + 1.2},1.5 ${m + 3},.4 ${m + 7},.4ZM${m - 7},${h - 0.4}C${m - 3},${h - 0.4} ${m - 1.2},${h - 1.5} ${m},${h - 4}C${m + 1.2},${h - 1.5} ${m + 3},${h - 0.4} ${m + 7},${h - 0.4}Z`;
  return svg(
    w,
    h,
    `<defs>${linear(metal, 0, 0, 0, h, [
      [0, gold],
      [0.35, '#927C55'],
      [1, '#55452F'],
    ])}</defs><path fill-rule="evenodd" d="M0,0H${w}V${h}H0Z${inner}" fill="#29231D"/><path d="${inner}" stroke="url(#${metal})"/><path d="${nails}${cusps}" fill="url(#${metal})"/>`,
  );
}

/** The view box that an item was drawn in. */
function field(item: GearName) {
  if (item === 'crest') return '-2 -6 104 146';
  return isTall(item) ? '0 0 100 200' : '0 0 100 100';
}

const verdant = { ...EMBER, glow: '#8CCB6A', pit: '#1F4A14', shades: { cloth: materials.green } };
/** Items that don't use the ember palette. */
const tones: Partial<Record<GearName, Tone>> = {
  necklace: { ...EMBER, glow: '#F4B66E', pit: '#7A3A0C' },
  ring: { ...EMBER, glow: '#8FA3D6', pit: '#1E2A5C' },
  belt: { ...EMBER, glow: '#D8CAAD', pit: '#4A4233' },
  band: verdant,
  wrist: verdant,
  shoe: verdant,
};

function itself(item: GearName, more = '') {
  const tone = tones[item] ?? EMBER;
  return toned(`${metalDefs(tone)}<g${more}>${gear[item]}</g>`, tone);
}

export const thing = (item: GearName, w: number, h: number) => fit(w, h, itself(item), field(item));

/** An empty slot's placeholder: the same item in grey. */
export const missing = (item: GearName, w: number, h: number, mirrored = false) =>
  fit(
    w,
    h,
    `<defs><filter id="ash" color-interpolation-filters="sRGB"><feColorMatrix values=".16 .42 .07 0 0  .14 .38 .06 0 0  .11 .31 .05 0 0  0 0 0 .42 0"/></filter></defs>${itself(item, ` filter="url(#ash)"${mirrored ? ' transform="translate(100,0) scale(-1,1)"' : ''}`)}`,
    field(item),
  );

/** Fits a view box into a picture of another aspect ratio without stretching it. */
function fit(w: number, h: number, body: string, box: string) {
  const [x, y, bw, bh] = box.split(' ').map(Number);
  const scale = Math.min((w - 2) / bw, (h - 2) / bh);
  const left = round((w - bw * scale) / 2 - x * scale);
  const top = round((h - bh * scale) / 2 - y * scale);
  return svg(
    w,
    h,
    `<g transform="translate(${left} ${top}) scale(${round(scale * 100) / 100})">${body}</g>`,
  );
}

/** An icon as a picture, for cards that load their icons from files. */
export const sign = (size: number, { line = '', solid = '' }: Drawing) =>
  svg(
    size,
    size,
    `<path d="${line}" stroke="#A69873" stroke-width="1.5" stroke-miterlimit="8"/><path d="${solid}" fill="${gold}"/>`,
    '0 0 24 24',
  );

const ring = 'M12,8.6A6.4,6.4 0 1 0 12.01,8.6Z';
/** The slots that have no icon of their own in the app. */
export const signs = {
  necklace: {
    line: 'M4.4,2.6C4.6,9 7.4,12.4 12,13.6C16.6,12.4 19.4,9 19.6,2.6',
    solid: nail(12, 17, 4.8, 0.72),
  },
  ring: { line: `${ring}M9.4,8.8L8.4,5L12,2.4L15.6,5L14.6,8.8`, solid: nail(12, 5.8, 2.2, 0.8) },
  amulet: {
    line: 'M12,6.4A7.4,7.4 0 1 0 12.01,6.4ZM10.2,6.4V2.8H13.8V6.4',
    solid: nail(12, 13.8, 4.2, 0.72),
  },
  wrist: {
    line: 'M6.4,3L17.6,2.6L18.4,14L16.6,20.8H8.4L5.6,14ZM6,7.6L18,7M5.8,12.2L18.2,11.6M10.4,16V20.6M13.6,16V20.6',
  },
  belt: {
    line: 'M2.6,8.8H7.6M16.4,8.8H21.4M2.6,15.2H7.6M16.4,15.2H21.4M7.4,12L10,5.8H14L16.6,12L14,18.2H10Z',
    solid: nail(12, 12, 3, 0.8),
  },
  shoe: { line: 'M7,2.8H14.4L13.8,12L18.6,16.4L19.4,20.8H6.2L6.6,12ZM6.8,6.4H14.2M6.2,17.6H18.8' },
  bracelet: {
    line: 'M12,5.4C17.4,5.4 21.2,8.2 21.2,12C21.2,15.8 17.4,18.6 12,18.6C6.6,18.6 2.8,15.8 2.8,12C2.8,8.2 6.6,5.4 12,5.4ZM12,9C15.4,9 17.6,10.4 17.6,12C17.6,13.6 15.4,15 12,15C8.6,15 6.4,13.6 6.4,12C6.4,10.4 8.6,9 12,9Z',
    solid: nail(12, 17, 2.4, 0.9),
  },
} satisfies Record<string, Drawing>;
