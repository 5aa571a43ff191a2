import { glow as gradient, id, round } from '../../../art/shapes/motifs';
import { random as numbers, type Random } from '../../../art/shapes/silhouettes';

// What the stand-in's pictures need beside the motifs that they share with the app's.

/** Numbers between 0 and 1, the same for the same seed. */
export const random = (seed: number) => numbers(seed + 0x9e3779b9);

/** A seed made of a name. */
export const seedOf = (name: string) =>
  [...name].reduce((seed, letter) => (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0, 7) >>> 1;

export const pick = <T>(r: Random, list: readonly T[]): T => list[Math.floor(r() * list.length)]!;
export const times = (n: number, draw: (i: number) => string) =>
  Array.from({ length: n }, (_, i) => draw(i)).join('');

/** A soft spot of light, half as wide as `rx`, half as high as `ry`. */
export function glow(x: number, y: number, rx: number, ry: number, color: string, opacity = 0.8) {
  const g = id('g');
  return `<defs>${gradient(g, x, y, rx, ry, [
    [0, color, opacity],
    [0.45, color, opacity * 0.4],
    [1, color, 0],
  ])}</defs><ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="url(#${g})"/>`;
}

export const group = (x: number, y: number, scale: number, body: string, more = '') =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})${more && ' ' + more}">${body}</g>`;
