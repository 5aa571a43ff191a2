import { colorTable } from './colorTable';

interface GameColor {
  color: string;
  id: string;
  outlineColor?: string;
}

/** The game's text colours under "#" and their code of three digits. */
export const colors: Record<string, GameColor> = {};

for (const [code, value] of Object.entries(colorTable)) {
  const [color, outlineColor] = value.split(' ');
  const id = `#${code}`;
  colors[id] = outlineColor ? { color, id, outlineColor } : { color, id };
}
