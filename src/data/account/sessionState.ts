import { useSyncExternalStore } from 'react';

export interface SessionState {
  /** "failed": neither an account nor a guest could be logged in; the start picture offers to try again. */
  status: 'starting' | 'ready' | 'failed';
  /** An account login is storing its record, or its roles are on their way. */
  settlingAccount: boolean;
}

let state: SessionState = { status: 'starting', settlingAccount: false };
const listeners = new Set<() => void>();

export function setSession(change: Partial<SessionState>): void {
  state = { ...state, ...change };
  listeners.forEach((listener) => listener());
}

export function getSession(): SessionState {
  return state;
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function useSession(): SessionState {
  return useSyncExternalStore(subscribe, getSession, getSession);
}
