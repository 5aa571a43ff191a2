import { hotUpdate } from '@/platform/hotUpdate';
import { platformOS, platformVersion } from '@/platform/platformName';

/** The user agent sent to the image, video and file services and to web pages. */
export function getAppUserAgent(): string {
  return `vorhalHelper/${hotUpdate.packageVersion} (${platformOS} ${platformVersion})`;
}
