import { skipToken, useQuery } from '@tanstack/react-query';

import { listOf } from '@/core/listOf';
import type { RuleSection } from '@/core/records/rules';
import { acceptedData } from '@/core/replyData';
import { getCommonConfig } from '@/data/config/commands';

async function loadRules(key: string): Promise<RuleSection[]> {
  const reply = await getCommonConfig<{ rules?: RuleSection[] | null } | null>(key);
  return listOf(acceptedData(reply)?.[key]?.rules);
}

/** The rules that the shared configuration holds under a key, refetched on each visit. */
export const useRules = (key?: string) =>
  useQuery({
    queryKey: ['rules', key],
    queryFn: key ? () => loadRules(key) : skipToken,
    gcTime: 0,
  });
