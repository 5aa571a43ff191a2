import { StackActions, useNavigation } from '@react-navigation/native';

/** The fallback tabs for a screen with nothing beneath it. */
const HOME_TABS = ['bdScreen', 'articleScreen', 'newsHomeScreen', 'scoreScreen'];

export function useNavigationGoBack() {
  const navigation = useNavigation();
  return {
    /** Goes back; with nothing to go back to, `screen` replaces this one. */
    navigationGoBack(screen = 'drawerScreen') {
      if (navigation.canGoBack()) navigation.goBack();
      else if (HOME_TABS.includes(screen))
        navigation.dispatch(
          StackActions.replace('drawerScreen', { screen: 'Main', params: { screen } }),
        );
      else navigation.dispatch(StackActions.replace(screen));
    },
  };
}
