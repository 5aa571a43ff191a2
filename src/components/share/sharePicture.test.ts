import { showToast } from '@/core/toast';
import { album } from '@/platform/album';
import { captureView } from '@/platform/capture';
import { dPermissionAndroidRequest } from '@/platform/permissions';

import { savePicture as save } from './sharePicture';

const mockPlatform = { isAndroid: false };
jest.mock('@/platform/platformName', () => ({
  get isAndroid() {
    return mockPlatform.isAndroid;
  },
}));
jest.mock('@/platform/album', () => ({
  album: { savePicture: jest.fn(), downloadPicture: jest.fn() },
}));
jest.mock('@/platform/capture', () => ({ captureView: jest.fn() }));
jest.mock('@/platform/permissions', () => ({
  ...jest.requireActual('@/platform/permissions'),
  dPermissionAndroidRequest: jest.fn(),
}));
jest.mock('@/core/toast');

const saveImageUri = 'http://files/a.png';
const messages = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.clearAllMocks();
  mockPlatform.isAndroid = false;
  jest.mocked(album.savePicture).mockResolvedValue('1');
  jest.mocked(album.downloadPicture).mockResolvedValue('file:///a.png');
  jest.mocked(dPermissionAndroidRequest).mockResolvedValue(true);
});

test('saves what the view shows', async () => {
  jest.mocked(captureView).mockResolvedValue('file:///shot.png');
  await save({ viewRef: { current: {} as never } });
  expect(album.savePicture).toHaveBeenCalledWith('file:///shot.png');
  expect(messages()).toEqual(['图片已保存！']);
});

test.each([
  ['a full album', new Error('空间不足'), '图片保存失败: 空间不足'],
  ['a failure without a message', new Error(), '图片保存失败: 其他'],
])('reports %s', async (_name, error, message) => {
  jest.mocked(album.savePicture).mockRejectedValue(error);
  expect(await save({ saveImageUri })).toBeUndefined();
  expect(messages()).toEqual([message]);
});

test('saves nothing without the storage permission', async () => {
  mockPlatform.isAndroid = true;
  jest.mocked(dPermissionAndroidRequest).mockResolvedValue(false);
  await save({ saveImageUri });
  expect(album.savePicture).not.toHaveBeenCalled();
  expect(messages()).toEqual(['保存图片，获取权限失败']);
});

test('reports a failed capture and leaves other errors to the album', async () => {
  mockPlatform.isAndroid = true;
  jest.mocked(album.downloadPicture).mockRejectedValue(new Error('404'));
  await save({ saveImageUri });
  expect(album.savePicture).toHaveBeenCalledWith(saveImageUri);
  expect(messages()[0]).toBe('获取图片失败');
});
