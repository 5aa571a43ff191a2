import { useEffect, useLayoutEffect } from 'react';

import { CareerText } from '@/core/enums/career';
import { showToastOnce } from '@/core/toast';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useRoles } from '@/hooks/useRoles';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getBdDraftId,
  getCreatedBdInfo,
  getUploadingCount,
  setCreatedBdInfo,
  setCustomTopicActive,
  setGameIndex,
} from '@/store/slices/bd';
import { chooseRole } from '@/store/slices/chosenRoles';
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
  const { uid, gameIndex } = useRouteParams<'createBDScreen'>();
  const role = useCurrentRole('bdCreate');
  const { roles } = useRoles();
  const draftId = useAppSelector(getBdDraftId);

  useLayoutEffect(() => {
    if (uid && roles.length) {
      const given = roles.find((one) => Number(one.uid) === Number(uid));
      if (given) {
        dispatch(chooseRole({ context: 'bdCreate', uid: given.uid }));
        dispatch(setGameIndex(toLibrary(gameIndex)));
      } else {
        showToastOnce('对应的角色不存在');
      }
    }
    return () => void dispatch(setGameIndex(undefined));
  }, [dispatch, roles, uid, gameIndex]);

  const career = (role && CareerText[role.careerId]) ?? '';
  useEffect(() => {
    dispatch(setCreatedBdInfo({ topics: [{ name: career }] }));
  }, [dispatch, career, draftId]);

  useEffect(() => () => void dispatch(setCustomTopicActive(false)), [dispatch]);

  return role;
}
