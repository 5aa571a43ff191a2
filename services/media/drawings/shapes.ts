// Everything that is drawn here is made of a few shapes, written as SVG text.

let count = 0;
/** A name for a gradient or filter that no other in the same picture has. */
export const id = (prefix: string) => prefix + ++count;
/** Each picture counts from the start, so that its text is the same every time. */
export const startNames = () => void (count = 0);
export const round = (n: number) => +n.toFixed(2);

export type Random = () => number;

/** Numbers between 0 and 1, the same for the same seed. */
export function random(seed: number): Random {
  let s = seed + 0x9e3779b9;
  return () => {
    s = Math.imul(s ^ (s >>> 15), 2246822507) + 0x9e3779b9;
    s |= 0;
    return ((s ^ (s >>> 13)) >>> 0) / 4294967296;
  };
}

/** A seed made of a name. */
export const seedOf = (name: string) =>
  [...name].reduce((seed, letter) => (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0, 7) >>> 1;

export const pick = <T>(r: Random, list: readonly T[]): T => list[Math.floor(r() * list.length)]!;
export const times = (n: number, draw: (i: number) => string) =>
  Array.from({ length: n }, (_, i) => draw(i)).join('');

type Stop = [offset: number, color: string, opacity?: number];
const stopsOf = (stops: Stop[]) =>
  stops
    .map(([o, c, a = 1]) => `<stop offset="${o}" stop-color="${c}" stop-opacity="${a}"/>`)
    .join('');

export const lin = (name: string, x1: number, y1: number, x2: number, y2: number, stops: Stop[]) =>
  `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopsOf(stops)}</linearGradient>`;

export const rad = (
  name: string,
  cx: number,
  cy: number,
  r: number,
  stops: Stop[],
  transform = '',
) =>
  `<radialGradient id="${name}" gradientUnits="userSpaceOnUse" cx="${cx}" cy="${cy}" r="${r}"${transform && ` gradientTransform="${transform}"`}>${stopsOf(stops)}</radialGradient>`;

/** A soft spot of light, half as wide as `rx`, half as high as `ry`. */
export function glow(x: number, y: number, rx: number, ry: number, color: string, opacity = 0.8) {
  const g = id('g');
  return `<defs>${rad(
    g,
    0,
    0,
    1,
    [
      [0, color, opacity],
      [0.45, color, opacity * 0.4],
      [1, color, 0],
    ],
    `translate(${round(x)} ${round(y)}) scale(${round(rx)} ${round(ry)})`,
  )}</defs><ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="url(#${g})"/>`;
}

/** A rhombus with hollow sides: half height r, half width r * k. */
export function nail(x: number, y: number, r: number, k = 0.62, hollow = 0.3): string {
  const w = r * k;
  const a = round(w * hollow);
  const b = round(r * hollow);
  return `M${round(x)},${round(y - r)}Q${round(x + a)},${round(y - b)} ${round(x + w)},${round(y)}Q${round(x + a)},${round(y + b)} ${round(x)},${round(y + r)}Q${round(x - a)},${round(y + b)} ${round(x - w)},${round(y)}Q${round(x - a)},${round(y - b)} ${round(x)},${round(y - r)}Z`;
}

/** A box with hollow corners of radius c. */
export function plate(x: number, y: number, w: number, h: number, c: number): string {
  const right = round(x + w);
  const bottom = round(y + h);
  return `M${round(x + c)},${round(y)}H${round(right - c)}A${c},${c} 0 0 0 ${right},${round(y + c)}V${round(bottom - c)}A${c},${c} 0 0 0 ${round(right - c)},${bottom}H${round(x + c)}A${c},${c} 0 0 0 ${round(x)},${round(bottom - c)}V${round(y + c)}A${c},${c} 0 0 0 ${round(x + c)},${round(y)}Z`;
}

/** The same path, mirrored at x = c. */
export const flip = (d: string, c = 50) =>
  d.replace(/([MLCQHV])([^MLCQHVZ]*)/g, (_, key: string, list: string) => {
    const values = list.trim().split(/[ ,]+/).map(Number);
    if (key === 'V') return key + values.join(' ');
    return (
      key + values.map((v, i) => (key === 'H' || i % 2 === 0 ? round(2 * c - v) : v)).join(' ')
    );
  });

export const group = (x: number, y: number, scale: number, body: string, more = '') =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})${more && ' ' + more}">${body}</g>`;
