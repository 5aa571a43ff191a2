/*
 * Builds the SVG drawings of item cards and badges, mostly from a dark base, a gradient of light
 * over it and a rim on top. Card parts look up two colours in `qualities`, the first for lines and
 * the second for light, while most badges are given a plain colour. Gradients are named by `id()`
 * and referred to by that name within the same string. Small marks have a fixed view box that
 * `size` scales; wide parts are laid out in their real width and height.
 */
import { cusp, glow, gold, id, linear, nail, plate, round, svg } from './shapes/motifs';
import { qualities } from './slots';
import type { Quality } from './slots';

// Item detail cards and their small badges.

/** The brass rim lies outside the 10.2 points at which a side page's mask begins. */
export function ground(w: number, h: number, quality: Quality, emblem = '') {
  const [line, light] = qualities[quality];
  const [dark, edge, above, below] = [id(), id(), id(), id()];
  const defs =
    linear(dark, 0, 0, 0, h, [
      [0, '#1F1913'],
      [1, '#130F0B'],
    ]) +
    linear(edge, 0, 0, 0, h, [
      [0, gold],
      [0.3, '#927C55'],
      [1, '#6A573C'],
    ]) +
    glow(above, w / 2, 0, w * 0.75, h * 0.42, [
      [0, light, 0.95],
      [0.5, light, 0.4],
      [1, light, 0],
    ]) +
    glow(below, w / 2, h, w * 0.55, h * 0.14, [
      [0, light, 0.7],
      [1, light, 0],
    ]);
  // The rim's stroke is 1.2 wide, so at the left it covers x from 5.8 to 7. The lower edge lies at
  // h − 0.8, which keeps the stroke 0.2 inside the image.
  const outline = plate(6.4, 1.6, w - 12.8, h - 2.4, 8);
  const nails = [8.4, w - 8.4]
    .flatMap((x) => [nail(x, 3.6, 3, 1, 0.35), nail(x, h - 3.4, 3, 1, 0.35)])
    .join('');
  // These sit on the rim itself, at the height where the upper glow runs out.
  const knots = [6.4, w - 6.4].map((x) => nail(x, h * 0.42, 9, 0.36)).join('');
  // The emblem lies over the upper glow but under the lower one and the rim, so it can't cover the
  // card's edge.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="url(#${dark})"/><path d="${outline}" fill="url(#${above})"/>${emblem}` +
      `<path d="${outline}" fill="url(#${below})" stroke="url(#${edge})" stroke-width="1.2"/><path d="${plate(10.2, 5.4, w - 20.4, h - 10, 8)}" stroke="${line}" stroke-opacity=".3" stroke-width=".5"/>` +
      `<path d="${nails}${knots}" fill="url(#${edge})"/>`,
  );
}

/** A legendary gem's card: the facets of a cut stone, tone on tone, beside its name. */
export function gemGround(w: number, h: number) {
  // Fixed distances from the upper right corner keep the stone in place however tall the card is.
  // One path holds the three outlines, so the faint fill doesn't build up where they overlap.
  const facets = [34, 24, 14].map((r) => nail(w - 52, 66, r, 0.8, 0.5)).join('');
  return ground(
    w,
    h,
    'orange',
    `<path d="${facets}" fill="#F4A45C" fill-opacity=".04" stroke="#F4A45C" stroke-opacity=".14" stroke-width=".6"/>`,
  );
}

/** Over the name: a cusp in the colour of the quality. The background below it carries the glow. */
export function crown(w: number, h: number, quality: Quality) {
  const [line] = qualities[quality];
  const edge = id();
  // The gradient spans the whole width but the line starts at 22, so its ends are faint and not
  // invisible: at w = 300 they have 22 / 150, about 15 %.
  const colors = linear(edge, 0, 0, w, 0, [
    [0, line, 0],
    [0.5, line],
    [1, line, 0],
  ]);
  return svg(
    w,
    h,
    `<defs>${colors}</defs><path d="${cusp(22, w - 22, 12, 5, 20)}" stroke="url(#${edge})" stroke-width="1"/><path d="${nail(w / 2, 5.2, 5, 0.8)}" fill="${line}"/>`,
  );
}

/**
 * A metal ornament with a glowing stone in the quality's colours. Its arms reach 92 to each side
 * of the middle, so a width below 184 cuts off their tips.
 */
export function foot(w: number, h: number, quality: Quality) {
  const [line, light] = qualities[quality];
  const [metal, stone] = [id(), id()];
  const m = w / 2;
  // On the lower edge of the background, which ends 24 above the card's.
  const y = h - 24;
  const defs =
    linear(metal, 0, y - 14, 0, y + 14, [
      [0, '#F0CE92'],
      [0.5, '#A27A48'],
      [1, '#55452F'],
    ]) +
    glow(stone, m, y + 2, 8, 12, [
      [0, '#FFF6D2'],
      [0.35, line],
      [1, light],
    ]);
  // `side` is 1 or −1 and mirrors the arm about the middle: at w = 200 the tip lies at 192 or at
  // 8. The nails are drawn later, over the space between the arms.
  const arm = (side: number) => {
    const at = (dx: number, dy: number) => `${round(m + side * dx)},${round(y + dy)}`;
    return `M${at(9, -3)}C${at(26, -6)} ${at(38, -9)} ${at(54, -5)}C${at(70, -1)} ${at(82, -4)} ${at(92, -13)}C${at(85, 2)} ${at(70, 6)} ${at(54, 2)}C${at(38, -2)} ${at(26, 1)} ${at(9, 7)}Z`;
  };
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${arm(1)}${arm(-1)}" fill="url(#${metal})"/><path d="${nail(m, y, 16, 0.7, 0.4)}" fill="url(#${metal})"/><path d="${nail(m, y, 11, 0.7, 0.4)}" fill="url(#${stone})" stroke="#2A1608" stroke-width=".8"/>`,
  );
}

/** A gem's socket: a frame in its colour, with or without light in it. */
export function socket(size: number, color: string, lit = false) {
  const light = id();
  // The light is translucent even when lit, so a near-black shape goes under it; without that,
  // whatever is behind the socket would show through.
  return svg(
    size,
    size,
    `<defs>${glow(light, 11, 20, 13, 16, [
      [0, color, lit ? 0.9 : 0.35],
      [1, color, 0],
    ])}</defs><path d="${nail(11, 11, 10, 1, 0.55)}" fill="#0A0705"/><path d="${nail(11, 11, 10, 1, 0.55)}" fill="url(#${light})" stroke="${color}" stroke-width="1.3"/>`,
    '0 0 22 22',
  );
}
/**
 * A solid stone with a highlight up and to the left of its middle.
 */
export const dot = (size: number, color: string) =>
  svg(
    size,
    size,
    `<path d="${nail(6, 6, 5.6, 1, 0.55)}" fill="${color}"/><path d="${nail(5.2, 4.6, 2.4, 0.8, 0.5)}" fill="#FAEEBA"/>`,
    '0 0 12 12',
  );

/** The bullet of an attribute line; hollow when the attribute is inactive. */
export const bullet = (size: number, color: string, active: boolean) =>
  svg(
    size,
    size,
    active
      ? `<path d="${nail(8, 8, 6.4, 0.72)}" fill="${color}" fill-opacity=".3" stroke="${color}" stroke-width=".9"/><path d="${nail(8, 8, 3.4, 0.72)}" fill="${color}"/>`
      : `<path d="${nail(8, 8, 6, 0.72)}" stroke="#6C635C" stroke-width=".9"/>`,
    '0 0 16 16',
  );

/**
 * Outer and inner corners in turn, mirrored about x = 10. The lower points reach y = 18, where the
 * gradient in `starMark` ends.
 */
const star = 'M10,1.6L12.5,7.3L18.6,7.9L14,12L15.4,18L10,14.8L4.6,18L6,12L1.4,7.9L7.5,7.3Z';
/**
 * A dim star is flat and needs no gradient; the other two tones differ only in the metal's
 * colours.
 */
export function starMark(size: number, tone: 'lit' | 'bright' | 'dim') {
  const metal = id();
  if (tone === 'dim')
    return svg(
      size,
      size,
      `<path d="${star}" fill="#1A1612" stroke="#6C635C" stroke-width="1"/>`,
      '0 0 20 20',
    );
  const [top, bottom] = tone === 'bright' ? ['#FFF6D2', '#F4B66E'] : ['#F4CF95', '#B5541F'];
  return svg(
    size,
    size,
    `<defs>${linear(metal, 0, 1, 0, 18, [
      [0, top],
      [1, bottom],
    ])}</defs><path d="${star}" fill="url(#${metal})" stroke="#3A1D06" stroke-width=".7"/>`,
    '0 0 20 20',
  );
}

/** Behind a level or a short word: dark, fading towards both ends. */
export function shade(w: number, h: number, color = '#080503', edge = '') {
  const dark = id();
  // Strokes 0.6 wide, centred 0.3 from the edges, lie just inside the image.
  const line = edge
    ? `<path d="M0,.3H${w}M0,${h - 0.3}H${w}" stroke="${edge}" stroke-opacity=".55" stroke-width=".6"/>`
    : '';
  return svg(
    w,
    h,
    `<defs>${linear(dark, 0, 0, w, 0, [
      [0, color, 0],
      [0.3, color, 0.85],
      [0.7, color, 0.85],
      [1, color, 0],
    ])}</defs><rect width="${w}" height="${h}" fill="url(#${dark})"/>${line}`,
  );
}

/** The light of a legendary gem in its item. */
export function gemGlow(size: number) {
  const light = id();
  // The glow reaches zero at the middle of each side and the corners beyond stay clear, so no
  // square edge shows.
  return svg(
    size,
    size,
    `<defs>${glow(light, 30, 30, 30, 30, [
      [0, '#FFB066', 0.9],
      [0.3, '#E8702A', 0.5],
      [0.7, '#B53205', 0.14],
      [1, '#B53205', 0],
    ])}</defs><rect width="60" height="60" fill="url(#${light})"/>`,
    '0 0 60 60',
  );
}

/** A flame in a drop: marks what was inherited from another item. */
export const heritage = (size: number, margin = 0) =>
  svg(
    size,
    size,
    `<path d="M12.6,2.2C13,6.4 19,8.8 19,14.6A7,7 0 0 1 5,14.6C5,11.4 7.2,10 7.7,6.8C9.4,7.7 10.4,9 10.5,10.6C12.2,8.6 13.2,5.6 12.6,2.2Z" fill="#7A2209" stroke="#F4B66E" stroke-width="1.8"/><path d="${nail(12, 15.4, 4.2, 0.7)}" fill="#FAEEBA"/>`,
    `${-margin} ${-margin} ${24 + 2 * margin} ${24 + 2 * margin}`,
  );

/** The left half of a section title's line; it ends in a nail beside the text. */
export function titleLine(w: number, h: number) {
  const line = id();
  const y = h / 2;
  // The line swells from 0.4 high at the left to 1 at w − 7, which leaves room for the nail
  // centred at w − 3.
  return svg(
    w,
    h,
    `<defs>${linear(line, 0, 0, w, 0, [
      [0, '#B38C59', 0],
      [1, '#B38C59'],
    ])}</defs><path d="M0,${y - 0.2}L${w - 7},${y - 0.5}V${y + 0.5}L0,${y + 0.2}Z" fill="url(#${line})"/><path d="${nail(w - 3, y, 2.8, 1, 0.45)}" fill="#B38C59"/>`,
  );
}

/** A small plate behind a word. */
export function chip(w: number, h: number, color: string) {
  const [light, edge] = [id(), id()];
  const defs =
    glow(light, w / 2, h, w * 0.7, h * 1.5, [
      [0, color],
      [1, color, 0.35],
    ]) +
    linear(edge, 0, 0, 0, h, [
      [0, '#B08F5E'],
      [1, '#55452F'],
    ]);
  // The inset of 0.4 keeps the outer half of the 0.7 stroke inside the image.
  const outline = plate(0.4, 0.4, w - 0.8, h - 0.8, 2.5);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="#110D07"/><path d="${outline}" fill="url(#${light})" stroke="url(#${edge})" stroke-width=".7"/>`,
  );
}

/**
 * Has the same outline as `chip`, so one can replace the other without a shift.
 */
export const emptyChip = (w: number, h: number) =>
  svg(
    w,
    h,
    `<path d="${plate(0.4, 0.4, w - 0.8, h - 0.8, 2.5)}" fill="#16120E" stroke="#3B3630" stroke-width=".7"/><path d="${nail(w / 2, h / 2, 3, 0.8)}" fill="#46413A"/>`,
  );

/** The strip behind a portrait and a name, lit where the portrait is. */
export function band(w: number, h: number) {
  const [light, edge] = [id(), id()];
  // The light is centred 30 from the left whatever the width, so it doesn't drift when the band
  // grows.
  const defs =
    glow(light, 30, h, w * 0.55, h * 1.4, [
      [0, '#8F2A08', 0.75],
      [0.5, '#7A2A0E', 0.25],
      [1, '#7A2A0E', 0],
    ]) +
    linear(edge, 0, 0, 0, h, [
      [0, '#B08F5E'],
      [1, '#55452F'],
    ]);
  const outline = plate(0.5, 0.5, w - 1, h - 1, 5);
  // Sized by the height: at h = 50 the three radii are 20, 13 and 6.
  const facets = [0.4, 0.26, 0.12].map((r) => nail(w - 30, h / 2, h * r, 0.8, 0.5)).join('');
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="#1d1a16"/><path d="${outline}" fill="url(#${light})" stroke="url(#${edge})" stroke-width=".8"/><path d="${plate(3, 3, w - 6, h - 6, 5)}${facets}" stroke="${gold}" stroke-opacity=".14" stroke-width=".5"/>`,
  );
}
