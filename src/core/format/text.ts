const CHINESE = /[\u4e00-\u9fa5]/;

const weightOf = (unit: string) => (CHINESE.test(unit) ? 2 : 1);

/** Length of a text in which a Chinese character counts twice. */
export function getStrCharacterLength(text: string) {
  let length = 0;
  for (let i = 0; i < text.length; i += 1) length += weightOf(text[i]);
  return length;
}

/** The start of a text up to a weighted length, which a last Chinese character may exceed by one. */
export function sliceStrCharacter(text: string, limit: number) {
  let length = 0;
  let end = 0;
  while (end < text.length && length < limit) {
    length += weightOf(text[end]);
    end += 1;
  }
  return text.slice(0, end);
}

/** U+2006 doesn't count: pinyin keyboards put it between the syllables of an unfinished word. */
export const hasTypedWhitespace = (text: string) => /[^\S\u2006]/.test(text);
