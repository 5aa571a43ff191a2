import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { STORAGE_KEY_JUNIOR_PROTECT_PASSWORD as KEY } from '@/core/storageKeys';
import { storePin } from '@/data/account/juniorPin';
import { getJuniorProtectEnabled, setJuniorProtectEnabled } from '@/store/slices/runtime';
import { store } from '@/store/store';
import { renderApp } from '@/testing/renderApp';

import { CloseScreen } from './CloseScreen';
import { PasswordScreen } from './PasswordScreen';

jest.mock('expo-crypto', () => {
  const { createHash, randomBytes } = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    getRandomBytes: randomBytes,
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm).update(text).digest('hex'),
  };
});

const isOn = () => getJuniorProtectEnabled(store.getState());
const type = (field: string, pin: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), pin));

it('stores a different hash each time the same PIN is set', async () => {
  const storeHash = async () => {
    await storePin('2580');
    return (await AsyncStorage.getItem(KEY))!.split(':')[1];
  };
  expect(await storeHash()).not.toBe(await storeHash());
});

it('stays off when the PIN cannot be stored, and takes another try', async () => {
  const { navigation } = renderApp(<PasswordScreen />);
  await type('设置密码', '2580');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
  await type('确认密码', '2580');
  await screen.findByText('青少年模式开启失败，请重试');
  expect(isOn()).toBe(false);

  await type('确认密码', '2580');
  await screen.findByText('青少年模式已开启');
  expect(isOn()).toBe(true);
  expect(navigation.getRootState()?.routes).toMatchObject([{ name: 'juniorProtectHomeScreen' }]);
});

it('stays on when the PIN cannot be removed', async () => {
  await storePin('2580');
  store.dispatch(setJuniorProtectEnabled(true));
  renderApp(<CloseScreen />);
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(new Error('locked'));
  await type('关闭密码', '2580');
  await screen.findByText('青少年模式关闭失败，请重试');
  expect(isOn()).toBe(true);
});
