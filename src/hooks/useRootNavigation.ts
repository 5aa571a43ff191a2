import { useNavigation, type NavigationProp } from '@react-navigation/native';

import type { RouteName } from '@/core/routes';

type RootNavigation = NavigationProp<Record<RouteName, object | undefined>>;

/** The navigation object of the calling screen. It takes only the names of routes that exist. */
export const useRootNavigation = () => useNavigation<RootNavigation>();
