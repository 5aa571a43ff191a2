import * as Clipboard from 'expo-clipboard';

import { showToast } from './toast';

/** Copies a text to the clipboard, shows the result in a toast, and returns whether it succeeded. */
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
