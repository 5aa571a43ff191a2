import { useState } from 'react';

import type { MoonEaterDetail, Skill } from '@/core/records/equipment';
import type {
  CollectionEntry,
  CollectionSummary,
  DetailRoleInfo,
  SimpleRoleInfo,
} from '@/core/records/roleData';

import type { ViewedRole } from './RoleIdContext';
import { useRoleQuery, type CommandPair, type RoleQueryOptions } from './useRoleQuery';

const avatarCommand = (name: string): CommandPair => ({
  my: `avatar_my_${name}`,
  other: `avatar_other_${name}`,
});

/** Everything that the role sheet shows before a detail is opened. */
export const useMySimpleRole = (options?: RoleQueryOptions) =>
  useRoleQuery<SimpleRoleInfo>(avatarCommand('simple_info'), { ...options, keepsNulls: true });

/** Details load when they are first opened, and again after the sheet has changed: they may show other items. */
function useDetail<Data>(name: string, isOpen: boolean) {
  const { data, dataUpdatedAt } = useMySimpleRole({ enabled: false });
  // A reload that brings the same sheet keeps its object, and must not empty an open detail.
  const [sheet, setSheet] = useState({ data, dataUpdatedAt });
  if (sheet.data !== data) setSheet({ data, dataUpdatedAt });
  return useRoleQuery<Data>(avatarCommand(name), {
    enabled: isOpen,
    staleTime: Infinity,
    keepsNulls: true,
    version: sheet.dataUpdatedAt,
  });
}

export const useDetailRoleInfo = (isOpen: boolean) =>
  useDetail<DetailRoleInfo>('inventory_detail', isOpen);

export const useDetailSkills = (isOpen: boolean) =>
  useDetail<{ skill_list?: Skill[] | null }>('skill_detail', isOpen);

export const useDetailMoonEater = (isOpen: boolean) =>
  useDetail<{ shiyuemoxia?: { items?: MoonEaterDetail[] | null } | null }>(
    'shiyuemoxia_detail',
    isOpen,
  );

export const useSimpleCollection = (options?: RoleQueryOptions) =>
  useRoleQuery<CollectionSummary>(avatarCommand('collection_statistics'), options);

export const useDetailCollection = (role: ViewedRole, kind?: number) =>
  useRoleQuery<{ collections?: CollectionEntry[] | null }>(
    avatarCommand('collection_kind_detail'),
    {
      role,
      params: { kind },
      enabled: !!kind && (role.type === 'my' || !!role.appuid),
    },
  );
