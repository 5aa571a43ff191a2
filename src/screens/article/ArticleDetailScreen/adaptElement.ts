import { defaultHTMLElementModels, HTMLContentModel, type Element } from '@native-html/render';
import { processColor } from 'react-native';

const MODELS: Partial<Record<string, { contentModel: HTMLContentModel }>> =
  defaultHTMLElementModels;
const BLOCKS = ['caption', 'center', 'details', 'fieldset', 'form', 'legend', 'summary'];

/** The relative luminance at which a text has a contrast of 3 to 1 on the page. */
const READABLE = 0.165;

function isReadable(color: string) {
  const value = Number(processColor(color.trim()) ?? 0);
  const [red, green, blue] = [16, 8, 0].map((bits) => (((value >> bits) & 255) / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue > READABLE;
}

/** Editors paste texts from documents and web pages, made for a white page and for elements that the renderer drops. */
export function adaptElement(element: Element): void {
  const { name, attribs } = element;
  const model = MODELS[name]?.contentModel ?? HTMLContentModel.none;
  if (model === HTMLContentModel.none) element.name = BLOCKS.includes(name) ? 'div' : 'span';

  const style = [name === 'font' && attribs.color && `color:${attribs.color}`, attribs.style]
    .filter(Boolean)
    .join(';')
    .replace(/(?<![\w-])color\s*:([^;]*)/gi, (rule, color) => (isReadable(color) ? rule : ''));
  // A line's height is inherited in points, so larger text would overlap itself.
  const [, size, unit] = /font-size\s*:\s*([\d.]+)([a-z]+)/i.exec(style) ?? [];
  attribs.style = size ? `${style};line-height:${1.45 * Number(size)}${unit}` : style;
}
