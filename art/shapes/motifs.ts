import { nail } from '../../src/components/icons/shapes';

// Three shapes and one light make everything: the nail, the cusp and the plate, lit by an ember from below.

export { nail };

export const gold = '#D9BA83';
export const bright = '#FAEEBA';

let count = 0;
/** An id for a gradient or filter, unique within the picture. */
export const id = (prefix = 'g') => `${prefix}${++count}`;
/** Ids restart at one for each picture, so that its output doesn't depend on the render order. */
export const startPicture = () => {
  count = 0;
};
export const round = (n: number) => +n.toFixed(2);

/** A level line that rises into a pointed arch at `x`, `h` high (negative: it falls) and `s` wide to each side. */
export function cusp(x0: number, x1: number, y: number, h: number, s = h * 1.9, x = (x0 + x1) / 2) {
  const w = Math.abs(s);
  const at = (dx: number, dy: number) => `${round(x + dx * w)},${round(y - dy * h)}`;
  return (
    `M${round(x0)},${round(y)}H${round(x - w)}C${at(-0.42, 0)} ${at(-0.2, 0.32)} ${at(0, 1)}` +
    `C${at(0.2, 0.32)} ${at(0.42, 0)} ${at(1, 0)}H${round(x1)}`
  );
}

/** A box with hollow corners of radius `c` and, with `p`, a cusp that deep in the middle of both ends. */
export function plate(x: number, y: number, w: number, h: number, c: number, p = 0, s = h * 0.2) {
  const middle = y + h / 2;
  const right = x + w;
  const bottom = y + h;
  const at = (dx: number, dy: number) => `${round(dx)},${round(dy)}`;
  const end = (edge: number, out: number, down: number) =>
    p
      ? `V${round(middle - down * s)}C${at(edge, middle - down * s * 0.42)} ${at(edge + out * 0.32, middle - down * s * 0.2)} ${at(edge + out, middle)}` +
        `C${at(edge + out * 0.32, middle + down * s * 0.2)} ${at(edge, middle + down * s * 0.42)} ${at(edge, middle + down * s)}`
      : '';
  return (
    `M${at(x + c, y)}H${round(right - c)}A${c},${c} 0 0 0 ${at(right, y + c)}${end(right, p, 1)}V${round(bottom - c)}` +
    `A${c},${c} 0 0 0 ${at(right - c, bottom)}H${round(x + c)}A${c},${c} 0 0 0 ${at(x, bottom - c)}${end(x, -p, -1)}` +
    `V${round(y + c)}A${c},${c} 0 0 0 ${at(x + c, y)}Z`
  );
}

export const svg = (w: number, h: number, body: string, box = `0 0 ${w} ${h}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${box}" fill="none">${body}</svg>`;

/** Offset, colour, and opacity. */
export type Stop = [number, string, number?];
const stops = (list: Stop[]) =>
  list
    .map(([o, c, a = 1]) => `<stop offset="${o}" stop-color="${c}" stop-opacity="${a}"/>`)
    .join('');

export const linear = (
  name: string,
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  list: Stop[],
) =>
  `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`;

export const radial = (
  name: string,
  x: number,
  y: number,
  r: number,
  list: Stop[],
  transform = '',
) =>
  `<radialGradient id="${name}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}"${transform && ` gradientTransform="${transform}"`}>${stops(list)}</radialGradient>`;

/** Light from one point, `rx` wide and `ry` high. */
export const glow = (name: string, x: number, y: number, rx: number, ry: number, list: Stop[]) =>
  radial(
    name,
    0,
    0,
    1,
    list,
    `translate(${round(x)} ${round(y)}) scale(${round(rx)} ${round(ry)})`,
  );

/** Cast brass, `h` high, lit from above. */
export const brass = (name: string, h: number) =>
  linear(name, 0, 0, 0, h, [
    [0, '#E7C98A'],
    [0.5, '#A27A48'],
    [1, '#5C4930'],
  ]);

/** Bright in the middle, gone at both ends. */
export const fading = (name: string, w: number, color: string, alpha = 1, ends = 0) =>
  linear(name, 0, 0, w, 0, [
    [0, color, ends],
    [0.22, color, alpha * 0.7],
    [0.5, color, alpha],
    [0.78, color, alpha * 0.7],
    [1, color, ends],
  ]);

/** The same shape on all four sides of a 100 wide picture. */
export const edge = (d: string) =>
  [0, 90, 180, 270].map((turn) => `<path transform="rotate(${turn} 50 50)" d="${d}"/>`).join('');
