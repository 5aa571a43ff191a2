import { colors } from './colors';

interface DescRun {
  color: string;
  desc: string;
}

/** Splits a text of the game at its colour codes: "@#" with three digits, or "#E" for the default colour. */
export function getSkillDescList(
  text: string | null | undefined,
  defaultColor = colors['#000'].color,
): DescRun[] {
  if (!text) return [];
  // With a group in the pattern the pieces alternate: text, code, text, code, text.
  const [start, ...pieces] = text.replaceAll('#E', '@#000').split(/@(#\d{3})/);
  const runs = start ? [{ color: defaultColor, desc: start }] : [];
  for (let i = 0; i < pieces.length; i += 2) {
    const color = pieces[i] === '#000' ? undefined : colors[pieces[i]]?.color;
    runs.push({ color: color ?? defaultColor, desc: pieces[i + 1] });
  }
  return runs;
}
