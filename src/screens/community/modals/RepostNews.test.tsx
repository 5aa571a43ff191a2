import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { TimelineItem } from '@/core/records/social';
import { getModalName, showModal } from '@/store/slices/modal';
import { setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { RepostNews } from './RepostNews';

const mockCreateTimeLine = jest.fn();

jest.mock('../usePostTimeline', () => ({
  usePostTimeline: () => ({ createTimeLine: mockCreateTimeLine }),
}));
jest.mock('@/hooks/useRootNavigation');
jest.mock('@/components/share/LinkShareModal', () => ({
  LinkShareModal: ({ contentChildren }: any) => contentChildren,
}));

function openSheet(message_id: string) {
  const payload = { repostNews: { message_id } as TimelineItem };
  store.dispatch(showModal({ modalName: 'RepostNews', payload }));
}

test.each<[string, () => Promise<void>, string | undefined]>([
  ['closes its sheet', async () => {}, undefined],
  ['keeps it when the words are refused', () => Promise.reject(new Error()), 'RepostNews'],
  ['leaves a sheet alone that was opened meanwhile', async () => openSheet('next'), 'RepostNews'],
])('a one-tap repost %s', async (_case, posting, shown) => {
  mockCreateTimeLine.mockImplementation(posting);
  store.dispatch(setUserInfo({ appuid: 7, nickname: '', headurl: '' }));
  openSheet('m');
  render(
    <Provider store={store}>
      <RepostNews />
    </Provider>,
  );
  await act(async () => void fireEvent.press(screen.getByText('立即转发')));
  expect(getModalName(store.getState())).toBe(shown);
});
