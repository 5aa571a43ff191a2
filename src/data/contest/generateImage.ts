import { MakeImgStatus } from '@/core/enums/contest';
import { ECode } from '@/core/enums/replyCode';
import { listOf } from '@/core/listOf';
import type { BdActChoices } from '@/core/records/contest';

import { getImgFromPV, requestImage } from './commands';

const POLL_MS = 500;
const MAX_POLLS = 1200;

export type ImageResult =
  | { status: MakeImgStatus.done; urls: string[] }
  | { status: MakeImgStatus.error | MakeImgStatus.timeout; message?: string };

/**
 * Orders a picture and polls until it is finished. Polls overlap, so only the first reply that ends the generation
 * counts. Returns a function that cancels it; `onEnd` is then never called.
 */
export function generateImage(
  order: BdActChoices,
  onEnd: (result: ImageResult) => void,
): () => void {
  let isOver = false;
  let timer: ReturnType<typeof setInterval> | undefined;

  const cancel = () => {
    isOver = true;
    clearInterval(timer);
  };
  const end = (result: ImageResult) => {
    if (isOver) return;
    cancel();
    onEnd(result);
  };
  const fail = (message?: string) => end({ status: MakeImgStatus.error, message });

  const poll = async (token: string) => {
    const { status, image_urls } = await getImgFromPV({ token });
    if (status !== MakeImgStatus.done && status !== MakeImgStatus.error) return;
    const urls = listOf(image_urls);
    if (status === MakeImgStatus.done && urls.length) end({ status, urls });
    else fail('AI图片生成出现错误，请稍候再试');
  };

  const start = async () => {
    const { code, data, message } = await requestImage(order);
    if (isOver) return;
    const token = data?.token;
    if (code !== ECode.OK || !token) {
      return fail((code !== ECode.OK && message) || '接口错误，请稍候再试');
    }
    let polls = 0;
    timer = setInterval(() => {
      if (polls++ < MAX_POLLS) poll(token).catch(() => fail());
      else end({ status: MakeImgStatus.timeout });
    }, POLL_MS);
  };

  start().catch(() => fail());
  return cancel;
}
