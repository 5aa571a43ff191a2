import { NativeEventEmitter, NativeModules } from 'react-native';

import type { AccountBridge, BridgeEvents } from './accountBridge.types';
import { localAccount } from './localAccount';

const EVENT_LOGIN_CLOSED = 'onLoginClosed';

/** The native module of the account SDK, linked into the native projects under this name. */
const native = NativeModules.Tavkit as
  | (Omit<AccountBridge, 'on' | 'onLoginClosed'> & {
      addListener(name: string): void;
      removeListeners(count: number): void;
    })
  | undefined;

function connect(): AccountBridge {
  if (!native) return localAccount;
  const events = new NativeEventEmitter(native);
  const subscribe = (name: string, listener: (event: never) => void) => {
    const subscription = events.addListener(name, listener as (event: unknown) => void);
    return () => subscription.remove();
  };
  return Object.assign(Object.create(native) as AccountBridge, {
    on: <Name extends keyof BridgeEvents>(
      name: Name,
      listener: (event: BridgeEvents[Name]) => void,
    ) => subscribe(name, listener as (event: never) => void),
    onLoginClosed: (listener: () => void) => subscribe(EVENT_LOGIN_CLOSED, listener),
  });
}

export const accountBridge: AccountBridge = connect();
