import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import { RefreshControl } from '@/components/list/RefreshControl';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { Tabs } from '@/components/TabView/Tabs';
import { useCurrentTabScrollY } from '@/components/TabView/tabsContext';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { ws } from '@/core/scale';

const rows = Array.from({ length: 1000 }, (_, id) => ({ id }));
const HEADER = ws(220);
const BAR = ws(50);
const NAMES = ['角色', '战绩', '藏品', '装备', '秘境', '公会战'];

function Header() {
  const scrollY = useCurrentTabScrollY();
  const bar = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, scrollY.get() / (HEADER - BAR))),
    transform: [{ translateY: Math.min(Math.max(scrollY.get(), 0), HEADER - BAR) }],
  }));
  return (
    <View style={styles.header}>
      <ThemeBgHeader />
      <Avatar size={ws(98)} source={{ uri: defaultHeaderUrl }} />
      <Animated.View style={[styles.bar, bar]}>
        <Text textSize="xl">灰烬誓约者</Text>
      </Animated.View>
    </View>
  );
}

function Rows() {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  };
  return (
    <Tabs.FlatList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <Text>第 {item.id + 1} 行</Text>
        </View>
      )}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    />
  );
}

export function TabsPage() {
  return (
    <Tabs.Container
      lazy
      headerHeight={HEADER}
      minHeaderHeight={BAR}
      tabBarHeight={ws(44)}
      renderHeader={() => <Header />}
      renderTabBar={(props) => (
        <MaterialTabBar
          {...props}
          scrollEnabled
          keepActiveTabCentered
          hasShadow
          activeColor={styleConfig.text.color.$light}
          inactiveColor={styleConfig.text.color.$dark}
          activeFontSize={ws(18)}
          inactiveFontSize={ws(18)}
          labelStyle={styles.label}
          tabStyle={styles.tab}
        />
      )}
    >
      {NAMES.map((name, place) => (
        <Tabs.Tab key={name} name={name}>
          {place === 1 ? (
            <Tabs.ScrollView>
              <Text style={styles.row}>一页短文。</Text>
            </Tabs.ScrollView>
          ) : (
            <Rows />
          )}
        </Tabs.Tab>
      ))}
    </Tabs.Container>
  );
}

const styles = StyleSheet.create({
  header: { height: HEADER, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: BAR,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$dark,
  },
  row: { padding: ws(16), borderBottomWidth: 1, borderBottomColor: '#3B3630' },
  tab: { height: ws(44), paddingHorizontal: ws(20) },
  label: { lineHeight: ws(40), textShadowColor: 'rgb(181,50,5)' },
});
