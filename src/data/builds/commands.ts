import type {
  BdLogInfo,
  BuildDetail,
  BuildPostRecord,
  GameSlot,
  HotBuildRef,
  PetFeatureGroup,
  SaveHistoryRow,
  SaveSlot,
} from '@/core/records/builds';
import type { BuildInfo, BuildSnapshot, Skill } from '@/core/records/equipment';
import { optionalData } from '@/core/replyData';
import { basePost } from '@/core/request';
import { getCustomRank } from '@/data/social/commands';

/** Whether one of a role's equipment libraries can be shared. */
export enum SlotStatus {
  Available = 0,
  Empty = 1,
  UnAvailable = 2,
}

/** The first choice when a build is shared: what the role wears now. */
export const defaultSlotItem: GameSlot = { name: '当前角色装备配装', status: SlotStatus.Available };

export const BDRANK_SORT_OPTION = { save_action: 'save_action', win_rate: 'win_rate' } as const;
export type BDRANK_SORT_OPTION = keyof typeof BDRANK_SORT_OPTION;

type Id = string | number;

const post = <Data>(url: string, data: object) => basePost<Data>({ url, data });

/** A refusal rejects, so that it doesn't read as an empty list. */
const postForData = <Data>(url: string, body: object) => post<Data>(url, body).then(optionalData);

// Publishing

export const buildGameSlotInfo = ({ uid }: { uid: Id }) =>
  postForData<{ slots?: GameSlot[] | null }>('build_game_slot_info', { uid });

/** Code 800: the role is in a play mode whose equipment can't be shared. */
export const avatarBuildSnapshot = (record: { uid: Id; gameIndex?: number }) =>
  post<BuildSnapshot>('build_snapshot', record);

export const getBdTag = () =>
  post<{ rows?: { name: string; id: Id }[] | null }>('bd_bdtag_get', {});

export const avatarBuildPost = (record: BuildPostRecord) =>
  post<{ message_id?: string }>('build_post', record);

// Reading

/** A snapshot that isn't published yet is read by its id alone. */
export const getSimpleBuildInfoByBuildId = (record: { buildid?: string; messageId?: string }) =>
  post<BuildInfo>('build_info_by_buildid', record);

export const getDetailBuildInfo = (record: { buildid?: string; messageId?: string }) =>
  post<BuildDetail>('build_inventory_detail', record);

export const getBuildInfoSkills = (record: { buildid?: string }) =>
  post<{ skill_list?: Skill[] | null }>('build_skill_detail', record);

export const getBuildGodSkill = (record: object) => post<unknown>('build_godskill_detail', record);

export const getTagsByBuildIds = (buildids: string[]) =>
  postForData<unknown>('build_bdrank_get_bd_tags', { buildids });

// Saving into the game

/** "solt" is the server's spelling. */
export const getBuildSlotList = (record: { uid: Id }) =>
  post<{ solts?: SaveSlot[] | null }>('build_solt_info', record);

export const saveBuildToGame = (record: { uid: Id; buildid: string; index: number }) =>
  post<unknown>('build_save_to_game', record);

export const saveGodskillToGame = (
  record: Omit<BdLogInfo, 'godSkillType'> & { uid: Id; messageId: string },
) => post<unknown>('build_save_godSkill_to_game', record);

export const getSaveBdList = (record: { cursor: number; limit: number }) =>
  post<{ rows?: SaveHistoryRow[] | null; nextCursor?: number }>('build_save_history', record);

export const deleteSaveBdRecord = (record: { id: string }) =>
  post<unknown>('build_del_save_history', record);

// Rankings

export const bdrankGetHot = (record: { column: string; id: Id }) =>
  postForData<{ bds?: HotBuildRef[] | null }>('build_bdrank_get_hot_by_item', record);

export const petRankGetHot = ({ id, career }: { id: Id; career?: number }) =>
  postForData<{ featureGroups?: PetFeatureGroup[] | null }>(
    'build_bdrank_get_hot_featuregroup_by_feature',
    { id, career },
  );

interface RankRequest {
  column: string;
  tags: string[];
  sort: BDRANK_SORT_OPTION;
  playType: number;
  cursor: number;
  limit: number;
}

export function getBDRankList({ column, tags, sort, playType, ...page }: RankRequest) {
  // Saves are counted over all play types; a win rate belongs to one.
  const board = sort === BDRANK_SORT_OPTION.save_action ? column : `${playType}_${column}`;
  const rank_name = `r58_build_collocation_scheme_${sort}_rank_${board}`;
  return getCustomRank({ ...page, find_tags: tags, rank_name });
}
