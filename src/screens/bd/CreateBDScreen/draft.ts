import { useEffect, useLayoutEffect } from 'react';

import { CareerText } from '@/core/enums/career';
import { showToastOnce } from '@/core/toast';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getBdDraftId,
  getCreatedBdInfo,
  getCurrentRoleIndex,
  getUploadingCount,
  setCreatedBdInfo,
  setCurrentRoleIndex,
  setCustomTopicActive,
  setGameIndex,
} from '@/store/slices/bd';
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
  const roleIndex = useAppSelector(getCurrentRoleIndex);
  const draftId = useAppSelector(getBdDraftId);
  const { currentRole, avatars } = useCurrentRole(roleIndex);

  useLayoutEffect(() => {
    if (uid && avatars?.length) {
      const index = avatars.findIndex((role) => Number(role.uid) === Number(uid));
      if (index < 0) {
        showToastOnce('对应的角色不存在');
      } else {
        dispatch(setCurrentRoleIndex(index));
        dispatch(setGameIndex(toLibrary(gameIndex)));
      }
    }
    // A new role list may point the index at another role, whose libraries differ.
    return () => void dispatch(setGameIndex(undefined));
  }, [dispatch, avatars, uid, gameIndex]);

  const career = (currentRole && CareerText[currentRole.careerId]) ?? '';
  useEffect(() => {
    dispatch(setCreatedBdInfo({ topics: [{ name: career }] }));
  }, [dispatch, career, draftId]);

  useEffect(() => () => void dispatch(setCustomTopicActive(false)), [dispatch]);

  return { role: currentRole, roleIndex };
}
