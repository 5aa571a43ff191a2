import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ImagePicker2 } from '@/components/form/ImagePicker2';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { setActiveAccount } from '@/core/activeLogin';
import { mediaPicker } from '@/platform/mediaPicker';
import { dPermissionAndroidRequest, SceneType } from '@/platform/permissions';

const mockNavigate = jest.fn();
jest.mock('@/hooks/useRootNavigation', () => ({
  useRootNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/platform/mediaPicker', () => ({
  mediaPicker: { pickPictures: jest.fn(), takePicture: jest.fn(), pickVideo: jest.fn() },
}));
jest.mock('@/platform/platformName', () => ({ isAndroid: true, platformOS: 'android' }));
jest.mock('@/platform/permissions', () => ({
  ...jest.requireActual('@/platform/permissions'),
  dPermissionAndroidRequest: jest.fn(),
}));

const picked = [{ uri: 'file:///a', type: 'image/png' }];
const calls = { onClose: jest.fn(), onPhoto: jest.fn(), onVideo: jest.fn() };

function open(props?: object) {
  render(
    <OverlayHost>
      <ImagePicker2
        isShowActionSheet
        sceneType={SceneType.CREATE_NEWS}
        limit={4}
        {...calls}
        {...props}
      />
    </OverlayHost>,
  );
}
const choose = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(dPermissionAndroidRequest).mockResolvedValue(true);
  Object.values(mediaPicker).forEach((pick) => jest.mocked(pick).mockResolvedValue(picked));
});

test('offers the media types that its caller accepts', () => {
  open();
  expect(screen.getAllByRole('button').length).toBe(3);
  expect(screen.queryByText('选择视频')).toBeNull();
  expect(screen.queryByText('设置头像挂件')).toBeNull();
});

test.each([
  ['从手机相册选择', 'photo', 'onPhoto', 'pickPictures'],
  ['拍照', 'camera', 'onPhoto', 'takePicture'],
  ['选择视频', 'video', 'onVideo', 'pickVideo'],
] as const)('%s: closes, asks, then returns the files', async (name, device, answer, picker) => {
  open({ isSupportVideo: true });
  await choose(name);
  expect(calls.onClose).toHaveBeenCalled();
  expect(dPermissionAndroidRequest).toHaveBeenCalledWith('create_news', device);
  expect(mediaPicker[picker]).toHaveBeenCalled();
  expect(calls[answer]).toHaveBeenCalledWith(picked);
});

test('what an account picked is not for the next one', async () => {
  setActiveAccount('7');
  jest.mocked(mediaPicker.pickPictures).mockImplementation(async () => {
    setActiveAccount('8');
    return picked;
  });
  open();
  await choose('从手机相册选择');
  expect(calls.onPhoto).toHaveBeenCalledWith([]);
  setActiveAccount('');
});

test('a refused permission opens no picker and returns nothing', async () => {
  jest.mocked(dPermissionAndroidRequest).mockResolvedValue(false);
  open();
  await choose('从手机相册选择');
  expect(mediaPicker.pickPictures).not.toHaveBeenCalled();
  expect(calls.onPhoto).toHaveBeenCalledWith([]);
});

test('a picker that fails returns nothing', async () => {
  jest.mocked(mediaPicker.takePicture).mockRejectedValue(new Error('no camera'));
  open();
  await choose('拍照');
  expect(calls.onPhoto).toHaveBeenCalledWith([]);
});

test('leads to the avatar frames', async () => {
  open({ isShowHeaderFrameEdit: true });
  await choose('设置头像挂件');
  expect(mockNavigate).toHaveBeenCalledWith('myDressScreen', { tab: 'header' });
});
