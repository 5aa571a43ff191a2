/*
 * Draws the frames and tiles of the personal pages as SVG strings, one function for each look.
 * Every function asks id() for the names of its gradients and clips, defines them first and then
 * refers to them by url. Shapes follow w and h where a look is used at several sizes, as the mail
 * frame is.
 */
import { brass, cusp, fading, glow, id, linear, nail, plate, svg } from '../shapes/motifs';
import type { Pictures } from './Picture';

/**
 * Fixed, so that a taller letter only gains room above its foot: the fold lies at 100 for a height
 * of 145 and at 151 for 196.
 */
const FOOT = 45;

/** A letter with a cusp at its head and a darker foot for "查看详情". */
function mailFrame(w: number, h: number) {
  const [edge, fold, clip] = [id(), id(), id()];
  const outline = plate(0.5, 0.5, w - 1, h - 1, 5);
  const y = h - FOOT;
  const defs =
    linear(edge, 0, 0, 0, h, [
      [0, '#A2855A'],
      [0.4, '#6A573C'],
      [1, '#46392A'],
    ]) +
    fading(fold, w, '#927C55', 0.8, 0.15) +
    `<clipPath id="${clip}"><path d="${outline}"/></clipPath>`;
  // The foot is a plain rectangle, so it is clipped to the outline; otherwise its square corners
  // would show outside the plate's. The fold stops 5 short of the middle on both sides to leave
  // room for the nail: at w = 339 it breaks from 164.5 to 174.5.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="#241F1A"/><rect y="${y}" width="${w}" height="${FOOT}" fill="#1D1A16" clip-path="url(#${clip})"/>` +
      `<path d="${outline}" stroke="url(#${edge})" stroke-width=".8"/><path d="${cusp(12, w - 12, 3.4, -2.6, 10)}" stroke="url(#${edge})" stroke-width=".5" stroke-opacity=".6"/>` +
      `<path d="M12,${y}H${w / 2 - 5}M${w / 2 + 5},${y}H${w - 12}" stroke="url(#${fold})" stroke-width=".5"/><path d="${nail(w / 2, y, 2.6, 1)}" fill="#927C55"/>`,
  );
}

function outlinedButton(w: number, h: number) {
  const edge = id();
  // The outline is inset by half a unit, so its stroke of .8 ends .1 inside the picture's edge and
  // isn't cut.
  return svg(
    w,
    h,
    `<defs>${brass(edge, h)}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 2.5)}" fill="#29231D" stroke="url(#${edge})" stroke-width=".8"/>` +
      `<path d="${plate(2.5, 2.5, w - 5, h - 5, 2.5)}" stroke="#D9BA83" stroke-opacity=".16" stroke-width=".5"/>`,
  );
}

function figureTile(w: number, h: number) {
  const edge = id();
  return svg(
    w,
    h,
    `<defs>${brass(edge, h)}</defs><path d="${plate(2.5, 0.5, w - 5, h - 1, 4, 2)}" fill="#1D1A16" stroke="url(#${edge})" stroke-opacity=".6" stroke-width=".7"/>`,
  );
}

/** A lit corner with a tick. */
function wornCorner(w: number, h: number) {
  const [ember, edge] = [id(), id()];
  // The brass gradient is made longer than the picture, 44.8 for a height of 28, so the diagonal
  // shows only its first part.
  const defs =
    glow(ember, w, 0, w, h, [
      [0, '#A8431A'],
      [1, '#4A180D'],
    ]) + brass(edge, h * 1.6);
  // The corner and its edge scale with w and h, but the tick is fixed for 31 by 28 and has to be
  // redrawn for another size.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="M0,0H${w}V${h}Z" fill="url(#${ember})"/><path d="M0,0L${w},${h}" stroke="url(#${edge})"/>` +
      `<path d="M16.5,8.2L20.2,12L27.4,4.2" stroke="#FAEEBA" stroke-width="1.6"/>`,
  );
}

function shade(w: number, h: number) {
  const fade = id();
  // One colour with changing opacity: clear at the top, darkest at 60% of the height, which is 96
  // of 160, and lighter again at the bottom.
  const stops = linear(fade, 0, 0, 0, h, [
    [0, '#1E1815', 0],
    [0.35, '#1E1815', 0.15],
    [0.6, '#1E1815', 0.85],
    [1, '#1E1815', 0.3],
  ]);
  return svg(w, h, `<defs>${stops}</defs><rect width="${w}" height="${h}" fill="url(#${fade})"/>`);
}

export const person: Pictures = {
  'personCenter/mail-frame': [339, 145, mailFrame],
  'personCenter/mail-frame-tall': [339, 196, mailFrame],
  'personCenter/edit-button': [76, 24, outlinedButton],
  'personCenter/score-tile': [115.33, 35.33, figureTile],
  'personCenter/equipped': [31, 28, wornCorner],
  'personCenter/shade': [24, 160, shade],
};
