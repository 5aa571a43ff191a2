import dayjs from 'dayjs';

import { listOf } from '@/core/listOf';
import type { GodSkillMap, PinnedEntry, UserPublishContentCfg } from '@/core/records/config';
import { requiredData } from '@/core/replyData';
import { getCommonConfigBatch } from '@/data/config/commands';
import { setUserTypeIconConfig } from '@/store/slices/appConfig';
import {
  updateCheckupdateWhitelist,
  updateGodSkillCfg,
  updatePinnedEntries,
  updateUserPublishContentCfg,
} from '@/store/slices/commonConfig';
import { store } from '@/store/store';

interface CommonConfig {
  user_type_icon_config: Record<string, string>;
  checkupdate_whitelist: { data?: number[] };
  top_article_list: { data?: PinnedEntry[] };
  top_news_list: { data?: PinnedEntry[] };
  user_publish_content_cfg: { data?: UserPublishContentCfg };
  godskill_type: { cfg?: GodSkillMap };
  godskill_skill: { cfg?: GodSkillMap };
  godskill_extraskill: { cfg?: GodSkillMap };
}

const KEYS: (keyof CommonConfig)[] = [
  'user_type_icon_config',
  'checkupdate_whitelist',
  'top_article_list',
  'top_news_list',
  'user_publish_content_cfg',
  'godskill_type',
  'godskill_skill',
  'godskill_extraskill',
];

export function findCurrent(entries?: PinnedEntry[], now = dayjs()) {
  return listOf(entries).filter(
    ({ startTime, endTime }) =>
      (!startTime || now.isAfter(startTime)) && (!endTime || now.isBefore(endTime)),
  );
}

/** Loads what the whole app needs into the store. */
export async function loadCommonConfig(): Promise<void> {
  const data = requiredData(await getCommonConfigBatch<CommonConfig>(KEYS));
  const { dispatch } = store;
  if (data.user_type_icon_config) dispatch(setUserTypeIconConfig(data.user_type_icon_config));
  const whitelist = data.checkupdate_whitelist?.data;
  if (whitelist) dispatch(updateCheckupdateWhitelist(whitelist));
  if (data.user_publish_content_cfg)
    dispatch(updateUserPublishContentCfg(data.user_publish_content_cfg.data));
  dispatch(
    updateGodSkillCfg({
      godskillType: data.godskill_type?.cfg ?? {},
      godskillSkillList: data.godskill_skill?.cfg ?? {},
      godskillExtraSkill: data.godskill_extraskill?.cfg ?? {},
    }),
  );
  dispatch(
    updatePinnedEntries({
      articles: findCurrent(data.top_article_list?.data),
      news: findCurrent(data.top_news_list?.data),
    }),
  );
}
