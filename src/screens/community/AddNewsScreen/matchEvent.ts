import { ActType } from '@/core/enums/actType';
import type { NewServerTeamDetail } from '@/core/records/social';
import type { SpecialTopicConfig } from '@/core/records/specialTopic';

type EventConfig = Partial<Pick<SpecialTopicConfig, 'column' | 'matchKey' | 'defaultContent'>>;

export interface Prepared {
  content?: string;
  /** The box held a text before this change, so the content may be partly the player's own. */
  isAddedTo?: boolean;
  actId?: string;
  actType?: string;
}

export interface EventMode {
  actId: string;
  actType: ActType;
}

/** Whether the text matches the pattern, the source of a regular expression. */
export function checkMatch(text?: string, pattern?: string) {
  if (!text || !pattern) return false;
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return false;
  }
}

/** What the game's own invitation text says. */
export const getCodeAndServerFromContent = (text: string) => ({
  inviteCode: /邀请码：([A-Za-z0-9]+)/.exec(text)?.[1] ?? '',
  serverName: /在(.*?)服务器/.exec(text)?.[1] ?? '',
});

/** The team that the first web link of the text leads to. */
export function getTeamInfo(text: string): NewServerTeamDetail {
  const link = /https?:\/\/\S*/.exec(text)?.[0] ?? '';
  const [, teamId = '', shareName = '', invite = ''] =
    /teamId=([^&]+)&shareName=([^&]+)&invite=([^&]+)/.exec(link) ?? [];
  return { teamId, shareName, invite };
}

const isActType = (actType?: string): actType is ActType =>
  Object.values<string | undefined>(ActType).includes(actType);

const canMatch = (config?: EventConfig): config is EventConfig & { column: string } =>
  !!config?.column && !!config.matchKey;

/** The event that a post is for; 'none' when it is an ordinary one, nothing when that can't be determined. */
export function findEventMode(
  { content, actId, actType }: Prepared,
  recruit?: EventConfig,
  newServer?: EventConfig,
): EventMode | 'none' | undefined {
  if (actId && isActType(actType)) return { actId, actType };
  if (!canMatch(recruit)) return undefined;
  if (checkMatch(content, recruit.matchKey)) {
    return { actId: recruit.column, actType: ActType.INVITE };
  }
  if (!canMatch(newServer)) return undefined;
  if (checkMatch(content, newServer.matchKey)) {
    return { actId: newServer.column, actType: ActType.NEW_SERVER_ORDER };
  }
  return 'none';
}
