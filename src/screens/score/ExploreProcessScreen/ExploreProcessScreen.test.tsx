import { fireEvent, screen } from '@testing-library/react-native';

import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { ExploreProcessScreen } from './ExploreProcessScreen';

test('a refused detail is retried; bars fill by the count, and stay empty without a total', async () => {
  const server = fakeServer({ score_other_explore_collection_detail: { code: 700 } });
  renderApp(<ExploreProcessScreen />, {
    params: { type: 'fish', uid: 7, appuid: 20001, userType: 'other' },
  });
  const retry = await screen.findByRole('button', { name: /重试/ });
  // The records tab passed no totals.
  expect(screen.queryAllByText('(0%)')).toHaveLength(0);
  const fishing = [
    { name: '河鱼', curNum: 12, maxNum: 48 },
    { name: '海鱼', curNum: 3, maxNum: 0 },
  ];
  server.commands.score_other_explore_collection_detail = ok({ map: null, fishing });
  fireEvent.press(retry);
  expect(await screen.findByLabelText('河鱼')).toHaveAccessibilityValue({ now: 25 });
  expect(screen.getByLabelText('海鱼')).toHaveAccessibilityValue({ now: 0 });
});
