import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import type { ModalName } from '@/core/modalNames';
import type { BuildInfo } from '@/core/records/equipment';
import type { SocialUser, TimelineItem } from '@/core/records/social';
import type { RoleContext } from '@/store/slices/chosenRoles';

export interface ShareBDPayload {
  buildInfo: BuildInfo;
  contentInfo: { title?: string; content?: string; topics: string[] };
  curBDDetail: { user: SocialUser; buildId?: string; messageId: string; category: string };
}

/** What each global modal is opened with. */
export interface ModalPayloads {
  RepostNews: { repostNews: TimelineItem; repostNewsFrom?: string };
  ChangeAccount: { form: RoleContext };
  ShareBD: ShareBDPayload;
  ShareMiji: { detail: TimelineItem };
  ShareArticle: { article: TimelineItem };
  ArticleOperation: { article: TimelineItem };
  AppUpdate: object;
  ShieldTimeline: { timeline: TimelineItem };
  UnbindAvatar: object;
  ForceHotfix: { metaInfo: Record<string, unknown>; hash: string };
}

export type ModalConfig = {
  [Name in ModalName]: { modalName: Name; payload: ModalPayloads[Name] };
}[ModalName];

interface ModalState {
  modalConfig: ModalConfig | null;
}

const initialState: ModalState = { modalConfig: null };

const modalSlice = createSlice({
  name: 'modal',
  initialState,
  reducers: {
    showModal: (_state, { payload }: PayloadAction<ModalConfig>) => ({ modalConfig: payload }),
    clearModalConfig(state) {
      state.modalConfig = null;
    },
  },
  selectors: {
    getModalConfig: (state) => state.modalConfig,
    getModalName: (state) => state.modalConfig?.modalName,
  },
});

export const { showModal, clearModalConfig } = modalSlice.actions;
export const { getModalConfig, getModalName } = modalSlice.selectors;

const useModalConfig = () => useSelector(getModalConfig);
export const useModalName = () => useSelector(getModalName);

/** The payload of the named modal, while that modal is the one to show. */
export function useModalPayload<Name extends ModalName>(name: Name) {
  const config = useModalConfig();
  return config?.modalName === name ? (config.payload as ModalPayloads[Name]) : undefined;
}

export const useRepostNews = () => useModalPayload('RepostNews')?.repostNews;
export const useRepostNewsFrom = () => useModalPayload('RepostNews')?.repostNewsFrom;
export const useShareBD = () => useModalPayload('ShareBD');
export const useShareMiji = () => useModalPayload('ShareMiji')?.detail;
export const useShieldTimeline = () => useModalPayload('ShieldTimeline')?.timeline;
export default modalSlice.reducer;
