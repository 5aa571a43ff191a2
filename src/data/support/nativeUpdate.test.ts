import { clearModalConfig, getModalName } from '@/store/slices/modal';
import { store } from '@/store/store';

import { checkNativeUpdate, offerNativeUpdate } from './nativeUpdate';

jest.mock('@/core/log');
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  IOS_MANIFEST_URL: 'https://a.example/ios.json',
}));
jest.mock('@/platform/hotUpdate', () => ({ hotUpdate: { packageVersion: '1.9.9' } }));

test.each([
  ['a newer version', { version: '1.10.0' }, true],
  ['the installed one', { version: '1.9.9' }, false],
  ['no version', {}, false],
  ['a broken one', { version: '2..0' }, false],
  ['no manifest', null, false],
])('the store offers %s', async (_name, manifest, isOffered) => {
  globalThis.fetch = jest.fn(async () => ({ json: async () => manifest })) as never;
  expect(await checkNativeUpdate()).toEqual(isOffered && manifest);
});

test('a version is offered once, unless the player asks', () => {
  const offer = (isAsked?: boolean) => {
    offerNativeUpdate({ version: '2.0.0', downloadUrl: '' }, isAsked);
    const modal = getModalName(store.getState());
    store.dispatch(clearModalConfig());
    return modal;
  };
  expect([offer(), offer(), offer(true)]).toEqual(['AppUpdate', undefined, 'AppUpdate']);
});
