/*
 * Draws three large pictures as SVG strings: a map with a route through named places, a long
 * column of text panels, and a tower of twenty storeys. Each derives its spacing from the canvas
 * size and the number of items, then joins its layers from back to front. The map and the tower
 * take numbers from the canvas's running source c.r(), so adding, dropping or reordering such
 * calls changes the details drawn after them.
 */
import { id, nail, plate, radial, round } from '../../../../art/shapes/motifs';
import { wanderer } from '../../../../art/shapes/silhouettes';
import { sky, vignette, type Canvas } from '../canvas';
import { minster, ridge, shape, sparks, tent } from '../land';
import { glow, group, times } from '../shapes';
import { goldTitle, write } from '../text';

const INK = '#3A2414';
const RED = '#8A2A14';

const peakMark = (x: number, y: number, k: number) =>
  group(
    x,
    y,
    k,
    `<path d="M-12,6L0,-14L12,6M0,-14L4,-2L2,6M6,-4L9,6" fill="none" stroke="${INK}" stroke-width="1.2"/>`,
  );
/**
 * This mark has no scale and is written in absolute coordinates, so it rounds them itself; the
 * other two are drawn about 0, 0 and moved by their group.
 */
const woodMark = (x: number, y: number) =>
  `<path d="M${round(x)},${round(y)}l-4,9h8ZM${round(x + 7)},${round(y + 3)}l-3.4,7h7Z" fill="none" stroke="${INK}" stroke-width=".9"/>`;
const towerMark = (x: number, y: number, k: number) =>
  group(
    x,
    y,
    k,
    `<path d="M-9,8V-4H-5V-12L0,-20L5,-12V-4H9V8ZM-2,8V2H2V8" fill="#C9B182" stroke="${INK}" stroke-width="1.2"/>`,
  );

interface Chart {
  title: string;
  /**
   * In route order: the last place gets the red cross, those before it a tower. At least two are
   * needed, because the spacing divides by their number less one.
   */
  places: string[];
  /**
   * When set, each place lies on its own island, the second coastline is left out and 6 marks are
   * tried instead of 20.
   */
  sea?: boolean;
}

/** A hand-drawn map with a marked route. */
export function chart(c: Canvas, { title, places, sea }: Chart): string {
  const { w, h } = c;
  const [paper, grain] = [id('p'), id('n')];
  // Walks 40 points round an ellipse whose radius swells and shrinks by at most 22%. The waves use
  // whole multiples of the angle, 3 and 7, so the end meets the start without a step. It reads the
  // seed but not c.r(), so the call with a larger `grow` repeats the same bays further out.
  const coast = (grow: number) =>
    Array.from({ length: 40 }, (_, i) => {
      const a = (i / 40) * Math.PI * 2;
      const bump = 1 + 0.14 * Math.sin(a * 3 + c.seed) + 0.08 * Math.sin(a * 7 + c.seed * 2) + grow;
      return `${round(w / 2 + Math.cos(a) * w * 0.4 * bump)},${round(h / 2 + Math.sin(a) * h * 0.31 * bump)}`;
    }).join('L');
  const isle = (x: number, y: number, r: number) =>
    `M${Array.from({ length: 18 }, (_, i) => {
      const a = (i / 18) * Math.PI * 2;
      const d = r * (0.8 + c.r() * 0.4);
      return `${round(x + Math.cos(a) * d * 1.3)},${round(y + Math.sin(a) * d)}`;
    }).join('L')}Z`;
  // Stops are spread evenly from 20% to 80% of the width, so four stand at 0.2, 0.4, 0.6 and 0.8;
  // the sine keeps their height between 30% and 70%.
  const spots = places.map((_, i) => ({
    x: w * (0.2 + (0.6 * i) / (places.length - 1)),
    y: h * (0.5 + 0.2 * Math.sin(i * 2.1 + c.seed)),
  }));
  const land = sea
    ? spots.map(({ x, y }, i) => isle(x, y, h * (0.1 + (i % 3) * 0.035))).join('')
    : `M${coast(0)}Z`;
  // After slice(1) the index lags by one, so spots[i] is the stop before this one. The control
  // point lies midway, 22 above the higher of the two: from 60,150 to 120,130 it is 90,108, which
  // bows the route upwards.
  const way = spots
    .slice(1)
    .map(
      ({ x, y }, i) =>
        `Q${round((x + spots[i]!.x) / 2)},${round(Math.min(y, spots[i]!.y) - 22)} ${round(x)},${round(y)}`,
    )
    .join('');
  // The count is an upper limit: a mark that falls within 26 units of a stop is dropped and not
  // tried again, which keeps towers and names readable.
  const marks = times(sea ? 6 : 20, (i) => {
    const [x, y] = [w * (0.18 + c.r() * 0.64), h * (0.22 + c.r() * 0.56)];
    if (spots.some((s) => Math.hypot(s.x - x, s.y - y) < 26)) return '';
    return i % 3 ? peakMark(x, y, 0.7 + c.r() * 0.6) : woodMark(x, y);
  });
  return (
    `<defs>${radial(paper, w / 2, h / 2, w * 0.66, [
      [0, '#D9C293'],
      [0.65, '#BE9F6A'],
      [1, '#6E4E2C'],
    ])}<filter id="${grain}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".03 .04" numOctaves="5" seed="${c.seed % 99}"/><feColorMatrix values="0 0 0 0 .24  0 0 0 0 .14  0 0 0 0 .06  1.8 0 0 0 -.78"/></filter></defs>` +
    `<rect width="${w}" height="${h}" fill="url(#${paper})"/><rect width="${w}" height="${h}" filter="url(#${grain})" opacity=".7"/>` +
    `<path d="${times(9, (i) => `M0,${round((i * h) / 8)}H${w}`)}${times(13, (i) => `M${round((i * w) / 12)},0V${h}`)}" stroke="${INK}" stroke-opacity=".12" stroke-width=".6"/>` +
    (sea
      ? ''
      : `<path d="M${coast(0.045)}Z" fill="none" stroke="${INK}" stroke-opacity=".35" stroke-width=".7"/>`) +
    shape(land, '#CDB37F', `stroke="${INK}" stroke-width="1.6" filter="url(#rough)"`) +
    marks +
    `<path d="M${round(spots[0]!.x)},${round(spots[0]!.y)}${way}" fill="none" stroke="${RED}" stroke-width="2" stroke-dasharray="6 4"/>` +
    spots
      .map(
        ({ x, y }, i) =>
          (i === spots.length - 1
            ? `<path d="M${x - 6},${y - 6}l12,12M${x + 6},${y - 6}l-12,12" stroke="${RED}" stroke-width="3"/>`
            : towerMark(x, y, 0.9)) +
          write(places[i]!, x, y + 20, { size: 9.5, fill: INK, anchor: 'middle' }),
      )
      .join('') +
    group(
      w * 0.88,
      h * 0.8,
      h / 300,
      `<circle r="24" fill="none" stroke="${INK}"/><path d="${nail(0, 0, 32, 0.2, 0.2)}${nail(0, 0, 20, 1.4, 0.12)}" fill="${INK}"/>${write('北', 0, -36, { size: 11, fill: INK, anchor: 'middle' })}`,
    ) +
    write(title, w / 2, h * 0.115, {
      size: 17,
      fill: INK,
      anchor: 'middle',
      spacing: 3,
      weight: 900,
    }) +
    `<path d="${plate(6, 6, w - 12, h - 12, 7)}" fill="none" stroke="${INK}" stroke-width="1.4"/><path d="${plate(10, 10, w - 20, h - 20, 7)}" fill="none" stroke="${INK}" stroke-width=".5"/>` +
    vignette(c, 0.5)
  );
}

interface Floor {
  name: string;
  /**
   * Rows are parted by "|" and set 15 units apart. They are not wrapped or clipped, so a long text
   * runs past its panel.
   */
  text: string;
}

/** A very long picture: floor below floor, from the tower's top into the deep. */
export function longGuide(c: Canvas, title: string, floors: Floor[]): string {
  const { w, h } = c;
  const top = 172;
  // The floors share what is left below the banner and above the credit. With h = 1198 and five
  // floors, step is 200 and each panel is 184 high; the last one ends 28 above the foot.
  const step = (h - top - 26) / floors.length;
  // A copy with the banner's height, so that pieces measured by canvas height fit into 190 units
  // and not the whole long page.
  const head = { ...c, h: 190 };
  return (
    `<rect width="${w}" height="${h}" fill="#1A130E"/>` +
    `<svg width="${w}" height="190" viewBox="0 0 ${w} 190">${sky(head, { at: [0.5, 0.42], disc: 48, clouds: 0.45 })}${shape(ridge(head, 0.8, 0.2, 1), c.far)}${minster(head, w / 2, 150, 0.86)}${shape(ridge(head, 0.98, 0.1, 2), c.near)}${sparks(head, 50)}</svg>` +
    `<rect y="120" width="${w}" height="72" fill="#1A130E" opacity=".6"/>` +
    goldTitle(title, w / 2, 152, { size: 25, anchor: 'middle', spacing: 2 }) +
    `<path d="M${w / 2},${top + 8}V${h - 20}" stroke="#5A4B36" stroke-width="1.4" stroke-dasharray="2 4"/>` +
    floors
      .map(({ name, text }, i) => {
        const y = top + 14 + i * step;
        const room = step - 16;
        // Runs from 0 to just below 1. Of five floors the first three get the lighter panel and
        // the canvas's light, the last two the darker panel and a red glow.
        const depth = i / floors.length;
        // Three kinds of figure take turns down the page. The clip path below cuts them off at the
        // panel, as their size is fixed while the room varies.
        const mark =
          i % 3 === 0
            ? wanderer(w * 0.78, y + room - 8, 0.44, '#0A0503')
            : i % 3 === 1
              ? tent(c, w * 0.78, y + room - 8, 0.66)
              : minster(c, w * 0.78, y + room - 6, 0.36, i);
        return (
          shape(
            plate(12, y, w - 24, room, 6),
            depth < 0.5 ? '#2C2018' : '#24160F',
            'stroke="#927C55" stroke-width=".8"',
          ) +
          glow(w * 0.78, y + room * 0.6, 46, room * 0.42, depth < 0.5 ? c.light : '#B5321A', 0.55) +
          `<defs><clipPath id="floor${i}"><rect x="12" y="${round(y)}" width="${w - 24}" height="${round(room - 1)}"/></clipPath></defs><g clip-path="url(#floor${i})">${mark}</g>` +
          `<path d="${nail(28, y + 19, 8, 0.8, 0.4)}" fill="#F08A3C"/>` +
          write(name, 42, y + 24, { size: 13, fill: '#F4B66E' }) +
          text
            .split('|')
            .map((line, row) => write(line, 24, y + 43 + row * 15, { size: 10, fill: '#D8CAAD' }))
            .join('')
        );
      })
      .join('') +
    write('灰烬誓约者 · 整理', w / 2, h - 10, { size: 8, anchor: 'middle', fill: '#877D6B' })
  );
}

/** A tower that rises through all weathers, floor numbers at its side. */
export function tower(c: Canvas): string {
  const { w, h } = c;
  // Each storey drawn stands for five floors, so the label on every fourth one reads 20, 40, 60,
  // 80 and 100.
  const floors = 20;
  const step = (h * 0.86) / floors;
  const body = times(floors, (i) => {
    // The foot of the storey, counted upwards from 97% of the height. Windows reach 31 units above
    // it at any canvas size, so a storey must be taller than that; h = 1000 gives 43.
    const y = h * 0.97 - i * step;
    // Narrows from 62 at the foot to 31.6 at the top, where the ledge adds 5; the roof's half
    // width of 38 just overhangs it.
    const half = 62 - i * 1.6;
    return (
      shape(
        `M${w / 2 - half},${round(y)}L${round(w / 2 - half + 2)},${round(y - step + 6)}H${round(w / 2 - half - 5)}V${round(y - step)}H${round(w / 2 + half + 5)}V${round(y - step + 6)}H${round(w / 2 + half - 2)}L${w / 2 + half},${round(y)}Z`,
        i % 2 ? '#17100C' : '#1D140E',
        'stroke="#4A3A28" stroke-width=".6"',
      ) +
      times(3, (j) =>
        c.r() < 0.6
          ? `<path d="M${round(w / 2 - 26 + j * 26 - 4)},${round(y - 8)}v-14q4,-9 4,-9q4,9 4,9v14Z" fill="${c.fire}"/>`
          : '',
      ) +
      (i % 4 === 3
        ? write(`${(i + 1) * 5} 层`, w - 16, y - 10, { size: 11, anchor: 'end', edge: 2 })
        : '')
    );
  });
  // Equals the upper edge of the last storey, so the roof sits on it without a gap: at h = 1000 it
  // is 110, and the tip is at 34.
  const top = h * 0.97 - floors * step;
  return (
    sky(c, { at: [0.5, 0.14], disc: 46, reach: 0.3, clouds: 0.6, grain: '.012 .01' }) +
    times(5, (i) =>
      shape(ridge(c, 0.5 + i * 0.1, 0.06, i + 1), i < 3 ? c.far : c.mid, 'opacity=".6"'),
    ) +
    shape(
      `M${w / 2 - 38},${round(top)}L${w / 2},${round(top - 76)}L${w / 2 + 38},${round(top)}Z`,
      '#17100C',
    ) +
    body +
    shape(ridge(c, 0.985, 0.02, 9), c.near) +
    wanderer(w * 0.2, h * 0.975, 0.5, c.near) +
    sparks(c, 160, 0, 1, c.spark, 1.3) +
    goldTitle('百层高塔', w / 2, 40, { size: 24, anchor: 'middle', spacing: 4 })
  );
}
