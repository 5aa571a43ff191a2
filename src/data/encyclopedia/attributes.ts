import { listOf } from '@/core/listOf';
import type {
  MagicAttrConfigItem,
  ZaieAttrConfigItem,
  ZaieAttrGroup,
} from '@/core/records/encyclopedia';
import { acceptedData } from '@/core/replyData';
import { getCommonConfig } from '@/data/config/commands';

async function getTable<Row>(key: string): Promise<Row[]> {
  const data = acceptedData(await getCommonConfig<{ cfg?: Record<string, Row> }>(key));
  return listOf(Object.values(data?.[key]?.cfg ?? {}));
}

export const getMagicAttrConfig = () => getTable<MagicAttrConfigItem>('magic_atrr_cfg');

/** The disaster attributes by their names. */
export async function getZaieAttrConfig(): Promise<ZaieAttrGroup[]> {
  const groups = new Map<string, ZaieAttrConfigItem[]>();
  for (const record of await getTable<ZaieAttrConfigItem>('zaie_atrr_cfg')) {
    const group = groups.get(record.name);
    if (group) group.push(record);
    else groups.set(record.name, [record]);
  }
  return [...groups];
}
