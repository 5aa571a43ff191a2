/*
 * Builds the drawings of the report pictures as SVG strings and lists them by name with their
 * design size. The helpers that take colours or shapes run once while the module loads and return
 * the drawing function; that function runs later, when `render` looks up the name and calls it
 * with width and height. Gradient ids are taken inside the drawing function, so each drawing gets
 * its own after `startPicture`. Equipment goes through `piece`, which places, turns and tones a
 * gear drawing for the key pictures and the drop tiles.
 */
import { lettering } from '../lettering';
import { flag } from '../marks';
import { embers, ridge, scene } from '../scenes';
import { gear, isTall, type GearName } from '../shapes/gear';
import { EMBER, materials, metalDefs, toned, type Tone } from '../shapes/metal';
import { brass, bright, fading, gold, id, linear, nail, plate, svg } from '../shapes/motifs';
import type { Pictures } from './Picture';

/**
 * Given to `piece` in place of EMBER for the shoe and the ring of the green tile; it changes the
 * tone, not the shapes.
 */
const GREEN: Tone = { glow: '#9BD873', pit: '#24481B' };

/** A piece of gear centred on x, y. */
const piece = (name: GearName, x: number, y: number, k: number, turn: number, tone = EMBER) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${k}) translate(-50 ${isTall(name) ? -100 : -50})">${toned(gear[name], tone)}</g>`;

/**
 * The key is drawn in 'steel', so giving that name another material recolours it without a second
 * drawing, while its gold nail stays gold. The height is not read, which suits square pictures
 * only.
 */
const keystones = (steel: keyof typeof materials, more: string) => (size: number) =>
  svg(
    size,
    size,
    metalDefs({ ...EMBER, shades: { steel: materials[steel] } }) + more,
    '0 0 100 100',
  );
/**
 * The key is 92 units long, 101 after scaling. Turned by 40 degrees about its middle, its axis
 * takes about 78 by 65 units and stays within the box of 100.
 */
const key = piece('key', 50, 50, 1.1, 40);
/**
 * The turned key runs from upper right to lower left, so these stand in the two free corners. They
 * come before the key and lie beneath it.
 */
const sparkles = `<path d="${nail(22, 22, 20, 0.7)}${nail(80, 78, 15, 0.7)}" fill="#F08A3C"/>`;

/** A tile of today's drops: the title is at the lower left. */
const dropTile =
  (colors: [string, string, string], light: string, loot: string) => (w: number, h: number) =>
    scene(
      w,
      h,
      {
        seed: 14,
        colors,
        light: { x: 116, y: 52, reach: 66, color: light },
        mist: [0.5, 0.45, 0.3],
        grain: '.02 .06',
        cloudy: 0.25,
      },
      [`<path d="${ridge(8, w, 62, 14)}" fill="#0F0B08"/>`, loot, embers(3, 14, 70, 0, 90, h)],
    );

function banner(w: number, h: number) {
  const ink = id();
  // The outline is painted twice: first with a dark stroke 3 wide, then filled on top, which
  // leaves 1.5 of the stroke as a rim.
  const words = lettering('大吉大利', w / 2, h / 2, 32, 6);
  return svg(
    w,
    h,
    `<defs>${linear(ink, 0, 4, 0, h - 4, [
      [0, bright],
      [1, '#E08A3C'],
    ])}</defs><path d="${words}" stroke="#2A0F06" stroke-width="3" stroke-linejoin="round"/><path d="${words}" fill="url(#${ink})"/>`,
  );
}

/**
 * Mirroring sends x to w - x, so at a width of 34 the nail moves from 30 to 4.
 */
const flourish = (mirrored: boolean) => (w: number, h: number) => {
  const line = id();
  // The fade is twice as long as the picture, so only its first half shows: faint at the outer
  // end, strong towards the nail.
  return svg(
    w,
    h,
    `<defs>${fading(line, w * 2, gold)}</defs><g${mirrored ? ` transform="translate(${w}) scale(-1 1)"` : ''}><rect y="${h / 2 - 0.4}" width="${w - 6}" height=".8" fill="url(#${line})"/><path d="${nail(w - 4, h / 2, 4.6, 0.8)}" fill="${gold}"/></g>`,
  );
};

/**
 * `point` is kept free at both sides. For 76 wide and a point of 2.5 the body runs from 2.9 to
 * 73.1.
 */
const label = (fill: string, corner: number, point: number) => (w: number, h: number) => {
  const edge = id();
  return svg(
    w,
    h,
    `<defs>${brass(edge, h)}</defs><path d="${plate(point + 0.4, 0.4, w - 2 * point - 0.8, h - 0.8, corner, point)}" fill="${fill}" stroke="url(#${edge})" stroke-width=".7"/>`,
  );
};

/** A band that fades at both ends, behind a tag of the week. */
const band = (color: string) => (w: number, h: number) => {
  const [ground, line] = [id(), id()];
  // Both edge lines grow inwards, down from the top and up from the bottom, or half a point would
  // fall outside the picture.
  return svg(
    w,
    h,
    `<defs>${fading(ground, w, color, 0.9)}${fading(line, w, gold, 0.6)}</defs><rect width="${w}" height="${h}" fill="url(#${ground})"/><path d="M0,0H${w}v.5H0ZM0,${h}H${w}v-.5H0Z" fill="url(#${line})"/>`,
  );
};

/**
 * Each name is also the path of the written file below the images folder, so renaming one moves
 * the file.
 */
export const reports: Pictures = {
  'achievement/report/all_key': [
    25,
    25,
    keystones('bone', piece('key', 36, 50, 0.95, 20) + piece('key', 64, 50, 0.95, -20)),
  ],
  'achievement/report/gui_img_item_mijingkey1': [25, 25, keystones('steel', key)],
  'achievement/report/gui_img_item_mijingkey2': [25, 25, keystones('blue', key)],
  'achievement/report/gui_img_item_mijingkey_add7_vx': [25, 25, keystones('gold', sparkles + key)],
  'achievement/report/bade-s': [35, 15, (w, h) => flag(w, h, '', 10)],
  'achievement/report/dajidali': [159, 38, banner],
  'achievement/report/left-tag': [34, 10, flourish(false)],
  'achievement/report/right-tag': [34, 10, flourish(true)],
  'achievement/report/ratar-tip-bg': [128, 28, label('#AF9F82', 3, 0)],
  'achievement/report/ratar-dt': [128, 12, band('#14100D')],
  'achievement/report/shadow-l': [294, 56, band('#7A2209')],
  'achievement/report/shadow-s': [134, 26, band('#3A2E22')],
  'achievement/report/tag-bg': [76, 20, label('#221D18', 2.5, 2.5)],
  'achievement/report/orange': [
    165,
    66,
    dropTile(
      ['#140F0B', '#26170F', '#3E1E10'],
      '#C4521C',
      piece('sword', 128, 40, 0.36, 38) + piece('helmet', 102, 36, 0.46, -6),
    ),
  ],
  'achievement/report/green': [
    165,
    66,
    dropTile(
      ['#0C110B', '#162013', '#22331A'],
      '#5E8F3E',
      piece('shoe', 134, 42, 0.4, 8, GREEN) + piece('ring', 98, 38, 0.48, -10, GREEN),
    ),
  ],
};
