import { IMAGE_SERVICE_DOMAIN } from '@/core/settings';

interface Rendition {
  url: string;
  /** In pixels; a height wins over a width. */
  h?: number;
  w?: number;
}

/** The address of a smaller rendition, for pictures that the image service can resize. */
export function getFilePickerURL({ url, h, w }: Rendition): string {
  // A file picked in a browser has an address that names the page's host, maybe the service's own.
  if (!url.includes(IMAGE_SERVICE_DOMAIN) || url.startsWith('blob:')) return url;
  return h
    ? `${url}?fop=imageView/2/h/${Math.round(h)}`
    : `${url}?fop=imageView/2/w/${Math.round(w ?? 0)}`;
}
