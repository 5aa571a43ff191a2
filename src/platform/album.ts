import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

import { getAppUserAgent } from '@/core/userAgent';

import type { Album } from './album.types';
import { isIos } from './platformName';

async function downloadPicture(uri: string): Promise<string> {
  const address = Paths.join(Paths.cache, `${Date.now()}.png`);
  const headers = { 'User-Agent': getAppUserAgent() };
  try {
    await File.downloadFileAsync(uri, new File(address), { headers });
  } catch (cause) {
    // The player is shown this text.
    throw new Error('图片下载失败', { cause });
  }
  return address;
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
