import type { IpInfo } from './social';

/** A dress-up item: avatar frame, post background or page background. */
export interface DressItem {
  /** "-1" for the built-in default item. */
  propUid: string;
  itemid?: string | number;
  itemname?: string;
  itemdesc?: string;
  itempic: string;
  itemtype?: string;
  /** Unix seconds, -1 = permanent. */
  expireTs?: number;
  obtainTs?: number;
  equipped?: boolean;
  redDot?: boolean;
}

export interface UserProfile {
  /** 0 or missing = guest. */
  appuid: number;
  nickname: string;
  headurl: string;
  /** "male", "female" or "unknown". */
  gender?: string;
  signature?: string;
  headPhotoFrame?: Partial<DressItem>;
  tailIcon?: Partial<DressItem>;
  background?: Partial<DressItem>;
  is_official?: number;
  config_server?: Record<string, string>;
}

/** A bound game role. */
export interface GameRole {
  uid: number;
  name: string;
  careerId: number;
  lv: number;
  /** Paragon level, 0 = none. */
  godLv: number;
  /** URL of the portrait. */
  feature: string;
  online?: boolean;
  hostName: string;
  logicName?: string;
  gender?: '男' | '女';
  defaultRole?: boolean;
  lastLoginTime?: number;
}

export interface LoginReply {
  token: string;
  tavkit_social_token: string;
  /** base64 of JSON {aid, sdkUid}. */
  tavkit_login_json?: string;
  userinfo: UserProfile;
  ipinfo?: IpInfo;
}

export interface ServerEntry {
  /** Host number. */
  h: number;
  n: string;
}

export interface UploadTicket {
  token: string;
  url: string;
}

export interface AppUpdateManifest {
  version: string;
  downloadUrl: string;
  /** Megabytes. */
  fileSize?: number;
  updateDesc?: string[];
}
