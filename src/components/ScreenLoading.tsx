import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/Loading';
import { styleConfig } from '@/components/theme/styleConfig';

/** Fills the screen while its file is on its way. */
export function ScreenLoading() {
  return (
    <View style={styles.screen}>
      <Loading />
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
