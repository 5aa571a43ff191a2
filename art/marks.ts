/*
 * Builds small marks as SVG strings, each call on its own and with no state kept here between
 * calls. Where a mark needs a gradient, its function takes names from id(), hands them to linear
 * or glow for the defs, and points the shapes at them with url(#name), so a name has to be defined
 * and used within the same string. flag and addTile draw in the caller's own width and height. The
 * other marks draw on a fixed grid, given to svg as its last argument, and size sets just the
 * outer measure. Text goes through lettering, whose result is used as path data rather than as a
 * text element.
 */
import type { Drawing } from '../src/components/icons/Icon';
import { lettering } from './lettering';
import { bright, edge, glow, id, linear, nail, plate, svg } from './shapes/motifs';

// Small things with a meaning: flags, lit tabs, round buttons, medals.

const flagTones = {
  ember: ['#C4471A', '#7A2209', '#F4B66E'],
  brass: ['#8A6A3C', '#4E3A20', '#E7C98A'],
};
/**
 * The plate is inset by 0.4 on each side so that the outer half of its 0.6 stroke (0.3) stays
 * inside the picture: at w = 36 it spans 0.4 to 35.6. The text size is not derived from w or h, so
 * the caller has to pick one that fits.
 */
export function flag(
  w: number,
  h: number,
  text: string,
  size: number,
  tone: keyof typeof flagTones = 'ember',
) {
  const ground = id();
  // Colours are read by position: top of the ground, bottom of the ground, outline. A new tone has
  // to keep that order.
  const [top, bottom, line] = flagTones[tone];
  return svg(
    w,
    h,
    `<defs>${linear(ground, 0, 0, 0, h, [
      [0, top],
      [1, bottom],
    ])}</defs><path d="${plate(0.4, 0.4, w - 0.8, h - 0.8, 2.4)}" fill="url(#${ground})" stroke="${line}" stroke-width=".6"/><path d="${lettering(text, w / 2, h / 2, size)}" fill="${bright}"/>`,
  );
}

/** The icon of a selected tab: the same drawing with ember inside and the brightest line. */
export function lit({ line, solid, area }: Drawing, size: number) {
  // The haze gradient reaches zero opacity at radius 12, which is also the radius of the circle it
  // fills, so no hard rim shows around the icon.
  const [metal, ember, haze] = [id(), id(), id()];
  const defs =
    linear(metal, 0, 2, 0, 22, [
      [0, bright],
      [1, '#E7B06A'],
    ]) +
    glow(ember, 12, 20, 17, 17, [
      [0, '#E8702A'],
      [0.5, '#B53205', 0.85],
      [1, '#5A1B08', 0.5],
    ]) +
    glow(haze, 12, 13, 12, 12, [
      [0, '#B53205', 0.55],
      [1, '#B53205', 0],
    ]);
  // The order of the shapes is the painting order: haze at the back, then the ember area, then the
  // outline, then the solid parts, which would otherwise be dimmed by the ember.
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="12" cy="13" r="12" fill="url(#${haze})"/><path d="${area}" fill="url(#${ember})"/><path d="${line}" stroke="url(#${metal})" stroke-width="1.5" stroke-miterlimit="8"/><path d="${solid}" fill="${bright}"/>`,
    '0 0 24 24',
  );
}

/** A round button: a heated boss with four cusps and an icon on it. */
export function boss(size: number, icon: Drawing) {
  // The glow is centred low, at y = 92, with a reach of 84. The disc's lower edge at y = 91 gets
  // nearly the first colour, while its top at y = 9 lies 83 away and gets nearly the last.
  const [ground, metal] = [id(), id()];
  const defs =
    glow(ground, 50, 92, 84, 84, [
      [0, '#E0662A'],
      [0.45, '#8A2F10'],
      [1, '#35160C'],
    ]) +
    linear(metal, 0, 0, 0, 100, [
      [0, bright],
      [0.5, '#C79A5A'],
      [1, '#7A5230'],
    ]);
  // Icons are drawn on a 24 grid and should fill 48 of the 100 units here, hence 2. The shift of
  // 26 below is (100 - 48) / 2, so the icon spans 26 to 74; change the 48 and the shift has to
  // follow. The scale also doubles the icon's stroke from 1.6 to 3.2.
  const scale = 48 / 24;
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="50" cy="50" r="41" fill="url(#${ground})" stroke="url(#${metal})" stroke-width="2.8"/><circle cx="50" cy="50" r="35.5" stroke="#F4B66E" stroke-opacity=".35" stroke-width="1.2"/><g fill="url(#${metal})">${edge('M34,11.5C42,9.5 47,7 50,1.5C53,7 58,9.5 66,11.5C58,11 53,12.5 50,16C47,12.5 42,11 34,11.5Z')}</g><g transform="translate(26 26) scale(${scale})"><path d="${icon.line ?? ''}" stroke="${bright}" stroke-width="1.6" stroke-miterlimit="8"/><path d="${icon.solid ?? ''}" fill="${bright}"/></g>`,
    '0 0 100 100',
  );
}

/** Medals of the first places; the ones without a number carry the app's own. */
export function medal(
  size: number,
  tone: 'gold' | 'silver' | 'bronze' | 'iron' | 'ash',
  text = '',
) {
  const [face, rim] = [id(), id()];
  // Again by position. The first three colours shade both rim and face, and dark also fills the
  // star and rings the face. Ink has to stand out from the face: dark on gold, silver and bronze,
  // pale on iron and ash.
  const [light, middle, dark, ink] = {
    gold: ['#FFE9A8', '#C98A2E', '#5C360E', '#3A1D06'],
    silver: ['#F0EDE4', '#9A978C', '#45433D', '#26241F'],
    bronze: ['#F2B98A', '#A35A2C', '#4A210D', '#2E1206'],
    iron: ['#C9A46A', '#6E4A2A', '#2E1B0F', '#FAEEBA'],
    ash: ['#A39D90', '#5C574D', '#2B2925', '#D8CAAD'],
  }[tone];
  const defs =
    linear(rim, 0, 0, 0, 42, [
      [0, light],
      [0.5, middle],
      [1, dark],
    ]) +
    glow(face, 21, 12, 24, 26, [
      [0, light],
      [0.45, middle],
      [1, dark],
    ]);
  // An empty text leaves out the lettering path and the face stays blank. The test is on the
  // string, so '0' still gets drawn.
  return svg(
    size,
    size,
    `<defs>${defs}</defs><path d="M21,1L26,7L34,5.5L35.5,13.5L41,21L35.5,28.5L34,36.5L26,35L21,41L16,35L8,36.5L6.5,28.5L1,21L6.5,13.5L8,5.5L16,7Z" fill="${dark}" stroke="url(#${rim})" stroke-width="1.6"/><circle cx="21" cy="21" r="12.5" fill="url(#${face})" stroke="${dark}" stroke-width="1"/>${text ? `<path d="${lettering(text, 21, 21, 19)}" fill="${ink}"/>` : ''}`,
    '0 0 42 42',
  );
}

/** One character on a heated nail. */
export function seal(size: number, text: string) {
  // The character is set at size 20 on the 40 grid whatever the outer size is, so it grows and
  // shrinks together with the nail behind it.
  const [ground, line] = [id(), id()];
  const defs =
    linear(ground, 0, 0, 0, 40, [
      [0, '#D4571C'],
      [1, '#7A2209'],
    ]) +
    linear(line, 0, 0, 0, 40, [
      [0, bright],
      [1, '#C79A5A'],
    ]);
  return svg(
    size,
    size,
    `<defs>${defs}</defs><path d="M20,.8L26,6H34V14L39.2,20L34,26V34H26L20,39.2L14,34H6V26L.8,20L6,14V6H14Z" fill="url(#${ground})" stroke="url(#${line})" stroke-width="1.4"/><path d="${lettering(text, 20, 20, 20)}" fill="${bright}"/>`,
    '0 0 40 40',
  );
}

/** A build's own badge: the lit shield without haze, so that it reads beside text. */
export function crest({ line, solid, area }: Drawing, size: number) {
  // The last ember stop is fully opaque here, whereas in lit it is half clear, because no haze
  // lies beneath this one to shine through.
  const [metal, ember] = [id(), id()];
  const defs =
    linear(metal, 0, 2, 0, 22, [
      [0, bright],
      [1, '#C79A5A'],
    ]) +
    glow(ember, 12, 22, 17, 19, [
      [0, '#C4471A'],
      [0.6, '#7A2209'],
      [1, '#35160C'],
    ]);
  return svg(
    size,
    size,
    `<defs>${defs}</defs><path d="${area}" fill="url(#${ember})"/><path d="${line}" stroke="url(#${metal})" stroke-width="1.5" stroke-miterlimit="8"/><path d="${solid}" fill="${bright}"/>`,
    '0 0 24 24',
  );
}

/** Behind the number of a leading row. */
export function order(size: number) {
  // The square runs from 6 to 34, so its middle is 20,20, the point it is turned about, and it
  // stays centred. Its diagonal is 28 × 1.414, about 39.6 of the 40 units, which leaves no room
  // for a longer side.
  const ground = id();
  return svg(
    size,
    size,
    `<defs>${linear(ground, 0, 0, 0, 40, [
      [0, '#8A3A16'],
      [1, '#4A1A0A'],
    ])}</defs><path d="${plate(6, 6, 28, 28, 4)}" transform="rotate(45 20 20)" fill="url(#${ground})" stroke="#C79A5A" stroke-width="1.2"/>`,
    '0 0 40 40',
  );
}

/**
 * Both states share one outline and grid, so switching between them moves nothing. The state picks
 * the rim colours, the fill with its opacity, and whether a tick is added.
 */
export function checkbox(size: number, checked: boolean) {
  const [ground, line] = [id(), id()];
  const defs =
    linear(
      line,
      0,
      0,
      0,
      34,
      checked
        ? [
            [0, bright],
            [1, '#C79A5A'],
          ]
        : [
            [0, '#927C55'],
            [1, '#5A4B36'],
          ],
    ) +
    glow(ground, 17, 34, 24, 30, [
      [0, '#D4571C'],
      [0.55, '#8A2F10'],
      [1, '#35160C'],
    ]);
  return svg(
    size,
    size,
    `<defs>${defs}</defs><path d="${plate(2, 2, 30, 30, 5)}" fill="${checked ? `url(#${ground})` : '#13100E'}" fill-opacity="${checked ? 1 : 0.6}" stroke="url(#${line})" stroke-width="2"/>${checked ? `<path d="M8,17L15,24.5L27,9.5" stroke="${bright}" stroke-width="3"/>` : ''}`,
    '0 0 34 34',
  );
}

/** The thumb of a video's seek bar. */
export function sliderThumb(size: number) {
  // Flat colours need no names from id(). The disc and the nail share the centre 15,15 and the
  // measure 13, so the half clear disc shows wherever the nail leaves it uncovered.
  return svg(
    size,
    size,
    `<circle cx="15" cy="15" r="13" fill="#13100E" fill-opacity=".55"/><path d="${nail(15, 15, 13, 0.8, 0.22)}" fill="${bright}" stroke="#7A5230" stroke-width="1"/>`,
    '0 0 30 30',
  );
}

/** The tile that adds a picture to a draft. */
export function addTile(w: number, h: number) {
  const line = id();
  // The plus has a fixed arm of 14 around this centre: on a tile of 80 by 80 it runs from 26 to
  // 54. The dashed frame is inset by 4, so a side has to be longer than 36 for the plus to stay
  // within it.
  const [x, y] = [w / 2, h / 2];
  return svg(
    w,
    h,
    `<defs>${linear(line, 0, 0, 0, h, [
      [0, '#927C55'],
      [1, '#46413A'],
    ])}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 5)}" fill="#1E1813" stroke="url(#${line})" stroke-width=".8"/><path d="${plate(4, 4, w - 8, h - 8, 5)}" stroke="#927C55" stroke-opacity=".3" stroke-width=".5" stroke-dasharray="4 3"/><path d="M${x},${y - 14}V${y + 14}M${x - 14},${y}H${x + 14}" stroke="#A69873" stroke-width="1.6"/><path d="${nail(x, y, 5, 0.9)}" fill="#D9BA83"/>`,
  );
}
