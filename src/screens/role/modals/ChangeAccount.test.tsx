import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import type { GameRole } from '@/core/records/account';
import { setGameIndex } from '@/store/slices/bd';
import { showModal, type ChangeAccountForm } from '@/store/slices/modal';
import { updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';

import { ChangeAccount } from './ChangeAccount';

// The sheet's closing animation would outlive the test.
jest.useFakeTimers();
jest.mock('@/hooks/useLinkToScreen', () => ({ useLinkToScreen: () => jest.fn() }));

const role = (uid: number, hostName: string) =>
  ({ uid, name: `角色${uid}`, hostName, careerId: 1, lv: 60 }) as GameRole;

function open(form: ChangeAccountForm, currentRoleIndex: number, avatars: GameRole[]) {
  act(() => {
    store.dispatch(updateAvatars({ avatars }));
    store.dispatch(setGameIndex(3));
    store.dispatch(showModal({ modalName: 'ChangeAccount', payload: { form, currentRoleIndex } }));
  });
  render(
    <Provider store={store}>
      <OverlayHost>
        <ChangeAccount />
      </OverlayHost>
    </Provider>,
  );
}

const chosen = () =>
  screen
    .getAllByRole('radio')
    .flatMap((option, place) => (option.props.accessibilityState?.checked ? [place] : []));

test.each([
  ['score', 'score'],
  ['bdCreate', 'bd'],
  ['bdDetail', 'bdDetail'],
  ['mijiDetail', 'mijiDetail'],
  ['communityCreate', 'newsCreate'],
  ['weekReport', 'weekReport'],
] as const)('a choice made for %s changes the role of %s alone', (form, slice) => {
  // Shown by server: 1, 3, then 2.
  open(form, 2, [role(1, '甲'), role(2, '乙'), role(3, '甲')]);
  const before = store.getState();
  expect(chosen()).toEqual([1]);
  fireEvent.press(screen.getByText('角色2'));
  expect(chosen()).toEqual([2]);
  fireEvent.press(screen.getByText('确定'));

  const after = store.getState();
  expect(after[slice].currentRoleIndex).toBe(1);
  expect(after.modal.modalConfig).toBeNull();
  expect(after.bd.gameIndex).toBe(form === 'bdCreate' ? undefined : 3);
  for (const other of ['score', 'bd', 'bdDetail', 'mijiDetail', 'newsCreate'] as const) {
    if (other !== slice) {
      expect(after[other].currentRoleIndex).toBe(before[other].currentRoleIndex);
    }
  }
});

test('without roles, a context is left without one', () => {
  open('score', 0, []);
  expect(screen.getByText('暂无角色信息')).toBeTruthy();
  fireEvent.press(screen.getByText('确定'));
  expect(store.getState().score.currentRoleIndex).toBe(-1);
});
