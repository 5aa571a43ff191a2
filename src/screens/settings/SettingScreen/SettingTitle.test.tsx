import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderApp } from '@/testing/renderApp';

import { SettingTitle } from './SettingTitle';

it('reveals the review switch at the fifth tap, and stores "off" as an empty text', async () => {
  await AsyncStorage.setItem('audiArticleOpen', '1');
  renderApp(<SettingTitle />);
  for (let tap = 0; tap < 4; tap++) fireEvent.press(screen.getByText('设置'));
  expect(screen.queryByText('关闭弹窗')).toBeNull();
  fireEvent.press(screen.getByText('设置'));

  fireEvent(await screen.findByRole('switch', { checked: true }), 'valueChange', false);
  await waitFor(async () => expect(await AsyncStorage.getItem('audiArticleOpen')).toBeFalsy());
});
