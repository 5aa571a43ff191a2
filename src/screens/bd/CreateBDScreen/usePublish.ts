import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type RefObject } from 'react';
import { Keyboard, type View } from 'react-native';

import { getStrCharacterLength } from '@/core/format/text';
import { log } from '@/core/log';
import { showToast } from '@/core/toast';
import { newFile } from '@/core/upload';
import { createBd, type NewBuild } from '@/data/builds/newBuild';
import { checkPublishContent } from '@/data/config/checkPublishContent';
import { doEnvSDK } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { usePublishConsent } from '@/hooks/usePublishConsent';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { captureView } from '@/platform/capture';
import { useAppSelector } from '@/store/hooks';
import {
  getBdDraftId,
  getCreatedBdInfo,
  getIsPublishing,
  getUploadingCount,
  resetCreatedBdInfo,
  setPublishing,
} from '@/store/slices/bd';
import { store } from '@/store/store';

import { MAX_LENGTH } from './Title';

/** After this long the snapshot may no longer be what the role wears. */
const EDIT_TIME_MS = 300_000;

async function uploadCard(view: RefObject<View | null>): Promise<NewBuild['card'] | undefined> {
  try {
    const path = await captureView(view, { quality: 0.9, fileName: 'bdPreview' });
    const uri = path.startsWith('/') ? `file://${path}` : path;
    const media = { uri, fileName: 'bd_snapshot', type: 'image/png' };
    const reply = await newFile({ media, needReview: false });
    if (!reply?.picSize) return undefined;
    const [w, h] = reply.picSize.map(String);
    return { url: reply.url, extra: { w, h } };
  } catch (error) {
    log.error('build card', error);
    return undefined;
  }
}

function readDraft() {
  const draft = getCreatedBdInfo(store.getState());
  // A pinyin keyboard can leave the gaps between its syllables behind.
  return { ...draft, title: draft.title.replace(/\s/g, '') };
}

/** Why the draft can't be published yet; empty when it can. */
function findProblem() {
  const { title } = readDraft();
  if (getIsPublishing(store.getState())) return '请不要重复创建';
  if (!title) return '配装方案的标题为必选项，不能为空';
  if (getStrCharacterLength(title) > MAX_LENGTH) {
    return `标题最长支持${MAX_LENGTH}个英文字符或${MAX_LENGTH / 2}个汉字`;
  }
  return getUploadingCount(store.getState()) ? '文件上传中，请稍后再发布' : '';
}

interface PublishOptions extends Pick<NewBuild, 'role' | 'gameIndex'> {
  /** The view that becomes the post's card picture. */
  cardRef: RefObject<View | null>;
  /** None while the snapshot of the chosen role and library loads, or after it failed. */
  snapshotid?: string;
}

/** Everything between the press of "发布" and the builds tab. */
export function usePublish({ cardRef, snapshotid, role, gameIndex }: PublishOptions) {
  const navigation = useRootNavigation();
  const { hasConsent, askConsent, grantConsent, dialog } = usePublishConsent();
  const [openedAt] = useState(() => Date.now());

  const send = async (isAgreed: boolean, isSameDraft: () => boolean) => {
    const draft = readDraft();
    const text = `${draft.title}-${draft.content}`;
    if (!(await doEnvSDK({ text }))) return showToast(REFUSED_WORDS);
    if (!isAgreed) return askConsent();
    if (!snapshotid) return showToast('未获取到配装数据信息,无法发布');
    if (Date.now() - openedAt >= EDIT_TIME_MS) return showToast('编辑超时！请重新打开此页面');

    const card = await uploadCard(cardRef);
    // Discarded meanwhile, or another account has logged in.
    if (!isSameDraft()) return;
    if (!card) return showToast('配装方案创建失败,请稍后再试');
    const isPublished = await createBd({ draft, card, snapshotid, role, gameIndex });
    if (isPublished && isSameDraft()) store.dispatch(resetCreatedBdInfo());
  };

  const draftId = useAppSelector(getBdDraftId);
  const [openedWith] = useState(draftId);
  // Not in `send`: a login may have rebuilt the editor since, or another screen may cover it.
  useFocusEffect(
    useCallback(() => {
      if (draftId === openedWith) return;
      // From a linked editor there is no home to go back to: it then takes the editor's place.
      const home = { screen: 'Main', params: { screen: 'bdScreen' } };
      navigation.dispatch(StackActions.popTo('drawerScreen', home));
    }, [navigation, draftId, openedWith]),
  );

  const attempt = async (isAgreed: boolean) => {
    Keyboard.dismiss();
    if (!checkPublishContent()) return;
    const problem = findProblem();
    if (problem) return showToast(problem);

    const isSameDraft = () => getBdDraftId(store.getState()) === draftId;
    store.dispatch(setPublishing(true));
    await send(isAgreed, isSameDraft).catch((error: unknown) => {
      log.error('publish a build', error);
      if (isSameDraft()) showToast('配装方案创建失败,请稍后再试');
    });
    if (isSameDraft()) store.dispatch(setPublishing(false));
  };

  const onOk = () => {
    grantConsent();
    void attempt(true);
  };

  return { publish: () => void attempt(hasConsent), consent: { ...dialog, onOk } };
}
