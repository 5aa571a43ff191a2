import { useNavigation, type NavigationProp } from '@react-navigation/native';

import type { RootParamList } from '@/core/routeParams';

/** The navigation object of the calling screen, typed with the routes and their parameters. */
export const useRootNavigation = () => useNavigation<NavigationProp<RootParamList>>();
