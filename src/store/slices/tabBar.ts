import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

const tabBarSlice = createSlice({
  name: 'tabBar',
  initialState: { /** The welfare tab has something new. */ showActNew: false },
  reducers: {
    setTabBar(state, { payload }: PayloadAction<boolean>) {
      state.showActNew = payload;
    },
  },
  selectors: { getShowActNew: (state) => state.showActNew },
});

export const { setTabBar } = tabBarSlice.actions;
const { getShowActNew } = tabBarSlice.selectors;

export const useShowActNew = () => useSelector(getShowActNew);
export default tabBarSlice.reducer;
