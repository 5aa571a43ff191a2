import dayjs from 'dayjs';

import type {
  GodSkillMap,
  PinnedEntry,
  PinnedPost,
  UserPublishContentCfg,
} from '@/core/records/config';
import { requiredData } from '@/core/replyData';
import { getCommonConfigBatch } from '@/data/config/commands';
import { getTimeLine } from '@/data/social/commands';
import { setUserTypeIconConfig } from '@/store/slices/appConfig';
import {
  getTopArticleList,
  getTopNewsList,
  updateCheckupdateWhitelist,
  updateGodSkillCfg,
  updateTopArticleList,
  updateTopNewsList,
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

/** What the editors pinned, until it expires. */
export interface PinnedEntries {
  articles: PinnedEntry[];
  news: PinnedEntry[];
}

export function findCurrent(entries: PinnedEntry[] = [], now = dayjs()) {
  return entries.filter(
    ({ startTime, endTime }) =>
      (!startTime || now.isAfter(startTime)) && (!endTime || now.isBefore(endTime)),
  );
}

/** Loads what the whole app needs into the store; the pinned posts still have to be fetched. */
export async function loadCommonConfig(): Promise<PinnedEntries> {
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
  return {
    articles: findCurrent(data.top_article_list?.data),
    news: findCurrent(data.top_news_list?.data),
  };
}

type PinnedList = typeof getTopArticleList;

/** A post that was deleted is left out, and one that can't be fetched now stays as it is. */
async function fetchPosts(entries: PinnedEntry[], getList: PinnedList): Promise<PinnedPost[]> {
  const held = (id: string) =>
    getList(store.getState()).find(({ message_id }) => message_id === id);
  const posts = await Promise.all(
    entries.map(({ message_id }) => getTimeLine({ message_id }).catch(() => held(message_id))),
  );
  return posts.flatMap((post) => (post?.message_id ? { ...post, isSetTopByAdmin: true } : []));
}

export async function fetchPinnedPosts({ articles, news }: PinnedEntries) {
  // Both at once: a pinned post that arrives after its feed replaces the top post under the reader's eyes.
  await Promise.all([
    fetchPosts(articles, getTopArticleList).then((posts) =>
      store.dispatch(updateTopArticleList(posts)),
    ),
    fetchPosts(news, getTopNewsList).then((posts) => store.dispatch(updateTopNewsList(posts))),
  ]);
}
