import type { Picture } from '../catalog';
import { EMBER, metalDefs, toned } from './metal';
import { drawScene } from './scenes';
import { round, startNames } from './shapes';

/** Drawings are made in design points; a picture has several pixels to each. */
const SCALE = 2;

/** The whole picture as an SVG document of its own size. */
export function drawPicture({ name, width, height }: Picture): string {
  startNames();
  const [w, h] = [round(width / SCALE), round(height / SCALE)];
  const body = drawScene(name, w, h);
  return toned(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${w} ${h}">${metalDefs(EMBER)}${body}</svg>`,
    EMBER,
  );
}
