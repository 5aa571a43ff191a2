import { isUnreachable } from '@/core/isUnreachable';

/** The app server's error message. Empty for network errors, whose messages are not for players. */
export function textForPlayer(error: unknown): string {
  const { name, message = '' } = error as Partial<Error>;
  return name === 'Error' && !isUnreachable(error) ? message : '';
}
