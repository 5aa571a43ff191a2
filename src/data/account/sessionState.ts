import { useSyncExternalStore } from 'react';

interface SessionState {
  /** "failed": neither an account nor a guest could be logged in; the start screen offers a retry. */
  status: 'starting' | 'ready' | 'failed';
  /** An account login is in progress. */
  isLoggingIn: boolean;
  /** The user's roles are loading. */
  isLoadingRoles: boolean;
}

let state: SessionState = { status: 'starting', isLoggingIn: false, isLoadingRoles: false };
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
