import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { SmartRefreshControl } from '@/components/SmartRefreshControl/SmartRefreshControl';
import type { VectorAnimation } from '@/components/SmartRefreshControl/vectorAnimation';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';

import pullAnimation from './pullAnimation.json';

const REFRESH_MS = 5000;
const rows = Array.from({ length: 20 }, (_, index) => ({
  id: String(index),
  title: `下拉刷新示例-${index}`,
}));

/** Shows the pull to refresh of the phone's own refresh layout. */
export function PullRefreshScreen() {
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => setRefreshing(false), REFRESH_MS);
    return () => clearTimeout(timer);
  }, [refreshing]);

  return (
    <View style={styles.screen}>
      <HeaderBar />
      <FlatList
        data={rows}
        keyExtractor={({ id }) => id}
        refreshControl={
          <SmartRefreshControl
            refreshing={refreshing}
            onRefresh={() => setRefreshing(true)}
            source={pullAnimation as VectorAnimation}
          />
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text>{item.title}</Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  row: {
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: styleConfig.border.$thinColor,
  },
});
