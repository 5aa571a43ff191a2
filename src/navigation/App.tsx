import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { lazy, Suspense, useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { Toaster } from '@/components/overlay/Toaster';
import { ensureClientSerial } from '@/core/clientSerial';
import { colorModeManager } from '@/core/colorMode';
import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import { APP_ENV, isTest, RQPUSH_PRODUCT_ID } from '@/core/settings';
import { linkingConfiguration } from '@/navigation/linking';
import { Modals } from '@/navigation/Modals';
import { navigationRef } from '@/navigation/navigationRef';
import { RootStackNavigator } from '@/navigation/RootStackNavigator';
import { useExitOnSecondBack } from '@/navigation/useExitOnSecondBack';
import { AccountPage } from '@/platform/AccountPage';
import { useAppFont } from '@/platform/appFont';
import { exposeNavigation } from '@/platform/exposeNavigation';
import { keepCoveredScreens } from '@/platform/keepCoveredScreens';
import { SafeAreaProvider } from '@/platform/SafeAreaProvider';
import { useScreenFrame } from '@/platform/screenFrame';
import { reportUncaughtErrors } from '@/platform/uncaughtErrors';
import { PersistGate } from '@/store/PersistGate';
import { store } from '@/store/store';

log.info('APP_ENV', APP_ENV);
log.info('RQPUSH_PRODUCT_ID', RQPUSH_PRODUCT_ID);
reportUncaughtErrors();
exposeNavigation(navigationRef);
keepCoveredScreens();
void ensureClientSerial();

/** The component gallery takes the place of the screens, and needs no login. */
export const isGallery = isTest && globalThis.location?.search?.includes('gallery=');
const GalleryApp = lazy(async () => ({
  default: (await import('@/screens/developer/gallery/GalleryApp')).GalleryApp,
}));

function Screens() {
  useExitOnSecondBack();
  useScreenFrame();
  return (
    <>
      <RootStackNavigator />
      <Modals />
    </>
  );
}

export function App() {
  useEffect(() => {
    void colorModeManager.get().then(colorModeManager.set);
  }, []);
  if (!useAppFont()) return null;
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <PersistGate>
            <NavigationContainer
              ref={navigationRef}
              linking={isGallery ? undefined : linkingConfiguration}
              documentTitle={{ enabled: false }}
            >
              <GestureHandlerRootView style={{ flex: 1 }}>
                <StatusBar style="light" animated />
                <OverlayHost>
                  {isGallery ? (
                    <Suspense fallback={null}>
                      <GalleryApp />
                    </Suspense>
                  ) : (
                    <Screens />
                  )}
                </OverlayHost>
                <AccountPage />
                <Toaster />
              </GestureHandlerRootView>
            </NavigationContainer>
          </PersistGate>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>
  );
}
