import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { GameRole, UserProfile } from '@/core/records/account';

export interface UserState {
  avatars: GameRole[];
  /** Why the last role list failed; '' after a successful one. */
  avatarError: string | null;
  userInfo: UserProfile | null;
}

const initialState: UserState = { avatars: [], avatarError: null, userInfo: null };

/** The role marked as default, else the one that played last, if any. */
function findDefaultRole(roles: GameRole[]) {
  const latest = Math.max(0, ...roles.map((role) => role.lastLoginTime ?? 0));
  return (
    roles.findLast((role) => role.defaultRole) ??
    (latest > 0 ? roles.find((role) => role.lastLoginTime === latest) : undefined)
  );
}

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    /** Restores what the last run of the app stored. */
    restoreUser: (_state, { payload }: PayloadAction<UserState>) => payload,
    updateAvatars(state, { payload }: PayloadAction<{ avatars: GameRole[]; error?: string }>) {
      state.avatars = payload.avatars;
      state.avatarError = payload.error ?? '';
    },
    setUserInfo(state, { payload }: PayloadAction<UserProfile>) {
      state.userInfo = payload;
    },
    clearUserInfo(state) {
      state.userInfo = null;
      state.avatars = [];
    },
  },
  selectors: {
    getUserAvatars: (state) => state.avatars,
    getDefaultRole: (state) => findDefaultRole(state.avatars),
    getLatestAvatar: (state): GameRole | undefined => state.avatars[0],
    getUserInfo: (state) => state.userInfo,
    /** None for a guest. */
    getAppUid: (state) => state.userInfo?.appuid || undefined,
    getAvatarError: (state) => state.avatarError,
  },
});

export const { restoreUser, updateAvatars, setUserInfo, clearUserInfo } = userSlice.actions;
export const {
  getUserAvatars,
  getDefaultRole,
  getLatestAvatar,
  getUserInfo,
  getAppUid,
  getAvatarError,
} = userSlice.selectors;
export default userSlice.reducer;
