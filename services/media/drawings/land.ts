/*
 * Builds the silhouettes of a landscape as SVG strings: ridges, towers, armies, trees, rock and
 * houses. Size and palette come from the canvas, and random parts are seeded, mostly from c.seed
 * mixed with a seed or offset of their own, which sets one element's sequence apart from
 * another's. Many shapes are drawn in local units, with the ground at y 0 and up being negative,
 * and leave placing and scaling to group. ridge differs in returning bare path data, which shape
 * can fill.
 */
import { id, linear, nail, round } from '../../../art/shapes/motifs';
import { raven, skyline, type Random } from '../../../art/shapes/silhouettes';
import type { Canvas } from './canvas';
import { glow, group, pick, random, times } from './shapes';

// Silhouettes. Heights grow upwards from the point (x, y) on the ground; k is their scale.

export const shape = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`;
/**
 * Has no leading command, so the caller writes the M or L before the first point.
 */
const line = (points: [number, number][]) =>
  points.map(([x, y]) => `${round(x)},${round(y)}`).join('L');

/** A broken skyline; `base` and `amp` are fractions of the height. */
export function ridge(c: Canvas, base: number, amp: number, seed = 1, rough = 0.55, n = 7) {
  const a = skyline(random(c.seed * 31 + seed * 977), rough, n);
  // Runs 5 past the canvas on both sides to keep the ends out of sight. With c.h = 200, base 0.6
  // and amp 0.2, a sample of 0.5 gives y = 200 × (0.6 − 0.1) = 100. At least two samples are
  // needed, as the last index is the divisor.
  const points = a.map((v, i): [number, number] => [
    -5 + ((c.w + 10) * i) / (a.length - 1),
    c.h * (base - v * amp),
  ]);
  return `M-5,${c.h + 9}L${line(points)}L${c.w + 5},${c.h + 9}Z`;
}

type Tower = [dx: number, width: number, height: number, roof: number];

/**
 * The walls go down to y 60, below the ground line, so uneven ground doesn't leave a gap under
 * them. [0, 20, 54, 38] gives walls from x -10 to 10, corner spikes up to y -64 and a tip at -92.
 */
const tower = ([dx, w, h, roof]: Tower) =>
  `M${dx - w / 2},60V${-h}L${round(dx - w * 0.62)},${round(-h - w * 0.5)}L${round(dx - w * 0.3)},${round(-h - w * 0.1)}L${dx},${-h - roof}L${round(dx + w * 0.3)},${round(-h - w * 0.1)}L${round(dx + w * 0.62)},${round(-h - w * 0.5)}L${dx + w / 2},${-h}V60Z`;

/**
 * Here y is a height above the ground and gets negated: slit(0, 24, 1.2, 13) runs from y -17.5 up
 * to its point at -37.
 */
const slit = (x: number, y: number, w = 1.3, h = 8) =>
  `M${round(x - w)},${round(-y + h / 2)}V${round(-y - h / 3)}L${x},${round(-y - h)}L${round(x + w)},${round(-y - h / 3)}V${round(-y + h / 2)}Z`;

/** A minster of pointed towers, laid out at random, with lit windows. */
export function minster(c: Canvas, x: number, y: number, k: number, seed = 1, far = false) {
  const r = random(c.seed + seed * 53);
  const main: Tower = [0, 20 + r() * 6, 54 + r() * 16, 38 + r() * 14];
  const towers: Tower[] = [main];
  for (let side = -1; side <= 1; side += 2) {
    let dx = 0;
    // The limit is drawn anew on each pass. The first three always go through, i = 3 fails only if
    // r() is exactly 0, i = 4 needs more than 0.5, and i = 5 can't pass while r() is below 1. So a
    // side gets four or, about half the time, five towers, and each check uses up a draw.
    for (let i = 0; i < 3 + r() * 2; i++) {
      dx += 11 + r() * 5;
      towers.push([
        round(side * dx),
        round(14 - i * 2 + r() * 3),
        round(48 - i * 11 + r() * 14),
        round(12 + r() * 28),
      ]);
    }
  }
  const g = id('k');
  const reach = Math.max(...towers.map(([dx]) => Math.abs(dx)));
  const wall = `M${-reach},60V-12H${reach}V60Z`;
  const d = towers.map(tower).join('') + wall;
  // The main tower is skipped because it has fixed windows of its own. About 60 % of the others
  // get one, at 55 % of their height but no lower than 8.
  const windows = towers
    .slice(1)
    .filter(() => r() < 0.6)
    .map(([dx, , h]) => slit(dx, Math.max(8, h * 0.55), 1.1, 6))
    .join('');
  const top = far ? c.mid : c.near;
  return group(
    x,
    y,
    k,
    `<defs>${linear(g, 0, -108, 0, 26, [
      [0, top],
      [0.55, top],
      [1, c.far],
    ])}</defs><path d="${d}" fill="url(#${g})" filter="url(#rough)"/><circle cy="-50" r="4.6" fill="${c.fire}"/><path d="M0,-55V-45M-5,-50H5" stroke="${top}"/><path d="${slit(-5, 24, 1.2, 10)}${slit(0, 24, 1.2, 13)}${slit(5, 24, 1.2, 10)}${windows}" fill="${c.fire}"/>`,
  );
}

/**
 * Each bird takes its draws in turn, so raising n adds birds without moving the earlier ones.
 */
export const ravens = (c: Canvas, n: number, top = 0.1, bottom = 0.4) => {
  const r = random(c.seed + 5);
  return times(n, () =>
    group(
      c.w * r(),
      c.h * (top + r() * (bottom - top)),
      0.2 + r() * 0.35,
      shape(raven, c.near),
      `rotate(${round(r() * 24 - 12)})`,
    ),
  );
};

/** Ready to strike: sword raised over the shoulder. About 100 high. */
export const fighter = (x: number, y: number, k: number, fill: string, mirrored = false) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${mirrored ? -k : k} ${k})" fill="${fill}"><path d="M-4,-78C2,-80 8,-76 8,-69C8,-65 6,-62 4,-60C12,-58 17,-52 19,-46L34,-52L38,-47L20,-36C19,-30 18,-26 17,-22C22,-12 26,-4 27,6L34,18H22L14,0L4,-10L-6,4L-20,18H-32L-22,6C-18,-6 -14,-16 -12,-24C-20,-16 -34,-8 -46,-6C-36,-16 -26,-34 -16,-52C-12,-58 -8,-60 -6,-61C-10,-66 -10,-74 -4,-78Z"/><path d="M32,-56L36,-58L40,-46L36,-44ZM35,-56L-10,-104L-14,-112L-6,-108L39,-58Z"/></g>`;

const spearman = (r: Random) => {
  const lean = round(r() * 6 - 3);
  return `<path d="M-6,70V-14C-6,-19 -4,-21 -2,-22C-4,-24 -4,-30 0,-31C4,-30 4,-24 2,-22C4,-21 6,-19 6,-14V70Z"/><path d="M${7 + lean},-52L${8 + lean},-62L${9 + lean},-52L8.6,70H7.4Z"/>`;
};
const standard = (r: Random) =>
  `<path d="M0,-78H1.4V70H0ZM1.4,-74L${round(20 + r() * 8)},-71L${round(14 + r() * 6)},-62L${round(22 + r() * 6)},-50L1.4,-48Z"/>`;

/** An army on the march: helmets, spears, here and there a banner. */
export function host(c: Canvas, y: number, k: number, fill: string, seed = 1, from = 0, to = 1) {
  const r = random(c.seed + seed * 17);
  // Figures stand 13 × k apart, and their number follows from that: a width of 400 at k = 0.5
  // gives 400 / 6.5 = 61.5, rounded up to 62. k has to be above 0.
  const step = 13 * k;
  return `<g fill="${fill}">${times(Math.ceil((c.w * (to - from)) / step), (i) =>
    group(
      c.w * from + i * step + r() * 4 * k,
      c.h * y + r() * 5 * k,
      k * (0.9 + r() * 0.2),
      r() < 0.1 ? standard(r) : spearman(r),
    ),
  )}</g>`;
}

/** Sparks, snow or dust. */
export function sparks(c: Canvas, n: number, top = 0, bottom = 1, color = c.spark, k = 1) {
  const r = random(c.seed + 11);
  return times(n, () => {
    // Cubing s keeps most sparks small: 0.5 gives a radius of 0.25 + 0.125 × 0.9 = 0.3625 at k =
    // 1, and only values near 1 approach 1.15.
    const s = r();
    return `<circle cx="${round(c.w * r())}" cy="${round(c.h * (top + r() * (bottom - top)))}" r="${round((0.25 + s * s * s * 0.9) * k)}" fill="${color}" opacity="${round(0.35 + r() * 0.6)}"/>`;
  });
}

/** A bare tree; its branches fork at random. */
export function tree(c: Canvas, x: number, y: number, k: number, fill: string, seed = 1) {
  const r = random(c.seed + seed * 101);
  let d = '';
  // Appends one tapering branch to d, then calls itself from the tip. Angle 0 points straight up.
  // A child starts with its parent's end width, so the joint has no step.
  const grow = (x0: number, y0: number, angle: number, length: number, width: number) => {
    const x1 = x0 + Math.sin(angle) * length;
    const y1 = y0 - Math.cos(angle) * length;
    const bend = (r() - 0.5) * length * 0.3;
    const [nx, ny] = [Math.cos(angle), Math.sin(angle)];
    const end = width * 0.62;
    d += `M${round(x0 - nx * width)},${round(y0 - ny * width)}Q${round((x0 + x1) / 2 + bend)},${round((y0 + y1) / 2)} ${round(x1 - nx * end)},${round(y1 - ny * end)}L${round(x1 + nx * end)},${round(y1 + ny * end)}Q${round((x0 + x1) / 2 + bend + width)},${round((y0 + y1) / 2)} ${round(x0 + nx * width)},${round(y0 + ny * width)}Z`;
    // The width shrinks by 0.62 per level: 3.6, 2.23, 1.38, 0.86, 0.53, 0.33. The sixth level is
    // still drawn and then ends the recursion, so a tree has between 63 and 364 branches. A larger
    // factor or starting width makes that number grow fast.
    if (width < 0.5 || length < 3) return;
    const forks = r() < 0.35 ? 3 : 2;
    for (let i = 0; i < forks; i++)
      grow(
        x1,
        y1,
        angle + (i - (forks - 1) / 2) * (0.7 + r() * 0.4) + (r() - 0.5) * 0.3,
        length * (0.62 + r() * 0.2),
        end,
      );
  };
  grow(0, 6, (r() - 0.5) * 0.2, 26 + r() * 8, 3.6);
  return group(x, y, k, shape(d + 'M-9,8C-5,4 -4,0 -3.6,-6H3.6C4,0 6,4 10,8Z', fill));
}

export function pines(c: Canvas, y: number, k: number, fill: string, seed = 1) {
  const r = random(c.seed + seed * 71);
  const step = 9 * k;
  return shape(
    times(Math.ceil(c.w / step) + 2, (i) => {
      // A tree strays by up to half a step to either side; the two extra ones in the count keep
      // the right edge filled.
      const x = i * step + (r() - 0.5) * step;
      const base = c.h * y + (r() - 0.5) * 8 * k;
      const h = (26 + r() * 26) * k;
      const w = h * 0.2;
      return `M${round(x)},${round(base - h)}L${round(x + w * 0.5)},${round(base - h * 0.62)}L${round(x + w * 0.3)},${round(base - h * 0.64)}L${round(x + w * 0.8)},${round(base - h * 0.3)}L${round(x + w * 0.5)},${round(base - h * 0.32)}L${round(x + w)},${round(base + 4)}H${round(x - w)}L${round(x - w * 0.5)},${round(base - h * 0.32)}L${round(x - w * 0.8)},${round(base - h * 0.3)}L${round(x - w * 0.3)},${round(base - h * 0.64)}L${round(x - w * 0.5)},${round(base - h * 0.62)}Z`;
    }),
    fill,
  );
}

/** Flames standing on (x, y), about 30 high. */
export const flames = (x: number, y: number, k: number, color = '#F08A3C') =>
  glow(x, y - 8 * k, 60 * k, 44 * k, color, 0.7) +
  group(
    x,
    y,
    k,
    `<path d="M-10,0C-14,-10 -8,-14 -8,-22C-4,-18 -3,-14 -3,-11C-1,-18 1,-24 -1,-32C6,-26 8,-16 6,-10C8,-12 9,-15 9,-18C13,-12 13,-4 9,0Z" fill="${color}"/><path d="M-6,0C-8,-6 -4,-9 -4,-14C-1,-10 0,-8 1,-6C3,-9 3,-13 2,-18C6,-12 7,-5 5,0Z" fill="#FFE2A0"/><path d="M-15,3L12,-3L13,0L-14,5ZM15,3L-12,-3L-13,0L14,5Z" fill="#0D0603"/>`,
  );

export const tent = (c: Canvas, x: number, y: number, k: number, lit = true) => {
  const g = id('t');
  return group(
    x,
    y,
    k,
    `<defs>${linear(g, 0, -40, 0, 4, [
      [0, c.near],
      [1, lit ? c.far : c.mid],
    ])}</defs><path d="M0,-42L-34,4H34Z" fill="url(#${g})"/><path d="M0,-42L-34,4H34Z" fill="none" stroke="${c.near}" stroke-width="1.4"/><path d="M0,-30L-8,4H8Z" fill="${lit ? c.fire : c.near}" opacity="${lit ? 0.9 : 1}"/><path d="M0,-54V-40M0,-54L12,-50L0,-46" stroke="${c.near}" stroke-width="1.6" fill="${c.near}"/>`,
  );
};

/**
 * kind sets both the outline and the tilt. The tilt stays within -6 to 6 degrees: kind 2 gives 14
 * % 13 − 6 = -5, kind 3 gives 21 % 13 − 6 = 2. kind has to be a non-negative whole number, or no
 * outline is found.
 */
export const gravestone = (x: number, y: number, k: number, fill: string, kind: number) =>
  group(
    x,
    y,
    k,
    shape(
      [
        'M-9,8V-16C-9,-25 9,-25 9,-16V8Z',
        'M-2.6,8V-12H-10V-17H-2.6V-28H2.6V-17H10V-12H2.6V8Z',
        'M-8,8L-7,-22L0,-32L7,-22L8,8Z',
        'M-11,8V-10L-4,-16V-20H4V-16L11,-10V8Z',
      ][kind % 4]!,
      fill,
    ),
    `rotate(${((kind * 7) % 13) - 6})`,
  );

/** Wings spread, seen from below. About 200 wide. */
export const dragon = (x: number, y: number, k: number, fill: string, turn = 0) =>
  group(
    x,
    y,
    k,
    shape(
      'M0,-26C3,-24 5,-20 4,-15C6,-14 8,-12 9,-9C22,-18 34,-30 40,-44C44,-40 45,-35 44,-31C58,-36 80,-36 104,-24C96,-22 90,-18 87,-12C80,-14 73,-13 68,-8C62,-11 55,-10 50,-4C44,-6 37,-4 33,2C27,1 17,2 11,6C11,14 9,22 6,30C7,44 14,56 28,62C30,58 34,58 37,61C33,62 31,65 32,69C14,66 2,54 0,40C-2,34 -5,28 -6,24C-9,18 -11,12 -11,6C-17,2 -27,1 -33,2C-37,-4 -44,-6 -50,-4C-55,-10 -62,-11 -68,-8C-73,-13 -80,-14 -87,-12C-90,-18 -96,-22 -104,-24C-80,-36 -58,-36 -44,-31C-45,-35 -44,-40 -40,-44C-34,-30 -22,-18 -9,-9C-8,-12 -6,-14 -4,-15C-5,-20 -5,-24 -8,-30L-3,-27Z',
      fill,
    ),
    `rotate(${turn})`,
  );

export function crystals(c: Canvas, x: number, y: number, k: number, n: number, seed = 1) {
  const r = random(c.seed + seed * 37);
  // The angles fan out over 110 degrees: n = 5 gives -44, -22, 0, 22 and 44 before a jitter of up
  // to 7 either way. Outer crystals tend to be shorter, and sorting the tallest first paints the
  // short ones in front.
  const all = Array.from({ length: n }, (_, i) => ({
    angle: ((i + 0.5) / n - 0.5) * 110 + (r() - 0.5) * 14,
    h: 34 + r() * 52 - Math.abs((i + 0.5) / n - 0.5) * 30,
    w: 6 + r() * 7,
  })).sort((a, b) => b.h - a.h);
  const g = id('c');
  return (
    glow(x, y - 20 * k, 80 * k, 70 * k, c.light, 0.55) +
    group(
      x,
      y,
      k,
      `<defs>${linear(g, 0, -80, 0, 4, [
        [0, c.disc],
        [0.4, c.light],
        [1, c.mid],
      ])}</defs>${all
        .map(
          ({ angle, h, w }) =>
            `<g transform="rotate(${round(angle)})"><path d="M${round(-w)},4V${round(-h * 0.78)}L0,${round(-h)}L${round(w)},${round(-h * 0.74)}V4Z" fill="url(#${g})" stroke="${c.near}" stroke-width=".8"/><path d="M${round(-w)},4V${round(-h * 0.78)}L0,${round(-h)}L${round(-w * 0.2)},${round(-h * 0.7)}V4Z" fill="${c.near}" opacity=".34"/></g>`,
        )
        .join('')}`,
    )
  );
}

/** Teeth of rock that hang from above (or stand, with `up`), longest at the sides. */
export function teeth(c: Canvas, depth: number, fill: string, seed = 1, up = false) {
  const r = random(c.seed + seed * 13);
  // Turns a fraction of the height into a y, measured from the top or, with up, from the bottom,
  // so the loop below serves both cases.
  const edge = (v: number) => round(up ? c.h * (1 - v) : c.h * v);
  const out = up ? c.h + 5 : -5;
  let d = `M-5,${out}V${edge(depth * 1.1)}`;
  let x = -5;
  while (x < c.w) {
    // Squaring r() makes narrow teeth the common case, within 2 to 13 % of the canvas width. The
    // lower bound keeps x moving so that the loop ends, which requires c.w to be above 0.
    const width = c.w * (0.02 + r() * r() * 0.11);
    const next = x + width;
    // About 0 in the middle and 1 at the edges. Raised to 2.4, it leaves the centre open: the root
    // is 0.16 of depth there and 1.11 at the sides, before the jitter.
    const side = Math.abs((x + next) / 2 / c.w - 0.5) * 2;
    const root = depth * (0.16 + side ** 2.4 * 0.95 + r() * 0.08);
    const tip = root + depth * (0.1 + r() * 0.3) * (0.5 + (width / c.w) * 9);
    const peak = round(x + width * (0.4 + r() * 0.2));
    d += `L${round(x)},${edge(root)}Q${round(peak - width * 0.1)},${edge(root + (tip - root) * 0.4)} ${peak},${edge(tip)}Q${round(peak + width * 0.1)},${edge(root + (tip - root) * 0.35)} ${round(next)},${edge(root)}`;
    x = next;
  }
  return shape(`${d}L${c.w + 5},${edge(depth)}V${out}Z`, fill);
}

const house = (r: Random, lit: string) => {
  const [w, h, roof] = [26 + r() * 18, 34 + r() * 40, 16 + r() * 22];
  // One row for each full 16 of height: h = 50 gives 3 rows, starting at y -42, -27 and -12, the
  // last ending at -5, still above the ground.
  const panes = times(Math.floor(h / 16), (row) =>
    times(2, (col) =>
      r() < 0.55
        ? `<path d="M${round(-w / 2 + 6 + (col * w) / 2.4)},${round(-h + 8 + row * 15)}h5v7h-5Z" fill="${lit}"/>`
        : '',
    ),
  );
  return {
    w,
    body: `<path d="M${round(-w / 2)},40V${round(-h)}L${round(-w / 2 - 3)},${round(-h + 1)}L${round(-w * 0.1)},${round(-h - roof)}L${round(w / 2 + 3)},${round(-h + 1)}L${round(w / 2)},${round(-h)}V40ZM${round(w * 0.2)},${round(-h)}V${round(-h - roof * 0.9)}h5V${round(-h + 3)}Z"/>${panes}`,
  };
};

export function town(c: Canvas, y: number, k: number, fill: string, seed = 1) {
  const r = random(c.seed + seed * 29);
  let x = -10;
  let out = '';
  while (x < c.w + 20) {
    const { w, body } = house(r, c.fire);
    // Houses are centred on x, so half the width is added before drawing and half after: w = 30 at
    // k = 0.5 puts the middle 7.5 further on and the next house 15.
    x += (w * k) / 2;
    out += group(x, c.h * y, k, body);
    x += (w * k) / 2;
  }
  return `<g fill="${fill}">${out}</g>`;
}

/** A ring of runes, lying flat when `tilt` is small. */
export function runeCircle(
  x: number,
  y: number,
  r: number,
  tilt: number,
  color: string,
  seed: number,
) {
  const draw = random(seed);
  const strokes = [
    'M0,-5V5M0,-2L4,-5',
    'M-3,-5L3,5M3,-5L-3,5',
    'M0,-5V5M-4,0H4',
    'M-3,5V-5L3,0V5',
    'M-3,-5H3L-3,5H3',
    'M0,-5L4,0L0,5L-4,0Z',
  ];
  const signs = times(16, (i) => {
    const a = (i / 16) * 360;
    return `<path transform="rotate(${a}) translate(0 -86) scale(1.3)" d="${pick(draw, strokes)}"/>`;
  });
  const rings = `<circle r="98"/><circle r="75"/><circle r="72"/><circle r="34"/><path d="M0,-72L62.4,36H-62.4ZM0,72L-62.4,-36H62.4Z"/>${signs}`;
  // The ring is drawn with a radius of about 100, so r / 100 fits it to size, and tilt shrinks
  // just the vertical scale: r = 50 and tilt 0.3 give 0.5 and 0.15.
  const at = `translate(${round(x)} ${round(y)}) scale(${round(r / 100)} ${round((r / 100) * tilt)})`;
  // The same rings are drawn twice, blurred in the given colour and then thin and pale on top,
  // which makes the lines seem to glow.
  return `${glow(x, y, r * 1.5, r * 1.5 * tilt, color, 0.6)}<g transform="${at}" fill="none" stroke="${color}" stroke-width="2.6"><g filter="url(#soft2)">${rings}</g><g stroke-width="1.4" stroke="#FFF3D0" stroke-opacity=".8">${rings}</g></g><path d="${nail(x, y, r * 0.09 * tilt, 1.6)}" fill="#FFF3D0"/>`;
}
