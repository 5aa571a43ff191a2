import { IMAGE_SERVICE_DOMAIN } from '@/core/settings';
import { isOnDomain } from '@/core/webAddress';

interface Rendition {
  url: string;
  /** In pixels; a height wins over a width. */
  h?: number;
  w?: number;
}

/** The address of a smaller rendition, for pictures that the image service can resize. */
export function getFilePickerURL({ url, h, w }: Rendition): string {
  if (!isOnDomain(url, IMAGE_SERVICE_DOMAIN)) return url;
  return h
    ? `${url}?fop=imageView/2/h/${Math.round(h)}`
    : `${url}?fop=imageView/2/w/${Math.round(w ?? 0)}`;
}
