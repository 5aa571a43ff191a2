import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

import { getAppUserAgent } from '@/core/userAgent';

import type { Album } from './album.types';
import { isIos } from './platformName';

/** By a picture's first byte. An iPhone saves only a file whose name fits its content, whatever its address says. */
const EXTENSIONS: Record<number, string> = { 0x89: 'png', 0xff: 'jpg', 0x47: 'gif', 0x52: 'webp' };

async function downloadPicture(uri: string): Promise<string> {
  const file = new File(Paths.cache, `${Date.now()}`);
  const headers = { 'User-Agent': getAppUserAgent() };
  try {
    await File.downloadFileAsync(uri, file, { headers });
    const content = file.open();
    const [first] = content.readBytes(1);
    content.close();
    file.rename(`${file.name}.${EXTENSIONS[first] ?? 'png'}`);
  } catch (cause) {
    // The player is shown this text.
    throw new Error('图片下载失败', { cause });
  }
  return file.uri;
}

export const album: Album = {
  async savePicture(uri) {
    // Android was asked before, with the reason.
    if (isIos && !(await requestPermissionsAsync(true)).granted) {
      throw new Error('没有相册权限，请在系统设置中开启');
    }
    const file = uri.startsWith('http') ? await downloadPicture(uri) : uri;
    return (await Asset.create(file)).id;
  },
  downloadPicture,
};
