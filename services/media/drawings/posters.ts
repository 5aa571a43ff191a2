/*
 * Stacks a popup picture as one SVG string: scene, veil, title, thin rule, line of text and
 * button. Later pieces paint over earlier ones, so the order of joining matters.
 */
import { cusp, id, linear, plate } from '../../../art/shapes/motifs';
import { drawScene } from './scenes';
import { goldTitle, write } from './text';

/** "title|line|scene": the scene darkens towards the words at its foot. */
export function popupPoster(about: string, w: number, h: number): string {
  const [title = '', line = '', scene = ''] = about.split('|');
  const fade = id('f');
  // The veil is clear down to 45% of the height and reaches full strength at 85%; for h = 400 it
  // deepens from y = 180 to 340.
  const shade = linear(fade, 0, h * 0.45, 0, h * 0.85, [
    [0, '#110A06', 0],
    [1, '#110A06', 0.88],
  ]);
  return (
    drawScene(scene, w, h) +
    `<defs>${shade}</defs><rect width="${w}" height="${h}" fill="url(#${fade})"/>` +
    goldTitle(title, w / 2, h * 0.74, { size: 34, anchor: 'middle', spacing: 4 }) +
    `<path d="${cusp(w * 0.16, w * 0.84, h * 0.775, -3)}" fill="none" stroke="#B08F5E" stroke-width=".7"/>` +
    write(line, w / 2, h * 0.83, {
      size: 11.5,
      spacing: 1,
      edge: 2.4,
      fill: '#FAEEBA',
      anchor: 'middle',
    }) +
    `<path d="${plate(w / 2 - 56, h * 0.865, 112, 29, 4, 3)}" fill="#6E2A10" stroke="#F0CE92"/>` +
    write('前往查看', w / 2 + 1, h * 0.865 + 19.5, {
      size: 13,
      anchor: 'middle',
      spacing: 2,
      fill: '#FAEEBA',
    })
  );
}
