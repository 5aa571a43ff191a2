import { Alert, PermissionsAndroid, type AlertButton } from 'react-native';

import { DeviceType, dPermissionAndroidRequest, SceneType } from '@/platform/permissions';

const check = jest.spyOn(PermissionsAndroid, 'check');
const request = jest.spyOn(PermissionsAndroid, 'request');
const alert = jest.spyOn(Alert, 'alert');

/** Presses a button of the explanation. */
const answer = (label: string) =>
  alert.mockImplementation((_title, _message, buttons: AlertButton[] = []) => {
    buttons.find(({ text }) => text === label)?.onPress?.();
  });
const ask = () => dPermissionAndroidRequest(SceneType.AVATAR, DeviceType.PHOTO);

beforeEach(() => {
  jest.clearAllMocks();
  check.mockResolvedValue(false);
});

test('continues at once when the permission is granted', async () => {
  check.mockResolvedValue(true);
  await expect(ask()).resolves.toBe(true);
  expect(alert).not.toHaveBeenCalled();
});

test('does not ask the system after "取消"', async () => {
  answer('取消');
  await expect(ask()).resolves.toBe(false);
  expect(alert.mock.calls[0].slice(0, 2)).toEqual(['申请图片访问权限', '用于选择图片设置头像']);
  expect(request).not.toHaveBeenCalled();
});

test.each([
  ['granted', true],
  ['denied', false],
  ['never_ask_again', true],
] as const)('the answer "%s" gives %s', async (reply, expected) => {
  answer('确定');
  request.mockResolvedValue(reply);
  await expect(ask()).resolves.toBe(expected);
});

test('a player who allows some pictures only may choose among them', async () => {
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@/platform/platformName', () => ({ platformVersion: '34' }));
    const held = new Set<string>();
    jest.doMock('@/platform/runtimePermissions', () => ({
      hasPermission: async (name: string) => held.has(name),
      explainPermission: async () => true,
      askPermission: async () => {
        held.add('android.permission.READ_MEDIA_VISUAL_USER_SELECTED');
        return 'denied';
      },
    }));
    const permissions = jest.requireActual('@/platform/permissions');
    const may = (device: string) => permissions.dPermissionAndroidRequest('create_news', device);
    await expect(may('photo')).resolves.toBe(true);
    await expect(may('camera')).resolves.toBe(false);
  });
});

test('a system that saves without a permission is not asked for one', async () => {
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@/platform/platformName', () => ({ platformVersion: '33' }));
    jest.doMock('@/platform/runtimePermissions', () => ({
      hasPermission: async () => false,
      explainPermission: async () => false,
    }));
    const permissions = jest.requireActual('@/platform/permissions');
    await expect(permissions.dPermissionAndroidRequest('save_local', 'write_local')).resolves.toBe(
      true,
    );
  });
});

test('fails for a pair that has no permission', async () => {
  await expect(dPermissionAndroidRequest(SceneType.AVATAR, DeviceType.VIDEO)).rejects.toThrow();
});

test.each([
  ['32', 'android.permission.READ_EXTERNAL_STORAGE'],
  ['33', 'android.permission.READ_MEDIA_IMAGES'],
])('API level %s reads pictures by %s', (platformVersion, permission) => {
  jest.isolateModules(() => {
    jest.doMock('@/platform/platformName', () => ({ platformVersion }));
    const { getPermissionInfo } = jest.requireActual('@/platform/permissions');
    expect(getPermissionInfo('create_news', 'photo').permission).toBe(permission);
  });
});
