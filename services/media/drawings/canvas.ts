/*
 * Holds the landscape palettes and the layers that most scenes start or end with: sky, fog and
 * vignette. canvas joins a palette with a size, a seed and a random source, and that one object is
 * handed from layer to layer. The layers return SVG markup and paint nothing themselves, so the
 * caller sets the depth by the order in which it joins them. Gradients and filters are written
 * beside the shapes that use them, under ids taken from id.
 */
import { id, linear, radial, round } from '../../../art/shapes/motifs';
import type { Random } from '../../../art/shapes/silhouettes';
import { random } from './shapes';

/** The palette of a landscape, from the sky down to the foreground. */
interface Light {
  /**
   * Colours at the top, at 55% of the height and at the bottom.
   */
  sky: readonly [string, string, string];
  /**
   * The glow that fades out around the light's centre; disc fills the moon or sun itself.
   */
  light: string;
  disc: string;
  /** Red, green and blue of the haze, each 0 to 1. */
  mist: readonly [number, number, number];
  /**
   * Fills for three depths of land. In each palette they darken towards the viewer, which is what
   * separates the layers.
   */
  far: string;
  mid: string;
  near: string;
  /**
   * The default colour of fog(); a caller may pass another.
   */
  fog: string;
  spark: string;
  /** Lit windows, lamps and fires. */
  fire: string;
}

/**
 * satisfies checks each palette against Light but keeps the literal keys, from which LightName is
 * derived. A palette added here therefore becomes a valid name without another edit.
 */
export const LIGHTS = {
  ember: {
    sky: ['#1C1410', '#4A2617', '#8C3F1C'],
    light: '#F08A3C',
    disc: '#F7B56C',
    mist: [0.86, 0.42, 0.2],
    far: '#6A341C',
    mid: '#2E150C',
    near: '#100805',
    fog: '#D9713A',
    spark: '#FFB066',
    fire: '#FFB066',
  },
  frost: {
    sky: ['#10141A', '#27303A', '#6A7674'],
    light: '#AFC0C4',
    disc: '#E6EBE2',
    mist: [0.62, 0.7, 0.72],
    far: '#3A474E',
    mid: '#12181C',
    near: '#080B0D',
    fog: '#9FB0B2',
    spark: '#DCE6E4',
    fire: '#F4B66E',
  },
  moss: {
    sky: ['#0B100B', '#1F2D1D', '#5E7040'],
    light: '#B7C98A',
    disc: '#E4EBC0',
    mist: [0.5, 0.62, 0.34],
    far: '#35482E',
    mid: '#141E11',
    near: '#080C07',
    fog: '#8CA667',
    spark: '#CFE59A',
    fire: '#E8D07A',
  },
  blood: {
    sky: ['#110607', '#3A0F13', '#83261F'],
    light: '#E0523A',
    disc: '#EE7A5C',
    mist: [0.7, 0.2, 0.16],
    far: '#5A1B1A',
    mid: '#280B0C',
    near: '#0D0405',
    fog: '#B5382C',
    spark: '#FF8A6A',
    fire: '#FFB27A',
  },
  ash: {
    sky: ['#151312', '#37322B', '#81766A'],
    light: '#CFC0A4',
    disc: '#E8DCC2',
    mist: [0.62, 0.56, 0.48],
    far: '#4F473D',
    mid: '#201C18',
    near: '#0C0A08',
    fog: '#A69873',
    spark: '#E8DCC2',
    fire: '#F4B66E',
  },
  dawn: {
    sky: ['#1A1E2E', '#5C4650', '#D48C5A'],
    light: '#F7C48A',
    disc: '#FFE3B0',
    mist: [0.8, 0.56, 0.44],
    far: '#7C5450',
    mid: '#2F2530',
    near: '#110D14',
    fog: '#E0A070',
    spark: '#FFE3B0',
    fire: '#FFC98A',
  },
  night: {
    sky: ['#070A12', '#141C2E', '#34466A'],
    light: '#8EA4D0',
    disc: '#DCE4F2',
    mist: [0.3, 0.38, 0.52],
    far: '#243450',
    mid: '#0F1626',
    near: '#05080F',
    fog: '#5A74A0',
    spark: '#C4D4F2',
    fire: '#F4B66E',
  },
  gold: {
    sky: ['#171006', '#4E3816', '#B0822E'],
    light: '#F0C060',
    disc: '#FFE9A8',
    mist: [0.8, 0.6, 0.26],
    far: '#6E4E1E',
    mid: '#2E2010',
    near: '#100B05',
    fog: '#E0B058',
    spark: '#FFE9A8',
    fire: '#FFD98A',
  },
} satisfies Record<string, Light>;

export type LightName = keyof typeof LIGHTS;

/** The context passed to a drawing. */
export interface Canvas extends Light {
  /**
   * Width and height in view box units, not in pixels of the finished picture.
   */
  w: number;
  h: number;
  /**
   * Stays fixed while r moves on, so a choice made from it does not depend on what was drawn
   * before.
   */
  seed: number;
  /**
   * One source shared by the layers of a picture. An extra draw in an early layer shifts the
   * numbers that later layers get, and so changes their look.
   */
  r: Random;
}

/**
 * Spreads the palette into a new object, so setting a colour on one canvas leaves LIGHTS as it
 * was.
 */
export const canvas = (w: number, h: number, light: LightName, seed: number): Canvas => ({
  ...LIGHTS[light],
  w,
  h,
  seed,
  r: random(seed),
});

interface Sky {
  /** Where the light comes from, as fractions of width and height. */
  at?: [number, number];
  /** Radius of the light as a fraction of the longer side. */
  reach?: number;
  /** Radius of the moon or sun in the light's middle. */
  disc?: number;
  /**
   * Strength of the bright haze, whose alpha is (2.2 × red - 0.95) times this value. At 0.5 a
   * noise red of 0.6 gives about 0.19, and a red below about 0.43 gives none. The dark clouds
   * ignore it and stay even at 0.
   */
  clouds?: number;
  /**
   * Noise frequency across and down. A smaller number makes larger clouds, so the default
   * stretches them sideways.
   */
  grain?: string;
}

/** Bright and dark clouds out of one noise: its red makes the haze, its green the shadows. */
const cloudFilter = (
  name: string,
  grain: string,
  seed: number,
  mist: Light['mist'],
  haze: number,
) =>
  `<filter id="${name}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="4" seed="${seed % 997}" result="n"/><feColorMatrix in="n" values="0 0 0 0 .03  0 0 0 0 .02  0 0 0 0 .015  0 2.1 0 0 -.92" result="d"/><feColorMatrix in="n" values="0 0 0 0 ${mist[0]}  0 0 0 0 ${mist[1]}  0 0 0 0 ${mist[2]}  ${round(2.2 * haze)} 0 0 0 ${round(-0.95 * haze)}" result="m"/><feMerge><feMergeNode in="d"/><feMergeNode in="m"/></feMerge></filter>`;

/** Light behind everything, with clouds drifting through it. */
export function sky(
  c: Canvas,
  { at = [0.5, 0.35], reach = 0.55, disc = 0, clouds = 0.5, grain = '.008 .026' }: Sky = {},
) {
  const { w, h } = c;
  // The ids must stay in the order of the names on the left. The cast is needed because map
  // returns a plain string array, not a tuple.
  const [ground, light, cloud, blur] = ['a', 'b', 'c', 'e'].map(id) as [
    string,
    string,
    string,
    string,
  ];
  const x = round(w * at[0]);
  const y = round(h * at[1]);
  // A disc of 0 draws no moon. Otherwise a blurred circle gives the halo and a slightly smaller
  // sharp one covers its middle.
  const moon = disc
    ? `<circle cx="${x}" cy="${y}" r="${disc}" fill="${c.disc}" filter="url(#${blur})"/><circle cx="${x}" cy="${y}" r="${disc * 0.96}" fill="${c.disc}"/>`
    : '';
  // The clouds come after the moon so that they drift across it. The light's radius follows the
  // longer side: 375 by 165 with a reach of 0.55 gives 206.25.
  return `<defs>${linear(ground, 0, 0, 0, h, [
    [0, c.sky[0]],
    [0.55, c.sky[1]],
    [1, c.sky[2]],
  ])}${radial(light, x, y, Math.max(w, h) * reach, [
    [0, c.light, 0.9],
    [0.3, c.light, 0.42],
    [1, c.light, 0],
  ])}${cloudFilter(cloud, grain, c.seed, c.mist, clouds)}<filter id="${blur}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${round(3 + disc / 8)}"/></filter></defs><rect width="${w}" height="${h}" fill="url(#${ground})"/><rect width="${w}" height="${h}" fill="url(#${light})"/>${moon}<rect width="${w}" height="${h}" filter="url(#${cloud})"/>`;
}

/** Haze that between two layers. */
export function fog(c: Canvas, from: number, to: number, strength = 0.45, color = c.fog) {
  const g = id('f');
  // from and to are fractions of the height, and to may pass 1, which pushes the lower part out of
  // view. The haze is strongest 60% of the way down: from 0.5 to 0.86 at height 165 runs from 82.5
  // to 141.9 with its peak near 118.
  const top = round(c.h * from);
  const bottom = round(c.h * to);
  return `<defs>${linear(g, 0, top, 0, bottom, [
    [0, color, 0],
    [0.6, color, strength],
    [1, color, 0],
  ])}</defs><rect y="${top}" width="${c.w}" height="${round(bottom - top)}" fill="url(#${g})"/>`;
}

/** Darkens the edges, so that the eye stays on the middle. */
export function vignette(c: Canvas, strength = 0.75) {
  const g = id('v');
  // The middle stays clear up to 55% of a radius taken from the longer side. At 300 by 650 the
  // radius is 468 and the clear part 257, so the darkening falls on the top and bottom, not on the
  // middle of the sides.
  return `<defs>${radial(g, c.w / 2, c.h * 0.45, Math.max(c.w, c.h) * 0.72, [
    [0.55, '#050302', 0],
    [1, '#050302', strength],
  ])}</defs><rect width="${c.w}" height="${c.h}" fill="url(#${g})"/>`;
}
