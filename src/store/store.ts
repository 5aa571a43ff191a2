import { combineReducers, configureStore, createAction, type Reducer } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import { persistUser } from './persistUser';
import appConfig from './slices/appConfig';
import bd from './slices/bd';
import bdMyTab from './slices/bdMyTab';
import chosenRoles from './slices/chosenRoles';
import comments from './slices/comments';
import commonConfig from './slices/commonConfig';
import encyclopediaSearch from './slices/encyclopediaSearch';
import modal from './slices/modal';
import newsCreate from './slices/newsCreate';
import newsSearch from './slices/newsSearch';
import notify from './slices/notify';
import runtime from './slices/runtime';
import score from './slices/score';
import search from './slices/search';
import tabBar from './slices/tabBar';
import user from './slices/user';

// The store holds the same records as the lists that they came from; freezing them here would
// make the lists' own writes throw, and walking through whole configurations takes time.
setAutoFreeze(false);

const reduceSlices = combineReducers({
  user,
  appConfig,
  runtime,
  score,
  bd,
  chosenRoles,
  notify,
  comments,
  modal,
  search,
  bdMyTab,
  newsSearch,
  newsCreate,
  tabBar,
  commonConfig,
  encyclopediaSearch,
});

export type RootState = ReturnType<typeof reduceSlices>;
type SliceName = keyof RootState;

/** Belongs to the phone, or to whoever logs in next. `newsCreate` and `user` sort that out themselves. */
const KEPT: SliceName[] = [
  'appConfig',
  'commonConfig',
  'modal',
  'newsCreate',
  'runtime',
  'tabBar',
  'user',
];
/** Waits for its player's next login. */
const UNFINISHED_WORK: SliceName[] = ['bd', 'chosenRoles'];

/** Resets whatever belongs to one account, so that the next one can't see it. */
export const resetAccountState = createAction<{ keepsWork: boolean }>('resetAccountState');

export const rootReducer: Reducer<RootState> = (state, action) => {
  if (!state || !resetAccountState.match(action)) return reduceSlices(state, action);
  const kept = action.payload.keepsWork ? [...KEPT, ...UNFINISHED_WORK] : KEPT;
  return reduceSlices(
    Object.fromEntries(kept.map((name) => [name, state[name]])) as Partial<RootState>,
    action,
  );
};

export const createAppStore = () =>
  configureStore({
    reducer: rootReducer,
    devTools: false,
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });

export const store = createAppStore();
export const persistor = persistUser(store);

export type AppDispatch = typeof store.dispatch;
