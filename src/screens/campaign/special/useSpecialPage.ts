import { listOf } from '@/core/listOf';
import type { SpecialRouteName } from '@/core/routeParams';
import { useSpecialPageConfig } from '@/data/specialTopics/queries';
import { useRouteParams } from '@/hooks/useRouteParams';

/** The route's parameters, and the configuration that they name. */
export function useSpecialPage() {
  const params = useRouteParams<SpecialRouteName | 'backGuideScreen'>();
  const page = useSpecialPageConfig(params.configKey);
  // A refusal is a reply like any other to the query, only without the configuration.
  const isMissing = !!params.configKey && !page.config;
  return { ...params, ...page, tags: listOf(page.tags), isMissing };
}
