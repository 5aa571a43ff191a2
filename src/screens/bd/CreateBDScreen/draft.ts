import { useEffect, useLayoutEffect } from 'react';

import { CareerText } from '@/core/enums/career';
import { showToastOnce } from '@/core/toast';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useOnLeave } from '@/hooks/useOnLeave';
import { useRoles } from '@/hooks/useRoles';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getCreatedBdInfo,
  getUploadingCount,
  setCreatedBdInfo,
  setCustomTopicActive,
  setGameIndex,
} from '@/store/slices/bd';
import { chooseRole } from '@/store/slices/chosenRoles';
import { getDefaultRole } from '@/store/slices/user';
import type { RootState } from '@/store/store';

const isBlank = (text: string) => !text.replaceAll(' ', '');

/** Nothing has been entered: the first topic is the career. */
export function getIsPristine(state: RootState) {
  const { title, content, topics, medias } = getCreatedBdInfo(state);
  const hasPictures = medias.length + getUploadingCount(state) > 0;
  return !hasPictures && topics.length <= 1 && isBlank(title) && isBlank(content);
}

/** A link brings text, and 0 is a library too. */
const toLibrary = (given?: string | number) =>
  /^\d+$/.test(String(given)) ? Number(given) : undefined;

/** The role whose build is shared. Takes role and library from the route, and starts the topics with its career. */
export function useDraftRole() {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const { uid, gameIndex } = useRouteParams<'createBDScreen'>();
  const { roles } = useRoles();
  const role = useCurrentRole('bdCreate');
  const defaultRole = useAppSelector(getDefaultRole);

  // Without a default role, the one played last stands in. After a login that may be another, but not for this draft.
  const isChosen = useAppSelector((state) => !!state.chosenRoles.bdCreate);
  useLayoutEffect(() => {
    if (role && !isChosen) dispatch(chooseRole({ context: 'bdCreate', uid: role.uid }));
  }, [dispatch, role, isChosen]);

  useLayoutEffect(() => {
    if (!uid || !roles.length) return;
    const given = roles.find((one) => Number(one.uid) === Number(uid));
    if (given) {
      dispatch(chooseRole({ context: 'bdCreate', uid: given.uid }));
      dispatch(setGameIndex(toLibrary(gameIndex)));
    } else {
      showToastOnce('对应的角色不存在');
    }
    // A login rebuilds the screen with its parameters, which must not undo what the player chose since.
    navigation.setParams({ uid: undefined, gameIndex: undefined });
  }, [dispatch, navigation, roles, uid, gameIndex]);

  const career = (role && CareerText[role.careerId]) ?? '';
  const hasTopics = useAppSelector((state) => {
    const [first] = getCreatedBdInfo(state).topics;
    // The roles are missing for a moment while a login is renewed.
    return !!first && (!role || first.name === career);
  });
  useEffect(() => {
    if (!hasTopics) dispatch(setCreatedBdInfo({ topics: [{ name: career }] }));
  }, [dispatch, career, hasTopics]);

  useOnLeave(() => {
    dispatch(setCreatedBdInfo({ topics: [] }));
    dispatch(setGameIndex(undefined));
    // The player chose no other, so the next draft is about whichever is the default then.
    if (role === defaultRole) dispatch(chooseRole({ context: 'bdCreate' }));
    dispatch(setCustomTopicActive(false));
  });

  return role;
}
