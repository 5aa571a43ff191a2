import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** The navigation object of the calling screen. */
export const useRootNavigation = () => useNavigation<NavigationProp<ParamListBase>>();
