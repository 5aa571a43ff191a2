import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { log } from '@/core/log';
import { STORAGE_KEY_NEWS_CREATE_TIME } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { checkPublishContent } from '@/data/config/checkPublishContent';
import { isTooEarly } from '@/data/timeline/isTooEarly';
import { MIN_LENGTH } from '@/data/timeline/postLimits';
import { useGuest } from '@/hooks/useGuest';
import { usePublishConsent } from '@/hooks/usePublishConsent';
import { useAppSelector } from '@/store/hooks';
import { getActInfo, getCreateNewsInfo, getGallery, getIsPosting } from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import { usePostTimeline } from '../usePostTimeline';
import { uploadProblem } from './galleryEntry';

/** An event's post needs no text of the player's own. */
export function useIsTooShort() {
  const { content } = useAppSelector(getCreateNewsInfo);
  const { actType } = useAppSelector(getActInfo);
  return !actType && content.replaceAll(' ', '').length < MIN_LENGTH;
}

/** Everything between the press of "发布" and the posting itself. */
export function usePublish() {
  const { createTimeLine } = usePostTimeline();
  const { isGuest, loginPressIntercept } = useGuest();
  const isTooShort = useIsTooShort();
  const isPosting = useAppSelector(getIsPosting);
  const { hasConsent, askConsent, grantConsent, dialog } = usePublishConsent();
  const isRunning = useRef(false);

  const doCreateNews = async () => {
    if (isPosting || isRunning.current) return showToast('请不要重复发布');
    if (isGuest) return loginPressIntercept();
    // Guests can't upload, so this comes after their login.
    const problem = uploadProblem(getGallery(store.getState()));
    if (problem) return showToast(problem);
    isRunning.current = true;
    try {
      if (await isTooEarly(STORAGE_KEY_NEWS_CREATE_TIME))
        showToast('发布内容太频繁，请休息一会儿再发布！');
      else await createTimeLine(getCreateNewsInfo(store.getState()));
    } catch (error) {
      log.info('动态未发布', error);
    }
    isRunning.current = false;
  };

  const publish = () => {
    if (isTooShort) return showToast('动态内容不能少于5个汉字');
    if (!checkPublishContent()) return;
    Keyboard.dismiss();
    if (hasConsent) void doCreateNews();
    else askConsent();
  };

  const onOk = () => {
    grantConsent();
    void doCreateNews();
  };

  return { publish, isPosting, consent: { ...dialog, onOk } };
}
