import { useRef, useState } from 'react';

import { isAccepted } from '@/core/isAccepted';
import { showToast } from '@/core/toast';
import { setDefaultRole } from '@/data/account/commands';
import { loadUserAvatars } from '@/data/account/roles';
import { useAppDispatch } from '@/store/hooks';
import { forgetChosenRoles } from '@/store/slices/chosenRoles';

const WINDOW_MS = 1000;

/** Chooses the role that the community shows, and every screen begins with; one request at a time, and one press in a second. */
export function useSetDefaultRole() {
  const dispatch = useAppDispatch();
  const lastPress = useRef(0);
  const [isSetting, setIsSetting] = useState(false);

  return async (uid: number) => {
    const now = Date.now();
    if (isSetting || now - lastPress.current < WINDOW_MS) return;
    lastPress.current = now;
    setIsSetting(true);
    const isDone = await isAccepted(setDefaultRole({ uid }));
    if (isDone) void loadUserAvatars().then(() => dispatch(forgetChosenRoles()));
    showToast(isDone ? '默认角色设置成功' : '出了点小问题，请重新试试');
    setIsSetting(false);
  };
}
