import { MakeImgStatus } from '@/core/enums/contest';
import { listOf } from '@/core/listOf';
import { log } from '@/core/log';
import type { BdActChoices } from '@/core/records/contest';
import { getStorageItem, removeStorageItem, writeStorage } from '@/core/storage';
import { BD_ACT_DRAFT_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { getSession } from '@/data/account/sessionState';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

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

type StoredDraft = Partial<BdActDraft> & { appuid?: number };

/** A draft outlives an expired login and a restart, so it names its author and no other account gets it. */
async function readOwnDraft() {
  const stored = await getStorageItem<StoredDraft | null>(BD_ACT_DRAFT_KEY);
  if (!stored) return undefined;
  const { appuid, ...draft } = stored;
  return appuid && appuid !== getAppUid(store.getState()) ? undefined : draft;
}

export const hasDraft = async () => !!(await readOwnDraft());

const writeDraft = (draft: StoredDraft) => writeStorage(BD_ACT_DRAFT_KEY, JSON.stringify(draft));

/** For a form that is closing. If a change of login closes it, the work is kept as its author's draft. */
export function rescueDraft(draft: BdActDraft, appuid?: number): void {
  const isLoginChanging = getSession().isLoggingIn || appuid !== getAppUid(store.getState());
  if (!isLoginChanging || !(draft.desc || draft.makeImageUrls.length)) return;
  writeDraft({ ...draft, appuid }).catch((error: unknown) => log.error('rescue draft', error));
}

export const saveDraft = (draft: BdActDraft) =>
  writeDraft({ ...draft, appuid: getAppUid(store.getState()) }).then(
    () => showToast('草稿保存成功'),
    () => showToast('草稿保存失败'),
  );

export const dropDraft = () =>
  removeStorageItem(BD_ACT_DRAFT_KEY).catch((error: unknown) => log.error('drop draft', error));

/** Reads the stored draft and removes it, so that it is offered only once. */
export async function takeDraft(): Promise<BdActDraft | undefined> {
  const stored = await readOwnDraft();
  await dropDraft();
  if (!stored) return undefined;
  const draft = { ...EMPTY_DRAFT, ...stored, makeImageUrls: listOf(stored.makeImageUrls) };
  // Nothing polls for a generation that was under way when the draft was saved.
  if (draft.makeImgeStatus === MakeImgStatus.going) {
    draft.makeImgeStatus = draft.makeImageUrls.length ? MakeImgStatus.done : MakeImgStatus.initial;
  }
  return draft;
}
