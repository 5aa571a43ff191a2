import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { updateAvatars } from '@/store/slices/user';

const mijiDetailSlice = createSlice({
  name: 'mijiDetail',
  initialState: { /** Into which role's game the set is saved. */ currentRoleIndex: 0 },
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

export const { setCurrentRoleIndex } = mijiDetailSlice.actions;
export const { getCurrentRoleIndex } = mijiDetailSlice.selectors;
export default mijiDetailSlice.reducer;
