import * as Clipboard from 'expo-clipboard';

import { showToast } from './toast';

/** Puts a text on the clipboard, tells the player how that went, and gives whether it is there. */
export async function copyText(text: string, doneText = '复制成功'): Promise<boolean> {
  try {
    await Clipboard.setStringAsync(text);
  } catch {
    showToast('复制失败');
    return false;
  }
  showToast(doneText);
  return true;
}
