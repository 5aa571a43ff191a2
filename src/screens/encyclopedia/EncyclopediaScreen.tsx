import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useRouteParams } from '@/hooks/useRouteParams';

import { AttrTab } from './attributes/AttrTab';
import { encyclopediaTabs, type TabKey } from './encyclopediaTabs';
import { EquipmentTab } from './equipment/EquipmentTab';
import { GemTab } from './gems/GemTab';
import { IconTabBar } from './IconTabBar';
import { SuitTab } from './suits/SuitTab';

// Elements, so that a change of tab renders none of the lists again.
const SCENES: Record<TabKey, ReactElement> = {
  equipment: <EquipmentTab />,
  suit: <SuitTab />,
  attr: <AttrTab />,
  gem: <GemTab />,
};

export function EncyclopediaScreen() {
  const navigation = useRootNavigation();
  const tab = Number(useRouteParams<'encyclopediaScreen'>().tab);
  const [index, setIndex] = useState(encyclopediaTabs[tab] ? tab : 0);
  return (
    <View style={styles.screen}>
      <SwipeTabView
        navigationState={{ index, routes: encyclopediaTabs }}
        onIndexChange={setIndex}
        renderTabBar={(bar) => <IconTabBar {...bar} />}
        renderScene={({ route }) => SCENES[route.key]}
      />
      <Touchable
        aria-label="数据反馈"
        hitSlop={4}
        onPress={() => navigation.navigate('equipmentFeedbackScreen')}
        style={styles.feedback}
      >
        <DFastImage source={images['community/add-new-icon'].source} size={ws(40)} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  feedback: { position: 'absolute', right: styleConfig.$appPaddingX, bottom: ws(70) },
});
