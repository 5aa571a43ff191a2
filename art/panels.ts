import { cusp, glow, id, linear, nail, plate, round, svg } from './shapes/motifs';

// Card backgrounds. They stretch with their content, so only their edges carry ornament.

/** A panel that is warm at its foot, with a cusp above and a nail in each corner. */
export function cardGround(w: number, h: number) {
  const [ground, line, ember] = [id(), id(), id()];
  const defs =
    linear(ground, 0, 0, 0, h, [
      [0, '#221D18'],
      [1, '#1A1612'],
    ]) +
    linear(line, 0, 0, 0, h, [
      [0, '#A2855A'],
      [0.4, '#6A573C'],
      [1, '#46392A'],
    ]) +
    glow(ember, w / 2, h, w * 0.5, h * 0.5, [
      [0, '#7A2A0E', 0.35],
      [1, '#7A2A0E', 0],
    ]);
  const corners = [
    [5.5, 5.5],
    [w - 5.5, 5.5],
    [5.5, h - 5.5],
    [w - 5.5, h - 5.5],
  ];
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 6)}" fill="url(#${ground})"/><path d="${plate(0.5, 0.5, w - 1, h - 1, 6)}" fill="url(#${ember})" stroke="url(#${line})" stroke-width=".8"/>` +
      `<path d="${cusp(14, w - 14, 3.6, -3, 12)}M14,${round(h - 3.6)}H${w - 14}" stroke="url(#${line})" stroke-width=".5" stroke-opacity=".6"/><path d="${corners.map(([x, y]) => nail(x, y, 2, 1, 0.35)).join('')}" fill="#927C55"/>`,
  );
}
