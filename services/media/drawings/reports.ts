/*
 * Builds report pictures as SVG strings from one table, in which each name holds a light and a
 * drawing function. A request looks up its name, makes a canvas in that light, seeded from the
 * name, and passes it to the function. Several entries share a builder that joins backdrop, motif,
 * sparks and fades; what is joined later covers what came before. Fades are given in fractions of
 * the canvas, but most motifs sit at fixed coordinates, so a picture asked for at another size
 * keeps its motif where it was.
 */
import { gear, isTall, type GearName } from '../../../art/shapes/gear';
import { id, linear, nail } from '../../../art/shapes/motifs';
import { canvas, fog, sky, vignette, type Canvas, type LightName } from './canvas';
import { HEADS } from './heads';
import { stone } from './icons';
import { crystals, fighter, ravens, ridge, runeCircle, shape, sparks, teeth } from './land';
import { drawScene } from './scenes';
import { glow, group, seedOf, times } from './shapes';

// Pictures of the drop statistics and of the daily and weekly reports.

const PAGE = '#2F2822';
/**
 * The goods pictures end in this colour at full strength on their right edge, so a surface of
 * another colour beside them would show a seam.
 */
const CARD = '#221D18';
const BRASS = '#B08F5E';

/** Lets a picture pass into a flat colour, from one point (clear) to another. */
function fade({ w, h }: Canvas, line: [number, number, number, number], color: string, to = 1) {
  // Headers stack three fades in one picture, so each call asks for its own gradient id; with a
  // shared id, every url(#…) would resolve to the same gradient.
  const g = id('d');
  // The line's fractions become canvas units here: [0.62, 0, 0, 0] on a canvas 400 wide runs
  // leftwards, from clear at x = 248 to full colour at x = 0.
  return `<defs>${linear(g, line[0] * w, line[1] * h, line[2] * w, line[3] * h, [
    [0, color, 0],
    [1, color, to],
  ])}</defs><rect width="${w}" height="${h}" fill="url(#${g})"/>`;
}

/** A drawing with a 100-unit view box, centred on x, y. */
const placed = (body: string, x: number, y: number, k: number, turn = 0, height = 100) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${k}) translate(-50 ${-height / 2})">${body}</g>`;
/**
 * The seed comes from the stone's name alone, so its place, scale and turn have no influence on
 * it.
 */
const gem = (name: string, x: number, y: number, k: number, turn = 0) =>
  placed(stone(name, seedOf(name)), x, y, k, turn);
/**
 * Tall gear has a view box 200 high, so its middle lies at 100, not 50. Without the other height a
 * tall piece at scale 0.54 would hang 27 units too low and turn about the wrong point.
 */
const piece = (name: GearName, x: number, y: number, k: number, turn = 0) =>
  placed(gear[name], x, y, k, turn, isTall(name) ? 200 : 100);

/** The title is at the lower left, the header bar along the top. */
const header = (c: Canvas, motif: string) =>
  sky(c, { at: [0.73, 0.56], reach: 0.36 }) +
  motif +
  sparks(c, 34) +
  fade(c, [0.62, 0, 0, 0], '#14100D', 0.75) +
  fade(c, [0, 0.45, 0, 0], '#14100D', 0.6) +
  fade(c, [0, 0.7, 0, 1], PAGE);

/** A thing on a lit stage, which passes into its card at the right. */
const goods = (c: Canvas, body: string) =>
  sky(c, { at: [0.48, 0.45], reach: 0.42, clouds: 0.4, grain: '.02 .04' }) +
  shape(ridge(c, 0.84, 0.1), c.near) +
  vignette(c, 0.6) +
  fade(c, [0.6, 0, 1, 0], CARD) +
  runeCircle(48, 116, 36, 0.2, c.spark, c.seed) +
  body +
  sparks(c, 14, 0, 1, c.spark, 0.7);

/**
 * The fade comes before the body, so the left side darkens for text while the stones keep their
 * full brightness. In a header the motif lies under the fades instead.
 */
const tile = (c: Canvas, body: string) =>
  sky(c, { at: [0.66, 0.7], reach: 0.4, grain: '.02 .06' }) +
  shape(ridge(c, 0.9, 0.2), c.near) +
  fade(c, [0.7, 0, 0.1, 0], '#14100D', 0.9) +
  body;

/**
 * Composed for a canvas of 50 by 50: the centre is at 25, 25 and the border's outer edge falls
 * exactly on 0 and 50. Rays stand 45 degrees apart, so 2 gives turns of 0 and 45, and 0 leaves
 * them out.
 */
const keystone = (c: Canvas, rays: number) =>
  sky(c, { at: [0.5, 0.5], reach: 0.6, grain: '.04 .06' }) +
  vignette(c, 0.9) +
  times(rays, (i) =>
    shape(nail(25, 25, 23, 0.12), c.disc, `opacity=".4" transform="rotate(${i * 45} 25 25)"`),
  ) +
  piece('key', 25, 25, 0.44, 40) +
  `<rect x=".4" y=".4" width="49.2" height="49.2" fill="none" stroke="${BRASS}" stroke-width=".8"/>`;

/**
 * Each drawing is a function, so nothing is drawn until its name is asked for and a canvas in its
 * light exists. The entry 'header-gems' must stay, because the lookup falls back to it.
 */
const PICTURES: Record<string, [LightName, (c: Canvas) => string]> = {
  'header-gems': [
    'frost',
    (c) =>
      header(
        c,
        teeth(c, 0.3, c.mid) +
          shape(ridge(c, 0.82, 0.2), c.mid) +
          crystals(c, 210, 186, 0.45, 6, 2) +
          crystals(c, 348, 186, 0.65, 7, 3) +
          gem('sapphire', 240, 138, 0.4, -14) +
          gem('emerald', 316, 140, 0.38, 12) +
          gem('ruby', 277, 116, 0.68),
      ),
  ],
  'header-legend': [
    'gold',
    (c) =>
      header(
        c,
        shape(ridge(c, 0.74, 0.25), c.far) +
          fog(c, 0.5, 0.95) +
          shape('M206,203V176H226V166H324V176H344V203Z', c.near) +
          runeCircle(275, 162, 56, 0.18, c.spark, 4) +
          glow(275, 108, 62, 62, c.disc, 0.55) +
          gem('legend-ruby-sun', 275, 108, 0.88),
      ),
  ],
  'header-gear': [
    'ember',
    (c) =>
      header(
        c,
        shape(ridge(c, 0.8, 0.2), c.mid) +
          piece('sword', 236, 92, 0.62, -32) +
          piece('axe', 300, 108, 0.6, 32) +
          piece('cloth', 270, 122, 0.62),
      ),
  ],
  'goods-1': ['ember', (c) => goods(c, piece('sword', 48, 60, 0.54, 14))],
  'goods-2': ['moss', (c) => goods(c, piece('ring', 48, 62, 0.72))],
  'goods-3': [
    'frost',
    (c) =>
      goods(
        c,
        gem('emerald', 29, 80, 0.34) + gem('topaz', 67, 82, 0.32) + gem('sapphire', 48, 52, 0.48),
      ),
  ],
  'goods-4': ['gold', (c) => goods(c, gem('legend-ruby-sun', 48, 60, 0.76))],
  'goods-5': ['night', (c) => goods(c, piece('flask', 48, 62, 0.78))],
  'tile-gems': [
    'frost',
    (c) =>
      tile(
        c,
        gem('sapphire', 76, 42, 0.26) + gem('emerald', 122, 42, 0.24) + gem('ruby', 99, 38, 0.4),
      ),
  ],
  'tile-legend': ['gold', (c) => tile(c, gem('legend-amber-sun', 100, 38, 0.54))],
  'key-shining': ['gold', (c) => keystone(c, 2)],
  'key-enhanced': ['night', (c) => keystone(c, 0)],
  'dungeon-box': [
    'blood',
    (c) =>
      sky(c, { at: [0.85, 0.5], reach: 0.3 }) +
      shape(ridge(c, 0.85, 0.3), c.mid) +
      group(226, -2, 0.84, HEADS.king()) +
      sparks(c, 20) +
      fade(c, [0.8, 0, 0.4, 0], '#1A1713', 0.92),
  ],
  'tags-box': [
    'dawn',
    (c) =>
      sky(c, { at: [0.5, 0.3], reach: 0.45, disc: 58 }) +
      ravens(c, 7, 0.08, 0.3) +
      shape(ridge(c, 0.46, 0.14), c.far) +
      fog(c, 0.36, 0.6) +
      shape(ridge(c, 0.56, 0.12, 2), c.mid) +
      shape(
        'M0,310L70,276L104,272L140,228L160,220H212L238,244L262,250L300,286L375,304V469H0Z',
        c.near,
      ) +
      fighter(186, 222, 1.45, c.near) +
      sparks(c, 30, 0.1, 0.7) +
      fade(c, [0, 0.14, 0, 0], PAGE) +
      fade(c, [0, 0.84, 0, 1], PAGE),
  ],
  'radar-box': [
    'ash',
    (c) =>
      sky(c, { at: [0.5, 0.64], reach: 0.4 }) +
      `<rect width="${c.w}" height="${c.h}" fill="#14100D" opacity=".84"/>` +
      sparks(c, 50, 0.1, 0.95, BRASS, 0.7) +
      fade(c, [0, 0.14, 0, 0], PAGE) +
      fade(c, [0, 0.92, 0, 1], PAGE),
  ],
  // The dial behind the radar chart.
  'radar-base': [
    'ash',
    () =>
      `<g fill="none" stroke="${BRASS}"><circle cx="130" cy="130" r="117" fill="#14100D" fill-opacity=".55" stroke-opacity=".5" stroke-width=".7"/><circle cx="130" cy="130" r="111" stroke-opacity=".25" stroke-width=".5"/>` +
      times(
        60,
        (i) =>
          `<path d="M130,13v${i % 6 ? 3 : 6}" transform="rotate(${i * 6} 130 130)" stroke-opacity=".45" stroke-width=".5"/>`,
      ) +
      '</g>',
  ],
  backdrop: [
    'gold',
    (c) =>
      `<svg width="${c.w}" height="${c.h}" viewBox="0 0 300 650" preserveAspectRatio="xMidYMid slice">${drawScene('throne-ember', 300, 650)}</svg>` +
      sparks(c, 70),
  ],
};

export function reportPicture(name: string, w: number, h: number): string {
  const [light, draw] = PICTURES[name] ?? PICTURES['header-gems'];
  // The seed is taken from the name as requested, even when the fallback picture is drawn.
  return draw(canvas(w, h, light, seedOf(name)));
}
