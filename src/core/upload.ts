import { asActiveAccount } from '@/core/activeLogin';
import { log } from '@/core/log';
import type { MediaFile } from '@/core/mediaFile';
import { appendFile, uploadHeaders } from '@/core/multipart';
import type { UploadTicket } from '@/core/records/account';
import { showToastOnce } from '@/core/toast';
import { getFilepickerToken, getFilepickerTokenPass } from '@/core/uploadTicket';

/** The largest file that may be uploaded, in bytes. */
export const FILE_PICKER_SIZE_LIMIT = 20971520;

export interface UploadReply {
  url: string;
  /** Width and height of a picture. */
  picSize?: [number, number];
  /** Cover picture of a video. */
  videoCover?: string;
}

interface Upload {
  media: MediaFile;
  /** Whether the file is reviewed before anybody sees it. */
  needReview?: boolean;
  /** A ticket fetched before; several uploads may share one. */
  filePickerInfo?: UploadTicket | null;
  /** Called with the progress, from 0 to 1. */
  onProgress?: (share: number) => void;
  /** Cancels the upload, without a toast. */
  signal?: AbortSignal;
}

const CANCELLED = '上传已取消';
const BROKEN = '网络异常，上传失败';
/** A stall timeout: a large file may take any time as long as it makes progress. */
const STANDSTILL_MS = 60000;

const nameOf = ({ fileName, type }: MediaFile) =>
  fileName || `${Date.now()}.${type.slice(type.indexOf('/') + 1)}`;

/** Unlike `fetch`, this request reports upload progress. */
function send(url: string, form: FormData, { onProgress, signal }: Upload) {
  let standstill: ReturnType<typeof setTimeout> | undefined;
  return new Promise<XMLHttpRequest>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const awaitMovement = () => {
      clearTimeout(standstill);
      standstill = setTimeout(() => {
        reject(new Error(BROKEN));
        request.abort();
      }, STANDSTILL_MS);
    };
    request.open('POST', url);
    for (const [name, value] of Object.entries(uploadHeaders())) {
      request.setRequestHeader(name, value);
    }
    awaitMovement();
    request.upload.onprogress = ({ loaded, total }) => {
      awaitMovement();
      if (total > 0) onProgress?.(loaded / total);
    };
    request.onload = () => resolve(request);
    request.onerror = () => reject(new Error(BROKEN));
    request.onabort = () => reject(new Error(CANCELLED));
    signal?.addEventListener('abort', () => request.abort());
    request.send(form);
  }).finally(() => clearTimeout(standstill));
}

async function transfer(upload: Upload) {
  const { media, needReview = true, filePickerInfo, signal } = upload;
  const ticket =
    filePickerInfo ?? (await (needReview ? getFilepickerToken() : getFilepickerTokenPass()));
  if (!ticket) throw new Error('上传凭证获取失败，请稍后重试');
  const form = new FormData();
  form.append('Authorization', ticket.token);
  const cleanUp = await appendFile(form, 'fpfile', nameOf(media), media);
  try {
    if (signal?.aborted) throw new Error(CANCELLED);
    return await send(ticket.url, form, upload);
  } finally {
    cleanUp();
  }
}

function readReply(text: string): UploadReply {
  const reply = JSON.parse(text) as UploadReply | null;
  if (!reply?.url) throw new Error('The file service named no address.');
  return reply;
}

async function uploadFile(upload: Upload): Promise<UploadReply | undefined> {
  if ((upload.media.fileSize ?? 0) > FILE_PICKER_SIZE_LIMIT) {
    showToastOnce('文件大小不能超过20M');
    return undefined;
  }
  let reply: XMLHttpRequest;
  try {
    reply = await transfer(upload);
  } catch (error) {
    if (upload.signal?.aborted) return undefined;
    const { message, code } = error as { message?: string; code?: unknown };
    showToastOnce(message || `图片上传失败，code:${code}`);
    log.error('filepicker catch error:', error);
    return undefined;
  }
  if (reply.status === 200) return readReply(reply.responseText);
  showToastOnce(reply.statusText || '上传失败，请检查文件大小是否超过20M');
  log.info('filepicker error:', reply);
  return undefined;
}

/**
 * Uploads a local file to the file service. A failure shows its toast and returns nothing; only a reply that can't be
 * read, or that comes after a change of account, is thrown.
 */
export const newFile = (upload: Upload) => asActiveAccount(() => uploadFile(upload));
