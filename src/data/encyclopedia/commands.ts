import type {
  EquipmentConfigItem,
  GemConfigItem,
  SuitConfigItem,
  SuitPieceConfigItem,
  ThreeAndFourConfigItem,
} from '@/core/records/encyclopedia';
import { basePost } from '@/core/request';

// The game's reference tables.

export const getEquipmentConfig = () =>
  basePost<{ list?: EquipmentConfigItem[] }>({ url: 'get_equipment_config' });

export const getSuitEquipmentConfig = () =>
  basePost<{ suit_list?: SuitConfigItem[]; green_list?: SuitPieceConfigItem[] }>({
    url: 'get_suit_equipment_config',
  });

export const getThreeAndFourConfig = () =>
  basePost<{ list?: ThreeAndFourConfigItem[] }>({ url: 'get_3and4_config' });

export const getGemConfig = () => basePost<{ list?: GemConfigItem[] }>({ url: 'get_gem_config' });
