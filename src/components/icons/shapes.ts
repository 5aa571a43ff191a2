const round = (n: number) => +n.toFixed(2);

/**
 * The nail: a rhombus with hollow sides, the accent of most icons and the knot of every ornament.
 * `r` is half its height, `k` its width for each point of height, `hollow` how far the sides sink in.
 */
export function nail(x: number, y: number, r: number, k = 0.62, hollow = 0.3) {
  const w = r * k;
  const a = round(w * hollow);
  const b = round(r * hollow);
  const [left, right, top, bottom] = [x - w, x + w, y - r, y + r].map(round);
  return (
    `M${x},${top}Q${round(x + a)},${round(y - b)} ${right},${y}` +
    `Q${round(x + a)},${round(y + b)} ${x},${bottom}` +
    `Q${round(x - a)},${round(y + b)} ${left},${y}` +
    `Q${round(x - a)},${round(y - b)} ${x},${top}Z`
  );
}
