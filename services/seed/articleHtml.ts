import { pictureUrl } from '../media/catalog';

const LISTS = { ul: '- ', ol: '1. ' };

/** A link without a scheme is a page of our own. */
export const linkTo = (baseUrl: string, link: string) =>
  link.startsWith('/') ? baseUrl + link : link;

function inline(baseUrl: string, text: string): string {
  return text
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .replace(/\[(.+?)\]\((.+?)\)/g, (_all, label: string, link: string) => {
      return `<a href="${linkTo(baseUrl, link)}">${label}</a>`;
    });
}

function block(baseUrl: string, line: string): string {
  if (line.startsWith('## ')) return `<h3>${line.slice(3)}</h3>`;
  if (line.startsWith('> ')) return `<blockquote>${line.slice(2)}</blockquote>`;
  if (line.startsWith('!')) {
    const [name, caption] = line.slice(1).split('|');
    const picture = `<img src="${pictureUrl(baseUrl, 'scene', name)}">`;
    return `<figure>${picture}${caption ? `<figcaption>${caption}</figcaption>` : ''}</figure>`;
  }
  for (const [tag, mark] of Object.entries(LISTS)) {
    if (line.startsWith(mark))
      return `<${tag}><li>${inline(baseUrl, line.slice(mark.length))}</li></${tag}>`;
  }
  return `<p>${inline(baseUrl, line)}</p>`;
}

/**
 * One block a line: "## heading", "> quote", "- item", "1. item", "!picture|caption", else a paragraph.
 * Inside a line: **strong** and [label](link).
 */
export const articleHtml = (baseUrl: string, lines: string[]) =>
  lines
    .map((line) => block(baseUrl, line))
    .join('')
    .replace(/<\/(ul|ol)><\1>/g, '');
