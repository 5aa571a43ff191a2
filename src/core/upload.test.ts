import { toPublishedMedias } from './mediaFile';
import { basePost } from './request';
import { showToastOnce } from './toast';
import { newFile } from './upload';

jest.mock('./request');
jest.mock('./toast');

class FakeRequest {
  static answer: { status: number; statusText?: string; responseText?: string } | 'broken' | 'none';
  static last: FakeRequest;
  address = '';
  headers: Record<string, string> = {};
  form?: FormData;
  upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {};
  onload?: () => void;
  onerror?: () => void;
  onabort?: () => void;

  open(_method: string, address: string) {
    this.address = address;
    FakeRequest.last = this;
  }
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  send(form: FormData) {
    this.form = form;
    this.upload.onprogress?.({ loaded: 1, total: 2 });
    if (FakeRequest.answer === 'none') return;
    setTimeout(() => {
      if (FakeRequest.answer === 'broken') this.onerror?.();
      else this.onload?.call(Object.assign(this, FakeRequest.answer));
    });
  }
  abort() {
    this.onabort?.();
  }
}
globalThis.XMLHttpRequest = FakeRequest as unknown as typeof XMLHttpRequest;

const ticket = { token: 'pass', url: 'http://files' };
const media = { uri: 'file:///a', type: 'image/png', fileName: 'a.png', fileSize: 20971520 };
const stored = { url: 'http://files/1.png', picSize: [3, 4] };

const appended: unknown[][] = [];
globalThis.FormData = class {
  append(...entry: unknown[]) {
    appended.push(entry);
  }
} as unknown as typeof FormData;

beforeEach(() => {
  jest.clearAllMocks();
  appended.length = 0;
  jest.mocked(basePost).mockResolvedValue({ code: 200, data: ticket });
  FakeRequest.answer = { status: 200, responseText: JSON.stringify(stored) };
});

test('sends the ticket, then the file, and reports progress', async () => {
  const onProgress = jest.fn();
  expect(await newFile({ media, filePickerInfo: ticket, onProgress })).toEqual(stored);
  expect(basePost).not.toHaveBeenCalled();
  expect(appended).toEqual([
    ['Authorization', 'pass'],
    ['fpfile', { uri: 'file:///a', name: 'a.png', type: 'image/png' }],
  ]);
  expect(FakeRequest.last.address).toBe('http://files');
  expect(Object.keys(FakeRequest.last.headers)).toEqual(['origin', 'User-Agent']);
  expect(onProgress).toHaveBeenCalledWith(0.5);
});

test.each([
  [true, 'filepicker_token'],
  [false, 'filepicker_token_bd'],
])('with a review %s the ticket is %s', async (needReview, url) => {
  await newFile({ media, needReview });
  expect(basePost).toHaveBeenCalledWith({ url });
});

test.each([
  ['image/png', /^\d{13}\.png$/],
  ['video/mp4', /^\d{13}\.mp4$/],
])('a nameless %s is named by the time', async (type, name) => {
  await newFile({ media: { uri: 'file:///a', type } });
  expect(appended[1][1]).toMatchObject({ name: expect.stringMatching(name) });
});

test('a file over 20 MB is not sent', async () => {
  expect(await newFile({ media: { ...media, fileSize: 20971521 } })).toBeUndefined();
  expect(showToastOnce).toHaveBeenCalledWith('文件大小不能超过20M');
  expect(basePost).not.toHaveBeenCalled();
});

test.each([
  ['a refusal', { status: 413, statusText: 'Too large' }, 'Too large'],
  ['a silent refusal', { status: 500 }, '上传失败，请检查文件大小是否超过20M'],
  ['a lost connection', 'broken', '网络异常，上传失败'],
] as const)('%s shows a toast', async (_, answer, toast) => {
  FakeRequest.answer = answer;
  expect(await newFile({ media })).toBeUndefined();
  expect(showToastOnce).toHaveBeenCalledWith(toast);
});

test('without a ticket nothing is sent', async () => {
  jest.mocked(basePost).mockResolvedValue({ code: 604 });
  expect(await newFile({ media })).toBeUndefined();
  expect(showToastOnce).toHaveBeenCalledWith('上传凭证获取失败，请稍后重试');
});

test.each(['<html>', '{}'])('the reply %s names no file, and is an error', async (responseText) => {
  FakeRequest.answer = { status: 200, responseText };
  await expect(newFile({ media })).rejects.toThrow();
});

test.each([
  ['with', () => {}],
  ['without', undefined],
])(
  'an upload %s a progress listener fails when it stalls, however long it has run',
  async (_, onProgress) => {
    jest.useFakeTimers();
    FakeRequest.answer = 'none';
    const upload = newFile({ media, onProgress });
    await jest.advanceTimersByTimeAsync(50_000);
    FakeRequest.last.upload.onprogress?.({ loaded: 2, total: 2 });
    await jest.advanceTimersByTimeAsync(50_000);
    expect(showToastOnce).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(10_000);
    jest.useRealTimers();
    expect(await upload).toBeUndefined();
    expect(showToastOnce).toHaveBeenCalledWith('网络异常，上传失败');
  },
);

test('a cancelled upload ends without a toast', async () => {
  const controller = new AbortController();
  const onProgress = () => controller.abort();
  expect(await newFile({ media, onProgress, signal: controller.signal })).toBeUndefined();
  expect(showToastOnce).not.toHaveBeenCalled();
});

test('published media contain no local file details', () => {
  const file = { ...media, width: 3, height: 4, exif: { GPSLatitude: 1 }, assetId: 'x' };
  const entry = {
    url: 'http://files/1.png',
    name: 'a',
    extra: { w: '3', media: JSON.stringify(file) },
  };
  const plain = { url: 'http://files/2.png', name: 'b' };
  const [published, unchanged] = toPublishedMedias([entry, plain]);
  expect(JSON.parse(published.extra!.media!)).toEqual({
    fileName: 'a.png',
    fileSize: 20971520,
    type: 'image/png',
    width: 3,
    height: 4,
  });
  expect(published.extra!.w).toBe('3');
  expect(unchanged).toBe(plain);
  expect(entry.extra.media).toContain('file:///a');
});
