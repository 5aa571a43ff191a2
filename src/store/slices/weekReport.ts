import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const weekReportSlice = createSlice({
  name: 'weekReport',
  initialState: { currentRoleIndex: 0 },
  reducers: {
    setCurrentRoleIndex(state, { payload }: PayloadAction<number>) {
      state.currentRoleIndex = payload;
    },
  },
  selectors: { getCurrentRoleIndex: (state) => state.currentRoleIndex },
});

export const { setCurrentRoleIndex } = weekReportSlice.actions;
export const { getCurrentRoleIndex } = weekReportSlice.selectors;
export default weekReportSlice.reducer;
