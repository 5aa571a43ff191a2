import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { updateAvatars } from '@/store/slices/user';

const bdDetailSlice = createSlice({
  name: 'bdDetail',
  initialState: { /** Into which role's game the build is saved. */ currentRoleIndex: 0 },
  reducers: {
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
  },
  extraReducers: (builder) =>
    // The chosen place may be gone from a new list.
    builder.addCase(updateAvatars, (state) => {
      state.currentRoleIndex = 0;
    }),
  selectors: { getCurrentRoleIndex: (state) => state.currentRoleIndex },
});

export const { setCurrentRoleIndex } = bdDetailSlice.actions;
export const { getCurrentRoleIndex } = bdDetailSlice.selectors;
export default bdDetailSlice.reducer;
