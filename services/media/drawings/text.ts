/*
 * Builds SVG text markup as plain strings. A line of text can get a dark outline beneath it, and
 * gold titles are made by calling the same writer twice: a dark copy one unit lower, then the
 * letters with a gradient fill. Text is escaped on the way, so callers pass it raw.
 */
import { id, linear, round } from '../../../art/shapes/motifs';

export const FONT = 'Noto Serif SC';

/**
 * One pass over the text, so the `&` of a fresh `&lt;` isn't escaped again. Quotes stay as they
 * are: the result fits between tags, not inside an attribute.
 */
const escape = (text: string) =>
  text.replace(/[&<>]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;' })[sign]!);

interface Style {
  size: number;
  fill?: string;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
  /** Dark edge that keeps the text readable on a picture. */
  edge?: number;
  weight?: 600 | 900;
}

export function write(text: string, x: number, y: number, style: Style): string {
  const { size, fill = '#F4E6C4', anchor = 'start', spacing = 0, edge = 0, weight = 600 } = style;
  const at = `x="${round(x)}" y="${round(y)}" font-family="${FONT}" font-weight="${weight}" font-size="${size}" text-anchor="${anchor}" letter-spacing="${spacing}"`;
  const body = escape(text);
  // Comes first in the markup, so the letters are painted over it and only the outer half of the
  // stroke shows.
  const outline = edge
    ? `<text ${at} fill="none" stroke="#120804" stroke-width="${edge}" stroke-linejoin="round" opacity=".85">${body}</text>`
    : '';
  return `${outline}<text ${at} fill="${fill}">${body}</text>`;
}

/** Letters of hammered gold, for titles inside pictures. */
export function goldTitle(text: string, x: number, y: number, style: Omit<Style, 'fill'>): string {
  const g = id('t');
  const { size } = style;
  // The gradient spans the letters around the baseline: at size 33 from about 28 above it to 4
  // below. In the last call `style` follows the defaults, so a caller can change weight and edge,
  // but `fill` comes after it and stays the gradient.
  return `<defs>${linear(g, 0, y - size * 0.85, 0, y + size * 0.12, [
    [0, '#FFF6D2'],
    [0.5, '#F4B66E'],
    [1, '#B8662A'],
  ])}</defs><g filter="url(#soft2)" opacity=".9">${write(text, x, y + 1, { ...style, fill: '#140600', weight: 900 })}</g>${write(text, x, y, { weight: 900, edge: size / 16, ...style, fill: `url(#${g})` })}`;
}
