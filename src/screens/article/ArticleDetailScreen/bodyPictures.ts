import type { PreviewImage } from '@/core/routeParams';
import { isWebAddress } from '@/core/webAddress';

/** The address that a picture's `src` resolves to. Only pictures on the web are loaded. */
export function toPictureUrl(src = ''): string | undefined {
  const url = src.trim().replace(/^\/\//, 'https://');
  return isWebAddress(url) ? url : undefined;
}

/** The pictures of an article's text, in their order, for the viewer. */
export function findBodyPictures(html: string): PreviewImage[] {
  const tags = html.match(/<img[^>]*/gi) ?? [];
  return tags
    .flatMap((tag) => [...tag.matchAll(/src=(["'])(.*?)\1/gi)])
    .flatMap(([, , src]) => toPictureUrl(src.replaceAll('&amp;', '&')) ?? [])
    .map((url) => ({ url }));
}
