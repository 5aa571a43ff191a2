import { plate } from '../../../art/shapes/motifs';
import { drawScene } from './scenes';
import { glow } from './shapes';
import { goldTitle, write } from './text';

/** The banners that show a scene of their own in place of the castle. */
export const BANNER_SCENES: Record<string, string> = {
  'second-throne': 'throne-frost',
  'guild-season': 'camp-war',
  'gorge-guide': 'pass-snow',
  'entry-contest': 'forge-hall',
  'entry-create': 'circle-rune',
  festival: 'street-night',
  'return-guide': 'bridge-gorge',
  'new-server': 'harbour-dusk',
  'check-in': 'chest-gold',
  'invite-friends': 'camp-night',
};

/** "title|line" at the right; the scene is moved left to make room for it. */
export function sceneBanner(name: string, about: string, w: number, h: number): string {
  const [title, line] = about.split('|');
  const shift = w * 0.42;
  // The contest's screen crops the sides.
  const right = w - (name === 'entry-contest' ? 36 : 20);
  return (
    `<g transform="translate(${-shift} 0)">${drawScene(BANNER_SCENES[name], w + shift, h)}</g>` +
    glow(w * 0.8, h * 0.48, w * 0.36, h * 0.5, '#080503', 0.7) +
    goldTitle(title, right, h * 0.48, { size: 33, anchor: 'end', spacing: 3 }) +
    write(line, right - 2, h * 0.63, { size: 11.5, anchor: 'end', edge: 2.4, fill: '#FAEEBA' })
  );
}

/** A small plate with a word on it, on a field of 46 by 36. */
export const tagPlate = (word: string) =>
  `<path d="${plate(3, 8, 40, 20, 2.5)}" fill="#7A2209" stroke="#F4B66E" stroke-width=".8"/>` +
  write(word, 23, 22.5, { size: 12, anchor: 'middle', fill: '#FAEEBA' });
