import type { PetConfig } from './buildRanks';
import type { Amulet, EquipmentDetailItem, SuitInfo } from './equipment';
import type { ContentInfo, IpInfo, TimelineItem, TimelineMedia } from './social';

/** A build that the user saved into the game. */
export interface SaveHistoryRow {
  /** The id used to delete the record. */
  id: string;
  /** The build's post. */
  messageId: string;
  /** Milliseconds. */
  saveTime: number;
  svrName: string;
  roleName: string;
  title: string;
  career: number;
  topics: string[];
  /** The build's card picture. */
  media: string;
}

/** A build that uses a ranked item. */
export interface HotBuildRef {
  message_id: string;
  useCount?: number;
}

/** One of a role's equipment libraries in the game. Without `index`: what the role wears. */
export interface GameSlot {
  index?: number;
  name: string;
  /** A SlotStatus. */
  status: number;
}

/** A place in the game that a build can be saved to. */
export interface SaveSlot {
  index: number;
  name: string;
  isUsed?: boolean;
}

/** A build's items with all that their detail cards show. */
export interface BuildDetail {
  inventory_list: EquipmentDetailItem[];
  suits?: SuitInfo[];
  tailsman?: Amulet;
}

/** A build to publish. The server adds `buildid` and `career` to its extra. */
export interface BuildPostRecord {
  content: string;
  media_type: number;
  /** The captured card first, then the player's pictures. */
  media_url: (Omit<TimelineMedia, 'name'> & { name?: string })[];
  extra: { contentInfo: ContentInfo[]; bdId: string; ipInfo?: IpInfo };
  snapshotid: string;
  others: { title: string; topics: (string | number)[]; media: string };
}

/** A set of secret skills, in the extra of its post. */
export interface BdLogInfo {
  godSkillType?: string | number;
  activedGodSkillList?: (string | number)[];
  extraGodSkillId?: string | number;
}

export interface PetFeature {
  featureId: string | number;
  name: string;
  icon: string;
  desc: string;
}

/** Pet features that players use together. */
export interface PetFeatureGroup {
  groupKey: string;
  name: string;
  useCount?: number;
  features: PetFeature[];
}

/** An entry of a build ranking: a post whose `config_server` holds its figures. */
export interface RankRow extends TimelineItem {
  /** Added by the app: the place among the rows of its own play type, from 0. */
  playTypeIndex?: number;
}

/** The parsed `extra` of a RankRow; which fields it has depends on the column. */
export interface RankExtra {
  id: string | number;
  career: number;
  playType: number;
  petId: string | number;
  petTag: number;
  skillIcon: string;
  bdLogInfo: BdLogInfo;
}

export interface PetRankInfo extends PetConfig {
  icon?: string;
  name?: string;
  /** An enumPetType. */
  petTag?: number;
  skillIcon?: string;
}
