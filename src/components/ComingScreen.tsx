import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DrawerTrigger } from '@/components/DrawerTrigger';
import { HeaderBar } from '@/components/HeaderBar';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';

function Coming({ header }: { header: ReactNode }) {
  return (
    <View style={styles.screen}>
      {header}
      <View style={styles.notice}>
        <Text.Secondary textSize="l">敬请期待，此功能即将开放</Text.Secondary>
      </View>
    </View>
  );
}

/** Stands in for a bottom tab that this version of the app does not have yet. */
export function ComingTab() {
  return <Coming header={<HeaderBar showBack={false} left={<DrawerTrigger />} />} />;
}

/** The same for a screen. */
export function ComingScreen() {
  return <Coming header={<HeaderBar />} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
