/*
 * Puts a career's parts together into one figure and offers it as a bust, as a whole figure and as
 * a full scene with a backdrop. All three take the body from `figure` and lay the eyes over it
 * separately, outside the `dusk2` filter, so that their light is not altered with the rest. The
 * order of joining is the order of painting throughout. Filters such as `dusk2` and `soft2` are
 * referred to by id and not defined here, so the document that receives the markup has to contain
 * them.
 */
import type { Tone } from '../../../../art/shapes/metal';
import { id, linear, nail } from '../../../../art/shapes/motifs';
import { canvas } from '../canvas';
import { sparks, tree } from '../land';
import { glow, times } from '../shapes';
import { arm, CAPES, DRESSES, fist, MIDDLE, SHOULDERS } from './body';
import { CAREER_LOOKS, type ArmPose, type CareerLook } from './careers';
import { EYES, FIGURE_HEADS } from './heads';
import { WEAPONS } from './weapons';

/**
 * Careers count from 1 and wrap around after the last look: with eight looks, career 9 gives index
 * 0 again.
 */
const lookOf = (career: number) => CAREER_LOOKS[(career - 1) % CAREER_LOOKS.length]!;

/**
 * The middle one of the three cloth colours doubles as `pit`, and all three are passed on as the
 * shades of the cloth material.
 */
export function careerTone(career: number): Tone {
  const { glow: light, cloth } = lookOf(career);
  return { glow: light, pit: cloth[1], below: '#D9501C', shades: { cloth } };
}

/**
 * Weapon and fist are both drawn around 0,0, so the group turns about the grip first and is then
 * moved to the hand. The fist follows the weapon in order to close over it.
 */
function held([, [x, y], holds, lean = 0]: ArmPose) {
  // A shield hides the hand that carries it.
  const parts = (holds ? WEAPONS[holds]() : '') + (holds === 'shield' ? '' : fist());
  return `<g transform="translate(${x} ${y}) rotate(${lean})">${parts}</g>`;
}

/**
 * A sharp shape with a blurred copy over it for the shine. `{glow}` has no dollar sign, so it
 * stays in the string as literal text and is not filled in here.
 */
const eyes = `<path d="${EYES}" fill="{glow}"/><path d="${EYES}" fill="{glow}" filter="url(#soft2)"/>`;

/**
 * `isWhole` adds the cape and what the hands hold. Without it the arms are still drawn, but end at
 * the wrist.
 */
function figure(career: number, female: boolean, isWhole: boolean) {
  const look = lookOf(career);
  const { head, left, right, spread = [0, 0] } = female ? look.female : look.male;
  const breadth = female ? 0.85 : 1;
  // Narrows a part about x = 150 and not about 0, so it stays centred: at 0.85 a point at x = 200
  // moves to 192.5.
  const slim = (part: string) =>
    `<g transform="translate(${MIDDLE} 0) scale(${breadth} 1) translate(${-MIDDLE} 0)">${part}</g>`;
  // The shoulder has to follow the narrowed trunk: x = 204 for a man's right arm and 195.9 for a
  // woman's. The power of 1.4 thins her arms to about 0.8, more than the body.
  const armAt = (side: number, [elbow, hand]: ArmPose) =>
    arm([MIDDLE + side * 54 * breadth, 138], elbow, hand, look.sleeves, breadth ** 1.4);
  // Arms go over the dress and under the shoulder pieces, then comes the head, and weapons lie in
  // front of everything.
  return (
    slim((look.cape && isWhole ? CAPES[look.cape]() : '') + DRESSES[look.dress](female, spread)) +
    armAt(-1, left) +
    armAt(1, right) +
    slim(SHOULDERS[look.shoulders]()) +
    FIGURE_HEADS[head]() +
    (isWhole ? (right[2] ? held(right) + held(left) : held(left) + held(right)) : '')
  );
}

/** Head and shoulders in a field of 100 by 100; the outer ring stays free for a frame. */
export const careerBust = (career: number, female: boolean) =>
  `<defs><clipPath id="bust"><circle cx="50" cy="50" r="46"/></clipPath></defs><g clip-path="url(#bust)"><g transform="translate(50 8) scale(.64) translate(${-MIDDLE} 0)"><g filter="url(#dusk2)">${figure(career, female, false)}</g>${eyes}</g></g>`;

/** The whole figure with its weapons, 510 high, around x = 0. */
export const careerFigure = (career: number, female: boolean) =>
  `<g transform="translate(${-MIDDLE} 0)"><g filter="url(#dusk2)">${figure(career, female, true)}</g>${eyes}</g>`;

const SHADE = '#0E0B08';

/** Each is drawn around x = 0, the figure's middle. */
const BACKDROPS: Record<CareerLook['backdrop'], (h: number, seed: number) => string> = {
  // Two pairs of pillars, each odd one the mirror of the one before. `k` squeezes the inner pair
  // to 0.62 of the width, while the heights stay the same.
  arches: (h) =>
    times(4, (i) => {
      const [x, k] = i < 2 ? [-150, 1] : [-100, 0.62];
      return `<path transform="scale(${i % 2 ? -1 : 1} 1)" d="M${x},${h}V130C${x},70 ${x + 26 * k},30 ${x + 56 * k},8L${x + 60 * k},0H${x + 74 * k}L${x + 72 * k},20C${x + 44 * k},50 ${x + 24 * k},86 ${x + 22 * k},140V${h}Z" fill="${SHADE}"/>`;
    }),
  // Each pole is 3 wide and rises from the ground to a crossbar of 47. The cloth is 40 wide and
  // 150 long, with a notch 22 deep cut into its lower edge.
  banners: (h) =>
    [-140, -84, 84, 160]
      .map((x, i) => {
        // Indexes 0 and 3 give 64 and the others 26, so the outer two hang lower than the inner
        // two.
        const top = i % 3 ? 26 : 64;
        return `<path d="M${x - 1.5},${h}V${top}h-22v-3h47v3h-22V${h}ZM${x - 20},${top}h40v150l-20,-22l-20,22Z${nail(x, top - 12, 12, 0.4)}" fill="${SHADE}"/>`;
      })
      .join(''),
  // The twelve marks are 30 degrees apart. Drawn at y = 22 and turned about y = 150, they lie 128
  // from the centre, right on the outer ring.
  circle: () =>
    `<g fill="none" stroke="${SHADE}"><circle cy="150" r="128" stroke-width="9"/><circle cy="150" r="106" stroke-width="2"/></g>` +
    times(
      12,
      (i) =>
        `<path transform="rotate(${i * 30} 0 150)" d="${nail(0, 22, 24, 0.45)}" fill="${SHADE}"/>`,
    ),
  trees: (h, seed) =>
    [-110, 120].map((x, i) => tree(canvas(375, h, 'ash', seed), x, h, 3.6, SHADE, i + 1)).join(''),
};

/** The picture behind a role's equipment. The figure stands between the two columns of tiles, darker than they are. */
export function careerScene(career: number, female: boolean, w: number, h: number) {
  const look = lookOf(career);
  // `x` is where the figure's middle stands, a little left of the centre of the picture.
  const [x, scale] = [w * 0.45, 0.84];
  const [dim, edges, haze] = [id(), id(), id()];
  // Puts the figure's middle on `x` and its base on the lower edge: 510 * 0.84 is 428.4, so at a
  // height of 600 the figure starts at y = 171.6. Body and eyes must both go through this to stay
  // aligned.
  const placed = (body: string) =>
    `<g transform="translate(${x - MIDDLE * scale} ${h - 510 * scale}) scale(${scale})">${body}</g>`;
  const sheet = (paint: string) => `<rect width="${w}" height="${h}" ${paint}/>`;
  // The haze has a fixed brown colour, and its opacity is 1.5 times the red of the noise minus
  // 0.62, so noise below about 0.41 leaves clear gaps. The career is the seed, which keeps the
  // pattern the same each time.
  const defs =
    linear(dim, 0, 0, 0, h, [
      [0.12, '#130D09', 0.05],
      [0.5, '#130D09', 0.28],
      [1, '#130D09', 0.5],
    ]) +
    linear(edges, 0, 0, 0, h, [
      [0, '#29231D'],
      [0.08, '#29231D', 0],
      [0.86, '#29231D', 0],
      [1, '#1d1a16', 0.9],
    ]) +
    `<filter id="${haze}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".006 .018" numOctaves="4" seed="${career}"/><feColorMatrix values="0 0 0 0 .3  0 0 0 0 .2  0 0 0 0 .12  1.5 0 0 0 -.62"/></filter>`;
  // Backdrop and haze lie behind the figure, and the dimming sheet over it. The eyes come after
  // that sheet, or they would be darkened too. The red light at the ground is painted twice,
  // strongly behind the figure and faintly in front, which sets the feet into it.
  return (
    `<defs>${defs}</defs>${sheet('fill="#29231D"')}` +
    glow(x, h * 0.36, 190, 250, '#7A5A3A', 0.9) +
    glow(x, h * 0.2, 130, 130, look.glow, 0.22) +
    `<g transform="translate(${x} 0)" opacity=".55">${BACKDROPS[look.backdrop](h, career)}</g>` +
    sheet(`filter="url(#${haze})" opacity=".5"`) +
    glow(x, h, 210, 130, '#C4471A', 0.8) +
    `<g filter="url(#dusk2)">${placed(figure(career, female, true))}</g>` +
    sheet(`fill="url(#${dim})"`) +
    glow(x, h, 200, 110, '#C4471A', 0.3) +
    placed(eyes) +
    sparks(canvas(w, h, 'ember', career), 40, 0.35, 1) +
    sheet(`fill="url(#${edges})"`)
  );
}
