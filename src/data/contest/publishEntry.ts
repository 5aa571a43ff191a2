import { CAREER_ALL, CareerIdToColumn, careerNameToCareerId } from '@/core/enums/career';
import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import { ECode } from '@/core/enums/replyCode';
import type { BdActEntry } from '@/core/records/contest';
import type { Skill } from '@/core/records/equipment';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { insertTopic } from '@/data/builds/content';
import { doEnvSDK } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { postOnce } from '@/data/timeline/postOnce';
import { getIpInfo } from '@/store/slices/runtime';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

import { saveEntry } from './commands';
import type { BdActDraft } from './draft';

/** Of a description, in UTF-16 units. */
export const MAX_LENGTH = 200;

const TOPICS = [{ name: '词条共创' }];
const FAILED = '发布失败，请重试';

interface NewEntry extends BdActDraft {
  /** Of the first picture. */
  size: { w: string; h: string };
  skillInfo?: Skill;
}

async function findFault({ makeImageUrls, desc }: NewEntry) {
  if (!makeImageUrls.length) return '您还没有生成AI图，请生成成功后再发布';
  if (!desc) return '请填写词条描述';
  if (desc.length > MAX_LENGTH) return `词条描述的长度不能超过${MAX_LENGTH}`;
  return (await doEnvSDK({ text: desc })) ? undefined : `您填写的${REFUSED_WORDS}`;
}

function toRecord({ career, desc, makeImageUrls, size, skillInfo }: NewEntry): BdActEntry {
  return {
    columns: [CAREER_ALL, careerNameToCareerId(career)].map((id) =>
      CareerIdToColumn(id, 'COMMUNITY'),
    ),
    media_url: makeImageUrls.map((url) => ({ url, extra: size })),
    media_type: MEDIA_TYPE.PICTURE,
    content: insertTopic(TOPICS, desc),
    extra: {
      topics: TOPICS,
      ipInfo: getIpInfo(store.getState()) ?? undefined,
      content: desc,
      skillInfo,
    },
  };
}

/** Resolves to what went wrong, if anything. A retry after a lost reply doesn't publish the entry twice. */
function send(entry: NewEntry) {
  const record = toRecord(entry);
  const post = {
    aid: String(getAppUid(store.getState())),
    category: CATEGORY.NEWS,
    content: record.content,
    // Without the size, which may be measured only between two tries.
    media_url: entry.makeImageUrls.map((url) => ({ name: '', url })),
  };
  const save = async () => {
    const { code, message } = await saveEntry(record);
    if (code !== ECode.OK) throw new Error(message);
    // The reply doesn't name the new post.
    return { data: { message_id: 'saved' } };
  };
  return postOnce(post, save).then(
    () => undefined,
    (error: unknown) => textForPlayer(error) || FAILED,
  );
}

/** Checks and sends an entry, toasts the outcome, and resolves to whether it was published. */
export async function publishEntry(entry: NewEntry): Promise<boolean> {
  const fault = (await findFault(entry)) ?? (await send(entry));
  showToast(fault ?? '发布成功');
  return !fault;
}
