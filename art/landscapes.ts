/*
 * Composes dusk scenes for page headers. Each picture hands `scene` a sky with its light and mist,
 * then a list of layers that runs roughly from far to near, with ridges, fog, buildings and
 * embers. Positions are shares of the width and height, so they follow the picture's size, but
 * some sizes, such as the light's disc, are fixed.
 */
import { embers, fog, minster, ravens, ridge, scene } from './scenes';
import { id, linear } from './shapes/motifs';
import { wanderer } from './shapes/silhouettes';

// The pictures behind headers. Their lower edge runs into the page, #2F2822.

const page = '#2F2822';

/**
 * Lays a colour over the picture that grows from clear at `from` to solid at the lower edge: with
 * h = 200 and from = 100, y = 150 is half covered. Layers listed after it stay bright, as the
 * embers do in `hall`; in `blaze` and `valley` it comes last and dims them too.
 */
const into = (w: number, h: number, from: number, color = page) => {
  const name = id();
  return `<defs>${linear(name, 0, from, 0, h, [
    [0, color, 0],
    [1, color],
  ])}</defs><rect y="${from}" width="${w}" height="${h - from}" fill="url(#${name})"/>`;
};

/** The keep at dusk, far to the right, so that names and portraits have a plain background. */
export function hall(w: number, h: number) {
  // The veil weakens from 0.85 at the left edge to 0.2 at the minster, nine tenths across.
  const veil = id();
  // Shared by the light and the minster, so that they stay in line at any width.
  const x = w * 0.9;
  return scene(
    w,
    h,
    {
      seed: 31,
      colors: ['#14100D', '#2A1C14', page],
      light: { x, y: h * 0.43, reach: 130, color: '#B5541F', disc: 26, discColor: '#D9813F' },
      mist: [0.7, 0.42, 0.24],
      cloudy: 0.4,
    },
    [
      `<path d="${ridge(21, w, h * 0.67, 40)}" fill="#33201A"/>`,
      fog(w, h * 0.54, h * 0.85, '#6A3418'),
      minster(x, h * 0.65, 0.62, '#15100D', '#3A241A', '#E8843C'),
      `<path d="${ridge(8, w, h * 0.79, 30)}" fill="#1F1712"/>`,
      fog(w, h * 0.67, h, page, 0.9),
      `<defs>${linear(veil, 0, 0, w, 0, [
        [0, '#17110D', 0.85],
        [0.7, '#17110D', 0.6],
        [1, '#17110D', 0],
      ])}</defs><rect width="${w}" height="${h}" fill="url(#${veil})"/>`,
      into(w, h, h * 0.5),
      embers(3, 34, w * 0.72, h * 0.27, w * 0.27, h * 0.5),
    ],
  );
}

/** Embers over a burning ridge: the hot topics. */
export const blaze = (w: number, h: number) =>
  scene(
    w,
    h,
    {
      seed: 5,
      colors: ['#17100C', '#3E1E11', '#8C3F1C'],
      light: { x: w * 0.5, y: h * 0.86, reach: w * 0.55, color: '#E8702A' },
      mist: [0.86, 0.42, 0.2],
      cloudy: 0.45,
    },
    [
      ravens([
        [w * 0.2, h * 0.3, 0.5, -8],
        [w * 0.26, h * 0.24, 0.36, 6],
        [w * 0.84, h * 0.26, 0.42, 0],
      ]),
      `<path d="${ridge(21, w, h * 0.78, 40)}" fill="#5A2A16"/>`,
      fog(w, h * 0.55, h * 0.92, '#D9713A', 0.35),
      minster(w * 0.14, h * 0.84, 0.5, '#1E0D08', '#5A2814'),
      minster(w * 0.9, h * 0.88, 0.42, '#1E0D08', '#5A2814'),
      `<path d="${ridge(33, w, h * 0.94, 26)}" fill="#140A06"/>`,
      embers(3, 90, 0, h * 0.2, w, h * 0.75),
      into(w, h, h * 0.62),
    ],
  );

/** A wanderer before the valley of lights: a topic's page. */
export const valley = (w: number, h: number) =>
  scene(
    w,
    h,
    {
      seed: 14,
      colors: ['#13100D', '#241A13', '#3B2517'],
      light: {
        x: w * 0.72,
        y: h * 0.36,
        reach: 150,
        color: '#A8511F',
        disc: 20,
        discColor: '#C8753A',
      },
      mist: [0.62, 0.4, 0.24],
      cloudy: 0.4,
    },
    [
      `<path d="${ridge(41, w, h * 0.6, 46)}" fill="#2E1D14"/>`,
      fog(w, h * 0.42, h * 0.8, '#6A3418', 0.4),
      minster(w * 0.72, h * 0.62, 0.55, '#17100C', '#3E2416', '#E8843C'),
      `<path d="${ridge(52, w, h * 0.78, 26)}" fill="#1B130E"/>`,
      wanderer(w * 0.88, h * 0.8, 0.36),
      embers(4, 40, w * 0.5, h * 0.2, w * 0.5, h * 0.6),
      into(w, h, h * 0.55),
    ],
  );
