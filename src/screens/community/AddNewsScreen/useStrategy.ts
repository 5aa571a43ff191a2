import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { Keyboard } from 'react-native';

import type { TextInput } from '@/components/TextInput';
import { ActType, ZYZM_CONFIG_KEY } from '@/core/enums/actType';
import { CATEGORY } from '@/core/enums/content';
import type { ZyzmConfig } from '@/core/records/specialTopic';
import { showToast } from '@/core/toast';
import {
  SPECIAL_TOPIC_LIST_KEY,
  useSpecialConfigList,
  useSpecialPageConfig,
} from '@/data/specialTopics/queries';
import { useAppDispatch } from '@/store/hooks';
import {
  getActInfo,
  getCreateNewsInfo,
  getDraftId,
  getIsPosting,
  updateActInfo,
  updateInviteDetail,
  updateNewServerTeamDetail,
  updateNewsInfo,
} from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import {
  findEventMode,
  getCodeAndServerFromContent,
  getTeamInfo,
  type EventMode,
  type Prepared,
} from './matchEvent';

const QUIET_MS = 500;
const FOCUS_MS = 180;

interface Request extends Prepared {
  draftId: number;
  /** The composer has just opened, and the player may want to write. */
  isOpening?: boolean;
}

type RouteEvent = EventMode & { draftId: number; content?: string };

const NOTICES: Partial<Record<ActType, string>> = {
  [ActType.INVITE]: '自动为您切换为邀请模式发动态',
  [ActType.NEW_SERVER_ORDER]: '自动为您切换为新服预约模式发动态',
};

/** The action that stores the invitation or the team that a text names; none when it names none. */
function detailIn(text: string, actType: ActType) {
  if (actType === ActType.NEW_SERVER_ORDER) {
    const team = getTeamInfo(text);
    return team.teamId ? updateNewServerTeamDetail(team) : undefined;
  }
  const { inviteCode, serverName } = getCodeAndServerFromContent(text);
  if (actType !== ActType.INVITE || !inviteCode) return undefined;
  const role = { roleName: '', roleId: undefined };
  return updateInviteDetail({ ...role, inviteCodeFromContent: inviteCode, inviteCode, serverName });
}

function isEditable(draftId: number) {
  const state = store.getState();
  const isRepost = !!getCreateNewsInfo(state).replyedTimeline;
  return draftId === getDraftId(state) && !getIsPosting(state) && !isRepost;
}

/** Turns the draft into an event's post when its text, or the entry point, asks for that. */
export function useStrategy({ refInput }: { refInput: RefObject<TextInput | null> }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { config: recruit, restResState } = useSpecialPageConfig<ZyzmConfig>(ZYZM_CONFIG_KEY);
  const list = useSpecialConfigList();
  const events = list.data?.data?.[SPECIAL_TOPIC_LIST_KEY]?.list ?? [];
  const newServer = events.find(({ actType }) => actType === ActType.NEW_SERVER_ORDER);
  const isReady = !restResState.isLoading && !list.isLoading;

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const handled = useRef<Request>(undefined);
  const [request, setRequest] = useState<Request>();
  const lastFound = useRef('');
  const completed = useRef<RouteEvent>(undefined);
  const [routeEvent, setRouteEvent] = useState<RouteEvent>();
  useEffect(() => () => clearTimeout(timer.current), []);

  const configOf = (actType: ActType) =>
    actType === ActType.INVITE
      ? recruit
      : events.find((event) => String(event.actType) === actType);

  const startMode = ({ actId, actType }: EventMode, content = '') => {
    const isNew = getActInfo(store.getState()).actType !== actType;
    const columns = [configOf(actType)?.column || actId];
    dispatch(updateActInfo({ actId, actType }));
    dispatch(updateNewsInfo({ category: CATEGORY.GAMESPECIAL, columns }));
    const detail = detailIn(content, actType);
    if (detail) dispatch(detail);
    if (!isNew || !NOTICES[actType]) return;
    Keyboard.dismiss();
    showToast(NOTICES[actType]);
  };

  const showDefaultText = (actType: ActType) =>
    dispatch(updateNewsInfo({ content: configOf(actType)?.defaultContent ?? '' }));

  /** The route's event began at once; its column and its default text had to wait for the configuration. */
  const completeRouteEvent = useEffectEvent(({ draftId, actId, actType, content }: RouteEvent) => {
    const state = store.getState();
    if (!isEditable(draftId) || getActInfo(state).actType !== actType) return;
    dispatch(updateNewsInfo({ columns: [configOf(actType)?.column || actId] }));
    const text = getCreateNewsInfo(state).content;
    if (!text || (text === content && detailIn(text, actType))) showDefaultText(actType);
  });

  useEffect(() => {
    if (!routeEvent || !isReady || completed.current === routeEvent) return;
    completed.current = routeEvent;
    completeRouteEvent(routeEvent);
  }, [routeEvent, isReady]);

  const run = useEffectEvent(({ draftId, isOpening, isAddedTo, content = '' }: Request) => {
    if (!isEditable(draftId)) return undefined;
    const mode = findEventMode({ content }, recruit, newServer);
    if (!mode) return undefined;
    if (mode !== 'none') {
      // A text that stays matches again with every key, also after the player has left the mode.
      const found = JSON.stringify([draftId, mode, detailIn(content, mode.actType)]);
      if (isAddedTo && found === lastFound.current) return undefined;
      lastFound.current = found;
      startMode(mode, content);
      if (!isAddedTo) showDefaultText(mode.actType);
      return undefined;
    }
    lastFound.current = '';
    if (!isOpening) return undefined;
    return setTimeout(() => navigation.isFocused() && refInput.current?.focus(), FOCUS_MS);
  });

  useEffect(() => {
    // A configuration that failed loads again whenever a new reader mounts.
    if (!request || !isReady || handled.current === request) return;
    handled.current = request;
    const focusing = run(request);
    return () => clearTimeout(focusing);
  }, [request, isReady]);

  /** The route's event applies at once. A text waits for a pause in the typing, and for the configuration. */
  const gameSpecialInit = (prepared: Prepared, isOpening = false) => {
    const draftId = getDraftId(store.getState());
    clearTimeout(timer.current);
    setRequest(undefined);
    const named = findEventMode(prepared);
    if (typeof named === 'object') {
      startMode(named, prepared.content);
      setRouteEvent({ ...named, draftId, content: prepared.content });
      return;
    }
    timer.current = setTimeout(() => setRequest({ ...prepared, isOpening, draftId }), QUIET_MS);
  };

  return { gameSpecialInit };
}
