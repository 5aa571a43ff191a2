/*
 * Draws the pictures of the records page and lists them by path in achievements, each with its
 * measures and a function that draws it when called. title, kdaPlate, tableHead and dropMark are
 * called while the table is built and return such functions, so one shape can serve several
 * entries. The landscapes pass scene their sky settings and a list of layers ordered from far to
 * near, with any darkening for text last. Many coordinates are fixed numbers chosen for the
 * measures in the table, so a new size there calls for a look at the drawing too.
 */
import { lettering } from '../lettering';
import { flag } from '../marks';
import { embers, fog, ravens, ridge, scene } from '../scenes';
import { gear, type GearName } from '../shapes/gear';
import { EMBER, metalDefs, toned, type Tone } from '../shapes/metal';
import {
  brass,
  bright,
  cusp,
  glow,
  gold,
  id,
  linear,
  nail,
  plate,
  round,
  svg,
} from '../shapes/motifs';
import { random } from '../shapes/silhouettes';
import type { Pictures } from './Picture';

/**
 * A piece drawn in this tone needs the definitions of the same tone beside it, which is why the
 * table passes it both to piece and to dropMark.
 */
const GREEN: Tone = { glow: '#9BD873', pit: '#24481B' };

/** A piece of gear with its top left corner at x, y. */
const piece = (name: GearName, x: number, y: number, scale: number, turn = 0, tone = EMBER) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${toned(gear[name], tone)}</g>`;

/** A plain background for text on the left. */
function veil(w: number, h: number, reach: number) {
  // The rectangle covers the whole picture, but the gradient ends at w * reach and its last stop,
  // fully clear, holds from there on. With w = 165.5 and a reach of 0.72 the darkening is gone at
  // about x = 119.
  const name = id();
  return `<defs>${linear(name, 0, 0, w * reach, 0, [
    [0, '#14100D', 0.9],
    [1, '#14100D', 0],
  ])}</defs><rect width="${w}" height="${h}" fill="url(#${name})"/>`;
}

/**
 * The nearer ridge is darker and comes after the far one, so it overlaps it. The banner's pole at
 * x = 146 stands beyond the end of the veil, near 119, and so keeps its full contrast.
 */
const dawn = (w: number, h: number) =>
  scene(
    w,
    h,
    {
      seed: 9,
      colors: ['#1E130D', '#5A2C15', '#A5521F'],
      light: { x: 126, y: 42, reach: 62, color: '#F08A3C', disc: 15, discColor: '#FFC985' },
      mist: [0.86, 0.46, 0.22],
      grain: '.02 .07',
    },
    [
      `<path d="${ridge(12, w, 54, 16)}" fill="#4A2212"/>`,
      `<path d="${ridge(30, w, 64, 12)}" fill="#150C07"/>`,
      `<path d="M146,62V13M146,15H162L158,21L163,27H146" fill="#150C07" stroke="#150C07" stroke-width="1.2"/><path d="${nail(146, 11, 3.4, 0.5)}" fill="#150C07"/>`,
      ravens([
        [104, 17, 0.42, -8],
        [115, 11, 0.3, 6],
      ]),
      veil(w, h, 0.72),
    ],
  );

/** Seven stars for seven days, around the moon. */
function night(w: number, h: number) {
  // Angles run from 0.95π in steps of 0.183π, and with y pointing down this passes over the moon.
  // Day 0 lands near 101,41, day 3 near 128,10 at the top, and day 6 near 155,41, level with the
  // first. Another number of stars needs another step.
  const stars = Array.from({ length: 7 }, (_, day) => {
    const angle = Math.PI * (0.95 + day * 0.183);
    return nail(round(128 + 27 * Math.cos(angle)), round(37 + 27 * Math.sin(angle)), 2.6, 0.7);
  });
  // The crescent comes from the first layer: a circle in a sky tone at 133,33 lies over the moon's
  // disc at 128,36 and leaves its lower left rim bright.
  return scene(
    w,
    h,
    {
      seed: 22,
      colors: ['#0F1018', '#1F2540', '#323A5C'],
      light: { x: 128, y: 36, reach: 52, color: '#6676AE', disc: 12, discColor: '#D5D6DC' },
      mist: [0.45, 0.5, 0.7],
      grain: '.02 .07',
      cloudy: 0.35,
    },
    [
      `<circle cx="133" cy="33" r="10.5" fill="#3D4772"/><path d="${stars.join('')}" fill="${gold}"/>`,
      `<path d="${ridge(5, w, 60, 20, 0.7)}" fill="#171A2B"/>`,
      `<path d="${ridge(17, w, 67, 10)}" fill="#0A0A10"/>`,
      veil(w, h, 0.72),
    ],
  );
}

/**
 * The name is taken in the inner function, so each drawing gets its own gradient. The text at x =
 * 50 and the cusp from 14 to 86 share one middle and ignore w. The gradient runs from y = 20 to
 * 40, close around the lettering at 29, so that its colours change within the characters.
 */
const title = (text: string) => (w: number, h: number) => {
  const ink = id();
  return svg(
    w,
    h,
    `<defs>${linear(ink, 0, 20, 0, 40, [
      [0, bright],
      [1, '#C99B5B'],
    ])}</defs><path d="${lettering(text, 50, 29, 17, 1.5)}" fill="url(#${ink})"/>` +
      `<path d="${cusp(14, 86, 44, -2.6, 6)}" stroke="#B08F5E" stroke-width=".6"/>`,
  );
};

/**
 * The gear stands right of x = 150, because the veil covers the left half, up to 169.5 of 339.
 * Sword and helmet start above the top edge and are meant to be cut by it. The embers follow the
 * gear in order to fly in front of it.
 */
const forge = (w: number, h: number) =>
  scene(
    w,
    h,
    {
      seed: 3,
      colors: ['#140F0B', '#26170F', '#3E1E10'],
      light: { x: 232, y: 70, reach: 125, color: '#C4521C' },
      mist: [0.8, 0.4, 0.2],
      grain: '.015 .05',
      cloudy: 0.35,
    },
    [
      piece('axe', 150, 0, 0.42, -18),
      piece('sword', 276, -14, 0.44, 20),
      piece('helmet', 198, -33, 0.66),
      embers(6, 46, 130, 0, 190, h),
      veil(w, h, 0.5),
    ],
  );

/** The exploration tiles carry an icon and two lines in the middle, so their motifs keep to the edges. */
const dimmed = (w: number, h: number, colors: [string, string, string], layers: string[]) => {
  // The shade is added after the caller's layers and so darkens them too: 0.85 in the middle, 0.6
  // at three fifths of the way, nothing at the rim. On a tile of 108 by 85 it is centred at 54,51
  // and spans x from 4 to 104, so a motif shows best in the corners.
  const shade = id();
  return scene(
    w,
    h,
    {
      seed: 11,
      colors,
      light: { x: w / 2, y: h, reach: 70, color: colors[2] },
      mist: [0.5, 0.45, 0.35],
      grain: '.03 .06',
      cloudy: 0.25,
    },
    [
      ...layers,
      `<defs>${glow(shade, w / 2, h * 0.6, 50, 52, [
        [0, '#120E0B', 0.85],
        [0.6, '#120E0B', 0.6],
        [1, '#120E0B', 0],
      ])}</defs><rect width="${w}" height="${h}" fill="url(#${shade})"/>`,
    ],
  );
};

/**
 * The index goes into the first argument of ridge, 40 to 45, so that the six contour lines differ
 * in shape and not just in height. The nails at 8,74 and 96,16 mark the two ends of the dashed
 * route and have to move with it.
 */
const chart = (w: number, h: number) =>
  dimmed(
    w,
    h,
    ['#2B2115', '#3D2E1B', '#54401F'],
    [
      ...[26, 34, 44, 58, 70, 82].map(
        (base, line) =>
          `<path d="${ridge(40 + line, w, base, 22)}" stroke="#B08F5E" stroke-opacity=".3" stroke-width=".5"/>`,
      ),
      `<path d="M8,74C26,66 6,44 22,34S70,4 96,16" stroke="#C4521C" stroke-width=".9" stroke-dasharray="2 2"/>`,
      `<circle cx="94" cy="70" r="8" stroke="#B08F5E" stroke-width=".5"/><path d="${nail(94, 70, 12, 1)}${nail(8, 74, 3, 1)}${nail(96, 16, 3, 1)}" fill="#A2855A"/>`,
    ],
  );

function lair(w: number, h: number) {
  // Created inside the call, so that a drawing starts its own sequence instead of continuing that
  // of an earlier one.
  const next = random(4);
  // Three thorns stand at each side and leave the middle free. Each takes one number from next, so
  // inserting one changes the heights of those after it. They lean inwards: on a width of 108, x =
  // 11 with a number of 0.5 gives a tip at 20,37 over a foot from 5 to 17, while x = 97 has its
  // tip at 88.
  const thorns = [2, 11, 20, 88, 97, 106].map((x) => {
    const lean = x < w / 2 ? 9 : -9;
    const top = round(22 + next() * 30);
    return `M${x - 6},${h}Q${x - lean},${top + 18} ${x + lean},${top}Q${x},${top + 22} ${x + 6},${h}Z`;
  });
  // The pair is drawn around 0,0, so k changes its size without moving it from x,y. The eyes come
  // last in the layers, in front of the thorns.
  const eyes = (x: number, y: number, k: number) =>
    `<path transform="translate(${x} ${y}) scale(${k})" d="M-8,-2L-2,1Q-7,3 -8,-2ZM8,-2L2,1Q7,3 8,-2Z" fill="#F08A3C"/>`;
  return dimmed(
    w,
    h,
    ['#1A0D0A', '#3A150D', '#7A2A12'],
    [
      fog(w, 30, h, '#8C3418', 0.4),
      `<path d="${thorns.join('')}" fill="#0C0605"/>`,
      eyes(17, 15, 1),
      eyes(92, 12, 0.7),
    ],
  );
}

function deep(w: number, h: number) {
  // The head is at -12, so a positive k faces left and a negative one mirrors the fish to face
  // right. The absolute value for the height keeps a mirrored fish upright. With the signs used
  // below, both sides swim towards the middle.
  const fish = (x: number, y: number, k: number) =>
    `<path transform="translate(${x} ${y}) scale(${k} ${Math.abs(k)})" d="M-12,0Q-3,-8 7,-1L13,-5L11,0L13,5L7,1Q-3,7 -12,0Z" fill="#5E8C86" opacity=".55"/>`;
  return dimmed(
    w,
    h,
    ['#1F3A3B', '#142829', '#16302E'],
    [
      `<path d="M14,0H26L8,${h}H-14ZM70,0H78L86,${h}H64ZM92,0H100L122,${h}H104Z" fill="#8FC0B4" opacity=".07"/>`,
      fish(17, 18, -0.85),
      fish(93, 28, 0.7),
      fish(97, 62, 0.5),
      fish(12, 56, -0.5),
      `<path d="${ridge(7, w, h + 2, 14)}" fill="#081110"/>`,
    ],
  );
}

function ribbon(w: number, h: number) {
  // The left end is cut along a curve from 0,0 to 7,h. The light line follows the same curve but
  // stops 0.3 above the foot, half its own width, so it is not cut off there.
  const ground = id();
  return svg(
    w,
    h,
    `<defs>${linear(ground, 0, 0, w, 0, [
      [0, '#5A1A08'],
      [1, '#9A3612'],
    ])}</defs><path d="M0,0H${w}V${h}H7Q6,4 0,0Z" fill="url(#${ground})"/><path d="M0,0Q6,4 7,${h - 0.3}H${w}" stroke="#F4B66E" stroke-opacity=".7" stroke-width=".6"/>`,
  );
}

/** Keeps a boss card's facts readable on any sky. */
function bossShade(w: number, h: number) {
  const fade = id();
  // Outside the two stops their values hold: clear up to 0.36 of the width, 0.62 from 0.53 on. At
  // 339 that is a change between about x = 122 and 180. Nothing varies with height, so a strip 4
  // high is enough to be stretched.
  const stops = linear(fade, 0, 0, w, 0, [
    [0.36, '#14100D', 0],
    [0.53, '#14100D', 0.62],
  ]);
  return svg(w, h, `<defs>${stops}</defs><rect width="${w}" height="${h}" fill="url(#${fade})"/>`);
}

function stamp(w: number) {
  // The stamp is square, so w alone sets it and half of it is both the centre and the point of the
  // turn. At 35 the outer ring has a radius of 15. The lettering is inside the turned group and
  // tilts along.
  const c = w / 2;
  const nails = [nail(c, 3, 3, 0.8), nail(c, w - 3, 3, 0.8)];
  return svg(
    w,
    w,
    `<g transform="rotate(-16 ${c} ${c})"><circle cx="${c}" cy="${c}" r="${c - 2.5}" fill="#3A1208" fill-opacity=".88" stroke="#F4B66E"/>` +
      `<circle cx="${c}" cy="${c}" r="${c - 4.8}" stroke="#F4B66E" stroke-opacity=".45" stroke-width=".5"/>` +
      `<path d="${nails.join('')}" fill="#F4B66E"/><path d="${lettering('通关', c, c, 10)}" fill="${bright}"/></g>`,
  );
}

/**
 * The wider dark stroke comes first and shows around the bright one as an outline, which keeps the
 * tick visible on a light ground.
 */
const tick = (w: number) =>
  svg(
    w,
    w,
    `<path d="M3.5,11L8.2,15.6L17,5" stroke="#0E0B08" stroke-width="4"/><path d="M4,11.5L8.2,15.6L16.6,5.5" stroke="${bright}" stroke-width="1.8"/>`,
  );

/**
 * The outer call fixes the colours, the inner one draws. The names are taken in the inner one, so
 * two drawings of the same plate do not share gradients.
 */
const kdaPlate = (top: string, bottom: string) => (w: number, h: number) => {
  const [ground, edge] = [id(), id()];
  return svg(
    w,
    h,
    `<defs>${linear(ground, 0, 0, 0, h, [
      [0, top],
      [1, bottom],
    ])}${brass(edge, h)}</defs><path d="${plate(2.5, 0.5, w - 5, h - 1, 2.5, 2)}" fill="url(#${ground})" stroke="url(#${edge})" stroke-width=".7"/>`,
  );
};

/** A window on one long plate, so that the three parts of the table head join. */
const tableHead = (from: number) => (w: number, h: number) => {
  // Each part draws the same plate from x = 3 to 97 and shows a different stretch of it: 0 to 8,
  // 46 to 54 or 92 to 100. The middle part thus has no ends and can be repeated. The gradient runs
  // downwards only, so colours meet at the seams as long as the three heights are equal.
  const ground = id();
  return svg(
    w,
    h,
    `<defs>${linear(ground, 0, 0, 0, h, [
      [0, '#B9A988'],
      [1, '#9A8A6B'],
    ])}</defs><path d="${plate(3, 0.4, 94, h - 0.8, 3, 2.5)}" fill="url(#${ground})" stroke="#55452F" stroke-width=".8"/>`,
    `${from} 0 ${w} ${h}`,
  );
};

/**
 * The gear arrives as finished markup on a 100 grid, and its tone's definitions are put in front
 * of it here. The tone has to be the one the piece was drawn with.
 */
const dropMark = (drawing: string, tone: Tone) => (w: number) =>
  svg(w, w, metalDefs(tone) + drawing, '0 0 100 100');

function pennant(w: number, h: number) {
  const edge = id();
  return svg(
    w,
    h,
    `<defs>${brass(edge, h)}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 3)}" fill="#4A180D" stroke="url(#${edge})" stroke-width=".7"/>`,
  );
}

/**
 * Background and title of a day or week have equal measures, so their coordinates agree when one
 * is laid on the other. Functions that take just w belong to square entries, where the height adds
 * nothing.
 */
export const achievements: Pictures = {
  'achievement/records/day-bg': [165.5, 66, dawn],
  'achievement/records/day-title': [165.5, 66, title('数据日报')],
  'achievement/records/week-bg': [165.5, 66, night],
  'achievement/records/week-title': [165.5, 66, title('数据周报')],
  'achievement/records/top-gear': [339, 66, forge],
  'achievement/records/badge': [54, 13, ribbon],
  'achievement/records/map': [108, 85, chart],
  'achievement/records/monster': [108, 85, lair],
  'achievement/records/fish': [108, 85, deep],
  'achievement/records/boss-shade': [339, 4, bossShade],
  'achievement/records/pass': [35, 35, stamp],
  'achievement/records/devil-check': [20, 20, tick],
  'achievement/records/best-icon': [36, 14, (w, h) => flag(w, h, '最佳', 9.5)],
  'achievement/records/holy-score-bg': [49, 17, kdaPlate('#3A3229', '#221D18')],
  'achievement/records/holy-score-best-bg': [66, 17, kdaPlate('#4A180D', '#8F3312')],
  'achievement/records/table-head-left': [8, 20, tableHead(0)],
  'achievement/records/table-head': [8, 20, tableHead(46)],
  'achievement/records/table-head-right': [8, 20, tableHead(92)],
  'achievement/records/inventory-yellow': [46, 46, dropMark(piece('helmet', 17, -16, 0.66), EMBER)],
  'achievement/records/inventory-green': [
    46,
    46,
    dropMark(piece('ring', 10, 9, 0.8, 0, GREEN), GREEN),
  ],
  'achievement/records/guild-badge': [23, 23, pennant],
};
