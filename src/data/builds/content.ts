import { PlayType } from '@/core/enums/buildRank';
import { safeJSONParse } from '@/core/json';
import type { RankExtra } from '@/core/records/builds';
import type { ContentInfo, TimelineExtra, TimelineItem, TopicInfo } from '@/core/records/social';
import { IContentInfoType } from '@/data/social/contentInfoType';

/** The text of a build's post: "%title% #career# #topic# description". */
export const insertTitle = (title: string, content: string) => `%${title}% ${content}`;

export const insertTopic = (topics: Pick<TopicInfo, 'name'>[], text: string) =>
  `${topics.map(({ name }) => `#${name}#`).join(' ')} ${text}`;

/** The title in a build's text; empty without one. */
export const readTitle = (content = '') => /%([^%]+)(?=%)/.exec(content)?.[1] ?? '';

/** A post's extra; one that is missing or holds no object counts as empty. */
export function readExtra<Extra extends object = TimelineExtra>({
  extra,
}: Pick<TimelineItem, 'extra'>): Partial<Extra> {
  const parsed: unknown = extra && typeof extra === 'string' ? safeJSONParse(extra) : extra;
  return parsed && typeof parsed === 'object' ? parsed : {};
}

/** How often a build or a set was favourited. Some replies name the count in one place only. */
export const favouritesOf = ({ config_server, favourite_count }: TimelineItem) =>
  Number(config_server?.favourite_count ?? favourite_count) || 0;

/** Sets are favourited under the builds' category, but have no build behind them. */
export function isSecretSkillSet(post: Pick<TimelineItem, 'extra'>) {
  const { bdLogInfo, buildid } = readExtra<RankExtra & TimelineExtra>(post);
  return !!bdLogInfo && !buildid;
}

const textOf = (entries: ContentInfo[], kind: string) =>
  entries.find(({ type }) => type === kind)?.text;

/** Reads the title, the text and the topics of a build or an article; its first topic is the career. */
export function formatContentInfo(given?: ContentInfo[] | null) {
  // Comes from the author's client, so it may be malformed.
  const contentInfo = Array.isArray(given)
    ? given.filter((entry) => typeof entry?.text === 'string')
    : [];
  return {
    title: textOf(contentInfo, IContentInfoType.TITLE),
    content: textOf(contentInfo, IContentInfoType.TEXT),
    topics: contentInfo
      .filter(({ type }) => type === IContentInfoType.TOPIC)
      .slice(1)
      .map(({ text }) => text),
  };
}

const PLAY_TAG = 'TAGS-PLAYTYPE-';

/** The play type among a ranked build's tags; as a raw string. */
export function getPlayTypeFromTags(tags: string[] = []): string | PlayType {
  const tag = tags.find((one) => one.includes(PLAY_TAG) && one !== `${PLAY_TAG}ALL`);
  return tag ? tag.slice(tag.lastIndexOf('-') + 1) : PlayType.TIAOZHANMIJING_NEW;
}

const PLAY_NAMES: Partial<Record<PlayType, string>> = {
  [PlayType.TIAOZHANMIJING_NEW]: '挑战秘境',
  [PlayType.TIAOZHANMIJING_ZAIE]: '大师秘境',
  [PlayType.SHENGJIZHANGE_NEW]: '圣迹战歌',
};

export const getPlayTypeName = (playType: string | PlayType) =>
  PLAY_NAMES[Number(playType) as PlayType] ?? '';
