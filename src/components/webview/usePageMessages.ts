import { Linking } from 'react-native';

import { safeJSONParse } from '@/core/json';
import { log } from '@/core/log';
import { openVorhal } from '@/core/openVorhal';
import { IOS_GAME_LAUNCH_URL } from '@/core/settings';
import { setStorageItem } from '@/core/storage';
import { firstPublishKeyOf } from '@/core/storageKeys';
import { isOwnAddress } from '@/core/webAddress';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { accountBridge } from '@/platform/accountBridge';
import { isAndroid } from '@/platform/platformName';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

interface PageMessage {
  message?: string;
  params?: unknown;
}

/** Handles requests from first-party pages. */
export function usePageMessages() {
  const linkToScreen = useLinkToScreen();

  const act = async ({ message, params }: PageMessage): Promise<void> => {
    if (message === 'login') {
      accountBridge.login();
    } else if (message === 'startGame') {
      if (isAndroid) openVorhal();
      else await Linking.openURL(IOS_GAME_LAUNCH_URL);
    } else if (message === 'bindAvatar') {
      linkToScreen({ screen: 'bindAvatarScreen' });
    } else if (message === 'actComplete' && params === 'firstPublish') {
      const appuid = getAppUid(store.getState());
      if (appuid) await setStorageItem(firstPublishKeyOf(appuid), 'done');
    }
  };

  return (text: string, pageAddress: string): void => {
    if (!text || !isOwnAddress(pageAddress)) return;
    const content = safeJSONParse<PageMessage | null>(text);
    if (!content?.message) return;
    act(content).catch((error: unknown) => log.error('page message', error));
  };
}
