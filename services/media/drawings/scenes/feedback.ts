/*
 * Draws two pictures as SVG text: a desk with a letter, a quill and a candle, and a fighter before
 * a dragon. Both join their strings from the back of the picture to the front, since SVG paints
 * later elements over earlier ones. Positions are fractions of the canvas size, while the props on
 * the desk are drawn around their own origin and moved into place at the end.
 */
import { nail, round } from '../../../../art/shapes/motifs';
import { fog, sky, vignette, type Canvas } from '../canvas';
import { dragon, fighter, pines, ridge, shape, sparks } from '../land';
import { glow, group, times } from '../shapes';

/** A letter by candlelight, with quill and seal. */
export function writingDesk(c: Canvas) {
  const { w, h } = c;
  // The gaps widen with i * i, so the boards seem to come nearer: at h = 100 the lines fall at 42,
  // 44.2, 50.8, 61.8, 77.2 and 97. The first is also the desk's back edge.
  const planks = times(6, (i) => `M0,${round(h * (0.42 + i * i * 0.022))}H${w}`);
  // Six lines, 12 apart, from -34 down to 26. The last has three words instead of six, which keeps
  // it clear of the seal around x = 42.
  const script = times(6, (i) => {
    const words = times(i === 5 ? 3 : 6, () => `q3,-4 5,0t5,0t${round(2 + c.r() * 4)},0m4,0`);
    return `M-54,${-34 + i * 12}${words}`;
  });
  const barbs = times(11, (i) => `M${18 + i * 4.4},${-34 - i * 7}l${round(15 - i * 0.7)},-1`);
  const letter =
    shape('M-66,-46L70,-50L76,60L-64,64Z', '#050302', 'opacity=".5"') +
    shape('M-68,-52Q0,-56 66,-54Q64,0 70,54Q0,58 -68,58Q-64,0 -68,-52Z', '#D2B985') +
    shape('M-68,2L67,0L70,54Q0,58 -68,58Z', '#7A5230', 'opacity=".22"') +
    `<path d="${script}" fill="none" stroke="#3A2414" stroke-width="1.1"/>` +
    '<circle cx="42" cy="36" r="12" fill="#8F2A08"/><circle cx="42" cy="36" r="8.5" fill="none" stroke="#C8602A"/>' +
    shape(nail(42, 36, 6), '#F4B66E');
  const quill =
    shape(
      'M-15,22L-12,2H-6V-5H6V2H12L15,22Q0,27 -15,22Z',
      '#0D0907',
      'stroke="#927C55" stroke-width=".7"',
    ) +
    shape('M10,-26C10,-62 38,-100 74,-118C70,-80 48,-44 10,-26Z', '#E4D3A8') +
    `<path d="M0,-4Q26,-62 72,-115${barbs}" fill="none" stroke="#7A5C38" stroke-width=".9"/>`;
  const candle =
    glow(0, -82, 70, 70, '#FFB060', 0.75) +
    '<ellipse cy="4" rx="26" ry="7" fill="#55452F" stroke="#D9BA83" stroke-width=".7"/>' +
    shape('M-9,2V-62Q-4,-58 0,-62Q5,-66 9,-61V2Q0,6 -9,2Z', '#E4D3A8') +
    shape('M3,4V-40Q6,-34 6,-60L9,-61V2Z', '#A27A48', 'opacity=".6"') +
    shape('M0,-64C-9,-70 -4,-80 1,-94C3,-82 10,-71 0,-64Z', '#FFE2A0');
  // SVG applies transforms from right to left, so the letter is turned first and flattened
  // afterwards, which makes it seem to lie on the desk.
  return (
    sky(c, { at: [0.2, 0.3], reach: 0.4, clouds: 0.3 }) +
    shape(`M0,${h * 0.42}H${w}V${h}H0Z`, '#24150C') +
    `<path d="${planks}" stroke="#050302" stroke-opacity=".6" fill="none"/>` +
    glow(w * 0.36, h * 0.62, w * 0.5, h * 0.36, c.light, 0.55) +
    `<g transform="translate(${w * 0.48} ${h * 0.66}) scale(1.1 .8) rotate(-9)">${letter}</g>` +
    group(w * 0.76, h * 0.66, 1, quill) +
    group(w * 0.17, h * 0.68, 1, candle) +
    sparks(c, 14, 0.05, 0.5) +
    vignette(c)
  );
}

/** A lone fighter facing a dragon over the mountains. */
export function dragonWatch(c: Canvas) {
  const { w, h } = c;
  return (
    sky(c, { at: [0.66, 0.4], reach: 0.6, disc: 46 }) +
    shape(ridge(c, 0.74, 0.22, 1), c.far) +
    dragon(w * 0.66, h * 0.4, 0.7, c.near, -8) +
    fog(c, 0.55, 0.95) +
    pines(c, 0.98, 0.5, c.mid, 2) +
    shape(
      `M0,${h * 0.74}L${w * 0.2},${h * 0.77}L${w * 0.36},${h * 0.78}L${w * 0.31},${h * 0.87}L${w * 0.4},${h}H0Z`,
      c.near,
    ) +
    fighter(w * 0.24, h * 0.78 - 14, 0.8, c.near) +
    sparks(c, 24) +
    vignette(c)
  );
}
