import { lettering } from './lettering';
import { glow, id, nail, plate, svg } from './shapes/motifs';

// Placeholders for user pictures that may not be shown. Their background is #151410.

const frame = (w: number, h: number, ink: string) =>
  `<path d="${plate(8, 8, w - 16, h - 16, 8)}" stroke="${ink}" stroke-opacity=".45" stroke-width="1"/><path d="${plate(12, 12, w - 24, h - 24, 8)}" stroke="${ink}" stroke-opacity=".2" stroke-width=".6"/>`;

const page = (w: number, h: number, ink: string, drawing: string, text: string) => {
  const haze = id();
  return svg(
    w,
    h,
    `<defs>${glow(haze, w / 2, h * 0.42, w * 0.5, h * 0.45, [
      [0, ink, 0.22],
      [1, ink, 0],
    ])}</defs><rect width="${w}" height="${h}" fill="#151410"/><rect width="${w}" height="${h}" fill="url(#${haze})"/>${frame(w, h, ink)}<g transform="translate(${w / 2} ${h * 0.42})">${drawing}</g><path d="${lettering(text, w / 2, h * 0.79, 12, 1)}" fill="${ink}"/>`,
  );
};

/** An open eye: the picture is under review. */
export const underReview = (w: number, h: number) =>
  page(
    w,
    h,
    '#A69873',
    `<path d="M-30,0C-20,-15 -9,-20 0,-21C9,-20 20,-15 30,0C20,15 9,20 0,21C-9,20 -20,15 -30,0Z" stroke="#A69873" stroke-width="2"/><circle r="12" stroke="#A69873" stroke-width="1.6"/><path d="${nail(0, 0, 8, 0.7)}" fill="#D9BA83"/>`,
    '图片审核中',
  );

/** A seal with a bar across it. */
export const refused = (w: number, h: number) =>
  page(
    w,
    h,
    '#A2684E',
    `<path d="M-24,-22H-4L0,-17L4,-22H24V22H4L0,17L-4,22H-24Z" stroke="#A2684E" stroke-width="2"/><path d="M-15,9L-5,-4L2,4L7,-1L15,9M-30,26L30,-26" stroke="#A2684E" stroke-width="2"/>`,
    '图片未通过审核',
  );
