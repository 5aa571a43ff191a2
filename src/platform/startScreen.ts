import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ duration: 0, fade: false });
void SplashScreen.preventAutoHideAsync();

/** Hides the native splash screen. */
export const hideStartScreen = (): void => void SplashScreen.hideAsync();
