/*
 * Composes the larger pictures: banners, entry and page backgrounds, splash screens and theme
 * strips. on turns a name into a canvas with a palette and a seed, and the drawing functions then
 * stack layers from sky to foreground, mostly closing with a vignette. Sizes are multiplied by a
 * factor k taken from the picture's height or width, so a scene keeps its proportions. Titles are
 * drawn after the scenery, so that nothing covers them.
 */
import { id, linear, nail, round } from '../../../art/shapes/motifs';
import { wanderer } from '../../../art/shapes/silhouettes';
import { canvas, fog, sky, vignette, type Canvas, type LightName } from './canvas';
import { dragon, fighter, host, minster, pines, ravens, ridge, shape, sparks } from './land';
import { glow, seedOf } from './shapes';
import { sprite } from './sprites';
import { goldTitle, write } from './text';

// Larger pictures that the game's makers would deliver: banners, start pictures, themes.

const LOOKS: Record<string, LightName> = {
  'ember-moon': 'ember',
  'frost-gorge': 'frost',
  'build-contest': 'gold',
  'war-song': 'blood',
  'word-forge': 'ash',
  'new-server': 'dawn',
  'first-post': 'night',
  hunters: 'moss',
  bind: 'ember',
  start: 'ember',
  season: 'frost',
  invite: 'dawn',
  contest: 'gold',
  words: 'ash',
  server: 'night',
  library: 'moss',
  ember: 'ember',
  frost: 'frost',
  moss: 'moss',
  ash: 'ash',
  moon: 'night',
  gold: 'gold',
};
/**
 * Repeats are kept, so a palette listed more often is picked more often for unknown names: ember
 * fills 4 of the 22 places. A new entry in LOOKS changes the remainder and may recolour those
 * pictures.
 */
const ALL = Object.values(LOOKS);

const on = (name: string, w: number, h: number): Canvas => {
  const seed = seedOf(name);
  // A listed name has a fixed palette; for others the seed chooses one.
  return canvas(w, h, LOOKS[name] ?? ALL[seed % ALL.length]!, seed);
};

/** The foreground figure, picked at random. */
const cast = (c: Canvas, k: number) =>
  [
    wanderer(c.w * 0.8, c.h * 0.92, k * 0.5, c.near, true),
    fighter(c.w * 0.56, c.h * 0.9, k * 0.56, c.near),
    host(c, 0.9, k * 0.7, c.near, 2, 0.4, 1),
    dragon(c.w * 0.13, c.h * 0.2, k * 0.3, c.near, -10) +
      wanderer(c.w * 0.86, c.h * 0.92, k * 0.46, c.near, true),
  ][c.seed % 4]!;

/** "title|line": the title is on the right, where the castle leaves room. */
export function banner(name: string, about: string, w: number, h: number): string {
  const c = on(name, w, h);
  // Offsets and type sizes are meant for a height of 165, where k is 1.
  const k = h / 165;
  // Parts after a second "|" are ignored. With an empty title the line is not drawn either,
  // because title guards both.
  const [title = '', line = ''] = about.split('|');
  // Each fog lies in front of the layer before it, which sets the castle back from the nearer
  // ridges. cast builds its four candidates before the seed picks one, so the cost is that of all
  // four.
  return (
    sky(c, { at: [0.3, 0.42], disc: 46 * k, clouds: 0.5 }) +
    ravens(c, 5) +
    shape(ridge(c, 0.7, 0.27, 1), c.far) +
    fog(c, 0.5, 0.86, 0.4) +
    minster(c, w * 0.3, h * 0.75, k * 0.98) +
    shape(ridge(c, 0.78, 0.08, 2), c.mid) +
    fog(c, 0.62, 1, 0.4) +
    cast(c, k) +
    shape(ridge(c, 0.94, 0.16, 3), c.near) +
    sparks(c, 90, 0.2) +
    vignette(c, 0.6) +
    (title &&
      goldTitle(title, w - 20 * k, h * 0.43, { size: 33 * k, anchor: 'end', spacing: 3 * k }) +
        write(line, w - 22 * k, h * 0.58, {
          size: 11.5 * k,
          anchor: 'end',
          spacing: 1,
          edge: 2.4 * k,
          fill: '#FAEEBA',
        }))
  );
}

/** Words for the left side of an entry. */
export function entryTitle(about: string, h: number): string {
  // Returns words without a background. The height moves the baselines but not the type sizes: at
  // 90 they fall at 46.8 and 68.4.
  const [title = '', line = ''] = about.split('|');
  return (
    goldTitle(title, 18, h * 0.52, { size: 28, spacing: 3 }) +
    write(line, 20, h * 0.76, { size: 11, spacing: 1, edge: 2.4, fill: '#FAEEBA' })
  );
}

/** The background of an entry or a page, without text. */
export function ground(name: string, w: number, h: number, quiet: boolean): string {
  const c = on(name, w, h);
  const k = h / 160;
  // A quiet ground has no moon and gets a 38% dark veil over the scenery, which lowers the
  // contrast behind whatever lies on top. The veil comes before the vignette, so the edges still
  // end up darker.
  return (
    sky(c, { at: [0.72, 0.4], disc: quiet ? 0 : 24 * k, reach: 0.5, clouds: 0.5 }) +
    shape(ridge(c, 0.66, 0.3, 1), c.far) +
    minster(c, w * 0.74, h * 0.66, k * 0.62) +
    fog(c, 0.46, 0.9, 0.45) +
    pines(c, 0.88, k * 0.7, c.mid) +
    shape(ridge(c, 0.94, 0.14, 3), c.near) +
    sparks(c, 60, 0.2) +
    (quiet ? `<rect width="${w}" height="${h}" fill="#1D1611" opacity=".38"/>` : '') +
    vignette(c, 0.7)
  );
}

/** The splash picture. */
export function startScreen(name: string, w: number, h: number): string {
  const c = on(name, w, h);
  // Taken from the width, not the height as in the other scenes, because this picture is tall.
  const k = w / 300;
  // An unknown name gives no title, and the ornamental rule under it goes too.
  const title = { start: '', season: '霜喉远征', invite: '同赴余烬' }[name] ?? '';
  // The sprite is centred on its own x = 150, which translate(-150 -4) moves onto the middle of
  // the picture. The filter is referred to by id and must be defined in the enclosing SVG.
  const king = `<g filter="url(#dusk)"><g transform="translate(${w / 2} ${round(h * 0.38)}) scale(${round(k * 0.82)}) translate(-150 -4)">${sprite('hero')}</g></g>`;
  // Repeats the king's transform so that the eyes land on his face; change both together. They are
  // a separate group because the dusk filter on the king would also change their glow.
  const eyes = `<g transform="translate(${w / 2} ${round(h * 0.38)}) scale(${round(k * 0.82)}) translate(-150 -4)"><path d="M134,63.5L147,67.5V70L135,67ZM166,63.5L153,67.5V70L165,67Z" fill="#FFB066" filter="url(#soft2)"/></g>`;
  // The second fog comes after the king and the eyes, so his lower part sinks into the haze.
  return (
    sky(c, { at: [0.5, 0.34], disc: 92 * k, reach: 0.5, clouds: 0.55, grain: '.007 .014' }) +
    ravens(c, 9, 0.06, 0.34) +
    shape(ridge(c, 0.6, 0.12, 1), c.far) +
    minster(c, w * 0.2, h * 0.58, k * 0.9, 2, true) +
    minster(c, w * 0.86, h * 0.6, k * 0.8, 5, true) +
    fog(c, 0.42, 0.8, 0.5) +
    king +
    eyes +
    fog(c, 0.66, 1.04, 0.55) +
    shape(ridge(c, 0.98, 0.06, 3), c.near) +
    sparks(c, 170, 0.2, 1, c.spark, 1.4) +
    vignette(c) +
    (title &&
      goldTitle(title, w / 2, h * 0.17, { size: 46 * k, anchor: 'middle', spacing: 7 * k }) +
        `<path d="M${w * 0.2},${h * 0.2}H${w * 0.8}" stroke="#D9BA83" stroke-width=".8"/><path d="${nail(w / 2, h * 0.2, 6, 1.3, 0.4)}" fill="#FAEEBA"/>`)
  );
}

/** A seasonal header, tab bar or tab indicator. */
export function theme(name: string, w: number, h: number): string {
  // The name does not choose the palette here; it only seeds the canvas, since ember is fixed by
  // the argument.
  const c = on('ember', w, h);
  const [a, b] = [id('a'), id('b')];
  const warm = `<defs>${linear(a, 0, 0, 0, h, [
    [0, '#2A1109'],
    [1, '#5A2110'],
  ])}${linear(b, 0, 0, w, 0, [
    [0, '#8A4A20'],
    [0.5, '#F4B66E'],
    [1, '#8A4A20'],
  ])}</defs>`;
  if (name.startsWith('arrow')) {
    const up = name === 'arrow-up';
    // The raised arrow has its base at 86% of the height and no glow. At height 86 its base is at
    // 73.96 and its tip at 60.2; the other arrow runs from 86 to 72.24.
    const y = up ? h * 0.86 : h;
    return `${warm}${up ? '' : glow(w / 2, h, w * 0.5, h * 0.8, '#E0662A', 0.9)}<path d="M${w * 0.06},${y}C${w * 0.36},${y - h * 0.02} ${w * 0.46},${y - h * 0.05} ${w / 2},${y - h * 0.16}C${w * 0.54},${y - h * 0.05} ${w * 0.64},${y - h * 0.02} ${w * 0.94},${y}Z" fill="url(#${b})"/>`;
  }
  // The bright line is at the top of a tab bar and at the bottom of a header. The glow takes the
  // opposite edge.
  const edge = name === 'tabbar' ? 1 : h - 1;
  return `${warm}<rect width="${w}" height="${h}" fill="url(#${a})"/>${minster(c, w * 0.86, h, h / 150, 2)}${minster(c, w * 0.12, h * 1.04, h / 170, 5)}${glow(w / 2, name === 'tabbar' ? h : 0, w * 0.6, h, '#C4471A', 0.45)}${sparks(c, 40)}<rect y="${edge - 0.5}" width="${w}" height="1" fill="url(#${b})"/>`;
}
