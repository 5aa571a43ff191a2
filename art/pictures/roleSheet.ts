/*
 * Draws the pictures of the role sheet and the collection: plates, fades, frames and small marks.
 * Each table entry pairs a name with a size and a function that gets this size and returns a whole
 * SVG. Most drawings follow one path: take ids, build gradients under them, then paint rectangles
 * and outlines that refer to those ids. `shade` makes such functions from a list of stops, and
 * some functions serve several sizes, so their measures come from width and height.
 */
import { cardGround } from '../panels';
import {
  brass,
  cusp,
  fading,
  glow,
  id,
  linear,
  nail,
  plate,
  svg,
  type Stop,
} from '../shapes/motifs';
import type { Pictures } from './Picture';

const RESONANCE = '#EECA3F';
const NIGHT = '#110D07';

/**
 * Covers the whole picture with a gradient, which has to be defined under the same id in the same
 * SVG.
 */
const fill = (w: number, h: number, gradient: string) =>
  `<rect width="${w}" height="${h}" fill="url(#${gradient})"/>`;

/** An ember under the crest, which stands between two cusps. */
function ratingBanner(w: number, h: number) {
  const [ground, ember, line] = [id(), id(), id()];
  // The ground is opaque. The ember lies over it, centred at x 50 on the lower edge, and has faded
  // to nothing 130 to the side and one full height up.
  const defs =
    linear(ground, 0, 0, w, 0, [
      [0, '#3A1D12'],
      [0.42, '#241B15'],
      [1, '#1D1A16'],
    ]) +
    glow(ember, 50, h, 130, h, [
      [0, '#B5441A', 0.7],
      [1, '#B5441A', 0],
    ]) +
    linear(line, 0, 0, w, 0, [
      [0, '#B08F5E'],
      [0.5, '#5A4B36'],
      [1, '#3B3630'],
    ]);
  // The inner lines break between 38 and 61, whose middle is the 49.5 given to the cusps. Moving
  // the crest means changing all of these together.
  return svg(
    w,
    h,
    `<defs>${defs}</defs>${fill(w, h, ground)}${fill(w, h, ember)}` +
      `<path d="${cusp(0, w, 0.5, -4, 12, 49.5)}${cusp(0, w, h - 0.5, 4, 12, 49.5)}" stroke="url(#${line})" stroke-width=".8"/>` +
      `<path d="M0,4H38M61,4H${w}M0,${h - 4}H38M61,${h - 4}H${w}" stroke="url(#${line})" stroke-width=".4" stroke-opacity=".45"/>`,
  );
}

/** Six nails on a ring around a seventh. */
function resonance(size: number) {
  const light = id();
  const middle = size / 2;
  // Sine for x and minus cosine for y start at the top and go clockwise, because y grows
  // downwards. At size 44 the first nail is at 22,8 and the second at about 34.1,15. The radius of
  // 14 stays fixed when the size changes.
  const nails = [0, 1, 2, 3, 4, 5]
    .map((sixth) => (sixth * Math.PI) / 3)
    .map((turn) => nail(middle + 14 * Math.sin(turn), middle - 14 * Math.cos(turn), 2.4, 0.8, 0.4));
  const ring = (r: number, opacity: number) =>
    `<circle cx="${middle}" cy="${middle}" r="${r}" stroke="${RESONANCE}" stroke-opacity="${opacity}" stroke-width=".7"/>`;
  // The glow is clear at a radius of half the size, so it ends at the edges without a visible
  // square.
  const defs = glow(light, middle, middle, middle, middle, [
    [0, '#8A6A20', 0.7],
    [1, '#8A6A20', 0],
  ]);
  // The ring of radius 14 runs through the centres of the outer nails, which are painted later and
  // cover it there.
  return svg(
    size,
    size,
    `<defs>${defs}</defs>${fill(size, size, light)}${ring(14, 0.55)}${ring(9, 0.8)}` +
      `<path d="${nails.join('')}${nail(middle, middle, 7, 0.7, 0.4)}" fill="${RESONANCE}"/>`,
  );
}

/** A dark fade under a text over a picture. */
const shade =
  (stops: Stop[], runs: 'down' | 'across' = 'down') =>
  (w: number, h: number) => {
    // The id is taken per drawing, not per shade, since one shade can serve several pictures, as
    // `captionBand` does.
    const fade = id();
    const defs =
      runs === 'down' ? linear(fade, 0, 0, 0, h, stops) : linear(fade, 0, 0, w, 0, stops);
    return svg(w, h, `<defs>${defs}</defs>${fill(w, h, fade)}`);
  };

/**
 * Offsets are shares of the height: at 18 points the fade reaches 0.72 after 6.3, at 62 points
 * after 21.7.
 */
const captionBand = shade([
  [0, NIGHT, 0],
  [0.35, NIGHT, 0.72],
  [1, NIGHT, 0.92],
]);
/**
 * Clear at both sides and even in the middle: at 34 wide the dark part runs from 10.2 to 23.8.
 */
const numberPlate = shade(
  [
    [0, NIGHT, 0],
    [0.3, NIGHT, 0.85],
    [0.7, NIGHT, 0.85],
    [1, NIGHT, 0],
  ],
  'across',
);

const stance = (isLit: boolean) => (w: number, h: number) => {
  const [edge, ember] = [id(), id()];
  // One outline serves both the ground and the edge, so they can't drift apart. The half point
  // around it keeps the edge from being cut off.
  const outline = plate(0.5, 0.5, w - 1, h - 1, 3);
  const defs =
    brass(edge, h) +
    glow(ember, w / 2, h, w * 0.7, h, [
      [0, '#A8431A'],
      [1, '#A8431A', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="#1D1A16"/>` +
      `<path d="${outline}" fill="${isLit ? `url(#${ember})` : 'none'}" stroke="url(#${edge})" stroke-opacity="${isLit ? 1 : 0.7}"/>`,
  );
};

function attributePlate(w: number, h: number) {
  const [ground, line] = [id(), id()];
  const defs =
    linear(ground, 0, 0, w, 0, [
      [0, '#1D1A16'],
      [1, '#29231D'],
    ]) + fading(line, w, '#927C55', 0.8, 0.1);
  return svg(
    w,
    h,
    `<defs>${defs}</defs>${fill(w, h, ground)}<path d="M0,.3H${w}M0,${h - 0.3}H${w}" stroke="url(#${line})" stroke-width=".6"/>`,
  );
}

/** The brass edge that shows around a collectible's picture, and its background while that loads. */
function frame(w: number, h: number) {
  const edge = id();
  // The stroke is centred on the border, so only the inner 0.8 of its 1.6 is visible. The nail
  // follows the shorter side, about 11 for 339 by 133.
  return svg(
    w,
    h,
    `<defs>${brass(edge, h * 1.2)}</defs><rect width="${w}" height="${h}" fill="#1D1A16"/><path d="${nail(w / 2, h / 2, Math.min(w, h) / 12)}" fill="#46413A"/>` +
      `<rect width="${w}" height="${h}" stroke="url(#${edge})" stroke-width="1.6" stroke-opacity=".75"/>`,
  );
}

function pieceTile(w: number, h: number) {
  const edge = id();
  return svg(
    w,
    h,
    `<defs>${brass(edge, h)}</defs><path d="${plate(0.4, 0.4, w - 0.8, h - 0.8, 3)}" fill="${NIGHT}" stroke="url(#${edge})" stroke-width=".7"/>`,
  );
}

/** In the lower right corner, so that the piece under it still shows. */
function tick(w: number, h: number) {
  // Drawn twice, dark and wide below, light and narrow above, which leaves a rim of 1.1. The
  // coordinates are fixed for a picture of 34 by 34.
  const line = (color: string, width: number) =>
    `<path d="M19,26L23,30L31,20.5" stroke="${color}" stroke-width="${width}"/>`;
  return svg(w, h, line(NIGHT, 4) + line('#FAEEBA', 1.8));
}

export const roleSheet: Pictures = {
  'achievement/role/zhuangbeipingjia': [375, 96.33, ratingBanner],
  'achievement/role/gongmingdu': [44, 44, resonance],
  'achievement/role/gongmingdu-yinying': [48, 18, captionBand],
  'achievement/role/level-bg': [34, 11, numberPlate],
  'achievement/role/double-default': [26, 26, stance(false)],
  'achievement/role/double-active': [26, 26, stance(true)],
  'achievement/role/attr-bg-s': [165, 37, attributePlate],
  'achievement/collection/border-l': [339, 133, frame],
  'achievement/collection/border-s': [106, 140, frame],
  'achievement/collection/shadow': [24, 62, captionBand],
  'achievement/collection/fanshion-shadow': [
    24,
    133,
    shade([
      [0.45, NIGHT, 0],
      [1, NIGHT, 0.9],
    ]),
  ],
  'achievement/collection/detail-bg-s': [34, 44, pieceTile],
  'achievement/collection/check': [34, 34, tick],
  'achievement/collection/detail-bg': [250, 400, cardGround],
  'achievement/collection/page-bg-black': [72, 20, numberPlate],
};
