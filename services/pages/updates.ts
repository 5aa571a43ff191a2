import { createHash } from 'node:crypto';
import type { ServerResponse } from 'node:http';

import type { AppUpdateManifest } from '../../src/core/records/account';
import { sendJson } from '../http/respond';
import { domainData } from '../world/domainData';
import type { World } from '../world/types';

/** What the stores and the hot-update service offer; a test changes it through `world.domains`. */
export interface Updates {
  manifest: AppUpdateManifest;
  /** `metaInfo` of a new over-the-air update; without it there is none. */
  hotUpdate?: Record<string, unknown>;
  /** The client is rate-limited. */
  tooFrequent?: boolean;
}

export const updatesOf = (world: World) =>
  domainData<Updates>(world, 'updates', () => ({
    manifest: {
      version: '1.0.0',
      downloadUrl: `${world.baseUrl}/download/tarnel.apk`,
      fileSize: 86,
      updateDesc: ['烬月赛季主题', '修复若干问题'],
    },
  }));

const PACKAGE = Buffer.from('A script package as the hot-update service would send it.');
const PACKAGE_HASH = createHash('sha256').update(PACKAGE).digest('hex');
const APK_SIZE = 3_000_000;

export function answerUpdates(world: World, response: ServerResponse, url: URL): void {
  const { manifest, hotUpdate, tooFrequent } = updatesOf(world);
  const [, service, action] = url.pathname.split('/');
  if (service === 'manifest') return sendJson(response, manifest);
  if (service === 'download') {
    response.writeHead(200, {
      'content-type': 'application/vnd.android.package-archive',
      'content-length': APK_SIZE,
    });
    return void response.end(Buffer.alloc(APK_SIZE));
  }
  if (action === 'package') return void response.end(PACKAGE);
  if (tooFrequent) return sendJson(response, {}, 429);
  const running = url.searchParams.get('running') === PACKAGE_HASH;
  if (!hotUpdate || running) return sendJson(response, { update: false });
  sendJson(response, { update: true, hash: PACKAGE_HASH, metaInfo: JSON.stringify(hotUpdate) });
}
