import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

/** Stands in for a screen that this version of the app does not have yet. */
export function ComingScreen() {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <Text.Secondary textSize="l">敬请期待，此功能即将开放</Text.Secondary>
      {navigation.canGoBack() && (
        <Touchable onPress={() => navigation.goBack()} hitSlop={12}>
          <Text.Main mt={ws(18)}>返回</Text.Main>
        </Touchable>
      )}
    </View>
  );
}

/** The same for a bottom tab, which has nowhere to go back to. */
export function ComingTab() {
  return (
    <View style={styles.screen}>
      <Text.Secondary textSize="l">敬请期待，此功能即将开放</Text.Secondary>
    </View>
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
