import { skipToken, useQuery } from '@tanstack/react-query';

import { ECode } from '@/core/enums/replyCode';
import type { RuleSection } from '@/core/records/rules';
import { getCommonConfig } from '@/data/config/commands';

async function loadRules(key: string): Promise<RuleSection[]> {
  const reply = await getCommonConfig<{ rules?: RuleSection[] | null } | null>(key);
  const rules = reply?.code === ECode.OK ? reply.data?.[key]?.rules : undefined;
  return Array.isArray(rules) ? rules : [];
}

/** The rules that the shared configuration holds under a key, refetched on each visit. */
export const useRules = (key?: string) =>
  useQuery({
    queryKey: ['rules', key],
    queryFn: key ? () => loadRules(key) : skipToken,
    gcTime: 0,
  });
