import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import type { GameRole } from '@/core/records/account';
import { setGameIndex } from '@/store/slices/bd';
import { forgetChosenRoles, type RoleContext } from '@/store/slices/chosenRoles';
import { showModal } from '@/store/slices/modal';
import { updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';

import { ChangeAccount } from './ChangeAccount';

// The sheet's closing animation would outlive the test.
jest.useFakeTimers();
jest.mock('@/hooks/useLinkToScreen', () => ({ useLinkToScreen: () => jest.fn() }));

const role = (uid: number, hostName: string) =>
  ({ uid, name: `角色${uid}`, hostName, careerId: 1, lv: 60 }) as GameRole;

function open(context: RoleContext, avatars: GameRole[]) {
  act(() => {
    store.dispatch(forgetChosenRoles());
    store.dispatch(updateAvatars({ avatars }));
    store.dispatch(setGameIndex(3));
    store.dispatch(showModal({ modalName: 'ChangeAccount', payload: { form: context } }));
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

test.each<RoleContext>(['score', 'bdCreate', 'bdDetail', 'mijiDetail', 'communityCreate'])(
  'a choice made for %s changes its role alone',
  (context) => {
    // Shown by server: 1, 3, then 2.
    open(context, [role(1, '甲'), role(2, '乙'), { ...role(3, '甲'), defaultRole: true }]);
    expect(chosen()).toEqual([1]);
    fireEvent.press(screen.getByText('角色2'));
    expect(chosen()).toEqual([2]);
    fireEvent.press(screen.getByText('确定'));

    const { chosenRoles, modal, bd } = store.getState();
    expect(chosenRoles).toEqual({ [context]: 2 });
    expect(modal.modalConfig).toBeNull();
    expect(bd.gameIndex).toBe(context === 'bdCreate' ? undefined : 3);
  },
);

test('without roles there is nothing to choose', () => {
  open('score', []);
  expect(screen.getByText('暂无角色信息')).toBeTruthy();
  fireEvent.press(screen.getByText('确定'));
  expect(store.getState().chosenRoles).toEqual({});
});
