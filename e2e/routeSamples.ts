import type { World } from '../services/world/types';
import type { RouteName } from '../src/core/routes';

/** Working parameters, from the seeded world, for each route that needs some. */
export const ROUTE_SAMPLES: Partial<Record<RouteName, (world: World) => object>> = {
  // Shell and community
  // Articles and encyclopedia
  // Builds
  // Records
  // Personal centre and settings
  // Welfare and campaigns
};
