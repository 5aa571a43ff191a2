import AsyncStorage from '@react-native-async-storage/async-storage';

import { accountBridge } from '@/platform/accountBridge';

import { EventBus } from './eventBus';
import { baseGet, basePost, getBaseUrl } from './request';
import { showToast } from './toast';

jest.mock('./settings', () => ({
  ...jest.requireActual('./settings'),
  APP_ENV: 'prod',
  BASE_URL_TEST: 'http://test',
  LOG_URL: 'http://logs',
  LOG_USER: 'collector',
  LOG_TOKEN: 'log token',
}));
jest.mock('./toast');
jest.mock('@/platform/secureStore', () => ({
  secureStore: require('@/platform/keyValueStorage').keyValueStorage,
}));
jest.mock('@/platform/accountBridge', () => ({
  accountBridge: { login: jest.fn(), getTavkitProps: async () => ({ device_model: 'phone' }) },
}));

const fetchMock = jest.fn();
globalThis.fetch = fetchMock;

const reply = (body: unknown, status = 200) => ({
  ok: status < 300,
  json: async () => JSON.parse(typeof body === 'string' ? body : JSON.stringify(body)),
});
const sent = (call = 0) => {
  const [address, { signal: _signal, ...options }] = fetchMock.mock.calls[call];
  return { address, ...options };
};
/** Fire-and-forget work is a promise chain, settled by the next turn of the event loop. */
const settled = () => new Promise(setImmediate);
const logout = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  EventBus.removeAllListeners('logout');
  EventBus.on('logout', logout);
  await AsyncStorage.clear();
  await AsyncStorage.setItem('clientsn', 'serial');
  fetchMock.mockReset().mockResolvedValue(reply({ code: 200 }));
});

describe('what is sent', () => {
  test('a guest posts a command with empty texts and without a body', async () => {
    await AsyncStorage.removeItem('clientsn');
    await basePost({ url: 'user_info' });
    expect(sent()).toEqual({
      address: 'http://test/user_info',
      method: 'POST',
      body: undefined,
      headers: {
        'content-type': 'application/json',
        platform: 'ios',
        path: 'http://test/user_info',
        token: '',
        appuid: '',
        clientsn: '',
      },
    });
  });

  test('stored values and the headers of the caller take effect at once', async () => {
    await AsyncStorage.multiSet([
      ['baseurl_type', 'http://other'],
      ['loginToken', 'secret'],
      ['appuid', '7'],
    ]);
    await basePost({ url: 'a', data: { b: 1 }, options: { headers: { clientsn: 'mine' } } });
    expect(sent()).toMatchObject({ address: 'http://other/a', body: '{"b":1}' });
    expect(sent().headers).toMatchObject({ token: 'secret', appuid: '7', clientsn: 'mine' });
  });

  test.each([
    [{ url: 'info', data: { a: 1, b: 'x' } }, 'http://test/info?a=1&b=x'],
    [{ url: 'info', baseUrl: 'http://img' }, 'http://img/info'],
    [{ url: 'http://img/1.png?info', data: { a: 1 } }, 'http://img/1.png?info'],
  ])('GET %j goes to %s', async (record, address) => {
    await baseGet(record);
    expect(sent()).toEqual({ address, method: 'GET' });
  });

  test('a storage that can not be read does not stop a request', async () => {
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('disk'));
    expect(await getBaseUrl()).toBe('http://test');
    await AsyncStorage.setItem('appuid', '7');
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('disk'));
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('disk'));
    await basePost({ url: 'a' });
    expect(sent().headers).toMatchObject({ token: '', appuid: '', clientsn: '' });
  });
});

describe('reply codes', () => {
  test("a picture host's reply can not log the player out", async () => {
    fetchMock.mockResolvedValueOnce(reply({ code: 603 }));
    await baseGet({ url: 'http://stranger/1.png/info?imginfo' });
    expect(logout).not.toHaveBeenCalled();
    expect(showToast).not.toHaveBeenCalled();
  });

  test.each([
    [{ code: 400, message: 'wrong' }, 'wrong'],
    [{ code: 400, message: '' }, '参数错误'],
    [{ code: 429 }, '请求已发送，请勿重复发送请求'],
    [{ code: 500, message: 'down' }, 'down'],
    [{ code: 500 }, ''],
    [{ code: 715 }, '内容涉及违规，请修改后再提交！'],
  ])('%j rejects with "%s"', async (body, message) => {
    fetchMock.mockResolvedValue(reply(body));
    await expect(basePost({ url: 'a' })).rejects.toEqual(new Error(message));
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  const banned = '账号异常，暂时无法登录！请联系客服进行咨询';
  test.each([
    [{ code: 200, data: { a: 1 } }, [], 0, 0],
    [{ code: 604 }, [], 0, 0],
    [null, [], 0, 0],
    [{ url: 'without a code' }, [], 0, 0],
    [{ code: 401 }, [], 1, 0],
    [{ code: 403 }, ['您还未登录，请先登录'], 1, 0],
    [{ code: 405, message: '' }, [''], 1, 0],
    [{ code: 406, message: 'log in' }, ['log in'], 1, 0],
    [
      { code: 603, data: { banType: 1 } },
      ['账号注销犹豫期中，无法登录！请联系客服咨询', 5000],
      0,
      1,
    ],
    [
      { code: 603, data: { banType: 2 } },
      ['账号因违规暂时处于封禁状态，无法登录！请联系客服进行咨询', 5000],
      0,
      1,
    ],
    [{ code: 603, data: { banType: 3 } }, [banned, 5000], 0, 1],
    [{ code: 603 }, [banned, 5000], 0, 1],
  ])('%j reaches the caller', async (body, toast, logins, logouts) => {
    fetchMock.mockResolvedValue(reply(body, 500));
    expect(await basePost({ url: 'a' })).toEqual(body);
    expect(jest.mocked(showToast).mock.calls).toEqual(toast.length ? [toast] : []);
    expect(accountBridge.login).toHaveBeenCalledTimes(logins);
    expect(logout).toHaveBeenCalledTimes(logouts);
  });

  test.each([
    ['another account', { appuid: 8 }, true],
    ['the stored account', { appuid: 7 }, false],
    ['no account', {}, false],
    ['nothing', undefined, false],
  ])('407 with %s', async (_, data, dropped) => {
    await AsyncStorage.multiSet([
      ['loginToken', 'secret'],
      ['appuid', '7'],
    ]);
    fetchMock.mockResolvedValue(reply({ code: 407, data }));
    expect(await basePost({ url: 'a' })).toEqual({ code: 407, data });
    await settled();
    expect(showToast).toHaveBeenCalledTimes(dropped ? 1 : 0);
    expect(accountBridge.login).toHaveBeenCalledTimes(dropped ? 1 : 0);
    expect(await AsyncStorage.getItem('loginToken')).toBe(dropped ? null : 'secret');
    expect(await AsyncStorage.getItem('appuid')).toBe(dropped ? null : '7');
  });

  describe.each([
    ['a logout', ''],
    ['another login', 'new'],
  ])('a reply that comes after %s', (_, token) => {
    test.each([401, 403, 407, 603])('with code %i reaches its caller alone', async (code) => {
      await AsyncStorage.setItem('loginToken', 'old');
      fetchMock.mockImplementation(async () => {
        await AsyncStorage.setItem('loginToken', token);
        return reply({ code, data: { appuid: 8 } });
      });
      expect(await basePost({ url: 'a' })).toMatchObject({ code });
      await settled();
      expect(showToast).not.toHaveBeenCalled();
      expect(accountBridge.login).not.toHaveBeenCalled();
      expect(logout).not.toHaveBeenCalled();
      expect(await AsyncStorage.getItem('loginToken')).toBe(token || null);
    });
  });
});

describe('failures', () => {
  test.each([
    ['no network', () => fetchMock.mockRejectedValueOnce(new Error('offline')), 'offline'],
    ['a body that is no JSON', () => fetchMock.mockResolvedValueOnce(reply('<html>')), 'JSON'],
  ])('%s rejects and is reported without personal data', async (_, fail, message) => {
    await AsyncStorage.setItem('loginToken', 'secret');
    fail();
    const data = {
      uid: 5,
      token: 'secret',
      sauthstr: 'secret',
      name: 'secret',
      shenfenzheng: 'secret',
      phone: 'secret',
      mail: 'secret',
    };
    await expect(basePost({ url: 'a', data })).rejects.toThrow(message);
    await settled();
    expect(fetchMock).toHaveBeenCalledTimes(2);
    const { address, body, headers } = sent(1);
    expect(address).toBe('http://logs');
    expect(headers).toMatchObject({ token: '', 'X-Auth-User': 'collector' });
    expect(body).not.toContain('secret');
    expect(JSON.parse(body)).toMatchObject({
      type: 'requestError',
      env: 'prod',
      deviceInfo: { device_model: 'phone' },
      time: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
      error: {
        url: 'http://test/a',
        error: { message: expect.stringContaining(message) },
        config: { method: 'POST', body: '{"uid":5}' },
      },
    });
  });

  const never = new Promise(() => {});
  test.each([
    ['never begins', never],
    ['never ends', Promise.resolve({ json: () => never })],
  ])('a reply that %s times out', async (_, response) => {
    jest.useFakeTimers();
    fetchMock.mockReturnValueOnce(response);
    const failure = basePost({ url: 'a' }).catch((error: unknown) => error);
    await jest.advanceTimersByTimeAsync(15_000);
    jest.useRealTimers();
    expect(await failure).toMatchObject({ name: 'TimeoutError' });
    expect(fetchMock.mock.calls[0][1].signal.aborted).toBe(true);
  });

  test('a failed upload of a report is not reported', async () => {
    fetchMock.mockRejectedValue(new Error('offline'));
    await expect(basePost({ url: 'a' })).rejects.toThrow('offline');
    await settled();
    expect(fetchMock).toHaveBeenCalledTimes(2);
  });

  test('without reading the reply the status is the answer', async () => {
    fetchMock.mockResolvedValue(reply('<html>', 404));
    expect(await basePost({ url: 'a', notJson: true })).toBe(false);
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });
});
