import type { Album } from './album.types';

async function downloadPicture(uri: string): Promise<string> {
  const reply = await fetch(uri).catch(() => undefined);
  if (!reply?.ok) throw new Error('图片下载失败');
  return URL.createObjectURL(await reply.blob());
}

/** A browser's album is its folder of downloads. */
export const album: Album = {
  async savePicture(uri) {
    const link = document.createElement('a');
    link.href = uri.startsWith('http') ? await downloadPicture(uri) : uri;
    link.download = `${Date.now()}.png`;
    link.click();
    return link.download;
  },
  downloadPicture,
};
