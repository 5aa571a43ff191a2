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

/** Turns the draft into an event's post when its text, or the way to the composer, asks for that. */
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
  useEffect(() => () => clearTimeout(timer.current), []);

  const startMode = ({ actId, actType }: EventMode, content: string) => {
    const config =
      actType === ActType.INVITE
        ? recruit
        : events.find((event) => String(event.actType) === actType);
    if (actType === ActType.INVITE) {
      Keyboard.dismiss();
      const { inviteCode, serverName } = getCodeAndServerFromContent(content);
      const inviteCodeFromContent = inviteCode;
      dispatch(updateInviteDetail({ inviteCodeFromContent, inviteCode, serverName }));
      showToast('自动为您切换为邀请模式发动态');
    } else if (actType === ActType.NEW_SERVER_ORDER) {
      Keyboard.dismiss();
      dispatch(updateNewServerTeamDetail(getTeamInfo(content)));
      showToast('自动为您切换为新服预约模式发动态');
    }
    dispatch(
      updateNewsInfo({
        category: CATEGORY.GAMESPECIAL,
        columns: [config?.column || actId],
        content: config?.defaultContent ?? '',
      }),
    );
    dispatch(updateActInfo({ actId, actType }));
  };

  const run = useEffectEvent(({ draftId, isOpening, ...prepared }: Request) => {
    const state = store.getState();
    const isOpen = draftId === getDraftId(state) && !getIsPosting(state);
    if (!isOpen || getCreateNewsInfo(state).replyedTimeline) return undefined;
    const mode = findEventMode(prepared, recruit, newServer);
    if (!mode) return undefined;
    if (mode !== 'none') {
      startMode(mode, prepared.content ?? '');
      return undefined;
    }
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

  /** Waits for a pause in the typing, and for what the events are told by. */
  const gameSpecialInit = (prepared: Prepared, isOpening = false) => {
    const draftId = getDraftId(store.getState());
    clearTimeout(timer.current);
    setRequest(undefined);
    timer.current = setTimeout(() => setRequest({ ...prepared, isOpening, draftId }), QUIET_MS);
  };

  return { gameSpecialInit };
}
