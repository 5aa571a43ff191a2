/*
 * Draws the pictures of campaign pages as SVG strings: title plates, section and step headings,
 * waiting panels, a reward band and small signs. Some helpers, such as words, ember and hourglass,
 * return bare fragments that a caller must wrap with svg. Later markup paints over earlier markup,
 * so the order of the pieces in a string is the order of the layers. Gradients are tied to their
 * shapes by names from id(), asked for anew in each drawing call.
 */
import { lettering } from '../lettering';
import { boss, flag } from '../marks';
import { brass, bright, cusp, glow, gold, id, linear, nail, plate, svg } from '../shapes/motifs';
import type { Picture, Pictures } from './Picture';

/**
 * The text ends up as path data, so it takes a fill like any other shape and the SVG has no text
 * element that would need a font.
 */
const words = (text: string, x: number, y: number, size: number, fill = bright) =>
  `<path d="${lettering(text, x, y, size, 1)}" fill="${fill}"/>`;

/** A dark plate with a brass edge and a nail at each end. */
function titlePlate(w: number, h: number, body = '') {
  const [ground, edge] = [id(), id()];
  const defs =
    brass(edge, h) +
    linear(ground, 0, 0, 0, h, [
      [0, '#4A3524'],
      [1, '#2A1C13'],
    ]);
  // The body comes last and so lies on top of the plate; with the default empty body the plate
  // stays blank, as for the rule label. The outline is inset by half a unit at top and bottom, so
  // that its stroke of width 1 isn't cut by the picture's edge.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${plate(3.5, 0.5, w - 7, h - 1, 4, 3)}" fill="url(#${ground})" stroke="url(#${edge})"/>` +
      `<path d="${plate(6, 3, w - 12, h - 6, 3)}" stroke="${gold}" stroke-opacity=".25" stroke-width=".5"/>` +
      `<path d="${nail(13, h / 2, 2.6)}${nail(w - 13, h / 2, 2.6)}" fill="${gold}"/>${body}`,
  );
}

const frameTitle = (text: string): Picture => [
  105,
  27,
  (w, h) => titlePlate(w, h, words(text, w / 2, h / 2, 14)),
];

/** Words between two lines that fade outwards. */
function sectionTitle(w: number, h: number, text: string) {
  const line = id();
  const [x, y] = [w / 2, h / 2];
  // Only the left half is described. At w = 339 the middle is 169.5, the line runs from 8 to 117.5
  // and the nail sits at 119.5. A width of 120 or less would leave the line no length.
  const wing = `<rect x="8" y="${y - 0.35}" width="${x - 60}" height=".7" fill="url(#${line})"/><path d="${nail(x - 50, y, 4.5)}" fill="${gold}"/>`;
  // The mirrored group maps x to w - x, so the second nail lands at 219.5 when w = 339, and the
  // same gradient is flipped with it. The words are drawn outside that group, or they would read
  // backwards.
  return svg(
    w,
    h,
    `<defs>${linear(line, 8, 0, x - 52, 0, [
      [0, gold, 0],
      [1, gold],
    ])}</defs>${wing}<g transform="translate(${w} 0) scale(-1 1)">${wing}</g>${words(text, x, y, 17)}`,
  );
}

function stepTitle(w: number, h: number, step: number, text: string) {
  const y = h / 2;
  // The horizontal places are fixed and don't follow w: the caption is set at 66, the middle of
  // the cusped line from 32 to 100. The diamond reaches 12 above and below the middle, so h must
  // be at least 24.
  return svg(
    w,
    h,
    `<path d="M13,${y - 12}L25,${y}L13,${y + 12}L1,${y}Z" fill="#3A2416" stroke="${gold}" stroke-width=".8"/>` +
      words(String(step), 13, y - 0.5, 13) +
      words(text, 66, y - 1, 16, '#F4B66E') +
      `<path d="${cusp(32, 100, h - 5, -2.5)}" stroke="#927C55" stroke-width=".6"/>`,
  );
}

function ember(w: number, h: number, x: number, y: number, reach: number, strength: number) {
  const light = id();
  // Both stops have the same colour and only the opacity falls, so the light fades without
  // changing hue. The rectangle covers the whole picture and must come after the ground it lights.
  return `<defs>${glow(light, x, y, reach, h, [
    [0, '#B53205', strength],
    [1, '#B53205', 0],
  ])}</defs><rect width="${w}" height="${h}" fill="url(#${light})"/>`;
}

/**
 * The sign is drawn on a grid of 24. Transforms apply from right to left: its centre moves to the
 * origin, then it is scaled, then placed at x, y. At w = 56 the scale w / 22 is about 2.55, which
 * makes the 18 units between its bars about 46 high.
 */
const hourglass = (x: number, y: number, scale: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) translate(-12 -12)"><path d="M5,3H19M5,21H19M7,3C7,9 11,10 11,12C11,14 7,15 7,21M17,3C17,9 13,10 13,12C13,14 17,15 17,21" stroke="${color}" stroke-width="1"/><path d="M9,20.5L12,16.5L15,20.5Z${nail(12, 7, 2)}" fill="${color}"/></g>`;

/** A ring of nails around a sign, with a caption. */
function waiting(w: number, h: number, isLit: boolean, caption: string) {
  // The ring's centre and the caption's line at 121 are fixed, so a lower picture would cut the
  // caption off, not shrink it.
  const [x, y] = [w / 2, 60];
  const color = isLit ? gold : '#877D6B';
  // Each nail is drawn at the top of the ring and turned by i * 30 degrees. i % 3 is 0 for i = 0,
  // 3, 6 and 9, so the larger nails fall on the four axes.
  const nails = Array.from(
    { length: 12 },
    (_, i) =>
      `<path transform="rotate(${i * 30} ${x} ${y})" d="${nail(x, y - 36, i % 3 ? 2.5 : 5)}"/>`,
  ).join('');
  return svg(
    w,
    h,
    `<rect width="${w}" height="${h}" fill="#1F1814"/>${isLit ? ember(w, h, x, h, w * 0.55, 0.5) : ''}` +
      `<g stroke="${color}" stroke-width=".6"><circle cx="${x}" cy="${y}" r="36" stroke-opacity=".5"/><circle cx="${x}" cy="${y}" r="28"/></g><g fill="${color}">${nails}</g>` +
      (isLit
        ? `<path d="${nail(x, y, 18, 0.7)}" fill="${bright}"/>`
        : hourglass(x, y, 1.6, '#A69873')) +
      words(caption, x, 121, 12, '#D8CAAD'),
  );
}

/**
 * The light is centred at three quarters of the width. At w = 339 it reaches from about 173 to
 * 336, so it has faded out before the right edge.
 */
const band = (w: number, h: number) =>
  svg(
    w,
    h,
    `<path d="${plate(0.5, 0.5, w - 1, h - 1, 5)}" fill="#29201A" stroke="#927C55" stroke-width=".7"/>${ember(w, h, w * 0.75, h, w * 0.24, 0.3)}` +
      `<path d="${plate(3, 3, w - 6, h - 6, 4)}" stroke="${gold}" stroke-opacity=".2" stroke-width=".5"/>`,
  );

/**
 * The diamond's coordinates are fixed around 10, 10, so another size would change the canvas but
 * leave the diamond where it is.
 */
const dot = (size: number) =>
  svg(
    size,
    size,
    `<path d="M10,2L18,10L10,18L2,10Z" fill="#1F1814" stroke="${gold}" stroke-width=".9"/><path d="${nail(10, 10, 4, 0.9)}" fill="${bright}"/>`,
  );

const arrow = (w: number, h: number) =>
  svg(w, h, `<path d="M1,1L7,6L1,11L3.4,6ZM7,1L13,6L7,11L9.4,6Z" fill="${gold}"/>`);

const warBanner = {
  line: 'M5,3V22M5,5H20L16.5,10L20,15H5',
  solid: nail(10.5, 10, 3),
};

/**
 * frameTitle returns a whole entry with its size, while the other helpers return only markup and
 * need the size written beside them. The keys are also image paths, so renaming one means changing
 * the places that use it.
 */
export const campaigns: Pictures = {
  'bdAct/title-jiangli': frameTitle('活动奖励'),
  'bdAct/title-time': frameTitle('活动时间'),
  'bdAct/title-make': frameTitle('创作规则'),
  'bdAct/title-vote': frameTitle('投票规则'),
  'bdAct/title-rule': frameTitle('大赛规则'),
  'bdAct/title-jingxuan': [339, 30, (w, h) => sectionTitle(w, h, '官方精选')],
  'bdAct/title-renqi': [339, 30, (w, h) => sectionTitle(w, h, '人气作品')],
  'bdAct/step-picture': [115, 35, (w, h) => stepTitle(w, h, 1, '生成效果')],
  'bdAct/step-description': [115, 35, (w, h) => stepTitle(w, h, 2, '描述词条')],
  'bdAct/making': [339, 149, (w, h) => waiting(w, h, true, '图片生成中，请稍候')],
  'bdAct/timeout': [339, 149, (w, h) => waiting(w, h, false, '生成超时，请重新生成')],
  'bdAct/coming': [56, 56, (w, h) => svg(w, h, hourglass(w / 2, h / 2, w / 22, '#A69873'))],
  'bdAct/dot': [20, 20, dot],
  'bdAct/reward-band': [339, 58, band],
  'bdAct/arrow': [14, 12, arrow],
  'bdAct/best': [57, 16, (w, h) => flag(w, h, '官方精选', 10)],
  'specailTopic/squad': [40, 40, (w) => boss(w, warBanner)],
  'specailTopic/rule-label': [140, 27, (w, h) => titlePlate(w, h)],
};
