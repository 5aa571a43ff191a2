import { reportLog } from '@/core/reportLog';

/**
 * Parses a text from a server or the storage. Invalid JSON is reported in full and yields an empty object, so never
 * pass a secret.
 */
export function safeJSONParse<Value = any>(
  text: string | null | undefined,
  reviver?: (key: string, value: any) => any,
): Value {
  try {
    return JSON.parse(text as string, reviver);
  } catch (error) {
    void reportLog({ type: 'jsError', error, rest: { parseStr: text } });
    return {} as Value;
  }
}
