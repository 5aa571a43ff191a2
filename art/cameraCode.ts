/*
 * Turns a link into a square drawing: each dark module becomes a unit square in one path, and the
 * view box scales it.
 */
import { toQR } from 'toqr';

import { plate, svg } from './shapes/motifs';

/** A QR code on parchment. */
export function cameraCode(size: number, link: string) {
  const code = toQR(link);
  // The modules come in one flat list, row by row, so 441 of them make a side of 21.
  const side = Math.sqrt(code.length);
  const quiet = 3;
  let d = '';
  code.forEach((dark, i) => {
    if (dark) d += `M${(i % side) + quiet},${Math.floor(i / side) + quiet}h1v1h-1z`;
  });
  const whole = side + quiet * 2;
  return svg(
    size,
    size,
    `<rect width="${whole}" height="${whole}" fill="#D8CAAD"/><path d="${d}" fill="#2F2822" shape-rendering="crispEdges"/><path d="${plate(0.8, 0.8, whole - 1.6, whole - 1.6, 1.4)}" stroke="#927C55" stroke-width=".3"/>`,
    `0 0 ${whole} ${whole}`,
  );
}
