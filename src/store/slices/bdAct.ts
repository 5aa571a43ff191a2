import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  BdActBestItem,
  BdActCareerFuncTypes,
  BdActCareerSkills,
  BdActConfig,
  BdActFuncType,
} from '@/core/records/contest';
import type { ActRewardGroup } from '@/core/records/welfare';

/** The reward for the first entry. */
export enum FirstRewardStatus {
  UNDO = 0,
  /** Earned, to be claimed. */
  TODO = 1,
  DONE = 2,
}

/** The picture that the server generates for an entry. */
export enum MakeImgStatus {
  initial = -2,
  error = -1,
  going = 0,
  done = 1,
  timeout = 5,
}

export enum BestItemType {
  /** The editors' choice. */
  jingxuan = 1,
  /** The most popular. */
  renqi = 2,
}

export interface BdActPersonInfo {
  firstRewardStatus: FirstRewardStatus;
  /** Pictures that the user may still have made today. */
  residueImgTimes: number;
  firstRewardId: string;
  rewards: ActRewardGroup[] | null;
}

/** The build-entry contest. */
interface BdActState {
  id: string;
  all_careers: Record<string, string>;
  all_career_skills: BdActCareerSkills[];
  all_career_functypes: BdActCareerFuncTypes[];
  all_functype: BdActFuncType[];
  all_effect: Record<string, string>;
  config: Partial<BdActConfig>;
  personInfo: BdActPersonInfo;
  bestItems: BdActBestItem[];
}

const initialState: BdActState = {
  id: '082303',
  all_careers: {},
  all_career_skills: [],
  all_career_functypes: [],
  all_functype: [],
  all_effect: {},
  config: { startTime: '', endTime: '', dailyMakeImgTimes: 5, introCfg: {} },
  personInfo: {
    firstRewardStatus: FirstRewardStatus.UNDO,
    residueImgTimes: 5,
    firstRewardId: '',
    rewards: [],
  },
  bestItems: [],
};

const bdActSlice = createSlice({
  name: 'bdAct',
  initialState,
  reducers: {
    setBdActState: (state, { payload }: PayloadAction<Partial<BdActState>>) => ({
      ...state,
      ...payload,
    }),
    setBdActPersonInfo(state, { payload }: PayloadAction<Partial<BdActPersonInfo>>) {
      Object.assign(state.personInfo, payload);
    },
    setBdActBestItems(state, { payload }: PayloadAction<BdActBestItem[]>) {
      state.bestItems = payload;
    },
  },
  selectors: {
    getBdActState: (state) => state,
    getIntroCfg: (state) => state.config.introCfg,
    getBestItems: (state) => state.bestItems,
  },
});

export const { setBdActState, setBdActPersonInfo, setBdActBestItems } = bdActSlice.actions;
export const { getBdActState, getIntroCfg, getBestItems } = bdActSlice.selectors;
export default bdActSlice.reducer;
