import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import { ws } from '@/core/scale';

const topicSlice = createSlice({
  name: 'topic',
  initialState: { topicHeaderHeight: ws(222) },
  reducers: {
    setTopicHeaderHeight(state, { payload }: PayloadAction<number>) {
      state.topicHeaderHeight = payload;
    },
  },
  selectors: { getTopicHeight: (state) => state.topicHeaderHeight },
});

export const { setTopicHeaderHeight } = topicSlice.actions;
const { getTopicHeight } = topicSlice.selectors;

export const useTopicHeight = () => useSelector(getTopicHeight);
export default topicSlice.reducer;
