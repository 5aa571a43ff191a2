import { StyleSheet, View } from 'react-native';

import { DrawerTrigger } from '@/components/header/DrawerTrigger';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Mailbox } from '@/components/header/Mailbox';
import type { SwipeTabBarProps } from '@/components/TabView/SwipeTabView';
import type { TabRoute } from '@/components/TabView/TabBarLine';
import { Text } from '@/components/Text';
import { textActiveShadow } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

const REACH = { top: ws(13), bottom: ws(13), left: ws(7), right: ws(7) };

/** The header of the builds tab, whose title is the names of its three pages. */
export function BDHeaderBar({ navigationState, jumpTo }: SwipeTabBarProps<TabRoute>) {
  const { bgHeader } = useAppSelector(getBgTheme);
  const show = (key: string) => {
    jumpTo(key);
    void userActionReport({ op_type: 'bdHomeTab', params: { tabName: key } });
  };
  return (
    <HeaderBar
      showBack={false}
      showThemeBg={!!bgHeader}
      wrapperStyle={styles.header}
      left={<DrawerTrigger />}
      right={<Mailbox />}
      title={
        <View accessibilityRole="tablist" style={styles.tabs}>
          {navigationState.routes.map(({ key, title }, index) => {
            const isShown = index === navigationState.index;
            return (
              <Touchable
                key={key}
                accessibilityRole="tab"
                aria-selected={isShown}
                hitSlop={REACH}
                onPress={() => show(key)}
              >
                <Text style={[styles.label, isShown && [styles.shown, textActiveShadow]]}>
                  {title}
                </Text>
              </Touchable>
            );
          })}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  // The season's picture is higher than the bar.
  header: { overflow: 'hidden' },
  tabs: { flexDirection: 'row', gap: ws(14) },
  label: { fontSize: ws(16), lineHeight: ws(18), color: styleConfig.footerBar.$defaultColor },
  shown: { color: '#D8C9AC' },
});
