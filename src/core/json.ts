import { reportLog } from '@/core/reportLog';

/** The beginnings of the unreadable texts that were reported: a post's text is parsed at every render. */
const reported = new Set<string>();

/**
 * Parses a text from a server or the storage. Invalid JSON yields an empty object and is reported once, with its
 * beginning, so never pass a secret.
 */
export function safeJSONParse<Value = any>(
  text: string | null | undefined,
  reviver?: (key: string, value: any) => any,
): Value {
  try {
    return JSON.parse(text as string, reviver);
  } catch (error) {
    const parseStr = String(text).slice(0, 200);
    if (!reported.has(parseStr)) void reportLog({ type: 'jsError', error, rest: { parseStr } });
    reported.add(parseStr);
    return {} as Value;
  }
}
