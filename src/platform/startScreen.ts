import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ duration: 0, fade: false });
void SplashScreen.preventAutoHideAsync();

/** Takes away what the phone shows before the app has drawn anything. */
export const hideStartScreen = (): void => void SplashScreen.hideAsync();
