import { reportLog } from '@/core/reportLog';

/**
 * Parses a text from a server or the storage; one that is no JSON is reported, whole, and gives an empty object.
 * Never hand it a secret.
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
