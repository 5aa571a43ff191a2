import { ECode } from '@/core/enums/replyCode';

/** Throws when the server refused, so that the list offers a retry instead of looking empty. */
export function tableOf<Data>({ code, data }: { code: number; data?: Data }) {
  if (code !== ECode.OK) throw new Error(`encyclopedia table refused: ${code}`);
  return data;
}
