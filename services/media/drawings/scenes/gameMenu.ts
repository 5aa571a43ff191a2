import { nail, plate } from '../../../../art/shapes/motifs';
import { sky, vignette, type Canvas } from '../canvas';
import { fighter } from '../land';
import { write } from '../text';

interface GamePage {
  title: string;
  /** Label and, after a bar, its value. */
  rows: string[];
  /** The row that the player is to press or to read. */
  marked: number;
  /** Opened over the game, at its right edge. */
  isMenu?: boolean;
}

const ROW = 27;

/** A page of the game's own menus, highlighting what a guide describes. */
export function gamePage(c: Canvas, { title, rows, marked, isMenu }: GamePage): string {
  const { w, h } = c;
  const x = isMenu ? w - 150 : 34;
  const width = w - x - (isMenu ? 8 : 34);
  const top = (h - rows.length * ROW - 40) / 2;
  const body = rows.map((row, i) => {
    const [label = '', value] = row.split('|');
    const y = top + 34 + i * ROW;
    const isMarked = i === marked;
    const edge = isMarked
      ? 'stroke="#F0CE92" stroke-width="1.4"'
      : 'stroke="#4A3E2D" stroke-width=".6"';
    return (
      `<path d="${plate(x + 10, y, width - 20, ROW - 5, 2.5)}" fill="${isMarked ? '#6E2F16' : '#17120E'}" ${edge}/>` +
      `<path d="${nail(x + 22, y + 11, 4, 0.7)}" fill="${isMarked ? '#FAEEBA' : '#8A7048'}"/>` +
      write(label, x + 32, y + 15, { size: 10.5, fill: isMarked ? '#FAEEBA' : '#D8CAAD' }) +
      (value
        ? write(value, x + width - 20, y + 15, { size: 10, anchor: 'end', fill: '#F4B66E' })
        : '')
    );
  });
  return (
    sky(c, { at: [0.3, 0.4], reach: 0.5, clouds: 0.5 }) +
    fighter(w * 0.28, h * 0.86, 0.8, c.near) +
    vignette(c, 0.5) +
    `<rect width="${w}" height="${h}" fill="#0C0805" opacity="${isMenu ? 0.25 : 0.6}"/>` +
    `<path d="${plate(x, top, width, rows.length * ROW + 40, 5)}" fill="#241C15" fill-opacity=".94" stroke="#927C55"/>` +
    write(title, x + width / 2, top + 21, { size: 12, anchor: 'middle', fill: '#F4B66E' }) +
    body.join('')
  );
}
