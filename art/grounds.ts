import { bright, cusp, glow, id, linear, nail, round, svg } from './shapes/motifs';

// Backgrounds of the header and the tab bar.

/** A lintel of dark wood with a frieze of pointed arches that fades towards the middle. */
export function header(w: number, h: number) {
  const [wood, frieze, rim] = [id(), id(), id()];
  const count = 25;
  const u = w / count;
  const y = h - 1;
  const arches = Array.from({ length: count }, (_, i) => {
    const x = i * u;
    const at = (dx: number, dy: number) => `${round(x + dx * u)},${round(y - dy)}`;
    return `M${at(0, 0)}C${at(0, 5)} ${at(0.38, 5.5)} ${at(0.5, 10)}C${at(0.62, 5.5)} ${at(1, 5)} ${at(1, 0)}`;
  }).join('');
  const defs =
    linear(wood, 0, 0, 0, h, [
      [0, '#17130F'],
      [1, '#2C251F'],
    ]) +
    linear(frieze, 0, 0, w, 0, [
      [0, '#D9BA83', 0.2],
      [0.3, '#D9BA83', 0.06],
      [0.7, '#D9BA83', 0.06],
      [1, '#D9BA83', 0.2],
    ]) +
    linear(rim, 0, 0, w, 0, [
      [0, '#463F35'],
      [0.5, '#7A643F'],
      [1, '#463F35'],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${wood})"/><path d="${arches}" stroke="url(#${frieze})" stroke-width=".8"/><rect y="${h - 0.67}" width="${w}" height=".67" fill="url(#${rim})"/>`,
  );
}

/** The bottom tab bar: a sill with a nail between every two tabs. */
export function footer(w: number, h: number, nails = 4) {
  const [wood, rim] = [id(), id()];
  const knots = Array.from({ length: nails }, (_, i) =>
    nail((w / (nails + 1)) * (i + 1), 1.9, 1.9, 1.5, 0.35),
  ).join('');
  const defs =
    linear(wood, 0, 0, 0, h, [
      [0, '#241D18'],
      [1, '#14100D'],
    ]) +
    linear(rim, 0, 0, w, 0, [
      [0, '#5A4B36'],
      [0.5, '#B08F5E'],
      [1, '#5A4B36'],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect y="1.5" width="${w}" height="${h - 1.5}" fill="url(#${wood})"/><rect y="1.5" width="${w}" height=".8" fill="url(#${rim})"/><rect y="4.5" width="${w}" height=".4" fill="url(#${rim})" opacity=".35"/><path d="${knots}" fill="#B08F5E"/>`,
  );
}

/** The selected bottom tab: a glow from the lower edge, with a cusp on it. */
export function tabGlow(w: number, h: number) {
  const [ember, line] = [id(), id()];
  const m = w / 2;
  const defs =
    glow(ember, m, h, w * 0.5, h * 0.8, [
      [0, '#D4571C', 0.75],
      [0.5, '#B53205', 0.28],
      [1, '#B53205', 0],
    ]) +
    linear(line, 0, 0, w, 0, [
      [0, '#F4B66E', 0],
      [0.25, '#F4B66E', 0.8],
      [0.5, bright],
      [0.75, '#F4B66E', 0.8],
      [1, '#F4B66E', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${ember})"/><path d="M4,${h}L${m - 10},${h - 1.4}C${m - 4},${h - 1.4} ${m - 1.6},${h - 2.6} ${m},${h - 6}C${m + 1.6},${h - 2.6} ${m + 4},${h - 1.4} ${m + 10},${h - 1.4}L${w - 4},${h}Z" fill="url(#${line})"/>`,
  );
}

/** A light band for the sheets on parchment, with a cusp at its upper edge. */
export function parchment(w: number, h: number) {
  const [ground, line] = [id(), id()];
  const defs =
    linear(ground, 0, 0, 0, h, [
      [0, '#B9AA8F'],
      [1, '#A39378'],
    ]) +
    linear(line, 0, 0, w, 0, [
      [0, '#917D5B', 0.4],
      [0.5, '#6E5736'],
      [1, '#917D5B', 0.4],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${ground})"/><path d="${cusp(0, w, 4, 3, 10)}M0,${h - 3}H${w}" stroke="url(#${line})" stroke-width=".8"/>`,
  );
}
