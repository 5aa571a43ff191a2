import { listOf } from '@/core/listOf';
import type { BdLogInfo } from '@/core/records/builds';
import type { GodSkillEntry } from '@/core/records/config';
import { useAppSelector } from '@/store/hooks';
import { getGodskillCfg } from '@/store/slices/commonConfig';

interface MijiInfo {
  godSkillTypeInfo: GodSkillEntry;
  godSkillListInfo: GodSkillEntry[];
  godSkillExtraInfo?: GodSkillEntry;
}

const UNKNOWN_SKILL: GodSkillEntry = { icon: '', name: '', desc: '', iconUrl: '' };

/** The names and icons of a post's secret-skill set; nothing for a set of an unknown type. */
export function useMijiInfo({ extra }: { extra?: { bdLogInfo?: BdLogInfo | null } | null }): {
  mijiInfo?: MijiInfo;
} {
  const { godskillType, godskillSkillList, godskillExtraSkill } = useAppSelector(getGodskillCfg);
  const { godSkillType = '', activedGodSkillList, extraGodSkillId } = extra?.bdLogInfo ?? {};
  const godSkillTypeInfo = godskillType?.[godSkillType];
  if (!godSkillTypeInfo) return {};
  return {
    mijiInfo: {
      godSkillTypeInfo,
      godSkillListInfo: listOf(activedGodSkillList)
        .filter(Boolean)
        .map((id) => godskillSkillList?.[id] ?? UNKNOWN_SKILL),
      godSkillExtraInfo: extraGodSkillId ? godskillExtraSkill?.[extraGodSkillId] : undefined,
    },
  };
}
