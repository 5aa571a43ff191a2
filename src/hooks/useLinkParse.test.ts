import { renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { setStorageItem } from '@/core/storage';
import { getLoginTokenForActivity } from '@/data/account/commands';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { useLinkParse } from './useLinkParse';

const mockLinkToScreen = jest.fn();
jest.mock('@/hooks/useLinkToScreen', () => ({ useLinkToScreen: () => mockLinkToScreen }));
jest.mock('@/data/account/commands');
jest.mock('@/core/log');
jest.mock('@/platform/secureStore', () => ({
  secureStore: require('@/platform/keyValueStorage').keyValueStorage,
}));
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  WEBVIEW_OWN_ORIGINS: ['https://own.example'],
}));

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const canOpenURL = jest.spyOn(Linking, 'canOpenURL');
const askForToken = jest.mocked(getLoginTokenForActivity);
const web = (address: string) => `/webview?url=${encodeURIComponent(address)}`;

async function parse(link?: string) {
  const { result } = renderHook(useLinkParse);
  await result.current(link);
  return [mockLinkToScreen, openURL].map((open) => open.mock.calls[0]?.[0]);
}

beforeEach(async () => {
  jest.clearAllMocks();
  canOpenURL.mockResolvedValue(true);
  askForToken.mockResolvedValue({ code: 200, data: { token: 'T' } });
  store.dispatch(setUserInfo({ appuid: 5, nickname: '', headurl: '' }));
  await setStorageItem('clientsn', 'serial');
  await setStorageItem('loginToken', 'login');
});

const cases: [
  name: string,
  link: string | undefined,
  opened: [screen?: string, outside?: string],
][] = [
  ['an address without a scheme', '//a.example/x', [web('https://a.example/x')]],
  ['a foreign page', 'https://a.example/?a=1', [web('https://a.example/?a=1')]],
  ['an own page', 'https://own.example/x', [web('https://own.example/x?token=T')]],
  ['one with a query', 'https://own.example/?a=1', [web('https://own.example/?a=1&token=T')]],
  [
    'an own name before "@"',
    'https://own.example@b.example/',
    [web('https://own.example@b.example/')],
  ],
  ['one for the browser', 'https://a.example/?out=1', [undefined, 'https://a.example/?out=1']],
  ['one that only ends so', 'https://a.example/?about=1', [web('https://a.example/?about=1')]],
  ['an empty "out"', 'https://a.example/?out=&b=1', [web('https://a.example/?out=&b=1')]],
  ['a screen', 'vor://page/bd/detail/7', ['/bd/detail/7']],
  ['the game', 'plov://game.mobile/r58', [undefined, 'plov://game.mobile/r58']],
  ['another app', 'mailto:a@b.example', []],
  ['a script', 'javascript:alert(1)', []],
  ['nothing', undefined, []],
];

test.each(cases)('%s', async (_name, link, [screen, outside]) => {
  expect(await parse(link)).toEqual([screen, outside]);
});

test('a token is fetched only for first-party pages and a logged-in player', async () => {
  await parse('https://a.example/');
  store.dispatch(clearUserInfo());
  await parse('https://own.example/');
  expect(askForToken).not.toHaveBeenCalled();
});

test('does nothing without a token, an app or a screen for the link', async () => {
  askForToken.mockResolvedValueOnce({ code: 401 });
  expect(await parse('https://own.example/')).toEqual([undefined, undefined]);
  canOpenURL.mockResolvedValueOnce(false);
  expect(await parse('plov://game.mobile/r58')).toEqual([undefined, undefined]);
  mockLinkToScreen.mockImplementationOnce(() => {
    throw new Error('no such path');
  });
  await expect(parse('vor://page/nowhere')).resolves.toBeDefined();
});
