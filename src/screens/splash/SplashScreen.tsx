import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { OpenScreenPicture } from '@/components/status/OpenScreenPicture';
import { ws } from '@/core/scale';
import { useOpenScreenCfg } from '@/data/config/useOpenScreenCfg';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { useLinkParse } from '@/hooks/useLinkParse';
import { useStatusBar } from '@/hooks/useStatusBar';
import { hideStartScreen } from '@/platform/startScreen';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';
import { leaveSplash } from './leaveSplash';
import { SplashButton } from './SplashButton';

const SHOWN_SECONDS = 3;

/** The picture of the day with a countdown; then the home takes its place. */
export function SplashScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const footerBarHeight = useFooterBarHeight();
  const linkParse = useLinkParse();
  const { cfg } = useOpenScreenCfg();
  const home = useAppSelector(getJuniorProtectEnabled) ? 'juniorProtectHomeScreen' : 'drawerScreen';
  const [secondsLeft, setSecondsLeft] = useState(SHOWN_SECONDS);
  const isLeaving = useRef(false);
  useStatusBar('light-content');

  const goHome = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    navigation.dispatch((stack) => leaveSplash(stack, key, home));
  };

  const tick = useEffectEvent(() => {
    if (secondsLeft <= 1) goHome();
    else setSecondsLeft(secondsLeft - 1);
  });
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);

  const openLink = () => {
    if (!cfg?.link || isLeaving.current) return;
    goHome();
    void linkParse(cfg.link);
  };

  return (
    <View style={styles.screen}>
      <Pressable accessible={!!cfg?.link} style={StyleSheet.absoluteFill} onPress={openLink}>
        <OpenScreenPicture
          uri={cfg?.imgUrl}
          fitOnWideScreen="contain"
          onLoadEnd={hideStartScreen}
        />
      </Pressable>
      <SplashButton style={[styles.skip, { bottom: footerBarHeight + ws(18) }]} onPress={goHome}>
        跳过({secondsLeft})
      </SplashButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  skip: { position: 'absolute', right: ws(18) },
});
