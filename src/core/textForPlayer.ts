import { AccountChanged } from '@/core/activeLogin';
import { isUnreachable } from '@/core/isUnreachable';

/**
 * The app server's error message. Empty for network errors, whose messages are not for players. Throws once another
 * account is active: it must not read how the former one's request ended.
 */
export function textForPlayer(error: unknown): string {
  if (error instanceof AccountChanged) throw error;
  const { name, message = '' } = error as Partial<Error>;
  return name === 'Error' && !isUnreachable(error) ? message : '';
}
