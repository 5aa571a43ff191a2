import { round } from './motifs';

// Backlit silhouettes, and the seeded random numbers for the irregular ones.

export type Random = () => number;

/** Numbers between 0 and 1, the same for the same seed. */
export const random =
  (state: number): Random =>
  () => {
    state = (Math.imul(state ^ (state >>> 15), 2246822507) + 0x9e3779b9) | 0;
    return ((state ^ (state >>> 13)) >>> 0) / 4294967296;
  };

/** The heights of a broken skyline: each step sets a point between every two. */
export function skyline(next: Random, rough: number, steps = 7) {
  let line = [next() - 0.5, next() - 0.5];
  for (let i = 0, k = 1; i < steps; i++, k *= rough)
    line = line.flatMap((v, j) =>
      j < line.length - 1 ? [v, (v + line[j + 1]) / 2 + (next() - 0.5) * k] : [v],
    );
  return line;
}

/** A bird with its wings spread, around 0,0. */
export const raven =
  'M-10,-3C-6,-5 -2,-3 0,0C2,-3 6,-6 11,-5C7,-3 4,0 2,2L0,4L-2,2C-4,0 -7,-2 -10,-3Z';

/** Seen from behind: hood, cloak in the wind, sword held low. About 100 high. */
export const wanderer = (x: number, y: number, k: number, fill = '#080503', mirrored = false) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${mirrored ? -k : k} ${k})" fill="${fill}"><path d="M3,-79C8,-74 11,-67 10,-59C10,-56 9,-54 7,-52C14,-51 18,-46 18,-39C19,-26 20,-14 22,-4L30,8L38,3L34,12L44,12L32,19C26,21 20,20 14,16L10,20H-12L-14,8C-17,-8 -18,-26 -16,-40C-14,-47 -11,-50 -6,-52C-9,-55 -10,-59 -9,-64C-7,-71 -2,-75 3,-79Z"/><path d="M-15,-38L-22,-16L-25,-15L-23,-10L-38,22L-41,30L-35,24L-20,-9L-15,-8L-16,-13L-11,-30Z"/></g>`;
