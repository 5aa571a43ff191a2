/*
 * Draws two mock game screens as SVG markup: a boss fight under its controls, and a bag with an
 * item card. For the fight the caller hands in a finished landscape string, which battlefield can
 * prepare, and the effects, figures and HUD are laid over it in that order. The bag paints its own
 * backdrop and fills a grid through one slot helper, which the card reuses. Both take varying
 * details from c.r, so the order of those calls shapes the result.
 */
import { isTall, type GearName } from '../../../../art/shapes/gear';
import { gem } from '../../../../art/shapes/metal';
import { id, linear, plate, radial, round } from '../../../../art/shapes/motifs';
import { sky, vignette, type Canvas } from '../canvas';
import { flames, shape } from '../land';
import { fighter } from '../land';
import { glow, group, pick, times } from '../shapes';
import { sprite } from '../sprites';
import { write } from '../text';

// What a player's phone shows in the game: a fight with its buttons, a full bag.

/** One of the damage numbers over an enemy; each has its own position. */
const number = (c: Canvas, i: number) => {
  // Numbers 1 and 5 of the nine are big hits. When a call is shown just three numbers are made,
  // which leaves number 1 as the big one.
  const big = i % 4 === 1;
  const x = c.w * (0.36 + (i % 3) * 0.16 + c.r() * 0.05);
  // Indexes fill three columns and then move down a row, so number 4 starts from 0.52 of the width
  // and 0.39 of the height before its small shift. The first three stay in the top row, which
  // starts at 0.27, above the band that a call paints from 0.38.
  const y = c.h * (0.27 + Math.floor(i / 3) * 0.12 + c.r() * 0.04);
  const text = String(Math.round((big ? 60000 : 9000) + c.r() * (big ? 90000 : 30000)));
  return write(big ? `${text}!` : text, x, y, {
    size: big ? 17 : 10,
    fill: big ? '#FFD04A' : '#FFF3E0',
    anchor: 'middle',
    edge: big ? 3 : 2,
    weight: 900,
  });
};

const skill = (x: number, y: number, r: number, color: string, cooldown = 0) => {
  const g = id('b');
  // The gradient's centre lies half a radius below the button's, so the colour seems to shine from
  // beneath. A cooldown of 0 is falsy and leaves the button clear; any other number darkens it and
  // is written on top, 4 units lower because text is placed by its baseline.
  return `<defs>${radial(g, x, y + r * 0.5, r * 1.6, [
    [0, color],
    [1, '#120A06'],
  ])}</defs><circle cx="${x}" cy="${y}" r="${r}" fill="url(#${g})" stroke="#B08F5E" stroke-width="1.2"/><path d="M${x - r * 0.5},${y + r * 0.4}Q${x - r * 0.1},${y - r * 0.1} ${x + r * 0.55},${y - r * 0.55}Q${x + r * 0.2},${y + r * 0.2} ${x - r * 0.5},${y + r * 0.4}Z" fill="#FFE9C0"/>${cooldown ? `<circle cx="${x}" cy="${y}" r="${r}" fill="#000" opacity=".6"/>${write(String(cooldown), x, y + 4, { size: 11, anchor: 'middle', weight: 900 })}` : ''}`;
};

/**
 * The filling sits 1.4 inside the frame on every side, hence the 2.8 taken off both dimensions. A
 * bar 62 wide at 0.72 is filled for 59.2 * 0.72, about 42.6. The part has to stay within 0 to 1:
 * more runs out of the frame, and a negative width is invalid in SVG.
 */
const bar = (x: number, y: number, w: number, h: number, part: number, color: string) =>
  `<path d="${plate(x, y, w, h, 1.4)}" fill="#100A07" stroke="#8A7048" stroke-width=".8"/><rect x="${x + 1.4}" y="${y + 1.4}" width="${round((w - 2.8) * part)}" height="${h - 2.8}" fill="${color}"/><rect x="${x + 1.4}" y="${y + 1.4}" width="${round((w - 2.8) * part)}" height="${round((h - 2.8) / 3)}" fill="#FFF" opacity=".25"/>`;

/**
 * A blurred coloured crescent lies under a slimmer bright one. The turn is c.r() * 40 - 20
 * degrees, so 0.5 leaves the slash level.
 */
const slash = (c: Canvas, x: number, y: number, k: number, color: string) =>
  group(
    x,
    y,
    k,
    `<path d="M-60,30C-30,-40 40,-56 80,-30C40,-40 -10,-24 -60,30Z" fill="${color}" filter="url(#soft2)"/><path d="M-56,26C-26,-34 40,-50 76,-28C40,-36 -10,-20 -56,26Z" fill="#FFF6DC"/>`,
    `rotate(${round(c.r() * 40 - 20)})`,
  );

interface Fight {
  boss: string;
  /**
   * A fraction from 0 to 1, used for the boss's bar and, rounded, for the percentage: 0.375 shows
   * as 38%.
   */
  life: number;
  /** Words across the middle, such as a victory. */
  call?: string;
}

/** The landscape, the enemy and the game's HUD. */
export function fight(c: Canvas, land: string, { boss, life, call }: Fight): string {
  const { w, h } = c;
  const party = times(3, (i) => {
    const y = 50 + i * 19;
    // c.r is handed over as a bare function here, so it has to work without c as its this. The
    // life shown is at least 40%, for a value of 0.
    return `<circle cx="17" cy="${y}" r="7" fill="${pick(c.r, ['#5A2A18', '#2A3E4A', '#3A4A2A'])}" stroke="#B08F5E"/>${bar(27, y - 3, 42, 5, 0.4 + c.r() * 0.6, '#5E9A3C')}`;
  });
  // Positions count back from the right and bottom edges in fixed units, so the cluster keeps its
  // size and stays in its corner whatever the canvas measures.
  const buttons =
    skill(w - 30, h - 30, 20, '#B5441A') +
    skill(w - 70, h - 20, 12.5, '#7A2A5A', 6) +
    skill(w - 66, h - 52, 12.5, '#2A5A8A') +
    skill(w - 38, h - 72, 12.5, '#3A7A3A', 2) +
    skill(w - 104, h - 18, 10, '#8A6A20');
  return (
    land +
    glow(w * 0.5, h * 0.62, w * 0.26, h * 0.3, c.light, 0.5) +
    slash(c, w * 0.47, h * 0.52, 0.9, c.light) +
    slash(c, w * 0.56, h * 0.44, 0.7, c.fire) +
    fighter(w * 0.4, h * 0.82, 0.62, '#0A0503') +
    times(call ? 3 : 9, (i) => number(c, i)) +
    write(boss, w / 2, 15, { size: 10, anchor: 'middle', edge: 2, fill: '#FFD9A0' }) +
    bar(w * 0.26, 20, w * 0.48, 8, life, '#B5281A') +
    write(`${Math.round(life * 100)}%`, w / 2, 27, { size: 7, anchor: 'middle', edge: 1.4 }) +
    `<circle cx="18" cy="20" r="13" fill="#3A1D12" stroke="#D9BA83" stroke-width="1.4"/><path d="M18,10C24,12 26,18 25,24L18,30L11,24C10,18 12,12 18,10Z" fill="#A27F4C"/>${bar(34, 11, 62, 7, 0.72, '#B5281A')}${bar(34, 20, 50, 5, 0.5, '#3A6AA8')}` +
    party +
    `<circle cx="46" cy="${h - 42}" r="26" fill="#000" opacity=".28" stroke="#D9BA83" stroke-opacity=".5"/><circle cx="52" cy="${h - 48}" r="11" fill="#D9BA83" opacity=".55"/>` +
    `<rect x="${w - 56}" y="8" width="48" height="36" fill="#1A120C" opacity=".85" stroke="#8A7048"/><path d="M${w - 50},34L${w - 42},22L${w - 34},26L${w - 26},14L${w - 14},20" fill="none" stroke="#6A5A42" stroke-width="4"/><circle cx="${w - 34}" cy="26" r="2" fill="#8CCB6A"/><circle cx="${w - 20}" cy="17" r="2" fill="#E0523A"/>` +
    buttons +
    (call
      ? `<path d="M0,${h * 0.38}H${w}V${h * 0.62}H0Z" fill="#080402" opacity=".55"/>` +
        write(call, w / 2, h * 0.56, {
          size: 34,
          anchor: 'middle',
          edge: 4,
          weight: 900,
          spacing: 8,
          fill: '#FFC868',
        })
      : '')
  );
}

/**
 * The first colour of each pair draws the thin outline and the card's title, the second the glow
 * rising from a slot's lower edge.
 */
const QUALITY = {
  orange: ['#F4A45C', '#8F2A08'],
  green: ['#7DB05E', '#24481B'],
  gold: ['#E3C061', '#6E4A10'],
  blue: ['#7F92C8', '#2C3763'],
} as const;

/** One slot of the bag or the equipment sheet. */
function slot(
  x: number,
  y: number,
  w: number,
  h: number,
  item?: GearName,
  quality: keyof typeof QUALITY = 'orange',
  level = '',
) {
  const [line, light] = QUALITY[quality];
  const g = id('q');
  const frame = `<path d="${plate(x + 1, y + 1, w - 2, h - 2, 3)}" fill="none" stroke="${item ? '#B08F5E' : '#4A3E2D'}" stroke-width=".9"/>`;
  // An empty slot ends here with a dimmer frame, and its quality and level are ignored.
  if (!item) return `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="#110D07"/>${frame}`;
  const tall = isTall(item);
  // Sprites measure 100 by 100, or 100 by 200 when tall, and must fit with 4 units to spare on
  // each side. A 38 unit cell gives 30 / 100 = 0.3, or 30 / 200 = 0.15 for a tall item.
  const k = Math.min((w - 8) / 100, (h - 8) / (tall ? 200 : 100));
  // The glow is a circle of radius 1 stretched to an ellipse around the middle of the lower edge.
  // The sprite's transforms apply from right to left: its centre goes to the origin, then it's
  // scaled, then moved to the slot's centre. Since k passes through round, that function has to
  // keep decimals, or 0.15 would become 0.
  return `<defs>${radial(
    g,
    0,
    0,
    1,
    [
      [0, light],
      [0.5, light, 0.5],
      [1, light, 0],
    ],
    `translate(${x + w / 2} ${y + h}) scale(${w * 0.9} ${h * 0.8})`,
  )}</defs><rect x="${x}" y="${y}" width="${w}" height="${h}" fill="#110D07"/><rect x="${x}" y="${y}" width="${w}" height="${h}" fill="url(#${g})"/><path d="${plate(x + 2.6, y + 2.6, w - 5.2, h - 5.2, 3)}" fill="none" stroke="${line}" stroke-width=".6" opacity=".8"/><g transform="translate(${round(x + w / 2)} ${round(y + h / 2)}) scale(${round(k)}) translate(-50 ${tall ? -100 : -50})">${sprite(item)}</g>${frame}${level && write(level, x + w - 4, y + h - 4, { size: 7.5, anchor: 'end', edge: 1.6 })}`;
}

/** A bag full of loot with one item's card opened beside it. */
export function bag(c: Canvas, quality: 'orange' | 'green') {
  const items: GearName[] = [
    'helmet',
    'cloth',
    'shoulder',
    'leg',
    'sword',
    'shield',
    'ring',
    'band',
    'belt',
    'shoe',
    'wrist',
    'amulet',
    'necklace',
    'axe',
    'staff',
  ];
  const cell = 38;
  const g = id('g');
  const grid = times(20, (i) => {
    const lot = c.r();
    // Steps of 4 through 15 items share no common factor, so the 14 filled slots hold different
    // items; seed 0 starts with helmet, sword, belt, necklace, cloth. With 16 items the pattern
    // would repeat after four slots. The seed has to be a whole number from 0 up, or the lookup
    // finds nothing and the slots stay empty.
    const item = i < 14 ? items[(i * 4 + c.seed) % items.length] : undefined;
    const tone = i < 7 ? quality : pick(c.r, ['blue', 'gold', 'orange'] as const);
    // The last argument gives about a level to slots whose lot is below 0.5, from +12 to +19: a
    // lot of 0.3 gives 12 + floor(4.8) = +16. The lot is taken for empty slots too, which keeps
    // the calls on c.r independent of what a slot holds.
    return slot(
      16 + (i % 5) * (cell + 3),
      38 + Math.floor(i / 5) * (cell + 3),
      cell,
      cell,
      item,
      tone,
      lot < 0.5 ? `+${12 + Math.floor(lot * 16)}` : '',
    );
  });
  const [line] = QUALITY[quality];
  const names =
    quality === 'orange' ? ['余烬之王的誓约', '传奇 · 双手剑'] : ['霜喉守望者之铠', '套装 · 6/6'];
  const attributes = [
    '力量 +1286',
    '暴击伤害 +38.5%',
    '攻击速度 +12%',
    '对首领伤害 +24%',
    '冷却时间 -10%',
  ];
  // Grid and card use fixed coordinates: the grid ends at 218 by 199 and the card at 370 by 202,
  // so a smaller canvas would cut them off. The dark sheet follows the sky to dim it before
  // anything readable is drawn.
  return (
    sky(c, { at: [0.7, 0.4], reach: 0.5, clouds: 0.4 }) +
    `<rect width="${c.w}" height="${c.h}" fill="#120C08" opacity=".55"/><defs>${linear(
      g,
      0,
      0,
      0,
      30,
      [
        [0, '#2C241C'],
        [1, '#17120E'],
      ],
    )}</defs><rect width="${c.w}" height="28" fill="url(#${g})"/><path d="M0,28H${c.w}" stroke="#7A643F"/>` +
    write('背包', 16, 19, { size: 12, fill: '#F4B66E' }) +
    write('87/120', 54, 19, { size: 8, fill: '#A69873' }) +
    gem(c.w - 84, 14, 5, '#8FA3D6', '#1E2A5C') +
    write('12,680', c.w - 16, 18, { size: 9, anchor: 'end' }) +
    grid +
    shape(plate(232, 38, 138, 164, 5), '#1D1611', `stroke="${line}"`) +
    write(names[0]!, 243, 57, { size: 11, fill: line }) +
    write(names[1]!, 243, 71, { size: 7.5, fill: '#A69873' }) +
    slot(318, 64, 42, 74, quality === 'orange' ? 'sword' : 'cloth', quality) +
    attributes
      .map((text, i) => write(text, 243, 90 + i * 14, { size: 8, fill: i ? '#D8CAAD' : '#FAEEBA' }))
      .join('') +
    `<path d="M243,156H360" stroke="#5A4B36" stroke-width=".6"/>` +
    write('评分 98,421', 243, 172, { size: 9, fill: '#F4B66E' }) +
    shape(plate(243, 180, 54, 15, 2.4), '#6E2F16', 'stroke="#F0CE92" stroke-width=".7"') +
    write('装备', 270, 191, { size: 8, anchor: 'middle' }) +
    shape(plate(304, 180, 54, 15, 2.4), '#34302B', 'stroke="#8A7A60" stroke-width=".7"') +
    write('强化', 331, 191, { size: 8, anchor: 'middle' })
  );
}

/** Background for outdoor fights. */
export const battlefield = (c: Canvas, land: string) =>
  land + flames(c.w * 0.2, c.h * 0.8, 0.7) + flames(c.w * 0.8, c.h * 0.74, 0.5) + vignette(c, 0.4);
