import type { TimelineMedia } from '@/core/records/social';

export const BUS_EVENT_LOGOUT = 'logout';
/** A server no longer accepts the stored login. */
export const BUS_EVENT_LOGIN_REFUSED = 'login_refused';
/** The app is back: from the background, or after a lost connection. */
export const BUS_EVENT_BACK = 'back';
export const BUS_EVENT_LIKE_UPDATE = 'bus_event_like_update';
export const BUS_EVENT_PIC_DELETE = 'bus_event_pic_delete';
export const BUS_EVENT_TAG_PRESS = 'bus_event_tag_press';
export const BUS_BD_REFRESH = 'BUS_BD_REFRESH';
export const BUS_COMMUNITY_REFRESH = 'BUS_COMMUNITY_REFRESH';
export const BUS_ARTICLE_FIRST_SCREEN_REFRESH = 'BUS_ARTICLE_FIRST_SCREEN_REFRESH';
export const BUS_SCROLL_TO_TOP = 'BUS_SCROLL_TO_TOP';
export const BUS_TOOL_HOME_REFRESH = 'BUS_TOOL_HOME_REFRESH';
export const BUS_EVENT_NEWS_CREATE_SUCCESS = 'BUS_EVENT_NEWS_CREATE_SUCCESS';
export const BUS_EVENT_SHOW_WEEK_SHARE = 'BUS_EVENT_SHOW_WEEK_SHARE';
export const BUS_EVENT_REFRESH_WEEK_SHARE = 'BUS_EVENT_REFRESH_WEEK_SHARE';
export const BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE = 'BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE';

/** The payload of each event. */
export interface BusEvents {
  [BUS_EVENT_LOGOUT]: void;
  [BUS_EVENT_LOGIN_REFUSED]: void;
  [BUS_EVENT_BACK]: void;
  [BUS_EVENT_LIKE_UPDATE]: { target: string; _relation: string };
  [BUS_EVENT_PIC_DELETE]: TimelineMedia;
  [BUS_EVENT_TAG_PRESS]: string;
  [BUS_BD_REFRESH]: void;
  [BUS_COMMUNITY_REFRESH]: void;
  [BUS_ARTICLE_FIRST_SCREEN_REFRESH]: void;
  [BUS_SCROLL_TO_TOP]: void;
  [BUS_TOOL_HOME_REFRESH]: void;
  [BUS_EVENT_NEWS_CREATE_SUCCESS]: { actType?: string };
  [BUS_EVENT_SHOW_WEEK_SHARE]: void;
  [BUS_EVENT_REFRESH_WEEK_SHARE]: void;
  [BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE]: void;
}

export type BusEventName = keyof BusEvents;
export type Listener<Name extends BusEventName> = (payload: BusEvents[Name]) => void;
type AnyListener = (payload: never) => void;
type EmitArgs<Name extends BusEventName> = BusEvents[Name] extends void
  ? []
  : [payload: BusEvents[Name]];

// Lists are immutable, so an emit in progress iterates the list that it started with.
const listenersByName = new Map<string, readonly AnyListener[]>();
const oneShot = new WeakSet<AnyListener>();

export const EventBus = {
  on<Name extends BusEventName>(name: Name, listener: Listener<Name>) {
    listenersByName.set(name, [...(listenersByName.get(name) ?? []), listener]);
  },

  /** Marks the listener itself: it then runs once under every name that it is added to. */
  once<Name extends BusEventName>(name: Name, listener: Listener<Name>) {
    oneShot.add(listener);
    EventBus.on(name, listener);
  },

  emit<Name extends BusEventName>(name: Name, ...[payload]: EmitArgs<Name>) {
    for (const listener of (listenersByName.get(name) ?? []) as Listener<Name>[]) {
      listener(payload as BusEvents[Name]);
      if (oneShot.has(listener)) EventBus.removeListener(name, listener);
    }
  },

  removeListener<Name extends BusEventName>(name: Name, listener: Listener<Name>) {
    const rest = (listenersByName.get(name) ?? []).filter((entry) => entry !== listener);
    listenersByName.set(name, rest);
  },

  removeAllListeners(name: BusEventName) {
    listenersByName.delete(name);
  },

  getListeners: (name: BusEventName) => listenersByName.get(name)?.length,
};
