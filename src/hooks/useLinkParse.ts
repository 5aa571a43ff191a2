import { Linking } from 'react-native';

import { showJuniorRefusal } from '@/core/juniorRefusal';
import { log } from '@/core/log';
import { APP_LINK_PREFIX } from '@/core/routes';
import { getStorageStringItem } from '@/core/storage';
import { STORAGE_KEY_CLIENTSN, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { isOwnAddress, isWebAddress } from '@/core/webAddress';
import { within } from '@/core/within';
import { getLoginTokenForActivity } from '@/data/account/commands';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

const GAME_LINK = 'plov://';
/** A page that asks for the system's browser: "out=1". */
const OPENS_OUTSIDE = /\bout=[^&]*\w/;

/** A slow reply shows a notice, so that the tap doesn't seem ignored. */
const NOTICE_AFTER_MS = 500;
const TOKEN_WAIT_MS = 10000;

/** Links that are still being opened. */
const opening = new Set<string>();

/** First-party pages identify the player by a dedicated token; other sites never get one. */
async function withActivityToken(link: string): Promise<string> {
  const appuid = getAppUid(store.getState());
  if (!appuid || !isOwnAddress(link)) return link;
  const token = await getStorageStringItem(STORAGE_KEY_TOKEN);
  if (!token) return link;
  const clientsn = (await getStorageStringItem(STORAGE_KEY_CLIENTSN)) ?? '';
  const notice = setTimeout(() => showToast('正在打开…'), NOTICE_AFTER_MS);
  const reply = await within(TOKEN_WAIT_MS, getLoginTokenForActivity({ appuid, token, clientsn }))
    .catch((error: unknown) => {
      showToast('打开失败，请稍后再试');
      throw error;
    })
    .finally(() => clearTimeout(notice));
  if (!reply.data) throw new Error(reply.message ?? 'no activity token');
  return `${link}${link.includes('?') ? '&' : '?'}token=${reply.data.token}`;
}

/** Opens a link of any kind: a screen of the app, a web page or the game. One that leads nowhere does nothing. */
export function useLinkParse() {
  const linkToScreen = useLinkToScreen();

  return async (text = ''): Promise<void> => {
    const link = text.startsWith('//') ? `https:${text}` : text;
    if (!link || opening.has(link)) return;
    opening.add(link);
    try {
      if (isWebAddress(link)) {
        if (getJuniorProtectEnabled(store.getState())) return showJuniorRefusal();
        const address = await withActivityToken(link);
        if (OPENS_OUTSIDE.test(link)) await Linking.openURL(address);
        else linkToScreen(`/webview?url=${encodeURIComponent(address)}`);
      } else if (!(await Linking.canOpenURL(link))) {
        return;
      } else if (link.startsWith(GAME_LINK)) {
        await Linking.openURL(link);
      } else if (link.startsWith(APP_LINK_PREFIX)) {
        linkToScreen(link.slice(APP_LINK_PREFIX.length));
      }
    } catch (error) {
      log.error('link parse error', error);
    } finally {
      opening.delete(link);
    }
  };
}
