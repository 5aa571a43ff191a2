import { torch } from '../src/components/icons/drawings';
import { bright, edge, glow, id, linear, nail, svg } from './shapes/motifs';

// The app's own mark: a flame in a ring of four cusps.

/** A burning torch in a 24-unit view box, with its stroke width and half its core's height. */
function flame(line: number, core: number) {
  const [ember, metal] = [id(), id()];
  const defs =
    linear(metal, 0, 2, 0, 17, [
      [0, bright],
      [1, '#E7A860'],
    ]) +
    glow(ember, 12, 17, 9, 15, [
      [0, '#FFB458'],
      [0.4, '#E0571C'],
      [1, '#6E1C06'],
    ]);
  return `<defs>${defs}</defs><path d="${torch.area}" fill="url(#${ember})" stroke="url(#${metal})" stroke-width="${line}" stroke-miterlimit="8"/><path d="${nail(12, 12.6, core)}" fill="#FFF6D2"/>`;
}

const cusps = edge(
  'M30,20C40,15 46.5,11.5 50,2.5C53.5,11.5 60,15 70,20C59,17.6 53.5,19.4 50,25C46.5,19.4 41,17.6 30,20Z',
);

/** The mark in a 100-unit view box. */
function mark() {
  const metal = id();
  const defs = linear(metal, 0, 0, 0, 100, [
    [0, '#FFEFC4'],
    [0.45, '#C79A5A'],
    [1, '#6E4A26'],
  ]);
  return (
    `<defs>${defs}</defs><circle cx="50" cy="50" r="36" stroke="url(#${metal})" stroke-width="2.4"/><circle cx="50" cy="50" r="32.5" stroke="url(#${metal})" stroke-opacity=".4" stroke-width=".7"/>` +
    `<g fill="url(#${metal})">${cusps}</g><g transform="translate(18.8 24) scale(2.6)">${flame(1, 3.1)}</g>`
  );
}

/** The flame without its ring, for places as small as a browser's tab. */
const flameAlone = (size: number) => svg(size, size, flame(1.4, 3.4), '3.2 .9 17.6 17.6');

const field = (share: number) => {
  const side = 100 / share;
  const from = (100 - side) / 2;
  return `${from} ${from} ${side} ${side}`;
};

/** The launcher's icon, with its own background. */
function launcher(size: number) {
  const [ground, heat] = [id(), id()];
  const defs =
    linear(ground, 0, 0, 0, 100, [
      [0, '#1B1511'],
      [1, '#2A1A12'],
    ]) +
    glow(heat, 50, 112, 76, 84, [
      [0, '#C4471A'],
      [0.5, '#6E2409', 0.7],
      [1, '#6E2409', 0],
    ]);
  const box = field(0.84);
  const [x, , side] = box.split(' ');
  const whole = `x="${x}" y="${x}" width="${side}" height="${side}"`;
  return svg(
    size,
    size,
    `<defs>${defs}</defs><rect ${whole} fill="url(#${ground})"/><rect ${whole} fill="url(#${heat})"/>${mark()}`,
    box,
  );
}

/** The mark alone; `share` is how much of the side it takes. Android crops its icons to the middle two thirds. */
const alone = (size: number, share: number) => svg(size, size, mark(), field(share));

/** One colour, for themed icons. */
const silhouette = (size: number, share: number) =>
  svg(
    size,
    size,
    `<circle cx="50" cy="50" r="36" stroke="#fff" stroke-width="3"/><g fill="#fff">${cusps}<path transform="translate(18.8 24) scale(2.6)" fill-rule="evenodd" d="${torch.area}${nail(12, 12.6, 3.1)}"/></g>`,
    field(share),
  );

/** Files that the platforms read before the app runs; they must be PNG. */
export const appFiles: Record<string, [size: number, draw: (size: number) => string]> = {
  icon: [1024, launcher],
  'adaptive-icon': [1024, (size) => alone(size, 0.6)],
  'adaptive-monochrome': [1024, (size) => silhouette(size, 0.6)],
  splash: [600, (size) => alone(size, 1)],
  favicon: [96, flameAlone],
};
