/*
 * Builds landscape pictures as strings of SVG markup, one exported function per scene. Each takes
 * a Canvas and joins its layers with +, so whatever stands earlier in the expression lies beneath
 * whatever follows: the sky first, then land, mist and figures, and the vignette last. Operands
 * are also evaluated left to right, so moving a layer can change the order of calls on c.r as well
 * as what covers what. Variants come from a kind argument, an exact palette colour, the seed or
 * the proportions. The markup refers to filters by the ids soft, soft2 and rough, so the document
 * that receives it has to define them.
 */
import { id, linear, round } from '../../../../art/shapes/motifs';
import { wanderer } from '../../../../art/shapes/silhouettes';
import { fog, sky, vignette, type Canvas } from '../canvas';
import {
  dragon,
  fighter,
  flames,
  gravestone,
  host,
  minster,
  pines,
  ravens,
  ridge,
  shape,
  sparks,
  tent,
  town,
  tree,
} from '../land';
import { glow, group, times } from '../shapes';

/**
 * The parity of the seed picks one of two mirrored layouts. An even seed puts the minster at 0.34
 * of the width, the disc behind it at 0.38 and the wanderer across from them at 0.8; an odd one
 * uses 0.64, 0.6 and 0.2. These fractions belong together, so moving one side means moving its
 * counterpart too.
 */
export function castle(c: Canvas) {
  const left = c.seed % 2 === 0;
  const x = c.w * (left ? 0.34 : 0.64);
  const k = c.h / 210;
  return (
    sky(c, { at: [left ? 0.38 : 0.6, 0.38], disc: c.h * 0.2, clouds: 0.45 }) +
    ravens(c, 6) +
    shape(ridge(c, 0.7, 0.26, 1), c.far) +
    fog(c, 0.5, 0.86, 0.4) +
    minster(c, x, c.h * 0.74, k) +
    shape(ridge(c, 0.77, 0.1, 2), c.mid) +
    fog(c, 0.66, 1, 0.4) +
    shape(ridge(c, 0.92, 0.16, 3), c.near) +
    wanderer(c.w * (left ? 0.8 : 0.2), c.h * 0.92, k * 0.48, c.near, !left) +
    sparks(c, 80, 0.2) +
    vignette(c)
  );
}

export function wood(c: Canvas) {
  const k = c.h / 230;
  // Trees stand in the middle of n equal slots, then shift by -9 to 9 units times k. The shift is
  // plain arithmetic and not a call on c.r, so a row comes out in the same places each time: with
  // seed 1, tree 0 gives 11 % 19 - 9 = 2 and tree 1 gives 48 % 19 - 9 = 1. The rows start from
  // seeds 1 and 20, so their trees get different seeds.
  const row = (n: number, y: number, scale: number, fill: string, seed: number) =>
    times(n, (i) =>
      tree(
        c,
        (c.w * (i + 0.5)) / n + (((i * 37 + seed * 11) % 19) - 9) * k,
        c.h * y,
        scale * k,
        fill,
        seed + i,
      ),
    );
  // There is no kind argument here; the fire variant hangs on the light being exactly this string,
  // upper case included. The bridge and dragonFlight scenes test the same literal, so a change to
  // that palette colour has to be made in all three, or they fall back to their calm version
  // without any error.
  const burning = c.light === '#F08A3C';
  return (
    sky(c, {
      at: [0.5, 0.42],
      disc: burning ? 0 : c.h * 0.1,
      reach: 0.5,
      clouds: 0.6,
      grain: '.01 .018',
    }) +
    row(7, 0.74, 1.25, c.far, 1) +
    fog(c, 0.36, 0.95, 0.6) +
    row(4, 0.84, 2, c.mid, 20) +
    fog(c, 0.56, 1, 0.5) +
    (burning
      ? flames(c.w * 0.24, c.h * 0.85, k * 0.9) + flames(c.w * 0.77, c.h * 0.82, k * 0.7)
      : '') +
    shape(
      `M${c.w * 0.44},${c.h}C${c.w * 0.52},${c.h * 0.92} ${c.w * 0.42},${c.h * 0.88} ${c.w * 0.5},${c.h * 0.8}C${c.w * 0.47},${c.h * 0.88} ${c.w * 0.62},${c.h * 0.92} ${c.w * 0.64},${c.h}Z`,
      c.fog,
      'opacity=".35"',
    ) +
    wanderer(c.w * 0.5, c.h * 0.84, k * 0.42, c.near) +
    shape(ridge(c, 1, 0.1, 3), c.near) +
    tree(c, c.w * 0.06, c.h, 3.4 * k, c.near, 41) +
    tree(c, c.w * 0.95, c.h * 1.02, 3.8 * k, c.near, 43) +
    sparks(c, burning ? 130 : 40, 0.1) +
    vignette(c)
  );
}

/**
 * Only the kind 'war' adds the host; any other value gives the quiet camp. The glow and the flames
 * share the point 0.6, 0.9, and the two wanderers stand on either side of it at 0.49 and 0.7, so
 * the fire and its company have to be moved together.
 */
export function camp(c: Canvas, kind: string) {
  const k = c.h / 216;
  const atWar = kind === 'war';
  return (
    sky(c, { at: [0.72, 0.2], disc: 14 * k, reach: 0.35, clouds: 0.4 }) +
    shape(ridge(c, 0.56, 0.34, 1), c.far) +
    fog(c, 0.4, 0.8, 0.4) +
    pines(c, 0.7, k, c.mid) +
    shape(ridge(c, 0.74, 0.08, 2), c.mid) +
    tent(c, c.w * 0.2, c.h * 0.8, k * 1.1) +
    tent(c, c.w * 0.4, c.h * 0.74, k * 0.7) +
    tent(c, c.w * 0.86, c.h * 0.78, k * 0.95) +
    (atWar ? host(c, 0.78, k * 0.7, c.near, 2, 0.46, 0.78) : '') +
    glow(c.w * 0.6, c.h * 0.9, c.w * 0.34, c.h * 0.3, c.fire, 0.45) +
    flames(c.w * 0.6, c.h * 0.9, k) +
    wanderer(c.w * 0.49, c.h * 0.92, k * 0.5, c.near) +
    wanderer(c.w * 0.7, c.h * 0.93, k * 0.46, c.near, true) +
    shape(ridge(c, 0.99, 0.06, 3), c.near) +
    sparks(c, 70, 0.3, 0.95, c.fire) +
    vignette(c)
  );
}

export function bridge(c: Canvas) {
  const { w, h } = c;
  const y = h * 0.5;
  const n = 5;
  const span = w / n;
  // One more arch than n is needed because all of them sit 0.2 of a span to the left. Openings run
  // from 0.16 to 0.84 of a span, so the first begins just outside the left edge and the sixth at
  // 4.8 + 0.16 = 4.96 spans, a sliver at the right edge that lets the row run out of the picture.
  const arches = times(n + 1, (i) => {
    const x = i * span - span * 0.2;
    // Each opening is a closed subpath rising from the bottom to a crown 0.035 h below the
    // roadway, which is the thinnest the deck gets. It winds the same way as the deck's rectangle,
    // so only the evenodd rule used below makes it a hole; with the default rule the arches would
    // be filled in.
    return `M${round(x + span * 0.16)},${h}V${round(y + h * 0.26)}C${round(x + span * 0.16)},${round(y + h * 0.12)} ${round(x + span * 0.4)},${round(y + h * 0.08)} ${round(x + span / 2)},${round(y + h * 0.035)}C${round(x + span * 0.6)},${round(y + h * 0.08)} ${round(x + span * 0.84)},${round(y + h * 0.12)} ${round(x + span * 0.84)},${round(y + h * 0.26)}V${h}Z`;
  });
  const k = h / 216;
  // Nine posts divide the width into eight gaps, so the first and last are centred on the
  // picture's edges and show half their width.
  const posts = times(9, (i) =>
    shape(
      `M${round((i * w) / 8 - 3)},${round(y)}V${round(y - 15 * k)}L${round((i * w) / 8)},${round(y - 21 * k)}L${round((i * w) / 8 + 3)},${round(y - 15 * k)}V${round(y)}Z`,
      c.near,
    ),
  );
  const hot = c.light === '#F08A3C';
  // When hot, the disc shrinks to 0, a glow from below replaces the low fog, and a jagged piece in
  // the far colour is laid over the deck between 0.56 and 0.74 of the width. That piece looks like
  // a break because it covers what is already drawn, so it has to come after the deck. The
  // wanderer at 0.36 stands clear of it.
  return (
    sky(c, { at: [0.5, 0.3], disc: hot ? 0 : 22 * k, clouds: 0.5 }) +
    shape(ridge(c, 0.5, 0.5, 1), c.far) +
    fog(c, 0.3, 0.8, 0.5) +
    minster(c, w * 0.82, h * 0.42, k * 0.5, 3, true) +
    shape(ridge(c, 0.72, 0.3, 2), c.mid) +
    (hot ? glow(w * 0.5, h * 1.02, w * 0.7, h * 0.5, '#FF8A3A', 0.95) : fog(c, 0.55, 1, 0.6)) +
    shape(`M0,${y}H${w}V${h}H0Z${arches}`, c.near, 'fill-rule="evenodd"') +
    posts +
    (hot
      ? shape(
          `M${w * 0.56},${y - 3}L${w * 0.6},${y + h * 0.05}L${w * 0.58},${h * 0.68}L${w * 0.66},${h}H${w * 0.74}L${w * 0.7},${h * 0.7}L${w * 0.72},${y - 3}Z`,
          c.far,
        )
      : '') +
    wanderer(w * 0.36, y - 8 * k, k * 0.44, c.near) +
    sparks(c, 90, 0.2, 1) +
    vignette(c)
  );
}

export function graves(c: Canvas) {
  const k = c.h / 230;
  // Every stone gets a slot of width 1/n and a shift inside it. The term c.r() * 0.5 - 0.25 moves
  // it a quarter slot left for a value of 0, not at all for 0.5 and a quarter slot right for 1, so
  // neighbours keep their order. The two calls on c.r come in the order x, then y.
  const stones = (n: number, y: number, scale: number, fill: string, seed: number) =>
    times(n, (i) =>
      gravestone(
        c.w * ((i + 0.5 + c.r() * 0.5 - 0.25) / n),
        c.h * (y + c.r() * 0.03),
        scale * k,
        fill,
        i * 3 + seed,
      ),
    );
  // Depth comes from three rows with fewer, larger and lower stones: 11 at scale 0.6, 7 at 1.15
  // and 3 at 2. Fog goes between the rows, so it veils those behind and leaves the next one sharp.
  return (
    sky(c, { at: [0.66, 0.3], disc: 34 * k, clouds: 0.55 }) +
    ravens(c, 5) +
    minster(c, c.w * 0.2, c.h * 0.62, k * 0.72, 2, true) +
    shape(ridge(c, 0.66, 0.1, 1), c.far) +
    stones(11, 0.7, 0.6, c.mid, 1) +
    fog(c, 0.5, 0.86, 0.6) +
    tree(c, c.w * 0.86, c.h * 0.84, 2.6 * k, c.near, 7) +
    stones(7, 0.83, 1.15, c.near, 2) +
    fog(c, 0.7, 1, 0.5) +
    shape(ridge(c, 0.98, 0.07, 3), c.near) +
    stones(3, 0.97, 2, '#050403', 4) +
    sparks(c, 26, 0.4, 1, c.fire) +
    vignette(c)
  );
}

export function harbour(c: Canvas, kind: string) {
  const { w, h } = c;
  const k = h / 220;
  const storm = kind === 'storm';
  const g = id('s');
  // The ship is drawn in its own units with the deck at y 0: the hull goes 12 down and the tallest
  // mast 58 up. The point passed in is therefore deck level and not the keel. In a storm the extra
  // rotation tilts the whole group by 7 degrees.
  const ship = (x: number, y: number, s: number) =>
    group(
      x,
      y,
      s,
      shape(
        'M-30,0H32L24,12H-22ZM-1,0V-58H1V0ZM-16,0V-42H-14.5V0ZM15,0V-44H16.5V0ZM3,-56C16,-46 16,-30 3,-22ZM-13,-40C-3,-32 -3,-18 -13,-12ZM18,-42C28,-34 28,-18 18,-10ZM-30,0L-44,-12L-29,-4Z',
        c.near,
      ),
      storm ? 'rotate(-7)' : '',
    );
  return (
    sky(c, { at: [0.6, 0.5], disc: storm ? 0 : 26 * k, clouds: storm ? 0.75 : 0.45 }) +
    shape(ridge(c, 0.6, 0.14, 1), c.far) +
    `<defs>${linear(g, 0, h * 0.62, 0, h, [
      [0, c.fog],
      [0.25, c.far],
      [1, c.near],
    ])}</defs><rect y="${round(h * 0.62)}" width="${w}" height="${round(h * 0.38)}" fill="url(#${g})"/>` +
    times(34, (i) => {
      // The power of 1.5 crowds the glints near the horizon and spreads them towards the viewer.
      // Glint 0 lies at 0.635 h, glint 17 at about 0.755 h, where even spacing would give 0.805,
      // and glint 33 at about 0.96 h.
      const y = h * (0.635 + (i / 34) ** 1.5 * 0.34);
      const half = (6 + c.r() * 20) * (0.5 + i / 24);
      // Glints centre on 0.6 of the width, the same place as the disc in the sky call, so the
      // reflection stays under its source. The spread factor grows from 0.18 to about 1 with i.
      // The call on c.r for the half width comes before this one, and swapping the two lines would
      // exchange their values.
      const x = w * (0.6 + (c.r() - 0.5) * (0.18 + i / 40));
      return `<path d="M${round(x - half)},${round(y)}Q${round(x)},${round(y - 1.4)} ${round(x + half)},${round(y)}Q${round(x)},${round(y + 1.4)} ${round(x - half)},${round(y)}Z" fill="${c.disc}" opacity="${round(0.5 - i / 90)}"/>`;
    }) +
    ship(w * 0.62, h * 0.7, k * 0.9) +
    ship(w * 0.86, h * 0.645, k * 0.4) +
    shape(
      `M0,${h * 0.7}L${w * 0.1},${h * 0.58}L${w * 0.26},${h * 0.64}L${w * 0.36},${h * 0.78}L${w * 0.3},${h}H0Z`,
      c.near,
    ) +
    `<path d="M${round(w * 0.165)},${round(h * 0.22)}L${w},${round(h * 0.04)}V${round(h * 0.3)}Z" fill="${c.fire}" opacity=".2" filter="url(#soft)"/>` +
    group(
      w * 0.165,
      h * 0.62,
      k,
      shape('M-11,4L-7,-70H7L11,4ZM-10,-70H10V-74H-10ZM-6,-88H6L9,-86L0,-100L-9,-86Z', c.near) +
        `<path d="M-5,-87H5V-74H-5Z" fill="${c.fire}"/>`,
    ) +
    glow(w * 0.165, h * 0.62 - 80 * k, 40 * k, 40 * k, c.fire, 0.9) +
    ravens(c, 4, 0.1, 0.3) +
    vignette(c)
  );
}

export function dragonFlight(c: Canvas) {
  const k = c.h / 220;
  const fire = c.light === '#F08A3C';
  // This one point places the dragon and the start of its fire, and the sky's disc uses the same
  // fractions 0.56 and 0.36, which keeps the silhouette in front of the disc. With fire the disc
  // goes to 0 and a blurred wedge runs from here down to the burning ground, while the minster is
  // still called but with scale 0.
  const [x, y] = [c.w * 0.56, c.h * 0.36];
  return (
    sky(c, { at: [0.56, 0.36], disc: fire ? 0 : 66 * k, clouds: 0.5 }) +
    shape(ridge(c, 0.76, 0.3, 1), c.far) +
    fog(c, 0.55, 0.95, 0.5) +
    (fire
      ? `<path d="M${x - 12 * k},${y + 8 * k}L${c.w * 0.12},${c.h * 0.78}L${c.w * 0.36},${c.h * 0.84}Z" fill="#FFC070" filter="url(#soft)" opacity=".85"/>` +
        glow(c.w * 0.24, c.h * 0.8, c.w * 0.3, c.h * 0.26, '#FF8A3A', 1) +
        flames(c.w * 0.16, c.h * 0.83, k) +
        flames(c.w * 0.27, c.h * 0.86, k * 1.3) +
        flames(c.w * 0.36, c.h * 0.84, k * 0.8)
      : '') +
    dragon(x, y, k * 1.06, c.near, fire ? 24 : -12) +
    minster(c, c.w * 0.16, c.h * 0.84, k * (fire ? 0 : 0.5), 4) +
    shape(ridge(c, 0.95, 0.16, 2), c.near) +
    sparks(c, 90, 0.2) +
    vignette(c)
  );
}

export function siege(c: Canvas) {
  const { w, h } = c;
  const k = h / 216;
  // Night is recognised by the first sky colour matching this string exactly. It removes the disc
  // and brings in the 26 burning arrows.
  const night = c.sky[0] === '#070A12';
  const wall = w * 0.56;
  // Each step jumps to an absolute height with V, then runs right by a relative h. Even steps lie
  // at 0.39 h and odd ones at 0.34 h, which makes the battlements. Twelve steps add up to 0.46 w,
  // so starting from 0.56 w the wall ends at 1.02 w and its closing edge falls outside the
  // picture.
  const teethOf = times(
    12,
    (i) => `V${round(h * (i % 2 ? 0.34 : 0.39))}h${round((w * 0.46) / 12)}`,
  );
  // The arrows are made before the return expression, so their calls on c.r, two per arrow, come
  // ahead of any made by the layers. The shaft trails 16k to the left and 9k down from the glowing
  // head, which makes it fly up and to the right, towards the wall.
  const arrows = times(night ? 26 : 0, () => {
    const x = c.r() * w * 0.8;
    const y = h * (0.08 + c.r() * 0.45);
    return `<path d="M${round(x)},${round(y)}l${round(-16 * k)},${round(9 * k)}" stroke="${c.fire}" stroke-width="1" opacity=".8"/><circle cx="${round(x)}" cy="${round(y)}" r="1.5" fill="#FFE2A0"/>`;
  });
  // The tower's top adds up to 7 + 7 + 8 + 7 + 7 = 36k, so the smaller fire at wall + 18k burns at
  // its middle. The leaning ladder shape follows the first host and comes before the two nearer
  // ones, which can then cover its foot.
  return (
    sky(c, { at: [0.36, 0.5], disc: night ? 0 : 34 * k, clouds: 0.6 }) +
    minster(c, w * 0.84, h * 0.44, k * 0.8, 6, true) +
    shape(`M${round(wall)},${h}${teethOf}V${h}Z`, c.mid) +
    shape(
      `M${wall},${h}V${h * 0.28}h${7 * k}v${6 * k}h${7 * k}v${-6 * k}h${8 * k}v${6 * k}h${7 * k}v${-6 * k}h${7 * k}V${h}Z`,
      c.near,
    ) +
    fog(c, 0.4, 0.8, 0.4) +
    flames(wall + 80 * k, h * 0.38, k * 0.6) +
    flames(wall + 18 * k, h * 0.28, k * 0.5) +
    arrows +
    host(c, 0.72, k * 0.7, c.mid, 1, 0, 0.6) +
    fog(c, 0.6, 0.95, 0.4) +
    shape(`M${w * 0.36},${h * 0.86}L${wall + 3},${h * 0.36}l3,2L${w * 0.39},${h * 0.88}Z`, c.near) +
    host(c, 0.84, k, c.near, 2, 0, 0.8) +
    host(c, 0.97, k * 1.6, '#050302', 3) +
    sparks(c, 80, 0.2, 0.9, c.fire) +
    vignette(c)
  );
}

export function swamp(c: Canvas, kind: string) {
  const { w, h } = c;
  const k = h / 220;
  const y = h * 0.66;
  const lantern = kind === 'lantern';
  // The trees are built once and used twice, first as a reflection and later upright, so both
  // copies match. They stand on the waterline y, which the reflection needs as its axis.
  const banks =
    tree(c, w * 0.12, y, 2.6 * k, c.near, 3) +
    tree(c, w * 0.9, y, 2.2 * k, c.near, 5) +
    tree(c, w * 0.7, y, 1.3 * k, c.mid, 8);
  // The lamp's pole ends at 0.5 w + 10k and y - 24k, and the lamp's circle, centred at y - 20k
  // with radius 3.4k, hangs just below. Pole, glow and circle are positioned separately in canvas
  // coordinates and have to be moved together.
  const boat =
    group(w * 0.46, y + 12 * k, k, shape('M-36,-4C-24,6 24,6 38,-8C30,10 -26,12 -36,-4Z', c.near)) +
    wanderer(w * 0.44, y + 8 * k, k * 0.5, c.near) +
    shape(`M${w * 0.5},${y - 34 * k}l${10 * k},${2 * k}v${8 * k}`, 'none', `stroke="${c.near}"`) +
    glow(w * 0.5 + 10 * k, y - 18 * k, 46 * k, 46 * k, c.fire, 1) +
    `<circle cx="${round(w * 0.5 + 10 * k)}" cy="${round(y - 20 * k)}" r="${round(3.4 * k)}" fill="#FFE9B0"/>`;
  // Translating by 2y and scaling by -1 sends a height p to 2y - p. With h at 220 the waterline is
  // 145.2, so a branch at 100.2 is mirrored to 190.2 while the waterline itself stays put. The
  // reflection goes over the water and under the second fog.
  return (
    sky(c, { at: [0.5, 0.5], reach: 0.45, clouds: 0.7, grain: '.006 .03' }) +
    pines(c, 0.64, k * 1.1, c.far) +
    fog(c, 0.4, 0.8, 0.6) +
    `<rect y="${round(y)}" width="${w}" height="${round(h - y)}" fill="${c.mid}"/><g opacity=".35" transform="translate(0 ${round(y * 2)}) scale(1 -1)">${banks}</g>` +
    fog(c, 0.6, 0.8, 0.55) +
    times(
      14,
      (i) =>
        `<path d="M${round(w * c.r())},${round(y + 8 + i * 5 * k)}h${round(20 + c.r() * 50)}" stroke="${c.fog}" stroke-opacity=".3" stroke-width=".7"/>`,
    ) +
    banks +
    (lantern
      ? boat
      : times(6, (i) =>
          glow(w * (0.2 + i * 0.12), y + (10 + c.r() * 50) * k, 14 * k, 9 * k, c.spark, 0.7),
        )) +
    sparks(c, 44, 0.4, 1, c.spark, 1.4) +
    vignette(c)
  );
}

export function volcano(c: Canvas) {
  const { w, h } = c;
  const k = h / 220;
  const [x, y] = [w * 0.56, h * 0.3];
  const ash = c.sky[0] === '#151312';
  // The three streams leave the crater 6 units apart and end at 3 * dx of the width from it:
  // -0.06, 0.15 and -0.3. The one string is stroked twice below, first wide and blurred, then thin
  // and bright, so both strokes follow the same course.
  const streams = [-0.02, 0.05, -0.1]
    .map(
      (dx, i) =>
        `M${round(x + i * 6 - 6)},${round(y + 3)}C${round(x + w * dx)},${round(h * 0.45)} ${round(x + w * dx * 2.4)},${round(h * 0.55)} ${round(x + w * dx * 3)},${round(h * (0.7 + i * 0.03))}`,
    )
    .join('');
  // The glow and the flying embers precede the mountain, whose body hides their lower parts, and
  // the lava follows it to lie on the slope. With the ash palette no embers are drawn and a host
  // replaces the lone wanderer.
  return (
    sky(c, { at: [0.56, 0.22], reach: 0.5, clouds: 0.8, grain: '.012 .016' }) +
    glow(x, y - 12 * k, 110 * k, 90 * k, '#FF8A3A', 0.95) +
    times(ash ? 0 : 24, () => {
      const a = (c.r() - 0.5) * 2.2;
      const d = (30 + c.r() * 60) * k;
      // The curve goes up and falls back outwards: its control point is d above the rim and its
      // end half of d. For a = 1.1 and d = 60k it lands about 64k to the side and 30k up.
      return `<path d="M${round(x + Math.sin(a) * 10)},${round(y)}Q${round(x + Math.sin(a) * d * 0.7)},${round(y - d)} ${round(x + Math.sin(a) * d * 1.2)},${round(y - d * 0.5)}" fill="none" stroke="#FFC070" stroke-width="${round(0.6 + c.r())}" opacity="${round(0.3 + c.r() * 0.6)}"/>`;
    }) +
    shape(
      `M${w * 0.1},${h}L${w * 0.34},${h * 0.62}L${x - 18 * k},${y + 3}L${x - 6 * k},${y + 7}L${x + 6 * k},${y + 4}L${x + 18 * k},${y}L${w * 0.76},${h * 0.6}L${w},${h * 0.84}V${h}Z`,
      c.mid,
      'filter="url(#rough)"',
    ) +
    `<path d="${streams}" fill="none" stroke="#FF8A3A" stroke-width="${round(3.4 * k)}" filter="url(#soft2)"/><path d="${streams}" fill="none" stroke="#FFE2A0" stroke-width="${round(1.4 * k)}"/>` +
    shape(ridge(c, 0.8, 0.12, 2), c.mid) +
    fog(c, 0.6, 1, 0.5) +
    (ash
      ? host(c, 0.86, k * 0.9, c.near, 1, 0.02, 0.98)
      : wanderer(w * 0.2, h * 0.9, k * 0.5, c.near)) +
    shape(ridge(c, 0.96, 0.1, 3), c.near) +
    sparks(c, 130, 0, 1, ash ? '#CFC0A4' : '#FFC070', 1.2) +
    vignette(c)
  );
}

export function pass(c: Canvas) {
  const { w, h } = c;
  // The smaller side sets the scale, so figures don't outgrow a narrow upright picture. At 200 by
  // 400 k is about 0.93, where the height alone would give 1.85.
  const k = Math.min(w, h) / 216;
  // The storm belongs to upright pictures; a square one counts as calm.
  const storm = c.h > c.w;
  const peak = (x: number, top: number, half: number, fill: string) => {
    const y = h * top;
    const base = h * 0.86;
    // Converts mountain coordinates to canvas ones: dx counts half widths from the summit, and
    // part runs from 0 at the summit to 1 at the base, 0.86 h. For the middle peak, at(-0.5, 0.52)
    // gives x = 0.25 w and y = 0.36 h + 0.5 h * 0.52 = 0.62 h.
    const at = (dx: number, part: number) =>
      `${round(x + dx * half)},${round(y + (base - y) * part)}`;
    // Body, snow and shadow are three shapes that share points. The snow follows the left outline
    // to -0.34, 0.4, and the shadow repeats the right one through 0.28, 0.3 and 0.42, 0.38, so a
    // changed outline has to be changed there as well.
    return (
      shape(
        `M${at(-1, 1)}L${at(-0.5, 0.52)}L${at(-0.34, 0.4)}L${at(0, 0)}L${at(0.28, 0.3)}L${at(0.42, 0.38)}L${at(1, 1)}Z`,
        fill,
      ) +
      shape(
        `M${at(0, 0)}L${at(-0.34, 0.4)}L${at(-0.2, 0.36)}L${at(-0.16, 0.5)}L${at(-0.04, 0.3)}L${at(0.04, 0.56)}L${at(0.08, 0.26)}L${at(0.2, 0.4)}L${at(0.18, 0.2)}Z`,
        c.disc,
        'opacity=".55"',
      ) +
      shape(
        `M${at(0, 0)}L${at(0.28, 0.3)}L${at(0.42, 0.38)}L${at(1, 1)}H${round(x + half * 0.2)}L${at(0.1, 0.6)}L${at(0.14, 0.3)}Z`,
        c.near,
        'opacity=".35"',
      )
    );
  };
  // The bolt ends at 0.5 w and 0.36 h, which is the summit of the middle peak drawn later.
  const bolt = `M${w * 0.5},0L${w * 0.44},${h * 0.1}L${w * 0.52},${h * 0.13}L${w * 0.46},${h * 0.24}L${w * 0.55},${h * 0.27}L${w * 0.5},${h * 0.36}`;
  return (
    sky(c, { at: [0.5, 0.22], disc: storm ? 0 : 15 * k, reach: 0.4, clouds: 0.7 }) +
    (storm
      ? `<path d="${bolt}" fill="none" stroke="#E8F0FF" stroke-width="5" filter="url(#soft)"/><path d="${bolt}" fill="none" stroke="#FFF" stroke-width="1.4"/>`
      : '') +
    peak(w * 0.5, 0.36, w * 0.5, c.far) +
    fog(c, 0.4, 0.86, 0.55) +
    peak(w * 0.12, 0.3, w * 0.42, c.mid) +
    peak(w * 0.92, 0.26, w * 0.44, c.mid) +
    fog(c, 0.6, 0.95, 0.6) +
    pines(c, 0.88, k * 0.9, c.near) +
    shape(ridge(c, 0.93, 0.08, 3), c.near) +
    host(c, 0.9, k * 0.42, c.near, 4, 0.36, 0.66) +
    sparks(c, 190, 0, 1, '#F2F4F0', 1.7) +
    vignette(c, 0.6)
  );
}

export function duel(c: Canvas, kind: string) {
  const { w, h } = c;
  const k = h / 210;
  const arena = kind === 'arena';
  // The stands are built for either kind, so c.r is called once per head even when they aren't
  // shown. Four rows of 0.08 h from 0.3 h end at 0.62 h, exactly where the arena floor begins. Odd
  // rows shift by 3.5, half the spacing of 7, so heads fall between those of the row above.
  const stands = times(4, (row) => {
    const y = h * (0.3 + row * 0.08);
    const heads = times(
      Math.round(w / 7),
      (i) =>
        `<circle cx="${round(i * 7 + (row % 2) * 3.5)}" cy="${round(y - 2 - c.r() * 2)}" r="2.3"/>`,
    );
    return `<g fill="${row < 2 ? c.mid : c.near}" opacity="${0.7 + row * 0.1}"><rect y="${round(y)}" width="${w}" height="${round(h * 0.08)}"/>${heads}</g>`;
  });
  return (
    sky(c, { at: [0.5, 0.56], disc: arena ? 0 : 62 * k, clouds: 0.45 }) +
    (arena
      ? stands +
        shape(`M0,${h * 0.62}H${w}V${h}H0Z`, c.far) +
        flames(w * 0.1, h * 0.66, k * 0.9, c.fire) +
        flames(w * 0.9, h * 0.66, k * 0.9, c.fire) +
        glow(w / 2, h * 0.74, w * 0.5, h * 0.26, c.light, 0.7)
      : shape(ridge(c, 0.78, 0.08, 1), c.far) + fog(c, 0.6, 0.9, 0.5)) +
    shape(ridge(c, arena ? 0.84 : 0.86, 0.03, 2), c.near) +
    fighter(w * 0.37, h * 0.8, k * 0.78, c.near) +
    fighter(w * 0.65, h * 0.8, k * 0.82, c.near, true) +
    glow(w * 0.505, h * 0.42, 30 * k, 30 * k, '#FFE9B0', arena ? 0 : 0.6) +
    sparks(c, 70, 0.3, 0.9) +
    vignette(c)
  );
}

export function street(c: Canvas, kind: string) {
  const { w, h } = c;
  // Upright pictures divide by 300 instead of 230, which keeps the figures and houses from growing
  // with the extra height: 600 high gives 2 and not about 2.6.
  const k = h / (h > w ? 300 : 230);
  const rain = kind === 'rain';
  const lamp = (x: number, y: number, s: number) =>
    glow(x, y - 62 * s, 60 * s, 60 * s, c.fire, 0.9) +
    group(
      x,
      y,
      s,
      shape('M-1.4,0V-52H1.4V0ZM-5,0H5V-4H-5ZM-5,-54H5L7,-68H-7ZM-8,-68H8L0,-77Z', c.near) +
        `<path d="M-3.6,-56H3.6L5,-66H-5Z" fill="#FFE9B0"/>`,
    );
  // The side houses get a copy of the canvas with a smaller w, so c itself is unchanged. The right
  // group is moved to w and flipped, so it grows inwards from the right edge. The eight cross
  // lines use i * i to spread out towards the viewer, and 0.0066 to 0.0041 matches the slope of
  // the road's edges, 0.42 to 0.26; changing one factor alone would pull the lines off the road.
  return (
    sky(c, { at: [0.5, 0.3], disc: rain ? 0 : 20 * k, clouds: 0.6 }) +
    minster(c, w * 0.5, h * 0.62, k * 0.9, 2, true) +
    town(c, 0.68, k * 0.9, c.far, 1) +
    fog(c, 0.4, 0.9, 0.5) +
    group(0, 0, 1, town({ ...c, w: w * 0.26 }, 0.9, k * 2.2, c.mid, 2)) +
    `<g transform="translate(${w} 0) scale(-1 1)">${town({ ...c, w: w * 0.24 }, 0.9, k * 2.4, c.mid, 3)}</g>` +
    shape(`M0,${h}L${w * 0.42},${h * 0.74}H${w * 0.58}L${w},${h}Z`, c.near) +
    times(
      8,
      (i) =>
        `<path d="M${round(w * (0.42 - i * i * 0.0066))},${round(h * (0.74 + i * i * 0.0041))}H${round(w * (0.58 + i * i * 0.0066))}" stroke="${c.fire}" stroke-opacity=".2" stroke-width="${round(0.5 + i * 0.14)}"/>`,
    ) +
    lamp(w * 0.3, h * 0.86, k * 1.05) +
    lamp(w * 0.66, h * 0.8, k * 0.7) +
    wanderer(w * 0.5, h * 0.87, k * 0.6, '#050302') +
    (rain
      ? times(150, () => {
          // The extra tenth of the width lets streaks start beyond the right edge, since each one
          // slants 3 units to the left as it falls.
          const x = w * c.r() * 1.1;
          const y = h * c.r();
          return `<path d="M${round(x)},${round(y)}l-3,${round(9 + c.r() * 9)}" stroke="#DCE4F2" stroke-opacity=".28" stroke-width=".6"/>`;
        })
      : sparks(c, 30, 0.2)) +
    vignette(c)
  );
}

export function panorama(c: Canvas, kind: string) {
  const k = c.h / 210;
  const march = kind === 'host';
  // The kind 'host' puts an army in front; any other value puts pines there. Each minster is drawn
  // straight after a ridge and before a fog, which sets it on that ridge and veils it with the
  // distance.
  return (
    sky(c, { at: [0.3, 0.42], disc: 40 * k, clouds: 0.5 }) +
    ravens(c, 9) +
    shape(ridge(c, 0.62, 0.4, 1), c.far) +
    minster(c, c.w * 0.28, c.h * 0.62, k * 0.7, 1, true) +
    fog(c, 0.44, 0.8, 0.5) +
    shape(ridge(c, 0.76, 0.22, 2), c.mid) +
    minster(c, c.w * 0.78, c.h * 0.72, k * 0.6, 5) +
    fog(c, 0.6, 0.95, 0.45) +
    (march ? host(c, 0.84, k, c.near) : pines(c, 0.9, k, c.near)) +
    shape(ridge(c, 0.95, 0.08, 3), c.near) +
    sparks(c, 120, 0.2) +
    vignette(c, 0.6)
  );
}
