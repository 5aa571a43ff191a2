import { listOf } from '@/core/listOf';
import { log } from '@/core/log';
import type { BdActChoices } from '@/core/records/contest';
import {
  getStorageItem,
  getStorageStringItem,
  removeStorageItem,
  writeStorage,
} from '@/core/storage';
import { BD_ACT_DRAFT_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { MakeImgStatus } from '@/store/slices/bdAct';

export interface BdActDraft extends BdActChoices {
  desc: string;
  makeImgeStatus: MakeImgStatus;
  /** The pictures of the last generation that succeeded. */
  makeImageUrls: string[];
}

export const EMPTY_DRAFT: BdActDraft = {
  career: '',
  skill: '',
  type: '',
  effect: '',
  desc: '',
  makeImgeStatus: MakeImgStatus.initial,
  makeImageUrls: [],
};

export const hasDraft = async () => !!(await getStorageStringItem(BD_ACT_DRAFT_KEY));

export const saveDraft = (draft: BdActDraft) =>
  writeStorage(BD_ACT_DRAFT_KEY, JSON.stringify(draft)).then(
    () => showToast('草稿保存成功'),
    () => showToast('草稿保存失败'),
  );

export const dropDraft = () =>
  removeStorageItem(BD_ACT_DRAFT_KEY).catch((error: unknown) => log.error('drop draft', error));

/** Reads the stored draft and removes it, so that it is offered only once. */
export async function takeDraft(): Promise<BdActDraft | undefined> {
  const stored = await getStorageItem<Partial<BdActDraft> | null>(BD_ACT_DRAFT_KEY);
  await dropDraft();
  if (!stored) return undefined;
  const draft = { ...EMPTY_DRAFT, ...stored, makeImageUrls: listOf(stored.makeImageUrls) };
  // Nothing polls for a generation that was under way when the draft was saved.
  if (draft.makeImgeStatus === MakeImgStatus.going) {
    draft.makeImgeStatus = draft.makeImageUrls.length ? MakeImgStatus.done : MakeImgStatus.initial;
  }
  return draft;
}
