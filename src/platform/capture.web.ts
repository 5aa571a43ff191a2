import type { CaptureView } from './capture.types';

const ADDRESS = /url\(["']?(?!data:)([^"')]+)["']?\)/g;

/** An image made from markup can't load resources, so everything must be inlined. */
async function toDataAddress(address: string): Promise<string> {
  const content = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

async function embedAddresses(css: string): Promise<string> {
  const addresses = new Set([...css.matchAll(ADDRESS)].map(([, address]) => address));
  let embedded = css;
  for (const address of addresses) {
    embedded = embedded.replaceAll(address, await toDataAddress(address));
  }
  return embedded;
}

const pageStyles = () =>
  embedAddresses(
    [...document.styleSheets]
      .flatMap((sheet) => [...sheet.cssRules])
      .map(({ cssText }) => cssText)
      .join('\n'),
  );

async function embedPicture(picture: HTMLImageElement) {
  picture.loading = 'eager';
  try {
    if (!picture.src.startsWith('data:')) picture.src = await toDataAddress(picture.src);
  } catch {
    // One missing picture doesn't fail the capture.
    picture.removeAttribute('src');
  }
}

async function embedSvgPicture(picture: SVGImageElement) {
  const { href } = picture;
  if (!href.baseVal || href.baseVal.startsWith('data:')) return;
  href.baseVal = await toDataAddress(href.baseVal).catch(() => '');
}

async function copyOf(element: HTMLElement): Promise<HTMLElement> {
  const copy = element.cloneNode(true) as HTMLElement;
  copy.style.transform = 'none';
  copy.style.margin = '0';
  copy.style.width = `${element.offsetWidth}px`;
  await Promise.all([
    ...[...copy.querySelectorAll('img')].map(embedPicture),
    ...[...copy.querySelectorAll('image')].map(embedSvgPicture),
  ]);
  for (const painted of copy.querySelectorAll<HTMLElement>('[style*="url("]')) {
    painted.style.cssText = await embedAddresses(painted.style.cssText);
  }
  return copy;
}

/** Lets the browser draw a copy of the element into a picture. */
export const captureView: CaptureView = async ({ current }) => {
  const element = current as unknown as HTMLElement | null;
  if (!element) throw new Error('nothing to capture');
  const { offsetWidth: width, offsetHeight: height } = element;

  const styles = document.createElement('style');
  styles.textContent = await pageStyles();
  const page = document.createElement('div');
  page.append(styles, await copyOf(element));
  const markup = new XMLSerializer().serializeToString(page);
  const drawing = new Image();
  drawing.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
      `<foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`,
  )}`;
  await drawing.decode();

  const canvas = document.createElement('canvas');
  const scale = Math.max(2, devicePixelRatio);
  canvas.width = width * scale;
  canvas.height = height * scale;
  canvas.getContext('2d')?.drawImage(drawing, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve, reject) => {
    canvas.toBlob((content) => {
      if (content) resolve(URL.createObjectURL(content));
      else reject(new Error('图片过大'));
    }, 'image/png');
  });
};
