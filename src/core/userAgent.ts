import { hotUpdate } from '@/platform/hotUpdate';
import { platformOS, platformVersion } from '@/platform/platformName';

/** How the app names itself to the image, video and file services and to web pages. */
export function getAppUserAgent(): string {
  return `vorhalHelper/${hotUpdate.packageVersion} (${platformOS} ${platformVersion})`;
}
