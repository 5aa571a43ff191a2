import { HOT_UPDATE_URL } from '@/core/settings';

import type { HotUpdateClient, HotUpdateInfo } from './hotUpdate.types';

const RUNNING_KEY = 'hotUpdate.running';
const NEXT_KEY = 'hotUpdate.next';
const FIRST_RUN_KEY = 'hotUpdate.firstRun';

/** Activates the pending update, if any, and returns the running one. */
function startPackage() {
  try {
    const scheduled = localStorage.getItem(NEXT_KEY);
    if (scheduled) {
      localStorage.setItem(RUNNING_KEY, scheduled);
      localStorage.setItem(FIRST_RUN_KEY, '1');
      localStorage.removeItem(NEXT_KEY);
    }
    return {
      currentVersion: localStorage.getItem(RUNNING_KEY) ?? '',
      isFirstTime: localStorage.getItem(FIRST_RUN_KEY) === '1',
    };
  } catch {
    // A browser that blocks storage runs the bundle that came with the page.
    return { currentVersion: '', isFirstTime: false };
  }
}

/** Updates offered by the stand-in server; a switch is remembered and reloads the page. */
export const hotUpdate: HotUpdateClient = {
  packageVersion: '1.0.0',
  ...startPackage(),
  markSuccess: () => localStorage.removeItem(FIRST_RUN_KEY),
  async checkUpdate(appKey) {
    const running = hotUpdate.currentVersion;
    const reply = await fetch(
      `${HOT_UPDATE_URL}/check?appKey=${encodeURIComponent(appKey)}&running=${encodeURIComponent(running)}`,
    );
    if (reply.status === 429) return undefined;
    if (!reply.ok) throw new Error(`hot update check: ${reply.status}`);
    return (await reply.json()) as HotUpdateInfo;
  },
  async downloadUpdate(info) {
    const reply = await fetch(`${HOT_UPDATE_URL}/package/${encodeURIComponent(String(info.hash))}`);
    if (!reply.ok) return undefined;
    const digest = await crypto.subtle.digest('SHA-256', await reply.arrayBuffer());
    const hash = [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0'));
    return hash.join('') === info.hash ? hash.join('') : undefined;
  },
  async switchVersion(hash) {
    localStorage.setItem(NEXT_KEY, hash);
    location.reload();
  },
  switchVersionLater: (hash) => localStorage.setItem(NEXT_KEY, hash),
  async downloadAndInstallApk(url, onProgress) {
    const reply = await fetch(url);
    if (!reply.ok || !reply.body) throw new Error(`download: ${reply.status}`);
    const total = Number(reply.headers.get('content-length')) || 0;
    const reader = reply.body.getReader();
    for (let received = 0; ;) {
      const { done, value } = await reader.read();
      if (done) return;
      received += value.length;
      onProgress({ received, total });
    }
  },
};
