import { getCommonConfig } from '@/data/config/commands';
import { getBgTheme } from '@/store/slices/runtime';
import { store } from '@/store/store';

import { loadSeasonTheme } from './seasonTheme';

jest.mock('@/data/config/commands', () => ({ getCommonConfig: jest.fn() }));
jest.useFakeTimers({ now: new Date(2030, 0, 2) });

test.each([
  ['is over', '2029-12-01', '2030-01-01', false],
  ['begins this very moment', '2030-01-02', '2030-01-03', false],
  ['has no end', '2030-01-01', undefined, false],
  ['has nonsense for an end', '2030-01-01', 'soon', false],
  ['is running', '2030-01-01', '2030-01-03', true],
])('a season that %s', async (bgTabBar, startTime, endTime, isWorn) => {
  const data = { newcareer_theme_config: { startTime, endTime, bgTabBar } };
  jest.mocked(getCommonConfig).mockResolvedValue({ code: 200, data });
  await loadSeasonTheme();
  expect(getBgTheme(store.getState()).bgTabBar === bgTabBar).toBe(isWorn);
});
