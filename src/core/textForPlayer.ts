import { isUnreachable } from '@/core/isUnreachable';

/** What the app server said of a failure. Empty for errors of the connection, whose texts are not for players. */
export function textForPlayer(error: unknown): string {
  const { name, message = '' } = error as Partial<Error>;
  return name === 'Error' && !isUnreachable(error) ? message : '';
}
