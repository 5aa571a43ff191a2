/*
 * Draws the marks, labels and lights of the welfare pages, each as a function of its size in the
 * table at the end. `ember` is a shared part, not a picture: it returns definitions and a
 * rectangle that its callers wrap in an SVG.
 */
import { flag } from '../marks';
import { bright, fading, glow, id, nail, svg } from '../shapes/motifs';
import { thing } from '../slots';
import type { Pictures } from './Picture';

/**
 * `paint-order` puts the dark stroke under the fill, so it only shows as a rim and doesn't thin
 * the tick.
 */
const tick = (size: number) =>
  svg(
    size,
    size,
    '<path d="M1.5,10.5L7.5,17.5L19,3L7.5,11.5L4,8.5Z" fill="#FFD08F" stroke="#1a0a04" stroke-width="2" stroke-linejoin="round" paint-order="stroke"/>',
    '0 0 20 20',
  );

/** Ember light that rises from the lower edge, `reach` of the width to either side of `x`. */
function ember(w: number, h: number, x: number, reach: number) {
  // For 315 wide with 0.3 and 0.7, the centre is at 94.5 and the light reaches 220.5 to either
  // side.
  const light = id();
  const stops = glow(light, w * x, h, w * reach, h * 0.8, [
    [0, '#B53205', 0.5],
    [1, '#B53205', 0],
  ]);
  return `<defs>${stops}</defs><rect width="${w}" height="${h}" fill="url(#${light})"/>`;
}

/** A reached stop of a ladder. */
const stop = (size: number) =>
  svg(
    size,
    size,
    `<path d="M7,.6L13.4,7L7,13.4L.6,7Z" fill="#7A2209" stroke="#F4B66E" stroke-width=".8"/><path d="${nail(7, 7, 3.6, 0.9)}" fill="${bright}"/>`,
    '0 0 14 14',
  );

function highlight(w: number, h: number) {
  const line = id();
  return svg(
    w,
    h,
    `${ember(w, h, 0.3, 0.7)}<defs>${fading(line, w, '#F4B66E', 0.8)}</defs><rect y="${h - 0.7}" width="${w}" height=".7" fill="url(#${line})"/>`,
  );
}

export const welfare: Pictures = {
  'act/tick': [20, 20, tick],
  'act/card': [20, 20, (w, h) => thing('card', w, h)],
  'act/points': [20, 20, (w, h) => thing('coin', w, h)],
  'act/label-claim': [40, 14, (w, h) => flag(w, h, '领取', 10)],
  'act/label-make-up': [40, 14, (w, h) => flag(w, h, '补签', 10, 'brass')],
  'act/stop-reached': [14, 14, stop],
  'act/goods-light': [153, 100, (w, h) => svg(w, h, ember(w, h, 0.5, 0.6))],
  'act/highlight': [315, 44, highlight],
};
