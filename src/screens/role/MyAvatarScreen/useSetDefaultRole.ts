import { useRef } from 'react';

import { isAccepted } from '@/core/isAccepted';
import { showToast } from '@/core/toast';
import { setDefaultRole } from '@/data/account/commands';
import { loadUserAvatars } from '@/data/account/roles';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppDispatch } from '@/store/hooks';
import { forgetChosenRoles } from '@/store/slices/chosenRoles';

const WINDOW_MS = 1000;

/** Chooses the role that the community shows, and every screen begins with; one request at a time, and one press in a second. */
export function useSetDefaultRole() {
  const dispatch = useAppDispatch();
  const { run } = useOneAtATime();
  const lastPress = useRef(0);

  return (uid: number) =>
    run(async () => {
      const now = Date.now();
      if (now - lastPress.current < WINDOW_MS) return;
      lastPress.current = now;
      const isDone = await isAccepted(setDefaultRole({ uid }));
      if (isDone) void loadUserAvatars().then(() => dispatch(forgetChosenRoles()));
      showToast(isDone ? '默认角色设置成功' : '出了点小问题，请重新试试');
    });
}
