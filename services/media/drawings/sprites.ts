import { gear, isTall, type GearName } from '../../../art/shapes/gear';
import { EMBER, metalDefs, toned } from '../../../art/shapes/metal';
import { hero } from './hero';

// Metal is slow to render, more so in a large picture. Shapes used in many pictures are rendered once and embedded as
// bitmaps.

interface Sprite {
  name: string;
  width: number;
  height: number;
  /** Padding around the view box for glow that extends beyond it. */
  margin: number;
  body: string;
}

const SCALE = 2;

export const SPRITES: Sprite[] = [
  { name: 'hero', width: 300, height: 510, margin: 0, body: hero() },
  ...(Object.keys(gear) as GearName[]).map((name) => ({
    name,
    width: 100,
    height: isTall(name) ? 200 : 100,
    margin: 8,
    body: gear[name],
  })),
];
const byName = new Map(SPRITES.map((sprite) => [sprite.name, sprite]));

export const drawSprite = ({ width, height, margin, body }: Sprite) => {
  const [w, h] = [width + 2 * margin, height + 2 * margin];
  return toned(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w * SCALE}" height="${h * SCALE}" viewBox="${-margin} ${-margin} ${w} ${h}">${metalDefs(EMBER)}${body}</svg>`,
    EMBER,
  );
};

const finished = new Map<string, string>();
export const keepSprite = (name: string, png: Buffer) =>
  void finished.set(name, `data:image/png;base64,${png.toString('base64')}`);

/** The finished image, in its original view box. */
export function sprite(name: GearName | 'hero'): string {
  const { width, height, margin, body } = byName.get(name)!;
  const image = finished.get(name);
  return image
    ? `<image x="${-margin}" y="${-margin}" width="${width + 2 * margin}" height="${height + 2 * margin}" href="${image}"/>`
    : body;
}
