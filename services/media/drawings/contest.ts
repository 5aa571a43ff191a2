/*
 * Draws a contest entry from the codes in its name, and the panel of prizes. entryPicture splits
 * the name: the element picks the sky and the sign's tint, the function type picks an effect from
 * FORMS, and the career picks the figure. The effects share the canvas and are centred on the
 * sign. prizes needs no name; it lays out a fixed table.
 */
import { gear, type GearName } from '../../../art/shapes/gear';
import { cusp } from '../../../art/shapes/motifs';
import { canvas, fog, sky, vignette, type Canvas, type LightName } from './canvas';
import { careerFigure } from './figures/figure';
import { sigil } from './icons';
import { crystals, ridge, runeCircle, shape, sparks } from './land';
import { glow, group, seedOf, times } from './shapes';
import { goldTitle, write } from './text';

/** The sky and the tint of the skill's sign for each element effect. */
const ELEMENTS: Record<string, [LightName, string] | undefined> = {
  1: ['ember', 'ember'],
  2: ['frost', 'frost'],
  3: ['night', 'violet'],
  4: ['moss', 'moss'],
  5: ['gold', 'gold'],
  6: ['blood', 'blood'],
};

/**
 * A line of light is the same path twice: a blurred stroke three times as wide at half opacity,
 * then the sharp one on top. The soft2 filter must exist in the enclosing SVG.
 */
const lightLine = (c: Canvas, d: string, width: number) =>
  `<g fill="none" stroke="${c.spark}"><path d="${d}" stroke-width="${width * 3}" opacity=".5" filter="url(#soft2)"/><path d="${d}" stroke-width="${width}" opacity=".85"/></g>`;

/** What each function type adds around the sign at x, y. */
const FORMS: Record<string, ((c: Canvas, x: number, y: number) => string) | undefined> = {
  // Rays start 38 from the centre, just outside the sign's half width of 33. The random length is
  // drawn inside the loop, so the rays differ.
  1: (c, x, y) =>
    times(14, (i) => {
      const ray = lightLine(c, `M${x + 38},${y}h${14 + c.r() * 36}`, 1);
      return `<g transform="rotate(${(i * 360) / 14} ${x} ${y})">${ray}</g>`;
    }),
  2: (c, x, y) =>
    times(3, (i) => {
      // Radii 42, 56 and 70, with widths falling from 1.2 to 0.6. The arc ends 0.1 above its
      // start, because SVG draws nothing for an arc whose ends coincide.
      const r = 42 + i * 14;
      return lightLine(c, `M${x - r},${y}a${r},${r * 0.4} -14 1 0 0,-.1`, 1.2 - i * 0.3);
    }),
  3: (c, x, y) =>
    lightLine(c, `M${x - 56},${c.h * 0.88}V${y}a56,56 0 0 1 112,0V${c.h * 0.88}`, 1.4),
  // The last argument is 8 on the left and 112 on the right, so the two sides are not given the
  // same value.
  4: (c, x) => [-52, 52].map((dx) => crystals(c, x + dx, c.h * 0.92, 0.42, 5, dx + 60)).join(''),
  // Seven streaks 14 apart, from 42 above the sign's centre to 42 below it.
  5: (c, x, y) =>
    times(7, (i) =>
      lightLine(c, `M${x - 70 + c.r() * 30},${y - 42 + i * 14}h${70 + c.r() * 60}`, 0.7),
    ),
};

/** "career-sign-type-effect-attempt": the career's figure casts the skill's sign in the element's light. */
export function entryPicture(name: string, w: number, h: number): string {
  // The attempt is not read by itself, but it is part of the name and so of the seed: two attempts
  // at one skill can differ in detail.
  const [career, sign, type, effect] = name.split('-');
  const seed = seedOf(name);
  const [light, tint] = ELEMENTS[effect] ?? ['ember', 'ember'];
  const c = canvas(w, h, light, seed);
  // The same fractions as the sky's light, so the sign hangs in the brightest spot. At scale 0.66
  // it is 66 wide, hence the offset of 33 below.
  const [x, y] = [w * 0.63, h * 0.44];
  return (
    sky(c, { at: [0.63, 0.44], reach: 0.55, clouds: 0.5 }) +
    shape(ridge(c, 0.72, 0.3, 1), c.far) +
    fog(c, 0.5, 0.9, 0.4) +
    shape(ridge(c, 0.88, 0.1, 2), c.mid) +
    runeCircle(x, h * 0.89, 58, 0.18, c.spark, seed) +
    (FORMS[type]?.(c, x, y) ?? '') +
    group(x - 33, y - 33, 0.66, sigil(`${sign}-${tint}`, seed)) +
    group(w * 0.29, 8, 0.36, careerFigure(Number(career) || 1, seed % 2 === 0)) +
    sparks(c, 70, 0.1) +
    vignette(c, 0.55)
  );
}

/**
 * The order is the order on the panel, and the second entry gets the large place.
 */
const PRIZES: [GearName, string, string][] = [
  ['chest', '人气作品', '传奇宝匣 ×3'],
  ['crown', '官方精选', '词条实装 · 旧王冠冕'],
  ['scroll', '参与作品', '秘境卷轴 ×2'],
];

/** The contest's prizes side by side, the first one larger in the middle. */
export function prizes(w: number, h: number): string {
  const prize = ([item, title, line]: (typeof PRIZES)[number], place: number) => {
    const x = w / 2 + (place - 1) * 106;
    const size = place === 1 ? 88 : 62;
    // Subtracting the size from 114 puts the items on one base line whatever their size. At width
    // 339 the centres are at 63.5, 169.5 and 275.5.
    return (
      glow(x, 96, size * 0.8, size * 0.6, '#B53205', place === 1 ? 0.6 : 0.3) +
      group(x - size / 2, 114 - size, size / 100, gear[item]) +
      `<path d="${cusp(x - 42, x + 42, 120, -3)}" fill="none" stroke="#927C55" stroke-width=".7"/>` +
      goldTitle(title, x, 144, { size: 15, anchor: 'middle', spacing: 1 }) +
      write(line, x, 162, { size: 10.5, anchor: 'middle', fill: '#D8CAAD' })
    );
  };
  // The seed is fixed, so the sparks do not depend on any input. The height sizes the background
  // alone; the prizes keep their fixed positions.
  return `<rect width="${w}" height="${h}" fill="#1F1814"/>${PRIZES.map(prize).join('')}${sparks(canvas(w, h, 'ember', 7), 30, 0.1, 0.6)}`;
}
