/** The third byte of a frame's prefix. */
export const FrameFlag = { REQUEST: 0, KEEPALIVE: 1, HTTP_PROXY: 2, FORBID_QUERY: 6 } as const;

/** The first byte of a frame's prefix: the service that a command or a push belongs to. */
export const MainCmd = {
  IN_GAME_CHAT: 0,
  SOCIAL_MESH: 1,
  SOCIAL_AND_FRIENDS: 2,
  RQ_SOCIAL: 3,
  SERVICE_USER: 4,
} as const;

export const SocialErrorCode = {
  REQUEST_TIMEOUT: 408,
  NOT_FOUND_AID: 40001,
  UNAUTHORIZED: 40003,
  TOKEN_ERROR: 40011,
  LOGIN_ERROR: 40012,
  UPDATE_RELATION_ERROR: 40016,
  ENSURE_CHANNEL_ERROR: 40017,
  SEND_MESSAGE_ERROR: 40018,
  READ_MESSAGE_ERROR: 40019,
  CHANNEL_NOT_FOUND: 40020,
  UPDATE_USER_ERROR: 40022,
  BAD_REQUEST: 40032,
  SERVER_MAINTENANCE: 40033,
  MESSAGE_CONTENT_ERROR: 40037,
  TOO_MANY_REQUESTS: 40040,
  PAYLOAD_TOO_LARGE: 40041,
} as const;

export const ReconnectState = { FAIL: 0, START: 1, SUCCESS: 2 } as const;
export type ReconnectState = (typeof ReconnectState)[keyof typeof ReconnectState];

/** What the facade's `setup` and `connect` return. */
export const SdkResult = { SUCCESS: 0, ERROR: 1 } as const;
export type SdkResult = (typeof SdkResult)[keyof typeof SdkResult];

export const WebsocketClientEvent = {
  MESSAGE: 'message',
  SERVER_CALL: 'server_call',
  SERVER_ERROR: 'server_error',
  RECONNECT: 'reconnect',
  DISCONNECT: 'disconnect',
} as const;

export const SocialZelkorNetClientEvent = {
  SERVER_ERROR: 'server_error',
  RECONNECT: 'reconnect',
  DISCONNECT: 'disconnect',
} as const;
