import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { reportLog } from '@/core/reportLog';
import { hotUpdate } from '@/platform/hotUpdate';
import { showModal } from '@/store/slices/modal';
import { store } from '@/store/store';
import { renderApp } from '@/testing/renderApp';

import { ForceHotfixModal } from './ForceHotfixModal';

jest.mock('@/core/reportLog');
jest.mock('@/platform/hotUpdate', () => ({ hotUpdate: { switchVersion: jest.fn() } }));
jest.mock('@/platform/accountBridge', () => ({
  accountBridge: { getTavkitProps: async () => ({}) },
}));

test.each(['立即体验', '以后再说'])('%s reports a failed write and stays', async (answer) => {
  jest.clearAllMocks();
  const payload = { metaInfo: { mainVersion: '2.1.0' }, hash: 'new' };
  store.dispatch(showModal({ modalName: 'ForceHotfix', payload }));
  renderApp(<ForceHotfixModal />);
  const error = new Error('disk full');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(error);
  await act(async () => fireEvent.press(screen.getByText(answer)));
  expect(reportLog).toHaveBeenCalledWith(expect.objectContaining({ error }));
  expect(hotUpdate.switchVersion).not.toHaveBeenCalled();
  expect(screen.getByText('版本更新')).toBeTruthy();
});
