import { defaultHTMLElementModels, HTMLContentModel, type Element } from '@native-html/render';
import { processColor } from 'react-native';

const MODELS: Partial<Record<string, { contentModel: HTMLContentModel }>> =
  defaultHTMLElementModels;
const BLOCKS = ['caption', 'center', 'details', 'fieldset', 'form', 'legend', 'summary'];

/** The relative luminance at which a text has a contrast of 3 to 1 on the page. */
const READABLE = 0.165;

function isReadable(color: string) {
  const value = Number(processColor(color) ?? 0);
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(
    (bits) => (((value >> bits) & 255) / 255) ** 2.2,
  );
  return alpha * (0.2126 * red + 0.7152 * green + 0.0722 * blue) > READABLE;
}

/** What a text may decide itself. All other styles were made for a wide, white page and its fonts. */
const OWN_STYLES = /^(border.*|display|font-style|font-weight|list-style.*|text-.*|white-space)$/;
const FONT_SIZE = /^(\d\d(\.\d+)?p[tx]|[1-9](\.\d+)?r?em)$/;
/** Below a hundred points: larger gaps leave no room for the text, and negative ones put it over the text before. */
const GAP = /^(0[a-z%]*|\d?\d(\.\d+)?p[tx]|\d(\.\d+)?(r?em|%))$/;

function isWanted(declaration: string) {
  const [name, value = ''] = declaration
    .trim()
    .toLowerCase()
    .split(/\s*:\s*/);
  if (name === 'color') return isReadable(value);
  if (name === 'font-size') return FONT_SIZE.test(value);
  if (/^(margin|padding|letter-spacing)/.test(name)) {
    return value.split(/\s+/).every((length) => GAP.test(length));
  }
  // A border of hundreds of points leaves no room either.
  return OWN_STYLES.test(name) && !/(^|[^.\d])\d{3}[.\d]*p/.test(value);
}

/** Editors paste texts from documents and web pages, with elements that the renderer drops. */
export function adaptElement(element: Element): void {
  const { name, attribs } = element;
  const model = MODELS[name]?.contentModel ?? HTMLContentModel.none;
  if (model === HTMLContentModel.none) element.name = BLOCKS.includes(name) ? 'div' : 'span';

  // A word processor writes bullets as letters of a symbol font.
  const [mark] = element.children;
  if (/mso-list:\s*ignore/i.test(attribs.style) && mark && 'data' in mark) {
    mark.data = mark.data.replace(/^\w$/, '•');
  }

  // On a phone, automatic margins collapse the tables within, and push the text of lists off the screen.
  const ownStyle = (attribs.style ?? '')
    .replace(/pre-wrap/i, 'pre')
    .replace(/\bauto\b/gi, '0')
    // The renderer splits a border at its spaces, also within its colour.
    .replace(/,\s+/g, ',');
  const align = name === 'center' ? name : name !== 'table' && attribs.align;
  const style = [
    align && `text-align:${align}`,
    name === 'font' && attribs.color && `color:${attribs.color}`,
    ...ownStyle.split(';'),
  ].filter((declaration) => declaration && isWanted(declaration));
  // A line's height is inherited in points, so larger text would overlap itself.
  const [, size, unit] = /font-size\s*:\s*([\d.]+)([a-z]+)/i.exec(style.join(';')) ?? [];
  if (size) style.push(`line-height:${1.45 * Number(size)}${unit}`);
  attribs.style = style.join(';');
}
