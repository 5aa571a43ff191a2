import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

/** Stands in for a bottom tab that this version of the app does not have yet. */
export function ComingTab({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.screen}>
      <Text.Secondary textSize="l">敬请期待，此功能即将开放</Text.Secondary>
      {children}
    </View>
  );
}

/** The same for a screen, with a way back. */
export function ComingScreen() {
  const navigation = useNavigation();
  return (
    <ComingTab>
      {navigation.canGoBack() && (
        <Touchable onPress={() => navigation.goBack()} hitSlop={12}>
          <Text.Main mt={ws(18)}>返回</Text.Main>
        </Touchable>
      )}
    </ComingTab>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
