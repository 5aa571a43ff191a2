/*
 * Builds SVG markup for match headers and for the small tower marks. battleHeader seeds a canvas
 * from the name, then joins strings from back to front: sky, far ridge, fog, one motif, sparks and
 * a closing fade. The motifs are functions of the canvas, so they share its size, palette and
 * random source. Later markup covers earlier markup in SVG, so the order of joining is the order
 * of depth.
 */
import { id, linear, nail } from '../../../art/shapes/motifs';
import { canvas, fog, sky, type Canvas, type LightName } from './canvas';
import { fighter, host, ravens, ridge, shape, sparks, teeth, tent } from './land';
import { glow, group, seedOf } from './shapes';

// The headers of matches between players, and the marks in their tables.

const PAGE = '#2F2822';

/** A war banner on its pole, whose foot is at x, y. */
const banner = (c: Canvas, x: number, y: number, k: number, cloth: string) =>
  group(
    x,
    y,
    k,
    shape('M-1,0V-104L0,-114L1,-104V0ZM-17,-100H17V-98H-17Z', c.near) +
      shape(
        'M-14,-98H14C12,-80 17,-66 15,-44L8,-52L2,-40L-5,-52L-12,-45C-11,-64 -15,-80 -14,-98Z',
        cloth,
      ) +
      shape(nail(0.5, -76, 11, 0.6), '#D9BA83'),
  );

/**
 * The path stands on y = 0 and rises to -154 before scaling. The glow lies outside the group, so
 * its offsets are multiplied by k by hand. In a header 220 high the foot is at 198 and, with k =
 * 1.08, the tips reach about y = 32.
 */
const spire = (c: Canvas, x: number, y: number, k: number) =>
  glow(x, y - 140 * k, 60 * k, 50 * k, c.light, 0.7) +
  group(
    x,
    y,
    k,
    shape(
      'M-44,0L-34,-22V-52L-29,-66L-24,-52V-34L-18,-40L-15,-76L-22,-84L-21,-96L-12,-90L-10,-114L-19,-126L-16,-154L-10,-130L0,-124L10,-130L16,-154L19,-126L10,-114L12,-90L21,-96L22,-84L15,-76L18,-40L24,-34V-58L29,-72L34,-58V-22L44,0Z',
      c.near,
    ) +
      shape(nail(0, -142, 12, 0.55), c.disc) +
      shape([-104, -80, -58, -34].map((top) => nail(0, top, 5, 0.5)).join(''), c.spark),
  );

/**
 * Keyed by the first word of the name; battleHeader uses battleground for a word that has no
 * entry.
 */
const MOTIFS: Record<string, (c: Canvas) => string> = {
  battleground: (c) =>
    host(c, c.h * 0.68, 0.55, c.mid) +
    shape(ridge(c, 0.66, 0.04, 3), c.near) +
    fighter(c.w * 0.56, c.h * 0.66, 0.68, c.near) +
    fighter(c.w * 0.76, c.h * 0.66, 0.72, c.near, true),
  guilds: (c) =>
    tent(c, c.w * 0.92, c.h * 0.66, 0.6) +
    host(c, c.h * 0.8, 0.5, c.near, 2, 0.45, 1) +
    banner(c, c.w * 0.6, c.h * 0.76, 0.95, '#214E5F') +
    banner(c, c.w * 0.77, c.h * 0.76, 0.95, '#8A1C14'),
  tower: (c) =>
    ravens(c, 7) + teeth(c, 0.32, c.mid, 2, true) + spire(c, c.w * 0.72, c.h * 0.9, 1.08),
};

/** "tower-moss": a motif in a light. It darkens into the page, where the result is written. */
export function battleHeader(name: string, light: LightName, w: number, h: number): string {
  const c = canvas(w, h, light, seedOf(name));
  // The fade is painted last, over motif and sparks. It is thinnest at 35% of the height, thickens
  // by 66% and ends in solid PAGE at the bottom edge.
  const fade = id('d');
  return (
    sky(c, { at: [0.7, 0.4], reach: 0.42 }) +
    shape(ridge(c, 0.62, 0.22), c.far) +
    fog(c, 0.45, 0.95) +
    (MOTIFS[name.split('-')[0]] ?? MOTIFS.battleground)(c) +
    sparks(c, 26) +
    `<defs>${linear(fade, 0, 0, 0, h, [
      [0, '#1D1A16', 0.35],
      [0.35, '#1D1A16', 0.1],
      [0.66, '#1D1A16', 0.78],
      [1, PAGE],
    ])}</defs><rect width="${w}" height="${h}" fill="url(#${fade})"/>`
  );
}

/** On a 100 grid: a tower behind a shield ("defended"), or under a flag. */
export function towerMark(name: string): string {
  const stone = '#A69873';
  if (name === 'defended') {
    return (
      shape(
        'M50,6C62,14 74,17 88,17V50C88,72 68,88 50,96C32,88 12,72 12,50V17C26,17 38,14 50,6Z',
        '#2E7E9C',
      ) + shape('M34,74L38,46L31,40V26H40V33H45V26H55V33H60V26H69V40L62,46L66,74Z', '#EDDDBC')
    );
  }
  // Any name other than "defended" ends here. The flag starts at x = 52, the right edge of the
  // pole, so the two paths must move together.
  return (
    shape('M24,96L30,68L20,60V42H33V51H44V6H52V42H56V51H67V42H80V60L70,68L76,96Z', stone) +
    shape('M52,6H92L80,20L92,34H52Z', '#D9502F')
  );
}
