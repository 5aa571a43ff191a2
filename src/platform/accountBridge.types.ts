export const EVENT_NAME_LOGIN = 'onLoginSuccess';
export const EVENT_NAME_LGOUT = 'onLogout';
export const EVENT_NAME_NOTIFICATION_CLICK = 'onNotificationClick';

export interface BridgeEvents {
  [EVENT_NAME_LOGIN]: { sauth_json?: string };
  [EVENT_NAME_LGOUT]: undefined;
  [EVENT_NAME_NOTIFICATION_CLICK]: { customContent?: string };
}

export interface BridgeProps {
  device_model: string;
  os_name: string;
  os_ver: string;
  /** Dotted, four parts. */
  app_ver: string;
  [name: string]: unknown;
}

export type SharePlatform = 'Weixin' | 'Weibo' | 'QQ';

export type ShareRecord =
  | {
      type: 'TYPE_LINK';
      shareChannel: string | number;
      title: string;
      desc: string;
      text: string;
      link: string;
      thumbImageUrl: string;
    }
  | { type: 'TYPE_IMAGE'; shareChannel: string | number; imagePath: string };

/** The maker's account SDK on the phone: login pages, device properties, reports, push and sharing. */
export interface AccountBridge {
  /** Opens the login, or logs in silently with the saved one; the answer is the event "onLoginSuccess". */
  login(): void;
  logout(): void;
  getTavkitProps(): Promise<BridgeProps>;
  /** Takes one behaviour record as JSON text. */
  drpf(record: string): void;
  checkHasPlatform(platform: SharePlatform): Promise<boolean>;
  share(record: ShareRecord): void;
  setPropStrOnLoginSuccess(sdkUid: string, aid: string, loginJson: string): void;
  bindRqPush?(userId: string): void;
  faultWardenInit?(options: {
    uid: string;
    branch: string;
    nativeVersion: string;
    patchVersion: string;
  }): void;
  showPersonalInfoList(): void;
  openUserCenter(): void;
  /** Subscribes to an event; the returned function ends the subscription. */
  on<Name extends keyof BridgeEvents>(
    name: Name,
    listener: (event: BridgeEvents[Name]) => void,
  ): () => void;
  /** Called when the player closes the login without logging in. */
  onLoginClosed(listener: () => void): () => void;
}
