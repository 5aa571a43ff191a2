import type { MoonEaterDetail, Skill } from '@/core/records/equipment';
import type { DetailRoleInfo, SimpleRoleInfo } from '@/core/records/roleData';

import { useRoleQuery, type CommandPair, type RoleQueryOptions } from './useRoleQuery';

const avatarCommand = (name: string): CommandPair => ({
  my: `avatar_my_${name}`,
  other: `avatar_other_${name}`,
});

/** Everything that the role sheet shows before a detail is opened. */
export const useMySimpleRole = (options?: RoleQueryOptions) =>
  useRoleQuery<SimpleRoleInfo>(avatarCommand('simple_info'), options);

export const useDetailRoleInfo = (wanted: boolean) =>
  useRoleQuery<DetailRoleInfo>(avatarCommand('inventory_detail'), { enabled: wanted });

export const useDetailSkills = (wanted: boolean) =>
  useRoleQuery<{ skill_list?: Skill[] | null }>(avatarCommand('skill_detail'), { enabled: wanted });

export const useDetailMoonEater = (wanted: boolean) =>
  useRoleQuery<{ shiyuemoxia?: { items?: MoonEaterDetail[] | null } | null }>(
    avatarCommand('shiyuemoxia_detail'),
    { enabled: wanted },
  );
