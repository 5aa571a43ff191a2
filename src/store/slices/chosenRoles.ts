import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What a player chooses a role for, each time separately. `score` is also the rewards tab's. */
export type RoleContext = 'score' | 'bdCreate' | 'bdDetail' | 'mijiDetail' | 'communityCreate';

type ChosenRoles = Partial<Record<RoleContext, number>>;

/** The ids of the roles that the player switched to. Anything else is about the default role. */
const chosenRolesSlice = createSlice({
  name: 'chosenRoles',
  initialState: {} as ChosenRoles,
  reducers: {
    /** Without a `uid`, it is the default role again. */
    chooseRole(state, { payload }: PayloadAction<{ context: RoleContext; uid?: number }>) {
      state[payload.context] = payload.uid;
    },
    forgetChosenRoles: () => ({}),
  },
});

export const { chooseRole, forgetChosenRoles } = chosenRolesSlice.actions;
export default chosenRolesSlice.reducer;
