import { act, waitFor } from '@testing-library/react-native';

import { resumeDraft, setAtHand, startDraft, updateNewsInfo } from '@/store/slices/newsCreate';
import { store } from '@/store/store';
import { makeProfile } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { useLogOut } from './useLogOut';

test('a logout that the player asks for drops the open draft and the kept ones', async () => {
  const text = () => store.getState().newsCreate.newsInfo.content;
  store.dispatch(updateNewsInfo({ content: '留着的' }));
  store.dispatch(startDraft('link'));
  store.dispatch(updateNewsInfo({ content: '正在写的' }));
  store.dispatch(setAtHand(true));
  const { result } = renderAppHook(useLogOut, { user: makeProfile() });
  act(() => result.current());
  await waitFor(() => expect(text()).toBe(''));
  store.dispatch(resumeDraft());
  expect(text()).toBe('');
});
