import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';

import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineMedia } from '@/core/records/social';
import type { ComposerParams } from '@/core/routeParams';
import { useAppDispatch } from '@/store/hooks';
import {
  getDraftId,
  getOpenedWith,
  resumeDraft,
  returnToDraft,
  setAtHand,
  setGallery,
  startDraft,
  updateNewsInfo,
  updateReplyedTimeLine,
} from '@/store/slices/newsCreate';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

import type { Prepared } from './matchEvent';

const TEXTS = ['content', 'imgs', 'videoUrl', 'actId', 'actType'] as const;

/** The usable parameters: external links can carry anything, and only as strings. */
function readParams(params: ComposerParams = {}) {
  const { newsItem } = params;
  const isPost = typeof newsItem === 'object' && typeof newsItem?.message_id === 'string';
  const texts = Object.fromEntries(
    TEXTS.filter((name) => typeof params[name] === 'string' && params[name]).map((name) => [
      name,
      params[name],
    ]),
  ) as Omit<ComposerParams, 'newsItem'>;
  const openedWith = Object.keys(texts).length ? JSON.stringify(texts) : '';
  return isPost
    ? { newsItem, texts, openedWith: newsItem.message_id }
    : { newsItem: undefined, texts, openedWith };
}

const toMedias = (urls: string[]): TimelineMedia[] =>
  urls.map((url, place) => ({ name: `${place}-${url}`, url, extra: {} }));

/**
 * Opens the composer's draft: the one that its parameters ask for, or the saved one. A login remounts the screen with
 * the same parameters, and the draft begun with them is resumed.
 */
export function useOpening(
  params: ComposerParams | undefined,
  gameSpecialInit: (prepared: Prepared, isOpening: boolean) => void,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const ownDraft = useRef<number>(undefined);

  const fill = ({ content, imgs, videoUrl }: ComposerParams) => {
    if (content) dispatch(updateNewsInfo({ content, newsType: MEDIA_TYPE.WORD }));
    const medias = toMedias(videoUrl ? [videoUrl] : (imgs?.split(',').filter(Boolean) ?? []));
    if (!medias.length) return;
    const newsType = videoUrl ? MEDIA_TYPE.VIDEO : MEDIA_TYPE.PICTURE;
    dispatch(updateNewsInfo({ medias, newsType }));
    dispatch(setGallery(medias.map((media) => ({ ...media, status: 'done', isOverSize: false }))));
  };

  const open = useEffectEvent(() => {
    // Another composer may have been stacked over this one, with a draft of its own.
    if (ownDraft.current !== undefined) dispatch(returnToDraft(ownDraft.current));
    if (ownDraft.current === getDraftId(store.getState())) return;
    const { newsItem, texts, openedWith } = readParams(params);
    dispatch(resumeDraft(openedWith));
    const isNew = !!openedWith && getOpenedWith(store.getState()) !== openedWith;
    if (newsItem) {
      if (isNew) dispatch(updateReplyedTimeLine(newsItem));
      return;
    }
    if (isNew) {
      dispatch(startDraft(openedWith));
      fill(texts);
    }
    gameSpecialInit(isNew ? texts : {}, true);
  });

  useLayoutEffect(() => {
    if (!isFocused) return;
    open();
    dispatch(setAtHand(true));
    return () => {
      ownDraft.current = getDraftId(store.getState());
      if (getAppUid(store.getState())) dispatch(setAtHand(false));
    };
  }, [dispatch, isFocused, params]);
}
