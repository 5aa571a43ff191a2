/*
 * Draws the pictures of guild battles and single fights and lists them by path in battles. The
 * tower entries are generated from their states and spread into the table, the others are written
 * out. The panel and the two banners share BLUE for the left side and RED for the right, so
 * colours and sides have to be changed together.
 */
import { brass, bright, cusp, glow, id, linear, nail, plate, svg } from '../shapes/motifs';
import { seal } from '../marks';
import { tower } from '../towers';
import type { Picture, Pictures } from './Picture';

const BLUE = '#2E7E9C';
const RED = '#B3261B';

/**
 * Two sides, five states and two kinds give 20 entries. The number in the name rises as hp falls:
 * blue at 0.75 is step 1 and gets blue_02, with -1 added for the inner tower.
 */
const towers = (['blue', 'red'] as const).flatMap((side) =>
  [1, 0.75, 0.5, 0.25, 0].flatMap((hp, step) =>
    [false, true].map((isInner): [string, Picture] => [
      `achievement/union/ta/gui_icon_map_arma_tower_${side}_0${step + 1}${isInner ? '-1' : ''}`,
      [32, 32, (size) => tower(size, side, isInner, hp)],
    ]),
  ),
);

/** A dark band, lit from each end in the colour of the guild that stands there. */
function panel(w: number, h: number) {
  // Each light is centred in a lower corner and reaches half the width, so at 375 both fade out at
  // 187.5 and do not mix. The name is taken per call, since the two lights need separate
  // gradients.
  const light = (x: number, color: string) => {
    const name = id();
    return `<defs>${glow(name, x, h, w * 0.5, h * 1.1, [
      [0, color, 0.3],
      [1, color, 0],
    ])}</defs><rect y="4" width="${w}" height="${h}" fill="url(#${name})"/>`;
  };
  // Left open on purpose: it is closed down to the foot for the filling and used again as it is
  // for the upper line.
  const edge = cusp(0, w, 4, 3.5, 12);
  return svg(
    w,
    h,
    `<path d="${edge}V${h}H0Z" fill="#1D1A16"/>${light(0, BLUE)}${light(w, RED)}<path d="${edge}M0,${h - 0.4}H${w}" stroke="#927C55" stroke-width=".7"/><path d="M${w / 2},56V74M${w / 2},90V106" stroke="#46413A" stroke-width=".6"/><path d="${nail(w / 2, 82, 4, 0.7)}" fill="#927C55"/>`,
  );
}

/** A banner that fades towards the middle of the panel. */
function kdaPlate(w: number, h: number, color: string, fromLeft: boolean) {
  const [ground, line] = [id(), id()];
  // For the right banner the gradient's ends are swapped. The colour holds over the first 0.3 from
  // the outer end, so at 139 it stays full from x = 139 down to about 97, then fades out at 0.
  const fade = (name: string, shade: string, alpha: number) =>
    linear(name, fromLeft ? 0 : w, 0, fromLeft ? w : 0, 0, [
      [0.3, shade, alpha],
      [1, shade, 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${fade(ground, color, 0.35)}${fade(line, '#B08F5E', 1)}</defs><rect width="${w}" height="${h}" fill="url(#${ground})"/><path d="M0,.4H${w}M0,${h - 0.4}H${w}" stroke="url(#${line})" stroke-width=".7"/>`,
  );
}

function markPlate(size: number) {
  const line = id();
  return svg(
    size,
    size,
    `<defs>${brass(line, size)}</defs><path d="${plate(0.5, 0.5, size - 1, size - 1, 5)}" fill="#151410" stroke="url(#${line})"/><path d="${plate(3, 3, size - 6, size - 6, 4.5)}" stroke="url(#${line})" stroke-width=".5" stroke-opacity=".4"/>`,
  );
}

/**
 * The facets are painted over the whole stone and share its corner points, so moving one corner
 * means changing several paths.
 */
const legendaryGem = (size: number) =>
  svg(
    size,
    size,
    `<path d="M6,3H16L20.5,9L11,20.5L1.5,9Z" fill="#B8481A" stroke="#F4B66E" stroke-width=".8"/><path d="M11,3L14.5,9L11,20.5L7.5,9Z" fill="#F08A3C"/><path d="M16,3L20.5,9L11,20.5L14.5,9Z" fill="#7A1E08"/><path d="M1.5,9H20.5M6,3L7.5,9" stroke="#FFD9A0" stroke-width=".5"/><path d="${nail(7, 6, 3, 0.8)}" fill="${bright}"/>`,
    '0 0 22 22',
  );

/** A horned skull on a shield. */
function bossEmblem(size: number) {
  // Shield rim and skull use one brass gradient. The thin dark outline of the skull keeps it apart
  // from the shield, and the eyes and nose are painted on top in dark red.
  const metal = id();
  return svg(
    size,
    size,
    `<defs>${brass(metal, 44)}</defs><path d="M18,4C22,7 26,8 30,8V19C30,27 24,32 18,35C12,32 6,27 6,19V8C10,8 14,7 18,4Z" fill="#4A180D" stroke="url(#${metal})"/>` +
      `<path d="M18,11L23,13C28,12 31,8 31,1C36,9 33,17 25,19L24,23L21.5,25L21,29L18,27.5L15,29L14.5,25L12,23L11,19C3,17 0,9 5,1C5,8 8,12 13,13Z" fill="url(#${metal})" stroke="#110D07" stroke-width=".7"/>` +
      `<path d="M12.8,17.5L17,20L14,21.5ZM23.2,17.5L19,20L22,21.5Z" fill="#5A1004"/><path d="${nail(18, 23.5, 1.8, 0.7)}${nail(18, 15, 2, 0.6)}" fill="#5A1004"/>`,
    '0 0 36 36',
  );
}

/**
 * The last argument of kdaPlate names the outer end, where the colour is strongest: left for the
 * own guild, right for the enemy, as on the panel.
 */
export const battles: Pictures = {
  ...Object.fromEntries(towers),
  'achievement/union/panel': [375, 115, panel],
  'achievement/union/mark-plate': [46, 46, markPlate],
  'achievement/union/kda-own': [139, 22, (w, h) => kdaPlate(w, h, BLUE, true)],
  'achievement/union/kda-enemy': [139, 22, (w, h) => kdaPlate(w, h, RED, false)],
  'achievement/battle/victory': [32, 32, (size) => seal(size, '胜')],
  'achievement/battle/gem': [22, 22, legendaryGem],
  'achievement/battle/boss-emblem': [36, 36, bossEmblem],
};
