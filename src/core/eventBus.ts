// Every listener takes the argument that the senders of its event give.
type Listener = (argument?: any) => void;

export const BUS_EVENT_LOGOUT = 'logout';
/** A server no longer takes the stored login. */
export const BUS_EVENT_LOGIN_REFUSED = 'login_refused';
export const BUS_EVENT_BDVIEW_CAPTURE_TRIGGER = 'bdview_capture_trigger';
export const BUS_EVENT_BDVIEW_CAPTURE_DONE = 'bdview_capture_done';
export const BUS_EVENT_LIKE_UPDATE = 'bus_event_like_update';
/** The player has deleted a post; its `message_id`. */
export const BUS_EVENT_POST_DELETE = 'bus_event_post_delete';
/** The player has given a post a like, or taken it back; its `message_id` and `liked`. */
export const BUS_EVENT_POST_LIKE = 'bus_event_post_like';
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
export const BUS_EVENT_REFRESH_ACHIEVEMENT_TAB = 'BUS_EVENT_REFRESH_ACHIEVEMENT_TAB';
export const BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE = 'BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE';

// Lists are replaced, never changed: an emit under way walks the list that it began with.
const listenersByName = new Map<string, readonly Listener[]>();
const oneShot = new WeakSet<Listener>();

export const EventBus = {
  on(name: string, listener: Listener) {
    listenersByName.set(name, [...(listenersByName.get(name) ?? []), listener]);
  },

  /** Marks the listener itself: it then runs once under every name that it is added to. */
  once(name: string, listener: Listener) {
    oneShot.add(listener);
    EventBus.on(name, listener);
  },

  emit(name: string, argument?: unknown) {
    for (const listener of listenersByName.get(name) ?? []) {
      listener(argument);
      if (oneShot.has(listener)) EventBus.removeListener(name, listener);
    }
  },

  removeListener(name: string, listener: Listener) {
    const rest = (listenersByName.get(name) ?? []).filter((entry) => entry !== listener);
    listenersByName.set(name, rest);
  },

  removeAllListeners(name: string) {
    listenersByName.delete(name);
  },

  getListeners: (name: string) => listenersByName.get(name)?.length,
};
