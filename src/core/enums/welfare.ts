/** A check-in day: no check-in, claimable, claimed. */
export const DAY_STAUTS = { NO: 0, YES: 1, GET: 2 } as const;

/** A ladder tier or a task: not earned, claimable, claimed. */
export const REWARD_STAUTS = { NO: 0, YES: 1, GET: 2 } as const;

/** Item kinds that the app server keeps itself. */
export const appItemTypes = ['ORNAMENTS_ITEM', 'COIN', 'ACT_ITEM'] as const;

/** Item kinds that are delivered to a game role. */
export const gameItem = ['GAME_ENVITORY', 'GAME_PROP', 'GAME_SHIZHUANG'] as const;

export const CODE_REWARD_ERROR = 730;
export const CODE_CHECKIN_HAS_GET = 731;
export const CODE_CHECKIN_SERVER_UPDATE = 734;
export const CODE_CHECKIN_CFG_ERROR = 770;
export const CODE_CHECKIN_CAN_NOT_REWARD = 771;
export const CODE_CHECKIN_NO_BUQIANCARD = 772;
export const CODE_CHECKIN_BUY_LIMIT = 773;
export const CODE_CHECKIN_NO_COIN = 774;

export const CODE_INVITE_NOT_NEW_USER = 750;
export const CODE_INVITE_NOT_STARTED = 751;
export const CODE_INVITE_CODE_NOT_FOUND = 752;
export const CODE_INVITE_OWN_CODE = 753;
