import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import { persistUser } from './persistUser';
import appConfig from './slices/appConfig';
import articleDetail from './slices/articleDetail';
import bd from './slices/bd';
import bdAct from './slices/bdAct';
import bdDetail from './slices/bdDetail';
import bdMyTab from './slices/bdMyTab';
import comments from './slices/comments';
import commonConfig from './slices/commonConfig';
import encyclopediaSearch from './slices/encyclopediaSearch';
import mijiDetail from './slices/mijiDetail';
import modal from './slices/modal';
import newsCreate from './slices/newsCreate';
import newsSearch from './slices/newsSearch';
import notify from './slices/notify';
import runtime from './slices/runtime';
import score from './slices/score';
import search from './slices/search';
import tabBar from './slices/tabBar';
import topic from './slices/topic';
import user from './slices/user';
import weekReport from './slices/weekReport';

// The store holds the same records as the lists that they came from; freezing them here would
// make the lists' own writes throw, and walking through whole configurations takes time.
setAutoFreeze(false);

export const rootReducer = combineReducers({
  user,
  appConfig,
  runtime,
  articleDetail,
  score,
  bd,
  notify,
  comments,
  modal,
  search,
  topic,
  bdDetail,
  mijiDetail,
  bdMyTab,
  weekReport,
  newsSearch,
  newsCreate,
  tabBar,
  bdAct,
  commonConfig,
  encyclopediaSearch,
});

export const createAppStore = () =>
  configureStore({
    reducer: rootReducer,
    devTools: false,
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });

export const store = createAppStore();
export const persistor = persistUser(store);

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;
