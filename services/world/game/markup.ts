const CODES = { bright: 100, purple: 105, red: 113, blue: 115, green: 126, orange: 148, gold: 150 };

type Color = keyof typeof CODES;

/** A text in the game's colour markup. */
export const colored = (color: Color, text: string | number) => `@#${CODES[color]}${text}#E`;

export const plainText = (text: string) => text.replace(/@#\d{3}|#E/g, '');

/** Colours every figure of a plain text. */
export const withFigures = (text: string, color: Color = 'bright') =>
  text.replace(/[+-]?\d+(\.\d+)?%?/g, (figure) => colored(color, figure));

/** Puts the game's marker between the first `active` lines and the ones not in force yet. */
export const splitActive = (lines: string[], active: number) =>
  active < lines.length ? [...lines.slice(0, active), 'FakeItem', ...lines.slice(active)] : lines;
