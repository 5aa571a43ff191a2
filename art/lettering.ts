/*
 * Reads a TrueType file byte by byte and turns text into SVG path data. `lettering` finds each
 * letter's glyph, adds up the advances to centre the text, then converts the glyph's contours from
 * font units to the picture's. The font is parsed on the first call and kept in `font` for later
 * ones. A missing table or character throws, so a picture can't silently lose a letter.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { round } from './shapes/motifs';

// Words inside pictures are drawn as outlines, so that a picture never depends on the fonts of the machine that renders it.

export const fontFile = createRequire(__filename).resolve(
  '@expo-google-fonts/noto-serif-sc/600SemiBold/NotoSerifSC_600SemiBold.ttf',
);

/**
 * A point that isn't `on` the curve is the control point of a quadratic curve.
 */
type Point = { x: number; y: number; on: boolean };

class Font {
  private data = readFileSync(fontFile);
  private tables = new Map<string, number>();
  readonly unitsPerEm: number;
  private longOffsets: boolean;
  private wideMetrics: number;

  constructor() {
    const count = this.data.readUInt16BE(4);
    for (let i = 0; i < count; i++) {
      const at = 12 + i * 16;
      this.tables.set(this.data.toString('latin1', at, at + 4), this.data.readUInt32BE(at + 8));
    }
    this.unitsPerEm = this.data.readUInt16BE(this.table('head') + 18);
    this.longOffsets = this.data.readInt16BE(this.table('head') + 50) === 1;
    this.wideMetrics = this.data.readUInt16BE(this.table('hhea') + 34);
  }

  private table(name: string) {
    const at = this.tables.get(name);
    if (at === undefined) throw new Error(`The font has no table ${name}`);
    return at;
  }

  /** Uses the format 12 character map, which covers every character. */
  glyph(code: number) {
    const cmap = this.table('cmap');
    for (let i = 0; i < this.data.readUInt16BE(cmap + 2); i++) {
      const map = cmap + this.data.readUInt32BE(cmap + 8 + i * 8);
      if (this.data.readUInt16BE(map) !== 12) continue;
      for (let g = 0; g < this.data.readUInt32BE(map + 12); g++) {
        const at = map + 16 + g * 12;
        const first = this.data.readUInt32BE(at);
        // A group maps a run of codes to consecutive glyphs: if the run starts at code 65 with
        // glyph 34, code 67 gives 34 + 67 − 65 = 36.
        if (code >= first && code <= this.data.readUInt32BE(at + 4))
          return this.data.readUInt32BE(at + 8) + code - first;
      }
    }
    throw new Error(`The font has no ${String.fromCodePoint(code)}`);
  }

  /**
   * Glyphs past the last full entry share its advance, hence the `min`.
   */
  advance(glyph: number) {
    return this.data.readUInt16BE(this.table('hmtx') + Math.min(glyph, this.wideMetrics - 1) * 4);
  }

  contours(glyph: number): Point[][] {
    const loca = this.table('loca');
    const offset = (g: number) =>
      this.longOffsets
        ? this.data.readUInt32BE(loca + g * 4)
        : this.data.readUInt16BE(loca + g * 2) * 2;
    // Equal offsets mean a glyph without an outline, such as a space.
    if (offset(glyph) === offset(glyph + 1)) return [];
    const start = this.table('glyf') + offset(glyph);
    const count = this.data.readInt16BE(start);
    return count < 0 ? this.composite(start + 10) : this.simple(start + 10, count);
  }

  /**
   * A negative contour count marks a glyph assembled from others. Each part is read through
   * `contours`, so parts may be composite too, and is then moved by its offset. Flag 0x20 says
   * that another part follows.
   */
  private composite(at: number): Point[][] {
    const all: Point[][] = [];
    for (let more = true; more;) {
      const flags = this.data.readUInt16BE(at);
      const words = flags & 1;
      const part = this.contours(this.data.readUInt16BE(at + 2));
      const dx = words ? this.data.readInt16BE(at + 4) : this.data.readInt8(at + 4);
      const dy = words ? this.data.readInt16BE(at + 6) : this.data.readInt8(at + 5);
      all.push(...part.map((points) => points.map((p) => ({ ...p, x: p.x + dx, y: p.y + dy }))));
      at += (words ? 8 : 6) + (flags & 8 ? 2 : flags & 0x40 ? 4 : flags & 0x80 ? 8 : 0);
      more = Boolean(flags & 0x20);
    }
    return all;
  }

  /**
   * The data lie in a fixed order: contour ends, instructions, which are skipped, flags, then the
   * x and the y values. `at` moves through them, so the reads can't be reordered.
   */
  private simple(at: number, count: number): Point[][] {
    const ends = Array.from({ length: count }, (_, i) => this.data.readUInt16BE(at + i * 2));
    const total = ends[count - 1] + 1;
    at += count * 2;
    at += 2 + this.data.readUInt16BE(at);
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = this.data[at++];
      // A repeated flag is followed by the number of extra copies: 3 means four points.
      const times = flag & 8 ? this.data[at++] + 1 : 1;
      for (let i = 0; i < times; i++) flags.push(flag);
    }
    // Coordinates are stored as differences from the previous point. With `short` set, one byte
    // follows and `same` gives its sign; otherwise `same` means no change, and without it a signed
    // two-byte value follows.
    const axis = (short: number, same: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) value += flag & same ? this.data[at++] : -this.data[at++];
        else if (!(flag & same)) {
          value += this.data.readInt16BE(at);
          at += 2;
        }
        return value;
      });
    };
    const xs = axis(2, 16);
    const ys = axis(4, 32);
    const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], on: Boolean(flag & 1) }));
    return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1));
  }
}

let font: Font | undefined;

const between = (a: Point, b: Point): Point => ({
  x: (a.x + b.x) / 2,
  y: (a.y + b.y) / 2,
  on: true,
});

function outline(points: Point[], at: (p: Point) => string) {
  const first = points.findIndex((p) => p.on);
  // The path must start on the curve. If no point is on it, the middle between the first and last
  // control points serves as the start, since two neighbouring control points imply a curve point
  // halfway.
  const ring =
    first < 0
      ? [between(points[0], points[points.length - 1]), ...points]
      : [...points.slice(first), ...points.slice(0, first)];
  let d = `M${at(ring[0])}`;
  // Runs one step past the end so that a final control point can curve back to the start. Back at
  // the start itself nothing is added, because `Z` closes the line.
  for (let i = 1; i <= ring.length; i++) {
    const p = ring[i % ring.length];
    if (p.on) d += i < ring.length ? `L${at(p)}` : '';
    else {
      const next = ring[(i + 1) % ring.length];
      d += `Q${at(p)} ${at(next.on ? next : between(p, next))}`;
      if (next.on) i++;
    }
  }
  return `${d}Z`;
}

/** The path of `text`, its middle at `x` and the middle of its capitals at `y`. */
export function lettering(text: string, x: number, y: number, size: number, spacing = 0) {
  font ??= new Font();
  const known = font;
  const scale = size / known.unitsPerEm;
  const glyphs = [...text].map((letter) => known.glyph(letter.codePointAt(0)!));
  // Starts at −`spacing` because the last letter has no gap after it: three letters have two gaps.
  const width = glyphs.reduce((sum, g) => sum + known.advance(g) * scale + spacing, -spacing);
  // Han characters extend from 12 % below the baseline to 88 % above it.
  const base = y + size * 0.38;
  let left = x - width / 2;
  return glyphs
    .map((g) => {
      // Font coordinates grow upwards and the picture's downwards, so y is subtracted. This reads
      // the current `left`, which may only move on once the glyph is drawn.
      const at = (p: Point) => `${round(left + p.x * scale)},${round(base - p.y * scale)}`;
      const d = known
        .contours(g)
        .map((points) => outline(points, at))
        .join('');
      left += known.advance(g) * scale + spacing;
      return d;
    })
    .join('');
}
