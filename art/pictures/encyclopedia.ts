/*
 * Draws the encyclopedia's row grounds, title bands, icon rings, emblems, tabs and star as SVG
 * strings. Most pictures come in a plain and a lit form: a drawing function takes isLit first and
 * returns a function of the size, and withTwin calls it with both values and files the results
 * under two keys. Ids for gradients, filters and clips are made inside the drawing calls, so two
 * drawings don't share them through a closure. Some shapes use a fixed grid and depend on the view
 * box passed to svg, while others are laid out directly in w and h.
 */
import { embers } from '../scenes';
import { gear, isTall, type GearName } from '../shapes/gear';
import { EMBER, materials, metalDefs, toned, type Tone } from '../shapes/metal';
import {
  brass,
  bright,
  cusp,
  edge,
  glow,
  id,
  linear,
  nail,
  plate,
  round,
  svg,
} from '../shapes/motifs';
import { random } from '../shapes/silhouettes';
import type { Pictures } from './Picture';

const NIGHT = '#110D07';
const SPINES = ['#5A2414', '#48301F', '#2F3A26', '#2B3048', '#6A4A26', '#33261C'];

/** A row of books that stand on the line y. */
function shelf(seed: number, w: number, y: number) {
  // The numbers are drawn in a fixed order for each book: width, height, colour, lean. An extra
  // call to next() would shift the numbers that the rest of the row gets and so change its look.
  const next = random(seed);
  let books = '';
  // The loop only checks where a book starts, so the last one may stick out past w; the clip in
  // library cuts it off.
  for (let x = 4; x < w;) {
    // With next() from 0 up to 1, a book is 5 to 12 wide and 27 to 42 high.
    const [width, height] = [round(5 + next() * 7), round(27 + next() * 15)];
    const color = SPINES[Math.floor(next() * SPINES.length)];
    const leans = next() < 0.1;
    // The group's origin is the foot of the book, so the book grows upwards into negative y. A
    // lean of -12 degrees tips the top to the left, by about 8 for a book 40 high, and the shift
    // of 8 makes room for that.
    books +=
      `<g transform="translate(${round(x + (leans ? 8 : 0))} ${y}) rotate(${leans ? -12 : 0})">` +
      `<rect y="${-height}" width="${width}" height="${height}" fill="${color}" stroke="${NIGHT}" stroke-width=".6"/>` +
      `<path d="M1.2,0V${-height}" stroke="#D9BA83" stroke-opacity=".14" stroke-width="1.2"/>` +
      `<path d="M0,${4 - height}h${width}M0,${6 - height}h${width}M0,-5h${width}" stroke="#C79A5A" stroke-opacity=".6" stroke-width=".5"/>` +
      (width > 8
        ? `<path d="${nail(width / 2, 13 - height, 2.6)}" fill="#C79A5A" opacity=".7"/>`
        : '') +
      '</g>';
    // A leaning book also uses up the 8 by which it was shifted, so it adds 9 where an upright one
    // needs only a narrow gap.
    x += width + (leans ? 9 : 0.4);
  }
  return `${books}<rect y="${y}" width="${w}" height="5" fill="#3A2818"/><path d="M0,${y}H${w}" stroke="#8A6231" stroke-width=".6"/>`;
}

/** Two shelves of the library, lit from the right. */
const library = (isLit: boolean) => (w: number, h: number) => {
  const [veil, light, line] = [id(), id(), id()];
  // The veil is almost opaque on the left and nearly clear on the right, where the glow is centred
  // at 82% of the width. The lit form has a wider and stronger glow over the same books.
  const defs =
    linear(veil, 0, 0, w, 0, [
      [0, NIGHT, 0.92],
      [0.5, NIGHT, 0.68],
      [1, NIGHT, 0.1],
    ]) +
    glow(light, w * 0.82, h, isLit ? 260 : 150, h, [
      [0, '#D9601C', isLit ? 0.7 : 0.32],
      [1, '#A8431A', 0],
    ]) +
    brass(line, h);
  const outline = plate(0.5, 0.5, w - 1, h - 1, 5);
  const inside = id();
  return svg(
    w,
    h,
    `<defs>${defs}<clipPath id="${inside}"><path d="${outline}"/></clipPath></defs><g clip-path="url(#${inside})">` +
      `<path d="${outline}" fill="#17110D"/>${shelf(5, w, 50)}${shelf(12, w, 103)}` +
      `<path d="${outline}" fill="url(#${veil})"/><path d="${outline}" fill="url(#${light})"/>${embers(4, isLit ? 40 : 14, w * 0.55, 10, w * 0.43, h - 20)}</g>` +
      `<path d="${outline}" stroke="url(#${line})" opacity="${isLit ? 1 : 0.7}"/><path d="${plate(3, 3, w - 6, h - 6, 5)}" stroke="#D9BA83" stroke-opacity=".2" stroke-width=".5"/>`,
  );
};

/** A band under a title, which fades out to the right. */
const band = (isLit: boolean) => (w: number, h: number) => {
  const [ground, line] = [id(), id()];
  const color = isLit ? '#6A240C' : NIGHT;
  // The ground keeps one colour and loses only opacity, so whatever lies behind the band shows
  // through at its right end.
  const defs =
    linear(ground, 0, 0, w, 0, [
      [0, color, 0.95],
      [0.55, color, 0.88],
      [0.95, color, 0],
    ]) +
    linear(line, 0, 0, w, 0, [
      [0.2, isLit ? bright : '#B08F5E'],
      [0.9, '#B08F5E', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${ground})"/><path d="M0,.4H${w}M0,${h - 0.4}H${w}" stroke="url(#${line})" stroke-width=".7"/>`,
  );
};

/** A brass ring with a cusp on each axis, on a grid of 100. */
function roundel(isLit: boolean) {
  const [ground, line] = [id(), id()];
  // These coordinates hold only on the grid of 100. The function returns a fragment, and its
  // caller must pass the matching view box to svg.
  const defs =
    glow(
      ground,
      50,
      88,
      72,
      76,
      isLit
        ? [
            [0, '#D9601C'],
            [0.55, '#7A2209'],
            [1, '#2A120A'],
          ]
        : [
            [0, '#5A4632'],
            [1, '#1D1712'],
          ],
    ) + brass(line, 100);
  // The nail is centred at y = 6, which is the top of the circle (50 - 44), and edge repeats it
  // for the other axes.
  return (
    `<defs>${defs}</defs><circle cx="50" cy="50" r="44" fill="url(#${ground})" stroke="url(#${line})" stroke-width="2"/>` +
    `<circle cx="50" cy="50" r="40" stroke="#D9BA83" stroke-opacity=".3" stroke-width=".7"/><g fill="${isLit ? bright : '#C79A5A'}">${edge(nail(50, 6, 6, 0.9))}</g>`
  );
}

function tabGround(w: number, h: number) {
  const line = id();
  return svg(
    w,
    h,
    `<defs>${brass(line, h)}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 4)}" fill="#1D1712" stroke="url(#${line})" stroke-opacity=".6"/>`,
  );
}

function chosenTabGround(w: number, h: number) {
  const [haze, ember, line] = [id(), id(), id()];
  const defs =
    glow(haze, w / 2, h / 2, w / 2, h / 2, [
      [0.4, '#B53205', 0.7],
      [1, '#B53205', 0],
    ]) +
    glow(ember, w / 2, h - 4, 34, 32, [
      [0, '#D9601C'],
      [0.45, '#6A1E08'],
      [1, '#22100A'],
    ]) +
    linear(line, 0, 5, 0, h - 5, [
      [0, bright],
      [1, '#C79A5A'],
    ]);
  // The plate is always 42 square and centred: at 77 by 53 it spans 17.5 to 59.5 across and 5.5 to
  // 47.5 down. The small cusp starts on its lower edge, so both must keep the same 21 from the
  // middle.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${haze})"/>` +
      `<path d="${plate(w / 2 - 21, h / 2 - 21, 42, 42, 4, 3.5)}" fill="url(#${ember})" stroke="url(#${line})"/>` +
      `<path d="${cusp(w / 2 - 9, w / 2 + 9, h / 2 + 21, -3.5)}Z" fill="#E7B06A"/>`,
  );
}

/**
 * The spread keeps the other fields of EMBER but replaces shades as a whole, so nothing that EMBER
 * has under shades carries over.
 */
const GILDED: Tone = { ...EMBER, shades: { steel: ['#E6DCC4', '#9A8C70', '#40372A'] } };
const VERDANT: Tone = { glow: '#9BE070', pit: '#24481B', shades: { steel: materials.gold } };

/** A tall item lies across the square. */
const emblem = (item: GearName, tone: Tone, isLit: boolean) => (w: number, h: number) => {
  // Read from right to left, this puts the point 50, 100 at the centre, shrinks the item and turns
  // it. The point 50, 0 ends up near 96.7, 3.3, so a tall item runs along the diagonal with its
  // top at the upper right.
  const place = isTall(item)
    ? 'translate(50 50) rotate(45) scale(.66) translate(-50 -100)'
    : 'scale(1)';
  const light = id();
  // Red and green are multiplied by 1.7 and blue by 1.5, which brightens and slightly warms the
  // drawing; values above 1 are clamped. The last row leaves alpha alone, so the outline doesn't
  // change.
  const brighter = `<filter id="${light}"><feColorMatrix values="1.7 0 0 0 0  0 1.7 0 0 0  0 0 1.5 0 0  0 0 0 1 0"/></filter>`;
  const drawing = `<g transform="${place}">${gear[item]}</g>`;
  const body = isLit
    ? `<defs>${brighter}</defs><g filter="url(#${light})">${drawing}</g>`
    : drawing;
  // The same tone goes to metalDefs and to toned, so that the definitions and the drawing that
  // uses them agree.
  return svg(w, h, toned(metalDefs(tone) + body, tone), '0 0 100 100');
};

/**
 * Drawn on a grid of 20 and scaled by the view box, so at 14 by 14 a stroke of .7 comes out at
 * about .49.
 */
function fiveStar(w: number, h: number) {
  const metal = id();
  return svg(
    w,
    h,
    `<defs>${linear(metal, 0, 1, 0, 18, [
      [0, '#FFD9A0'],
      [0.5, '#F0702C'],
      [1, '#B52A0C'],
    ])}</defs>` +
      `<path d="M10,1.6L12.5,7.3L18.6,7.9L14,12L15.4,18L10,14.8L4.6,18L6,12L1.4,7.9L7.5,7.3Z" fill="url(#${metal})" stroke="#F4B66E" stroke-width=".7"/><path d="${nail(10, 10.4, 3.4)}" fill="${bright}"/>`,
    '0 0 20 20',
  );
}

/**
 * The name 'gem' gives 'encyclopedia/gem' for the plain form and 'encyclopedia/gem-active' for the
 * lit one, both of the same size.
 */
const withTwin = (
  name: string,
  w: number,
  h: number,
  draw: (isLit: boolean) => (w: number, h: number) => string,
): Pictures => ({
  [`encyclopedia/${name}`]: [w, h, draw(false)],
  [`encyclopedia/${name}-active`]: [w, h, draw(true)],
});

/**
 * The tab grounds are listed by hand because the chosen one has its own size and a key that
 * withTwin wouldn't produce.
 */
export const encyclopedia: Pictures = {
  ...withTwin('row-bg', 339, 110, library),
  ...withTwin('row-text-bg', 282, 38, band),
  ...withTwin('row-icon-bg', 86, 86, (isLit) => (w, h) => svg(w, h, roundel(isLit), '0 0 100 100')),
  ...withTwin('equipment', 56, 56, (isLit) => emblem('sword', GILDED, isLit)),
  ...withTwin('suit', 56, 56, (isLit) => emblem('ring', VERDANT, isLit)),
  ...withTwin('attr', 56, 56, (isLit) => emblem('scroll', GILDED, isLit)),
  ...withTwin('gem', 56, 56, (isLit) => emblem('shard', GILDED, isLit)),
  'encyclopedia/tab-bg': [36, 36, tabGround],
  'encyclopedia/tab-bg-active-b': [77, 53, chosenTabGround],
  'encyclopedia/gui_img_common_baoshixingji3_03': [14, 14, fiveStar],
};
