import { showToast } from '@/core/toast';
import { updateUserPublishContentCfg } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

import { checkPublishContent } from './checkPublishContent';

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));

const window = { startTime: '2024-06-18 08:00:00', endTime: '2024-06-18 12:00:00' };

test.each([
  ['without a configuration', undefined, '2024-06-18 09:00:00', true],
  ['without a window', {}, '2024-06-18 09:00:00', true],
  ['just before the window', { dateRange: [window] }, '2024-06-18 07:59:59.999', true],
  ['as the window begins', { dateRange: [window] }, '2024-06-18 08:00:00', false],
  ['as the window ends', { dateRange: [window] }, '2024-06-18 12:00:00', false],
  ['just after the window', { dateRange: [window] }, '2024-06-18 12:00:00.001', true],
])('%s', (_case, config, now, isOpen) => {
  jest.useFakeTimers({ now: new Date(now) });
  jest.mocked(showToast).mockClear();
  store.dispatch(updateUserPublishContentCfg(config));
  expect(checkPublishContent()).toBe(isOpen);
  expect(showToast).toHaveBeenCalledTimes(isOpen ? 0 : 1);
  jest.useRealTimers();
});
