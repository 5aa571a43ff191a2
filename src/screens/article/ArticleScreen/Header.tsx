import { StyleSheet, View } from 'react-native';

import { articleImages } from '@/assets/articleImages';
import { DFastImage } from '@/components/DFastImage';
import { HeaderSearch } from '@/components/header/HeaderSearch';
import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import type { TabBarProps } from '@/components/TabView/Container';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { HEADER_HANG, ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

const SEARCH_HEIGHT = ws(39);
const STRIP_HEIGHT = ws(55);
const TABBAR_HEIGHT = ws(40);

const useTopInset = () => useStatusBarHeight() || HEADER_HANG;
export const useHeaderHeight = () => useTopInset() + SEARCH_HEIGHT + STRIP_HEIGHT;

/** Drawer, search and mailbox, over the strip of columns once these are known. */
export function Header({ bar }: { bar?: TabBarProps }) {
  const navigation = useRootNavigation();
  const { bgHeader } = useAppSelector(getBgTheme);
  const top = useTopInset();
  const height = useHeaderHeight();
  return (
    <View style={[styles.header, { height }]}>
      {bgHeader ? (
        <>
          <ThemeBgHeader bgHeader={bgHeader} />
          <View style={styles.shade} />
        </>
      ) : (
        <DFastImage
          source={articleImages['article/header-bg'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <HeaderSearch
        wrapperStyle={{ height: top + SEARCH_HEIGHT, paddingTop: top }}
        onPress={() => navigation.navigate('globalSearchScreen')}
      />
      {bar && (
        <MaterialTabBar
          {...bar}
          scrollEnabled
          keepActiveTabCentered
          hasShadow
          activeColor={styleConfig.tabBar.$activeColor}
          inactiveColor={styleConfig.tabBar.$defaultColor}
          containerStyle={styles.strip}
          tabStyle={styles.tab}
          indicatorStyle={styles.indicator}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { overflow: 'hidden' },
  // The labels must be readable on a season's picture, however bright it is.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(22, 20, 16, 0.5)' },
  strip: { marginTop: ws(8) },
  tab: { height: TABBAR_HEIGHT, marginBottom: ws(6.33), paddingHorizontal: ws(16) },
  indicator: { bottom: ws(3) },
});
