/*
 * Draws the pieces of a card as SVG markup, chosen by name through secretCard: a stretchable
 * ground, a star chart header, a title strip and two round frames. Each piece makes its own
 * gradient ids and uses them in both the definition and the references, so the two have to stay in
 * step.
 */
import { brass, cusp, fading, id, linear, nail, plate } from '../../../art/shapes/motifs';
import { glow, times } from './shapes';

// The card of a secret-skill set: a star chart, with the set's type as its sun.

const PIT = '#110D07';

/** Stretched to any height, so it has only straight edges. */
function ground(w: number, h: number): string {
  const [fill, metal] = [id('f'), id('m')];
  const night = linear(fill, 0, 0, 0, h, [
    [0, '#1F160F'],
    [0.35, '#16110C'],
    [1, '#16110F'],
  ]);
  // The outer plate is inset by 0.5 so that its stroke, one unit wide, stays wholly inside the
  // picture.
  return `<defs>${night}${brass(metal, h)}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 5)}" fill="url(#${fill})" stroke="url(#${metal})"/><path d="${plate(3, 3, w - 6, h - 6, 5)}" fill="none" stroke="#D9BA83" stroke-opacity=".18" stroke-width=".5"/>`;
}

/** One wing of the chart, from the sun outwards: offset from the middle, height, size. */
const STARS = [
  [44, 30, 4],
  [68, 17, 2.6],
  [88, 40, 3.4],
  [116, 24, 4.4],
  [134, 52, 2.4],
  [152, 36, 3],
];

function header(w: number): string {
  const [metal, line] = [id('m'), id('l')];
  const [x, y] = [w / 2, 30];
  // The side is -1 or 1 and mirrors the star offsets around the middle. The line begins 26 out,
  // just beyond the disc's radius of 24.5, and the last star lies 152 out, so the header needs a
  // width above 304.
  const wing = (side: number) =>
    `<path d="M${x + side * 26},${y}${STARS.map(([dx, dy]) => `L${x + side * dx},${dy}`).join('')}" fill="none" stroke="#927C55" stroke-opacity=".6" stroke-width=".5"/>` +
    `<path d="${STARS.map(([dx, dy, r]) => nail(x + side * dx, dy, r, 0.8)).join('')}" fill="#D9BA83"/>`;
  const orbits = times(
    3,
    (ring) =>
      `<ellipse cx="${x}" cy="${y}" rx="${58 + ring * 42}" ry="${14 + ring * 7}" fill="none" stroke="url(#${line})" stroke-opacity="${0.4 - ring * 0.1}" stroke-width=".5"/>`,
  );
  // The two inner orbits pass 14 and 21 above and below the centre, inside the disc, so the opaque
  // disc has to come after them to hide those parts.
  return (
    `<defs>${brass(metal, 60)}${fading(line, w, '#B08F5E', 0.9)}</defs>` +
    glow(x, 46, 120, 46, '#A8431A', 0.5) +
    orbits +
    wing(-1) +
    wing(1) +
    `<circle cx="${x}" cy="${y}" r="24.5" fill="${PIT}" stroke="url(#${metal})" stroke-width="1.6"/><circle cx="${x}" cy="${y}" r="28" fill="none" stroke="#D9BA83" stroke-opacity=".3" stroke-width=".5"/>` +
    `<path d="${nail(x, y + 29, 5.5, 0.7)}" fill="#D9BA83"/>` +
    `<path d="${cusp(70, w - 70, 95.5, -3)}" fill="none" stroke="url(#${line})" stroke-width=".7"/>`
  );
}

function title(w: number, h: number): string {
  const [line, band] = [id('l'), id('b')];
  const [x, y] = [w / 2, h / 2];
  // The middle rules stop 48 short of the centre and the nails sit at 42, leaving room between
  // them. Up to a width of 156 the rules would have no length or run backwards.
  return `<defs>${fading(line, w, '#927C55', 0.8)}${fading(band, w, '#070503')}</defs><rect width="${w}" height="${h}" fill="url(#${band})"/><path d="M0,.5H${w}M0,${h - 0.5}H${w}M30,${y}H${x - 48}M${x + 48},${y}H${w - 30}" stroke="url(#${line})" stroke-width=".5"/><path d="${nail(x - 42, y, 3.5, 0.8)}${nail(x + 42, y, 3.5, 0.8)}" fill="#B08F5E"/>`;
}

function frame(size: number, radius: number, rays: number, light: string): string {
  const [metal, m] = [id('m'), size / 2];
  const reach = (m - radius) * 0.75;
  // Rays are spread evenly over a full turn. With more than four, every odd one is cut to 0.6 of
  // the reach, so eight rays alternate long and short at 45 degrees.
  const points = times(
    rays,
    (turn) =>
      `<path transform="rotate(${(turn * 360) / rays} ${m} ${m})" d="${nail(m, m - radius - reach * 0.3, rays > 4 && turn % 2 ? reach * 0.6 : reach, 0.6)}"/>`,
  );
  return `<defs>${brass(metal, size)}</defs>${glow(m, m, m, m, light, 0.9)}<g fill="url(#${metal})">${points}</g><circle cx="${m}" cy="${m}" r="${radius}" fill="${PIT}" stroke="url(#${metal})" stroke-width="1.3"/>`;
}

/**
 * A name that matches none of the cases gets the ground, without an error. Frames are square and
 * use just the width; the header ignores the height as well.
 */
export function secretCard(name: string, w: number, h: number): string {
  if (name === 'header') return header(w);
  if (name === 'title') return title(w, h);
  if (name === 'skill-frame') return frame(w, 18.3, 4, '#A8431A');
  return name === 'extra-frame' ? frame(w, 17, 8, '#7c5dbd') : ground(w, h);
}
