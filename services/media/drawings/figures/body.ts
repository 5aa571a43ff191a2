/*
 * Builds the body parts of a figure as strings of SVG markup, in one shared space whose vertical
 * middle is x = 150. Capes, dresses and shoulder pieces are tables of functions, so a part is
 * built only when its key is looked up and called. Within a part the pieces are joined from back
 * to front, because later SVG elements paint over earlier ones. Symmetrical pieces are written for
 * the right half and mirrored, while arms are computed from three joints, since each pose places
 * them differently.
 */
import { flip, gem, p, pair, type Material } from '../../../../art/shapes/metal';
import { nail, round } from '../../../../art/shapes/motifs';
import { times } from '../shapes';

// The parts of a full figure, which is centred at 150 of 300 and is 510 high.

export const MIDDLE = 150;
/**
 * Takes the half that lies right of x = 150 and paints it on both sides in a material. Outlines
 * that cross the middle or lean to one side go straight to `p` instead.
 */
export const both = (d: string, material: Material) => pair(d, material, MIDDLE);
/**
 * Gives path data and not an element, so that one `path` can carry both sides with a single stroke
 * and a single filter.
 */
const mirrored = (d: string) => d + flip(d, MIDDLE);
/** A thin brass line that follows a plate's edge. */
const inlay = (d: string) =>
  `<path d="${mirrored(d)}" fill="none" stroke="#F0D39A" stroke-width="1.1" stroke-opacity=".6"/>`;
/**
 * Blurred dark strokes that read as creases. They have to follow the piece they lie on, or its
 * fill would cover them.
 */
const folds = (d: string, width = 6) =>
  `<path d="${mirrored(d)}" fill="none" stroke="#050201" stroke-opacity=".7" stroke-width="${width}" filter="url(#soft2)"/>`;

/**
 * `figure` joins the cape in front of the dress, so the body hides its middle and what shows is
 * mainly the part that stands out past the trunk and legs.
 */
export const CAPES = {
  long: () =>
    both(
      'M150,96C176,92 202,100 214,124C230,190 242,290 250,400C253,440 258,470 266,498L248,486L240,504L224,485L211,502L198,483L184,499L150,490Z',
      'cloth',
    ) + folds('M212,150C224,240 236,360 240,480M196,160C208,260 216,370 216,482'),
  // One lopsided outline, from x = 94 to x = 292, which is why it is not mirrored: the cloth
  // streams to the viewer's right.
  blown: () =>
    p(
      'M100,110C130,92 180,92 210,116C232,180 256,270 292,372L264,360L268,408L238,384L230,432L204,400L180,436L160,404L128,424L118,388L94,398C98,300 90,200 100,110Z',
      'cloth',
    ) +
    `<path d="M206,150C222,230 244,300 262,366M190,170C204,260 222,330 230,400M150,230L164,400" fill="none" stroke="#050201" stroke-opacity=".7" stroke-width="7" filter="url(#soft2)"/>`,
  ragged: () =>
    both(
      'M150,96C180,92 206,102 216,128C232,200 244,290 256,392L238,356L236,440L218,380L208,462L192,396L178,450L150,400Z',
      'dark',
    ) + folds('M212,150C222,230 230,300 234,380'),
};

/**
 * One leg, drawn to the right of the middle with its hip near 172,230. `legs` calls it twice and
 * mirrors the second, so both legs share every detail.
 */
const oneLeg = {
  plate: () =>
    p('M153,226L194,222C204,270 200,326 190,362L164,364C156,320 152,270 153,226Z', 'dark') +
    p('M162,368C170,378 182,378 190,366C197,400 195,436 190,468L166,470C160,436 158,400 162,368Z') +
    `<path d="M176,388L178,462" stroke="#F0D39A" stroke-opacity=".5"/>` +
    p('M164,462L192,460C200,470 209,480 213,493L208,501H160Z', 'dark') +
    p('M169,474L196,471L200,478L166,482Z') +
    p('M159,352L176,338L195,350L186,378L176,384L165,376Z'),
  // The three steel straps sit 20 apart: for i = 0, 1 and 2 their left ends start at y = 404, 424
  // and 444.
  boot: () =>
    p('M152,224L188,220C198,266 194,322 186,366L164,366C156,320 151,270 152,224Z', 'dark') +
    p('M155,290L194,282L194,292L156,300Z', 'leather') +
    p(
      'M163,370H187C194,404 186,440 185,468C192,478 202,486 206,496L202,501H163L166,466C161,436 158,400 163,370Z',
      'leather',
    ) +
    p('M158,352L176,342L193,350L190,380L175,388L160,380Z', 'leather') +
    times(3, (i) =>
      p(`M162,${404 + i * 20}L189,${398 + i * 20}V${404 + i * 20}L163,${410 + i * 20}Z`, 'steel'),
    ),
};

/** Each leg is turned outwards at the hip by its own angle. */
const legs = (kind: keyof typeof oneLeg, [left, right]: Spread) =>
  `<g transform="rotate(${-right} 172 230)">${oneLeg[kind]()}</g>` +
  `<g transform="translate(300 0) scale(-1 1) rotate(${-left} 172 230)">${oneLeg[kind]()}</g>`;

/**
 * Degrees, as the viewer sees the legs. A positive number swings the foot away from the middle and
 * a negative one swings it inwards. `legs` negates the angle because a positive SVG turn is
 * clockwise, which would carry the right foot inwards; the left leg is turned first and then
 * mirrored, so the same sign serves both.
 */
export type Spread = [left: number, right: number];

/**
 * `waist` is half the width of the upper edge. With 27 that edge runs from 123 to 177 and the
 * lower one from 120 to 180, so the belt flares by 3 on each side.
 */
const belt = (material: Material, waist: number) =>
  p(
    `M${150 - waist},204C132,212 168,212 ${150 + waist},204L${153 + waist},219C170,230 130,230 ${147 - waist},219Z`,
    material,
  ) + p(nail(150, 219, 13, 0.9, 0.6), 'gold');

/**
 * A single closed outline, not a mirrored pair, so no seam shows down the front.
 */
function trunk(material: Material, female: boolean) {
  // Runs from the collar down the right flank, across the hem and up the left flank. Both versions
  // must start from 150,100 and end at the left shoulder, where the closing curves below take
  // over.
  const half = female
    ? 'C166,101 182,106 190,118C196,146 180,176 175,206L188,232H112L125,206C120,176 104,146 110,118'
    : 'C166,101 184,106 194,116C199,140 192,170 183,210L186,232H114L117,210C108,170 101,140 106,116';
  return p(`M150,100${half}C118,106 134,101 150,100Z`, material);
}

/**
 * Half widths 2 units wider than the trunk at its narrowest, so the belt overlaps it: the trunk is
 * 25 wide on each side at y = 206 for a woman, and 33 at y = 210 for a man.
 */
const waistOf = (female: boolean) => (female ? 27 : 35);

/** What is worn from the neck down. */
export const DRESSES = {
  // Legs and trunk come first as a dark ground that shows through the gaps between the plates. The
  // belt comes last to cover the top of the hanging cloth, which starts at y = 222.
  plate: (female: boolean, spread: Spread) =>
    legs('plate', spread) +
    trunk('dark', female) +
    both(
      'M154,228C168,226 178,222 183,217C198,240 206,268 206,296L186,312L168,296L156,302Z',
      'steel',
    ) +
    inlay('M160,236C170,235 177,232 182,228C193,246 200,268 201,292L186,304L170,290') +
    both('M158,250C172,248 186,244 197,240L201,252C188,257 172,261 158,262Z', 'dark') +
    p(
      'M136,222H164C166,270 170,330 174,388L162,402L150,388L138,402L126,388C130,330 134,270 136,222Z',
      'cloth',
    ) +
    inlay('M159,236C161,280 165,330 168,384') +
    p(nail(150, 340, 22, 0.45), 'gold') +
    both('M152,196C160,188 168,182 179,174L177,190C168,196 160,204 152,212Z', 'steel') +
    p(
      'M150,110C170,108 185,114 190,127C190,150 176,170 150,194C124,170 110,150 110,127C115,114 130,108 150,110Z',
    ) +
    inlay('M156,117C171,115 181,119 184,129C183,147 171,165 156,182') +
    p(nail(150, 148, 32, 0.24, 0.5), 'gold') +
    belt('gold', waistOf(female)),

  // The strap across the chest is drawn with `p`, since it runs one way only. Its three studs
  // follow it down in steps of 16 and 23: 130,136, then 146,159, then 162,182.
  leather: (female: boolean, spread: Spread) =>
    legs('boot', spread) +
    trunk('leather', female) +
    both(
      'M156,224L182,216C198,250 208,290 212,334L190,318L176,340C166,300 158,262 156,224Z',
      'cloth',
    ) +
    inlay('M180,230C192,256 201,290 205,322') +
    both('M152,222L184,216L196,256L172,272L153,258Z', 'leather') +
    times(3, (i) =>
      both(
        `M151,${166 + i * 14}L${182 - i * 3},${154 + i * 15}V${164 + i * 15}L151,${178 + i * 14}Z`,
        'dark',
      ),
    ) +
    both('M152,118L184,120C190,136 184,150 152,164Z', 'dark') +
    p('M112,122L122,112L180,196L172,208Z', 'leather') +
    times(3, (i) => p(nail(130 + i * 16, 136 + i * 23, 6, 0.9, 0.5), 'gold')) +
    belt('dark', waistOf(female)),

  // Four pairs of bone ribs run down the chest. Each outer end moves in by 4 and down by 18, from
  // 187,122 to 175,176, so they narrow with the trunk. The bone points come after the belt so that
  // they hang over it.
  hide: (female: boolean, spread: Spread) =>
    legs('boot', spread) +
    trunk('dark', female) +
    both(
      'M150,218L182,214C198,244 208,280 212,318L198,304L194,334L180,312L170,342L160,316L150,336Z',
      'leather',
    ) +
    folds('M178,232L194,306M162,236L168,312', 3) +
    p('M136,222H164L168,340L150,376L132,340Z', 'cloth') +
    times(4, (i) =>
      both(
        `M152,${134 + i * 17}C164,${136 + i * 16} 176,${130 + i * 16} ${187 - i * 4},${122 + i * 18}L${186 - i * 4},${132 + i * 18}C174,${141 + i * 16} 164,${145 + i * 16} 152,${143 + i * 17}Z`,
        'bone',
      ),
    ) +
    belt('leather', waistOf(female)) +
    both('M164,226L172,224L170,254ZM176,222L183,219L186,244Z', 'bone'),

  // Takes no `spread` and draws no legs: the skirt reaches y = 498 and would hide them. A caller
  // may still pass a spread, which has no effect here.
  robe: (female: boolean) =>
    p('M124,206H176C192,290 204,400 212,498H88C96,400 108,290 124,206Z', 'dark') +
    trunk('cloth', female) +
    both(
      'M156,212L178,206C202,290 222,400 236,494L208,502L176,492C170,400 162,300 156,212Z',
      'cloth',
    ) +
    folds('M174,240C190,320 204,410 212,492M168,300C178,370 186,430 192,490') +
    both('M156,214L162,214C168,300 176,400 184,494L175,492C169,400 161,300 156,214Z', 'gold') +
    p('M140,222H160L164,430L150,456L136,430Z', 'steel') +
    times(4, (i) => p(nail(150, 270 + i * 46, 12, 0.55), 'gold')) +
    both('M166,104L180,110C176,146 166,178 158,208H150C154,176 162,140 166,104Z', 'gold') +
    gem(150, 146, 8) +
    belt('leather', waistOf(female)),
};

const gorget = (material: Material) =>
  p('M118,108C124,92 138,88 150,97C162,88 176,92 182,108L171,121L150,130L129,121Z', material);

/**
 * The gold rim is painted last, over the line where the upper plate meets the darker one below it.
 */
const pauldrons = () =>
  both('M184,136C204,132 222,140 231,152L228,170C217,157 204,152 189,154Z', 'dark') +
  both(
    'M170,114C181,96 206,91 221,107C232,119 235,136 231,152C219,139 200,133 180,137C173,131 169,121 170,114Z',
    'steel',
  ) +
  inlay('M178,120C189,102 206,98 217,111C224,121 227,133 226,142') +
  both('M180,137C200,133 219,139 231,152L231,157C218,145 200,138 182,142Z', 'gold');

/** Tufts or feathers that fan out from the neck. */
const fan = (material: Material, from: number, length: number) =>
  times(5, (i) => {
    // In radians from the horizontal, positive pointing down because y grows downwards. From 1.2
    // the five turns are 1.2, 0.86, 0.52, 0.18 and -0.16, so the fan opens from hanging to
    // slightly raised.
    const turn = from - i * 0.34;
    // The roots step from the outer shoulder at 200,124 in and up to 168,112, so the tufts nearer
    // the neck overlap the outer ones.
    const [x, y] = [200 - i * 8, 124 - i * 3];
    // Turns a place measured along the tuft (`way`) and across it (`side`) into picture
    // coordinates.
    const at = (way: number, side: number) =>
      `${round(x + Math.cos(turn) * way - Math.sin(turn) * side)},${round(y + Math.sin(turn) * way + Math.cos(turn) * side)}`;
    // A leaf shape with a point at each end. It starts 12 behind its root so that the gorget and
    // its neighbours can cover the base.
    return both(
      `M${at(-12, 0)}Q${at(length * 0.3, -17)} ${at(length, 0)}Q${at(length * 0.3, 17)} ${at(-12, 0)}Z`,
      material,
    );
  });

/**
 * Painted after the arms, to cover where they join the trunk. Each entry ends with the gorget,
 * which closes the neck over the inner edges of the other pieces.
 */
export const SHOULDERS = {
  round: () => pauldrons() + gorget('dark'),
  spiked: () =>
    pauldrons() +
    both('M176,110C186,84 206,66 234,58C220,76 216,92 219,105C204,95 188,98 176,110Z', 'dark') +
    inlay('M184,101C193,84 206,73 221,68') +
    gorget('dark'),
  light: () =>
    both('M186,134L220,134L224,156L196,154Z', 'dark') +
    both('M172,110C190,102 212,108 222,126L220,142L184,136Z', 'leather') +
    inlay('M180,114C194,109 208,114 216,127') +
    gorget('cloth'),
  mantle: () =>
    both('M156,100C180,100 204,108 232,104C228,128 222,148 210,164L186,142L164,128Z', 'dark') +
    inlay('M172,112C190,114 206,116 224,113C221,128 216,142 209,153L188,134') +
    both('M160,112L166,78L190,56C184,76 186,96 192,110Z', 'gold') +
    gorget('cloth'),
  // The longer fan goes first, so that the short one lies on top and both lengths stay visible.
  fur: () => fan('leather', 1.2, 46) + fan('steel', 1.7, 30) + gorget('leather'),
  feathers: () => fan('dark', 0.2, 62) + fan('cloth', 1.3, 44) + gorget('bone'),
};

export type Point = [x: number, y: number];

/** A plate from one joint to the next, swelling a third of the way. */
function limb([x0, y0]: Point, [x1, y1]: Point, from: number, to: number, material: Material) {
  // The two joints must be apart, because the direction below is divided by this length.
  const length = Math.hypot(x1 - x0, y1 - y0);
  const [dx, dy] = [(x1 - x0) / length, (y1 - y0) / length];
  // `share` is the part of the way from the first joint to the second, and `side` is the distance
  // off the centre line, so one outline serves a limb at any angle.
  const at = (share: number, side: number) =>
    `${round(x0 + dx * length * share - dy * side)},${round(y0 + dy * length * share + dx * side)}`;
  // A control point, not a width that is reached: with ends of 15 and 12 it lies at 18, and the
  // limb grows to a half width of about 16.
  const swell = Math.max(from, to) * 1.2;
  return p(
    `M${at(0, from)}Q${at(0.35, swell)} ${at(1, to)}L${at(1, -to)}Q${at(0.35, -swell)} ${at(0, -from)}Q${at(-0.25, 0)} ${at(0, from)}Z`,
    material,
  );
}

/**
 * A share of 0 gives the first point and 1 the second.
 */
const between = ([x0, y0]: Point, [x1, y1]: Point, share: number): Point => [
  x0 + (x1 - x0) * share,
  y0 + (y1 - y0) * share,
];

/** `girth` is 1 for a man's arm. */
export function arm(shoulder: Point, elbow: Point, hand: Point, material: Material, girth: number) {
  // Cloth stands for a wide sleeve: the upper arm is cloth too, the end is wider and there is no
  // elbow plate. Any other material gets a dark upper arm.
  const isSleeve = material === 'cloth';
  // The forearm stops at 0.84 of the way, which leaves room for the fist at the hand itself. From
  // 84,204 to 80,240 the wrist falls at about 80.6,234.2.
  const [cuff, wrist] = [between(elbow, hand, 0.7), between(elbow, hand, 0.84)];
  // Half the width at the wrist. The gold cuff adds 1 to it so that it stands out on both sides.
  const end = (isSleeve ? 16 : 10) * girth;
  return (
    limb(shoulder, elbow, 15 * girth, 12 * girth, isSleeve ? 'cloth' : 'dark') +
    limb(elbow, wrist, 13 * girth, end, material) +
    limb(cuff, wrist, end + 1, end + 1, 'gold') +
    (isSleeve ? '' : p(nail(elbow[0], elbow[1], 16 * girth, 0.95, 0.62), material))
  );
}

/** Closed around a grip that runs upright through 0,0. */
export const fist = () =>
  p('M-10,-10L8,-12L12,-6V8L7,12L-10,10L-12,0Z', 'steel') +
  `<path d="M-9,-4.5L10,-6M-9,.5H10M-9,5L9,6" stroke="#070503" stroke-width="1.1"/>`;
