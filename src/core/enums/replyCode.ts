/** Reply codes of the app server that features test themselves. */
export enum ECode {
  OK = 200,
  CODE_BIND_USER_NOT_EXISTS = 701,
  CODE_BIND_APP_BINDED = 702,
  CODE_BIND_GAME_BINDED = 703,
  CODE_BIND_TOKEN_INVALID = 704,
  CODE_BIND_ANOTHER_ACCOUNT = 706,
  CODE_INVITE_INVALID = 710,
  /** The role has no invitation code of the recruit event yet. */
  CODE_ZYZM_INVITE_NO_CODE = 900,
}
