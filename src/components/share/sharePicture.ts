import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';

import { log } from '@/core/log';
import { showToast } from '@/core/toast';
import type { ShareChannel } from '@/data/share/channels';
import { shareLink, shareLocalImage, type ShareConfig } from '@/data/share/share';
import { album } from '@/platform/album';
import { captureView } from '@/platform/capture';
import { DeviceType, dPermissionAndroidRequest, SceneType } from '@/platform/permissions';
import { isAndroid } from '@/platform/platformName';

export interface ShareSource {
  /** A remote picture. */
  saveImageUri?: string;
  /** What is captured, and where it is rendered. */
  ShootView?: ReactNode;
  viewRef?: RefObject<View | null>;
  /** A link, where there is no picture. */
  shareInfo?: ShareConfig;
}

async function pictureToSave({ saveImageUri, viewRef }: ShareSource) {
  if (!saveImageUri) return viewRef?.current && captureView(viewRef, { quality: 0.8 });
  if (!isAndroid) return saveImageUri;
  return album.downloadPicture(saveImageUri).catch(() => {
    showToast('获取图片失败');
    return saveImageUri;
  });
}

const mayWrite = () =>
  dPermissionAndroidRequest(SceneType.SAVE_LOCAL, DeviceType.WRITE_LOCAL).catch(() => false);

/** Saves a remote picture or what a view shows to the album. */
export async function savePicture(source: ShareSource): Promise<string | undefined> {
  try {
    const picture = await pictureToSave(source);
    if (!picture) return undefined;
    if (isAndroid && !(await mayWrite())) {
      showToast('保存图片，获取权限失败');
      return undefined;
    }
    const saved = await album.savePicture(picture);
    if (saved) showToast('图片已保存！');
    return saved;
  } catch (error) {
    showToast(`图片保存失败: ${(error as Error | undefined)?.message || '其他'}`);
    return undefined;
  }
}

/** Sends a remote picture, a view or a link, whichever is given, to a social app. */
export async function shareTo(shareChannel: ShareChannel, source: ShareSource) {
  const { saveImageUri, ShootView, viewRef, shareInfo } = source;
  if (!saveImageUri && !ShootView) return shareLink({ ...shareInfo, shareChannel });
  if (!saveImageUri && !viewRef?.current) return showToast('未发现要分享的内容');
  try {
    const file = saveImageUri
      ? await album.downloadPicture(saveImageUri)
      : await captureView(viewRef!, { quality: 0.6, fileName: 'bdShot' });
    const imagePath = file.replace('file://', '');
    log.info('shareShootView:', imagePath);
    await shareLocalImage({ shareChannel, imagePath });
  } catch (error) {
    log.error('share', error);
  }
}
