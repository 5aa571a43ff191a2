/*
 * Draws indoor scenes and large single figures as SVG text. Sizes follow from the canvas, and
 * layers are joined from back to front, because later elements cover earlier ones. Random detail
 * comes from c.r(), whose calls share one sequence, so adding, dropping or moving a call can
 * change the detail computed after it. Many figures are drawn in their own small coordinates and
 * placed by a transform. Filters such as soft and dusk are used by id and must exist in the same
 * SVG.
 */
import { gear, type GearName } from '../../../../art/shapes/gear';
import { burning, p, pair } from '../../../../art/shapes/metal';
import { id, linear, nail, round } from '../../../../art/shapes/motifs';
import { wanderer } from '../../../../art/shapes/silhouettes';
import { fog, sky, vignette, type Canvas } from '../canvas';
import { HEADS } from '../heads';
import { crystals, flames, minster, ridge, runeCircle, shape, sparks, teeth } from '../land';
import { glow, group, times } from '../shapes';
import { sprite } from '../sprites';

/**
 * A pointed arch standing on (x, y), the middle of its sill. The sides rise straight to 55% of the
 * height, then two mirrored curves lean in and meet at y - h. Their last control points lie below
 * the tip, which gives the point instead of a round top.
 */
const arch = (x: number, y: number, w: number, h: number) =>
  `M${round(x - w / 2)},${round(y)}V${round(y - h * 0.55)}C${round(x - w / 2)},${round(y - h * 0.78)} ${round(x - w * 0.2)},${round(y - h * 0.9)} ${round(x)},${round(y - h)}C${round(x + w * 0.2)},${round(y - h * 0.9)} ${round(x + w / 2)},${round(y - h * 0.78)} ${round(x + w / 2)},${round(y - h * 0.55)}V${round(y)}Z`;

/**
 * Each crack takes ten numbers from c.r(): two for its place and two for each of its four steps.
 */
const cracks = (c: Canvas, n: number) =>
  times(n, () => {
    let [x, y] = [c.w * c.r(), c.h * c.r()];
    // The assignments inside the template move x and y along, so each step goes on from the one
    // before: up to 8 to either side and 0 to 14 down, never up.
    const d = times(4, () => `L${round((x += c.r() * 16 - 8))},${round((y += c.r() * 14))}`);
    // The walk has already moved x and y to the crack's last point, so the line begins 26 above
    // that point.
    return `M${round(x)},${round(y - 26)}${d}`;
  });

/**
 * Thirteen courses of bricks, each an eighth of the width long; the fourteenth line falls on the
 * bottom edge. Odd courses shift by half a brick: at a width of 400 the joints stand at 0, 50, 100
 * in even rows and at 25, 75, 125 in odd ones. The nine cracks use up 90 numbers of c.r().
 */
const masonry = (c: Canvas, fill: string) => {
  const row = c.h / 13;
  return `<rect width="${c.w}" height="${c.h}" fill="${fill}"/><path d="${times(14, (i) => `M0,${round(i * row)}H${c.w}${times(9, (j) => `M${round(((j + (i % 2) / 2) * c.w) / 8)},${round(i * row)}v${round(row)}`)}`)}" stroke="#050302" stroke-opacity=".55" stroke-width="1.2" fill="none"/><path d="${cracks(c, 9)}" stroke="#050302" stroke-opacity=".4" fill="none" stroke-width=".8"/>`;
};

/**
 * The kind decides the door. Fire opens it: a bright gradient behind bars, with light spilling
 * over the floor. Other kinds shut it with boards, two bands, a burning seam and a rune circle;
 * sealed adds crossed chains and moss adds hanging vines. Frost has no extras, so an unknown kind
 * looks the same.
 */
export function gate(c: Canvas, kind: string) {
  const { w, h } = c;
  // The middle of the sill, then the door's width and height. A 400 by 300 picture gives 200, 252,
  // 138 and 228, which puts the arch's tip at y = 24.
  const [x, y, gw, gh] = [w / 2, h * 0.84, Math.min(w, h) * 0.46, h * 0.76];
  // Scales strokes and small parts, and is 1 when the shorter side is 300.
  const k = Math.min(w, h) / 300;
  const door = arch(x, y, gw, gh);
  // Kept in a variable because the gradient and the fill that points to it must carry the same id.
  const g = id('d');
  const open = kind === 'fire';
  const seam = `M${x},${round(y - gh + 6)}V${round(y)}`;
  // Seven upright lines at the middle of seven equal strips, so the fourth falls exactly on the
  // seam. The open gate draws them twice as thick, as bars with two crosspieces; the shut one uses
  // them as gaps between boards.
  const wood = times(
    7,
    (i) => `M${round(x - gw / 2 + ((i + 0.5) * gw) / 7)},${round(y - gh * 0.84)}V${round(y)}`,
  );
  // Two strokes on one line: a wide dark one as outline, and over it a narrower dashed one whose
  // dashes of 11 and gaps of 5 read as links.
  const chain = (x1: number, y1: number, x2: number, y2: number) =>
    `<path d="M${round(x1)},${round(y1)}L${round(x2)},${round(y2)}" stroke="#0A0705" stroke-width="${9 * k}"/><path d="M${round(x1)},${round(y1)}L${round(x2)},${round(y2)}" stroke="#8A7A60" stroke-width="${5 * k}" stroke-dasharray="${11 * k} ${5 * k}"/>`;
  // The two larger arches go before the door, so that only their rims show around it. The door's
  // outline is repeated after bands and seal to cover their ends, and the chains come after that
  // because they hang in front.
  return (
    masonry(c, c.mid) +
    glow(x, y - gh * 0.4, w * 0.62, h * 0.6, c.light, open ? 0.8 : 0.45) +
    shape(arch(x, y, gw * 1.34, gh * 1.13), c.near) +
    shape(arch(x, y, gw * 1.2, gh * 1.07), c.far) +
    `<defs>${linear(
      g,
      0,
      y - gh,
      0,
      y,
      open
        ? [
            [0, '#E88A44'],
            [0.6, '#FFD9A0'],
            [1, '#FFF0C8'],
          ]
        : [
            [0, c.mid],
            [0.6, c.far],
            [1, c.near],
          ],
    )}</defs><path d="${door}" fill="url(#${g})"/>` +
    (open
      ? `<path d="${wood}M${round(x - gw / 2)},${round(y - gh * 0.34)}h${round(gw)}M${round(x - gw / 2)},${round(y - gh * 0.58)}h${round(gw)}" stroke="#2A130B" stroke-width="${4 * k}"/>`
      : `<path d="${wood}" stroke="#050302" stroke-width="${2 * k}"/><path d="M${round(x - gw / 2)},${round(y - gh * 0.2)}h${round(gw)}v${-11 * k}h${round(-gw)}ZM${round(x - gw / 2)},${round(y - gh * 0.52)}h${round(gw)}v${-11 * k}h${round(-gw)}Z" fill="${c.near}"/>` +
        burning(seam, 2.6 * k, c.disc) +
        runeCircle(x, y - gh * 0.42, gw * 0.34, 1, c.disc, c.seed)) +
    `<path d="${door}" fill="none" stroke="#0A0503" stroke-width="${8 * k}"/>` +
    (kind === 'sealed'
      ? chain(x - gw * 0.7, y - gh * 0.8, x + gw * 0.7, y - gh * 0.16) +
        chain(x + gw * 0.7, y - gh * 0.8, x - gw * 0.7, y - gh * 0.16)
      : '') +
    (kind === 'moss'
      ? times(26, (i) => {
          // The vines spread over one and a half door widths, starting a quarter of a width
          // outside the left side, so they cover the frame as well.
          const sx = x - gw * 0.75 + (i * 1.5 * gw) / 26;
          const len = (26 + c.r() * 90) * k;
          const top = y - gh * (0.8 + c.r() * 0.3);
          // One leaf for each 7 * k of the stem. Since the length is 26 to 116 times k, the scale
          // cancels out and a vine has 4 to 17 leaves at any picture size.
          const leaves = times(Math.round(len / (7 * k)), (j) => {
            const at = [sx + (j % 2 ? 3 : -3) * k, top + j * 7 * k].map(round);
            return nail(at[0]!, at[1]!, (3 + c.r() * 3) * k, 0.8, 0.7);
          });
          return `<path d="M${round(sx)},${round(top)}v${round(len)}" stroke="${c.fog}" stroke-opacity=".6" stroke-width="${round(1.4 * k)}"/><path d="${leaves}" fill="${c.fog}" opacity=".75"/>`;
        })
      : '') +
    shape(`M0,${h}L${w * 0.16},${y}H${w * 0.84}L${w},${h}Z`, c.near) +
    times(
      3,
      (i) =>
        `<path d="M${round(w * (0.15 - i * 0.045))},${round(y + i * h * 0.046)}H${round(w * (0.85 + i * 0.045))}v${round(h * 0.02)}H${round(w * (0.15 - i * 0.045))}Z" fill="${c.far}" opacity="${0.8 - i * 0.2}"/>`,
    ) +
    (open
      ? shape(
          `M${x - gw * 0.4},${y}H${x + gw * 0.4}L${x + gw * 0.9},${h}H${x - gw * 0.9}Z`,
          '#E07A36',
          'opacity=".5" filter="url(#soft)"',
        )
      : '') +
    wanderer(x - (open ? 0 : gw * 0.1), y + h * 0.05, k * 1.15, '#060302') +
    sparks(c, 70, 0, 1, c.spark, 1.3) +
    vignette(c)
  );
}

/** A single item, floating before clouds. */
export function relic(c: Canvas, item: GearName) {
  const size = Math.min(c.w, c.h);
  const tall = item !== 'crown';
  // Tall items count as 200 units high and the crown as 100, hence the two factors. With a shorter
  // side of 300, a tall item gets 1.38 and fills 276, while the crown gets 2.25 and fills 225.
  const k = (size / 200) * (tall ? 0.92 : 1.5);
  const half = tall ? 100 : 50;
  // Items without an entry, such as the shield, stay upright. The turn is about the item's own
  // centre, because the transform below first shifts that centre to the origin and only then
  // scales, turns and moves it.
  const turn = { sword: 24, axe: -18, staff: 14 }[item as string] ?? 0;
  return (
    sky(c, { at: [0.5, 0.5], reach: 0.42, clouds: 0.4, grain: '.02 .03' }) +
    `<rect width="${c.w}" height="${c.h}" fill="#0D0805" opacity=".42"/>` +
    glow(c.w / 2, c.h / 2, size * 0.42, size * 0.42, c.light, 0.5) +
    `<g opacity=".3">${runeCircle(c.w / 2, c.h * 0.5, size * 0.42, 1, c.light, c.seed)}</g>` +
    `<g transform="translate(${c.w / 2} ${c.h / 2}) rotate(${turn}) scale(${round(k)}) translate(-50 ${-half})">${gear[item]}</g>` +
    sparks(c, 110, 0, 1, c.spark, 1.4) +
    vignette(c)
  );
}

export function king(c: Canvas) {
  const k = c.h / 238;
  const eyes = 'M134,63.5L147,67.5V70L135,67ZM166,63.5L153,67.5V70L165,67Z';
  // Body and eyes go through the same transform but in separate groups, so the eyes stay aligned
  // with the face without being touched by the dusk filter. The eyes land at about 0.29 of the
  // height, close to the centre of the sky's disc at 0.28.
  const place = (body: string, more = '') =>
    `<g transform="translate(${c.w / 2} ${round(c.h * 0.03)}) scale(${round(k)}) translate(-150 -4)" ${more}>${body}</g>`;
  return (
    sky(c, { at: [0.5, 0.28], disc: c.h * 0.27, clouds: 0.5 }) +
    shape(ridge(c, 0.6, 0.3, 1), c.far) +
    fog(c, 0.4, 0.85, 0.4) +
    `<g filter="url(#dusk)">${place(sprite('hero'))}</g>` +
    place(shape(eyes, c.fire), 'filter="url(#soft2)"') +
    sparks(c, 120, 0.05, 1, c.spark, 1.2) +
    vignette(c, 0.6)
  );
}

/** A hooded giant: only its eyes can be seen. */
export function hood(c: Canvas) {
  // The smaller ratio wins, so the figure fits the height. The hem is 148 units wide against the
  // 130 used here, so when the width decides, it runs off both sides.
  const k = Math.min(c.w / 130, c.h / 150);
  const eyes = 'M35,48L46,53V57L37,55ZM65,48L54,53V57L63,55Z';
  const robe =
    p(
      'M50,2C76,6 88,34 85,60C98,70 112,92 124,150H-24C-12,92 2,70 15,60C12,34 24,6 50,2Z',
      'cloth',
    ) +
    p('M50,14C65,18 74,36 72,58L60,86L50,94L40,86L28,58C26,36 35,18 50,14Z', 'void') +
    pair('M62,72L98,86L112,150H62Z', 'dark') +
    pair('M56,96L70,104L66,150H56Z', 'leather') +
    p(nail(50, 104, 12, 0.9, 0.5), 'gold');
  // The group starts 146 * k above the bottom edge while the robe is 150 high, so its hem ends
  // just outside the picture and leaves no gap. The eyes come after the filtered robe, once sharp
  // and once blurred, to shine out of the dark hood.
  return (
    sky(c, { at: [0.5, 0.3], disc: 0, reach: 0.5, clouds: 0.65, grain: '.012 .02' }) +
    `<g transform="translate(${c.w / 2} ${round(c.h - 146 * k)}) scale(${round(k)}) translate(-50 0)"><g filter="url(#dusk)">${robe}</g>${shape(eyes, c.disc)}${shape(eyes, c.disc, 'filter="url(#soft2)"')}</g>` +
    fog(c, 0.6, 1.1, 0.55) +
    wanderer(c.w * 0.5, c.h * 0.96, k * 0.34, '#040302') +
    sparks(c, 90, 0, 1, c.spark, 1.2) +
    vignette(c)
  );
}

/** A horned warden whose head fills the picture. */
export function horn(c: Canvas) {
  // Height alone sets the scale. The shoulders reach down to 190 units, which lands at about 1.15
  // times the height, so the figure is cut off by the bottom edge instead of ending above it.
  const k = c.h / 172;
  const eyes = 'M28,82L46,88V94L30,90ZM72,82L54,88V94L70,90Z';
  return (
    sky(c, { at: [0.5, 0.45], disc: 0, reach: 0.5, clouds: 0.6 }) +
    minster(c, c.w * 0.1, c.h * 0.9, k * 0.5, 3, true) +
    minster(c, c.w * 0.92, c.h * 0.94, k * 0.5, 4, true) +
    `<g transform="translate(${c.w / 2} ${round(c.h * 0.02)}) scale(${round(k * 1.02)}) translate(-50 0)"><g filter="url(#dusk2)">${pair('M58,122C96,112 128,124 146,150L156,190H54Z', 'dark')}${pair('M88,116C112,96 138,100 150,130C130,124 108,126 92,136Z', 'steel')}${gear.helmet}</g>${shape(eyes, c.fire)}${shape(eyes, c.fire, 'filter="url(#soft2)"')}</g>` +
    fog(c, 0.66, 1.05, 0.5) +
    sparks(c, 90, 0, 1, c.spark, 1.2) +
    vignette(c)
  );
}

/** A dragon that has settled on a broken tower. */
export function wyrm(c: Canvas) {
  const k = c.h / 216;
  const [x, y] = [c.w * 0.42, c.h * 0.5];
  const body =
    'M-6,10C-20,4 -26,-14 -18,-28C-12,-40 2,-44 6,-56C9,-66 4,-72 6,-80L2,-90L12,-84L20,-94L20,-82C30,-80 40,-74 50,-70L48,-64L30,-64L42,-59L38,-55L22,-57C20,-46 24,-34 22,-20C20,-6 12,6 4,12ZM-16,0C-40,12 -50,34 -40,58C-34,74 -44,84 -54,86C-38,92 -26,80 -28,62C-30,42 -24,24 -6,12Z';
  // A side of -1 mirrors the wing, and spread scales it in both directions. The right wing is
  // drawn at 0.86, which makes it look farther away.
  const wing = (side: number, spread: number) =>
    `<path transform="scale(${side * spread} ${spread})" d="M4,-26C14,-52 30,-78 58,-92C56,-86 57,-82 60,-78C84,-74 104,-58 118,-34C106,-38 96,-37 90,-31C84,-38 72,-38 66,-30C58,-36 46,-34 42,-25C34,-28 22,-22 14,-10Z"/>`;
  // The tower ends at c.h in the group's units, measured from the middle of the picture and scaled
  // by k. That reaches the bottom edge for heights of 108 or more; at 216 it ends at 324.
  const perch = `M-34,${c.h}L-28,26L-40,20L-36,8L-24,12L-18,2L-6,10L2,4L12,12L24,4L28,16L38,14L34,28L28,30L34,${c.h}Z`;
  // The glow lies outside the group, so the eye's place at (24, -74) is converted by hand with x,
  // y and k. Moving the eye in the path means changing these numbers too.
  return (
    sky(c, { at: [0.46, 0.34], disc: 66 * k, clouds: 0.5 }) +
    shape(ridge(c, 0.84, 0.24, 1), c.far) +
    fog(c, 0.55, 0.95, 0.5) +
    minster(c, c.w * 0.86, c.h * 0.84, k * 0.5, 3, true) +
    group(
      x,
      y,
      k,
      `<g fill="${c.near}">${wing(-1, 1)}${wing(1, 0.86)}<path d="${perch}" filter="url(#rough)"/><path d="${body}"/></g><path d="M22,-76L28,-73L22,-72Z" fill="${c.fire}"/>`,
    ) +
    glow(x + 24 * k, y - 74 * k, 14 * k, 14 * k, c.fire, 0.9) +
    shape(ridge(c, 0.97, 0.1, 3), c.near) +
    wanderer(c.w * 0.72, c.h * 0.9, k * 0.36, c.near, true) +
    sparks(c, 90, 0.1) +
    vignette(c)
  );
}

export function eye(c: Canvas) {
  const { w, h } = c;
  const [x, y] = [w / 2, h * 0.47];
  const r = h * 0.25;
  // The curves reach only three quarters of the way to their control points: 0.9 of r above the
  // centre and about 0.86 below. The lids therefore cut off the top and bottom of the round iris,
  // which is why the iris is clipped to this path.
  const lid = `M${x - r * 2.1},${y}C${x - r},${y - r * 1.2} ${x + r},${y - r * 1.2} ${x + r * 2.1},${y}C${x + r},${y + r * 1.15} ${x - r},${y + r * 1.15} ${x - r * 2.1},${y}Z`;
  const g = id('i');
  // The rays are about 0.116 radians apart and shift by at most 0.1, so they stay in order around
  // the circle. They end at 0.98 of r at most, inside the rim.
  const rays = times(54, (i) => {
    const a = (i / 54) * Math.PI * 2 + c.r() * 0.1;
    const [from, to] = [0.3 + c.r() * 0.1, 0.8 + c.r() * 0.18];
    return `M${round(x + Math.cos(a) * r * from)},${round(y + Math.sin(a) * r * from)}L${round(x + Math.cos(a) * r * to)},${round(y + Math.sin(a) * r * to)}`;
  });
  return (
    sky(c, { at: [0.5, 0.47], reach: 0.55, clouds: 0.6, grain: '.02 .03' }) +
    shape(lid, '#0A0503', `stroke="${c.near}" stroke-width="13" filter="url(#rough)"`) +
    `<defs><clipPath id="${g}"><path d="${lid}"/></clipPath></defs><g clip-path="url(#${g})">${glow(x, y, r * 2.2, r * 1.5, c.light, 0.7)}<circle cx="${x}" cy="${y}" r="${r}" fill="${c.far}"/><path d="${rays}" stroke="${c.fire}" stroke-width="1.1"/><path d="${rays}" stroke="${c.fire}" stroke-width="1.6" filter="url(#soft2)"/><circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${c.near}" stroke-width="5"/><path d="${nail(x, y, r * 0.96, 0.24, 0.6)}" fill="#050201"/><path d="${nail(x - r * 0.4, y - r * 0.44, r * 0.16, 0.7)}" fill="#FFF3D0"/></g>` +
    teeth(c, 0.26, c.near, 1) +
    teeth(c, 0.26, c.near, 2, true) +
    wanderer(x, h * 0.94, h / 500, '#030201') +
    sparks(c, 90, 0, 1, c.spark, 1.2) +
    vignette(c)
  );
}

export function cavern(c: Canvas) {
  const { w, h } = c;
  // An exact match on the text of the colour: writing the same light differently in the palette
  // would turn the pool cool and bring in the crystals, which are left out when it is hot.
  const hot = c.light === '#F08A3C';
  const k = Math.min(w, h) / 220;
  // The pool starts as a point at 0.62 of the height, is a fifth of the width across at 0.8 and
  // two thirds at the bottom edge, so it seems to wind towards the viewer.
  const pool = `M${w * 0.44},${h * 0.62}C${w * 0.62},${h * 0.64} ${w * 0.4},${h * 0.74} ${w * 0.56},${h * 0.8}C${w * 0.74},${h * 0.86} ${w * 0.7},${h * 0.94} ${w * 0.86},${h}H${w * 0.2}C${w * 0.28},${h * 0.9} ${w * 0.44},${h * 0.88} ${w * 0.36},${h * 0.8}C${w * 0.26},${h * 0.72} ${w * 0.42},${h * 0.68} ${w * 0.44},${h * 0.62}Z`;
  return (
    sky(c, { at: [0.5, 0.58], reach: 0.42, clouds: 0.5, grain: '.02 .02' }) +
    teeth(c, 0.5, c.far, 1) +
    teeth(c, 0.34, c.far, 2, true) +
    fog(c, 0.3, 0.9, 0.45) +
    shape(pool, hot ? '#FF9A45' : c.light, 'filter="url(#soft2)"') +
    shape(pool, hot ? '#FFD08A' : c.disc, 'opacity=".55"') +
    glow(w * 0.5, h * 0.78, w * 0.45, h * 0.3, c.light, 0.7) +
    teeth(c, 0.36, c.mid, 3) +
    (hot
      ? ''
      : crystals(c, w * 0.2, h * 0.86, k * 0.6, 6) +
        crystals(c, w * 0.83, h * 0.82, k * 0.5, 5, 2)) +
    shape(
      `M0,${h * 0.8}L${w * 0.2},${h * 0.84}L${w * 0.34},${h * 0.9}L${w * 0.3},${h}H0Z`,
      c.near,
    ) +
    wanderer(w * 0.2, h * 0.84, k * 0.5, c.near) +
    teeth(c, 0.2, c.near, 4) +
    teeth(c, 0.12, c.near, 5, true) +
    sparks(c, 90, 0.2, 1, c.spark, 1.2) +
    vignette(c)
  );
}

export function crystalVein(c: Canvas) {
  const { w, h } = c;
  const k = Math.min(w, h) / 270;
  // The side clusters go in before the fog and the large middle one after it, so the haze dims
  // only those behind.
  return (
    sky(c, { at: [0.5, 0.55], reach: 0.55, clouds: 0.5, grain: '.02 .02' }) +
    teeth(c, 0.4, c.mid, 1) +
    crystals(c, w * 0.22, h * 0.72, k * 0.9, 7, 1) +
    crystals(c, w * 0.82, h * 0.7, k * 0.8, 7, 2) +
    fog(c, 0.4, 0.9, 0.4) +
    crystals(c, w * 0.52, h * 0.86, k * 1.9, 9, 3) +
    teeth(c, 0.14, c.near, 3, true) +
    wanderer(w * 0.16, h * 0.95, k * 0.56, c.near) +
    sparks(c, 120, 0, 1, c.disc, 1.4) +
    vignette(c)
  );
}

export function throne(c: Canvas) {
  const { w, h } = c;
  const k = Math.min(w / 270, h / 300);
  // The scale s changes only the width; heights are fractions of the picture. Far and near columns
  // are thus equally tall and differ in thickness and colour.
  const column = (x: number, s: number, fill: string) =>
    shape(
      `M${round(x - 13 * s)},${h * 0.84}V${h * 0.16}L${round(x - 20 * s)},${h * 0.1}V0H${round(x + 20 * s)}V${h * 0.1}L${round(x + 13 * s)},${h * 0.16}V${h * 0.84}L${round(x + 20 * s)},${h * 0.88}H${round(x - 20 * s)}Z`,
      fill,
    );
  // Drawn around a point on the floor, with the tip at -176. At 270 by 300 it is placed at y = 198
  // and enlarged by 1.1, so the tip comes to about y = 4, just inside the picture. A taller back
  // would be cut off.
  const seat =
    p('M-30,-4L-36,-110L-20,-96L-16,-146L0,-176L16,-146L20,-96L36,-110L30,-4Z', 'dark') +
    p('M-18,-40V-108L0,-138L18,-108V-40Z', 'cloth') +
    p('M-38,-46H-24V4H-38ZM24,-46H38V4H24Z', 'gold') +
    p('M-34,-32H34V6H-34Z', 'steel') +
    p(nail(0, -116, 14, 0.8, 0.5), 'gold');
  return (
    masonry(c, c.near) +
    `<path d="${arch(w / 2, h * 0.66, w * 0.3, h * 0.58)}" fill="${c.light}" filter="url(#soft)"/><path d="${arch(w / 2, h * 0.66, w * 0.27, h * 0.56)}" fill="${c.disc}"/>` +
    glow(w / 2, h * 0.45, w * 0.6, h * 0.5, c.light, 0.8) +
    column(w * 0.3, k * 0.8, c.mid) +
    column(w * 0.7, k * 0.8, c.mid) +
    shape(`M${w * 0.34},${h * 0.66}H${w * 0.66}L${w},${h}H0Z`, c.mid) +
    shape(`M${w * 0.44},${h * 0.66}H${w * 0.56}L${w * 0.74},${h}H${w * 0.26}Z`, '#5A1A0E') +
    times(3, (i) =>
      shape(
        `M${w * (0.36 - i * 0.03)},${h * (0.66 + i * 0.025)}h${w * (0.28 + i * 0.06)}v${h * 0.02}h${-w * (0.28 + i * 0.06)}Z`,
        i % 2 ? c.near : c.far,
      ),
    ) +
    `<g filter="url(#dusk2)">${group(w / 2, h * 0.66, k * 1.1, seat)}</g>` +
    fog(c, 0.4, 0.95, 0.35) +
    column(w * 0.1, k * 1.5, c.near) +
    column(w * 0.9, k * 1.5, c.near) +
    flames(w * 0.24, h * 0.78, k * 0.8, c.fire) +
    flames(w * 0.76, h * 0.78, k * 0.8, c.fire) +
    wanderer(w / 2, h * 0.92, k * 0.75, '#040302') +
    sparks(c, 70, 0, 1, c.spark, 1.2) +
    vignette(c)
  );
}

export function forge(c: Canvas) {
  const { w, h } = c;
  const k = Math.min(w, h) / 260;
  const blade = 'M-104,-72L70,-80L84,-76L70,-72L-104,-64Z';
  // The fire's colours are written out instead of taken from c.light, so in forge-frost the fire
  // stays orange; only walls and floor, drawn with c.near, can follow the palette.
  return (
    masonry(c, c.near) +
    `<path d="${arch(w * 0.5, h * 0.62, w * 0.5, h * 0.56)}" fill="#F08A3C" filter="url(#soft)"/><path d="${arch(w * 0.5, h * 0.62, w * 0.44, h * 0.52)}" fill="#FFC878"/>` +
    times(5, (i) => flames(w * (0.34 + i * 0.08), h * 0.64, k * (0.8 + (i % 2) * 0.5))) +
    glow(w / 2, h * 0.5, w * 0.7, h * 0.6, '#F08A3C', 0.6) +
    shape(`M0,${h * 0.66}H${w}V${h}H0Z`, c.near) +
    group(
      w / 2,
      h * 0.9,
      k,
      `<g filter="url(#dusk2)">${p('M-62,-62H78C74,-50 58,-44 34,-42L28,-16L50,0V12H-50V0L-28,-16L-34,-40C-60,-42 -84,-52 -92,-62Z', 'steel')}</g>${shape(blade, '#FF9A45', 'filter="url(#soft2)"')}${shape(blade, '#FFE9B0')}${p('M-112,-82H-104V-54H-112Z', 'gold')}${p('M-142,-72H-112V-64H-142Z', 'leather')}<g transform="translate(52 -96) rotate(28)">${p('M-4,-54H4V4H-4Z', 'leather')}${p('M-22,-2H22V20H-22Z', 'dark')}</g>`,
    ) +
    times(60, () => {
      // Half a turn only: the sine is subtracted from y below, so the sparks fly upwards and never
      // into the anvil.
      const a = c.r() * Math.PI;
      const d = (20 + c.r() * 100) * k;
      // This is the point (40, -78) of the anvil group in picture coordinates, on the blade's
      // upper edge where the hammer lands. It must move along with the group.
      const [x, y] = [w / 2 + 40 * k, h * 0.9 - 78 * k];
      return `<path d="M${round(x + Math.cos(a) * d * 0.6)},${round(y - Math.sin(a) * d * 0.6)}L${round(x + Math.cos(a) * d)},${round(y - Math.sin(a) * d)}" stroke="#FFE2A0" stroke-width="${round(0.4 + c.r())}" opacity="${round(0.4 + c.r() * 0.6)}"/>`;
    }) +
    sparks(c, 100, 0, 1, '#FFB066', 1.4) +
    vignette(c)
  );
}

export function altar(c: Canvas) {
  const { w, h } = c;
  const k = Math.min(w / 270, h / 300);
  const candle = (x: number, y: number, s: number) =>
    shape(
      `M${round(x - 4 * s)},${round(y)}V${round(y - 22 * s)}H${round(x + 4 * s)}V${round(y)}Z`,
      '#CDBB94',
    ) +
    glow(x, y - 30 * s, 26 * s, 26 * s, '#FFC070', 0.9) +
    shape(nail(x, y - 29 * s, 7 * s, 0.5, 0.6), '#FFF0C8');
  // Candles alternate between left and right, and each pair stands farther out and lower, so
  // nearer ones are painted later. For i = 5 the side is right and the row 2: 80 to 86 times k
  // from the middle, at 0.776 to 0.796 of the height.
  const rows = times(22, (i) => {
    const side = i % 2 ? 1 : -1;
    const row = Math.floor(i / 2);
    return candle(
      w / 2 + side * (58 + row * 11 + c.r() * 6) * k,
      h * (0.74 + row * 0.018 + c.r() * 0.02),
      k * (0.8 + c.r() * 0.8),
    );
  });
  // The candles were computed above, so they take their random numbers before the cracks in the
  // wall do, although they are painted later. The amulet's group starts 58 * k above the altar's
  // origin, which is the height of the slab's top.
  return (
    masonry(c, c.near) +
    `<path d="${arch(w / 2, h * 0.6, w * 0.36, h * 0.54)}" fill="${c.light}" opacity=".8"/><path d="M${w / 2},${h * 0.06}V${h * 0.6}M${w * 0.38},${h * 0.2}V${h * 0.6}M${w * 0.62},${h * 0.2}V${h * 0.6}M${w * 0.3},${h * 0.36}H${w * 0.7}" stroke="${c.near}" stroke-width="${4 * k}"/>` +
    runeCircle(w / 2, h * 0.28, w * 0.11, 1, c.disc, c.seed) +
    glow(w / 2, h * 0.4, w * 0.6, h * 0.5, c.light, 0.6) +
    fog(c, 0.2, 0.8, 0.35) +
    `<g filter="url(#dusk2)">${group(w / 2, h * 0.8, k, p('M-64,-58H64L58,-44H-58Z', 'steel') + p('M-50,-44H50V8H-50Z', 'dark') + p('M-18,-44H18V-4L0,10L-18,-4Z', 'cloth') + p('M-62,8H62V20H-62Z', 'steel'))}</g>` +
    group(
      w / 2,
      h * 0.8 - 58 * k,
      k * 0.5,
      `<g transform="translate(-50 -100)">${sprite('amulet')}</g>`,
    ) +
    rows +
    shape(`M0,${h * 0.95}H${w}V${h}H0Z`, '#050302') +
    sparks(c, 70, 0, 1, c.fire, 1.2) +
    vignette(c)
  );
}

export function ritual(c: Canvas) {
  const { w, h } = c;
  const k = Math.min(w, h) / 270;
  const y = h * 0.72;
  // Places left and right of the circle, as shares of 118 * k. Below, i % 3 is zero only for the
  // first and last, so the outer two stand lower and larger, as if nearer. With more than four
  // entries that test would pick others.
  const robed = [-1, -0.62, 0.62, 1];
  return (
    sky(c, { at: [0.5, 0.6], reach: 0.55, clouds: 0.6, grain: '.014 .02' }) +
    teeth(c, 0.22, c.near, 1) +
    `<path d="M${w * 0.36},${y}L${w * 0.42},0H${w * 0.58}L${w * 0.64},${y}Z" fill="${c.disc}" opacity=".45" filter="url(#soft)"/>` +
    shape(`M0,${h * 0.58}H${w}V${h}H0Z`, c.near, 'opacity=".82"') +
    runeCircle(w / 2, y, 112 * k, 0.36, c.light, c.seed) +
    robed
      .map((side, i) =>
        wanderer(
          w / 2 + side * 118 * k,
          y + (i % 3 ? -12 : 14) * k,
          k * (i % 3 ? 0.72 : 0.9),
          '#040302',
          side > 0,
        ),
      )
      .join('') +
    `<g transform="translate(${w / 2} ${round(y - 92 * k)}) scale(${round(k * 0.7)}) translate(-50 -50)">${sprite('shard')}</g>` +
    sparks(c, 130, 0, 0.9, c.disc, 1.3) +
    vignette(c)
  );
}

export function treasure(c: Canvas) {
  const { w, h } = c;
  const k = Math.min(w, h) / 130;
  // The coins lie between 0.84 and 0.94 of the height, around the chest's base at 0.86, and are
  // painted after the chest so that they spill in front of it.
  const coins = times(46, () => {
    const x = w * (0.14 + c.r() * 0.72);
    const y = h * (0.84 + c.r() * 0.1);
    return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(4 * k)}" ry="${round(1.8 * k)}" fill="url(#m-gold)" stroke="#38240F" stroke-width=".7"/>`;
  });
  // Nine beams fan out from one point above the chest. Their upper ends are 28 wide and centred on
  // eighths of the width, so the first and last reach half outside the picture.
  return (
    sky(c, { at: [0.5, 0.42], reach: 0.5, clouds: 0.45, grain: '.02 .03' }) +
    teeth(c, 0.26, c.near, 1) +
    times(
      9,
      (i) =>
        `<path d="M${w / 2},${h * 0.56}L${round(w * (i / 8) - 14)},0h28Z" fill="#FFD98A" opacity=".14" filter="url(#soft)"/>`,
    ) +
    shape(`M0,${h * 0.8}L${w * 0.3},${h * 0.76}H${w * 0.76}L${w},${h * 0.82}V${h}H0Z`, c.near) +
    `<g transform="translate(${w / 2} ${round(h * 0.86)}) scale(${round(k * 0.8)}) translate(-50 -90)">${gear.chest}</g>` +
    coins +
    sparks(c, 130, 0, 1, '#FFE9A8', 1.5) +
    vignette(c)
  );
}

/** A golem of rock that blocks the way. */
export const warden = (c: Canvas) =>
  `<g transform="translate(${c.w * 0.54} ${c.h * 0.82}) scale(${round(c.h / 150)}) translate(-50 -104)">${HEADS.golem()}</g>`;
