/*
 * Composes landscapes as SVG. `scene` paints the sky, its light and two layers of clouds, then the
 * given layers in list order, so the nearest comes last. `ridge` returns only path data, while
 * `minster`, `ravens`, `embers` and `fog` return finished markup for such a layer. Shapes that
 * vary come from seeded random numbers, so the same seed gives the same picture on each run.
 */
import { metalDefs } from './shapes/metal';
import { glow, id, linear, round, svg } from './shapes/motifs';
import type { Stop } from './shapes/motifs';
import { random, raven, skyline } from './shapes/silhouettes';

// Landscapes: layers of silhouettes against one light, haze between them.

export function ridge(seed: number, w: number, base: number, height: number, rough = 0.55) {
  const line = skyline(random(seed), rough);
  // Points are spread evenly from 5 left of the picture to 5 right of it, so no end shows. With
  // 165 wide they run from -5 to 170. A larger value means a higher point, as y grows downwards.
  const points = line.map(
    (v, i) => `${round(-5 + ((w + 10) * i) / (line.length - 1))},${round(base - v * height)}`,
  );
  // The shape closes at y 999, far below the picture, so the fill reaches the lower edge at usual
  // heights.
  return `M-5,999L${points.join('L')}L${w + 5},999Z`;
}

/** Place, width, height and roof of each tower. */
const towers = [
  [0, 22, 62, 46],
  [-26, 13, 40, 34],
  [26, 13, 46, 38],
  [-44, 9, 22, 24],
  [44, 9, 26, 20],
  [-13, 16, 30, 10],
  [13, 16, 34, 8],
  [-60, 7, 8, 16],
  [58, 8, 12, 14],
];
/**
 * Offset from the middle, height above the ground, half the width, and the measure for the pane's
 * height. A pane reaches from half of that measure below its place to one full measure above: the
 * first from 19 to 34.
 */
const windows = [
  [-5, 24, 1.2, 10],
  [0, 24, 1.2, 13],
  [5, 24, 1.2, 10],
  [-26, 20, 1.3, 8],
  [26, 22, 1.3, 8],
  [26, 36, 1, 5],
];

/** A ruined minster with lit windows, standing at x, y. */
export function minster(
  x: number,
  y: number,
  k: number,
  top: string,
  foot: string,
  light = '#FFB066',
) {
  const ground = id();
  const walls = towers.map(([dx, width, height, roof]) => {
    const at = x + dx * k;
    const [w, h, r] = [width * k, height * k, roof * k];
    // `ox` counts in tower widths from the axis, so 0.5 is the wall and 0.62 a corner that juts
    // out. `up` is measured from the ground; walls start 60 units below it, so that a layer in
    // front can cover their feet.
    const to = (ox: number, up: number) => `${round(at + ox * w)},${round(y - up)}`;
    return (
      `M${to(-0.5, -60 * k)}V${round(y - h)}L${to(-0.62, h + w * 0.5)}L${to(-0.3, h + w * 0.1)}L${to(0, h + r)}` +
      `L${to(0.3, h + w * 0.1)}L${to(0.62, h + w * 0.5)}L${to(0.5, h)}V${round(y + 60 * k)}Z`
    );
  });
  const panes = windows.map(([dx, up, w, h]) => {
    // Here `w` is half the width, so -1 and 1 are the sides. They rise to a third of the height
    // and then meet in a point.
    const to = (ox: number, dy: number) =>
      `${round(x + (dx + ox * w) * k)},${round(y - (up + dy * h) * k)}`;
    return `M${to(-1, -0.5)}L${to(-1, 1 / 3)}L${to(0, 1)}L${to(1, 1 / 3)}L${to(1, -0.5)}Z`;
  });
  // The gradient starts at 108 units, the tip of the middle tower (62 and a roof of 46). The round
  // window is painted over the walls and its cross, in the wall colour, over the window. The
  // `rough` filter has to be defined by the surrounding drawing.
  return (
    `<defs>${linear(ground, 0, y - 108 * k, 0, y + 26 * k, [
      [0, top],
      [0.55, top],
      [1, foot],
    ])}</defs>` +
    `<path d="${walls.join('')}" fill="url(#${ground})" filter="url(#rough)"/>` +
    `<circle cx="${x}" cy="${round(y - 50 * k)}" r="${round(4.6 * k)}" fill="${light}"/>` +
    `<path d="M${x},${round(y - 55 * k)}V${round(y - 45 * k)}M${round(x - 5 * k)},${round(y - 50 * k)}H${round(x + 5 * k)}" stroke="${top}" stroke-width="${round(k)}"/>` +
    `<path d="${panes.join('')}" fill="${light}"/>`
  );
}

/** Place, size and tilt of each bird. */
export const ravens = (list: [number, number, number, number][]) =>
  list
    .map(
      ([x, y, s, turn]) =>
        `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${s})" d="${raven}" fill="#0A0705"/>`,
    )
    .join('');

export function embers(seed: number, count: number, x: number, y: number, w: number, h: number) {
  // Each ember takes its numbers in a fixed order: size, x, y, opacity. One more call in between
  // would shift all that follow.
  const next = random(seed);
  return Array.from({ length: count }, () => {
    const s = next();
    const [cx, cy, opacity] = [x + next() * w, y + next() * h, 0.35 + next() * 0.6].map(round);
    // The cube keeps most embers small: 0.5 gives a radius of about 0.36, 1 gives 1.15.
    return `<circle cx="${cx}" cy="${cy}" r="${round(0.25 + s ** 3 * 0.9)}" fill="#FFB066" opacity="${opacity}"/>`;
  }).join('');
}

/** A band of haze in front of what was drawn before it. */
export function fog(w: number, top: number, bottom: number, color: string, alpha = 0.5) {
  // Clear at both ends and thickest at 0.6 of the way down: between 40 and 90 that is at 70.
  const name = id();
  return `<defs>${linear(name, 0, top, 0, bottom, [
    [0, color, 0],
    [0.6, color, alpha],
    [1, color, 0],
  ])}</defs><rect y="${top}" width="${w}" height="${bottom - top}" fill="url(#${name})"/>`;
}

type Sky = {
  seed: number;
  /** From the top down. */
  colors: [string, string, string];
  /**
   * `reach` is the radius at which the light has faded out. Without `disc`, or with 0, only the
   * glow is drawn.
   */
  light: { x: number; y: number; reach: number; color: string; disc?: number; discColor?: string };
  /** Red, green and blue of the clouds, 0 to 1. */
  mist: [number, number, number];
  cloudy?: number;
  /**
   * Noise frequency across and down. A smaller first number stretches the clouds sideways.
   */
  grain?: string;
};

export function scene(w: number, h: number, sky: Sky, layers: string[]) {
  const [air, halo, bright, dark, soft] = [id(), id(), id(), id(), id()];
  const { x, y, reach, color, disc, discColor = color } = sky.light;
  const grain = sky.grain ?? '.008 .026';
  // The matrix sets a constant colour and takes the opacity from the noise. With 2.2 and -.95 a
  // value of 0.6 gives 0.37, and anything below about 0.43 stays clear, which makes the gaps
  // between clouds.
  const clouds = (name: string, seed: number, matrix: string) =>
    `<filter id="${name}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="5" seed="${seed}"/><feColorMatrix values="${matrix}"/></filter>`;
  const [r, g, b] = sky.mist;
  const [top, middle, low] = sky.colors;
  const shine: Stop[] = [
    [0, color, 0.95],
    [0.3, color, 0.5],
    [1, color, 0],
  ];
  // A blurred disc lies under a sharp one of 0.96 its radius, so the edge glows softly.
  const sun = disc
    ? `<circle cx="${x}" cy="${y}" r="${disc}" fill="${discColor}" filter="url(#${soft})"/><circle cx="${x}" cy="${y}" r="${round(disc * 0.96)}" fill="${discColor}"/>`
    : '';
  const all = `width="${w}" height="${h}"`;
  // Dark clouds use another seed than the bright ones, or both would have the same pattern. They
  // are painted over the sun and below the bright clouds. A `cloudy` of 0 is kept and hides the
  // bright ones.
  return svg(
    w,
    h,
    `${metalDefs()}<defs>${linear(air, 0, 0, 0, h, [
      [0, top],
      [0.55, middle],
      [1, low],
    ])}${glow(halo, x, y, reach, reach, shine)}` +
      clouds(bright, sky.seed, `0 0 0 0 ${r}  0 0 0 0 ${g}  0 0 0 0 ${b}  2.2 0 0 0 -.95`) +
      clouds(dark, sky.seed + 7, '0 0 0 0 .03  0 0 0 0 .02  0 0 0 0 .015  2.6 0 0 0 -1.15') +
      `<filter id="${soft}"><feGaussianBlur stdDeviation="5"/></filter></defs>` +
      `<rect ${all} fill="url(#${air})"/><rect ${all} fill="url(#${halo})"/>${sun}` +
      `<rect ${all} filter="url(#${dark})" opacity=".8"/><rect ${all} filter="url(#${bright})" opacity="${sky.cloudy ?? 0.5}"/>${layers.join('')}`,
  );
}
