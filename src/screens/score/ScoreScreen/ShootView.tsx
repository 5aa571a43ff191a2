import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';
import { useMySimpleRole, useSimpleCollection } from '@/data/records/roleSheet';

import { AchievementHeaderContent } from './achievement/AchievementHeaderContent';
import { Dress } from './collection/Dress';
import { HeaderBackground, HeaderCard } from './HeaderCard';
import { RoleSheet } from './role/RoleTab';
import { TabNames } from './tabNames';

/** The poster of one records tab, given by its name. It shows what that tab has loaded. */
export function ShootView({ role, tab }: { role?: GameRole; tab?: string }) {
  const shown = TabNames.find(({ name }) => name === tab)?.key;
  return (
    <View testID="records-poster">
      <View style={styles.header}>
        <HeaderBackground />
        <HeaderCard role={role} shareView />
      </View>
      <View style={styles.tabs}>
        {TabNames.map(({ name, key }) => (
          <View key={key} style={styles.tab}>
            <Text size={16} color={key === shown ? $light : $dark}>
              {name}
            </Text>
            {key === shown && (
              <DFastImage
                source={images['achievement/achievement-tab-indicator'].source}
                resizeMode="stretch"
                style={styles.indicator}
              />
            )}
          </View>
        ))}
      </View>
      {shown === 'role' && <RoleShareView />}
      {shown === 'achievement' && <AchievementHeaderContent shareView />}
      {shown === 'collection' && <CollectionShareView />}
    </View>
  );
}

function RoleShareView() {
  const { data } = useMySimpleRole({ enabled: false });
  return <RoleSheet info={data} shareView />;
}

function CollectionShareView() {
  const { data } = useSimpleCollection({ enabled: false });
  return <Dress summary={data} shareView />;
}

const { $light, $dark } = styleConfig.text.color;

const styles = StyleSheet.create({
  header: { height: ws(222), paddingTop: ws(88) },
  tabs: {
    flexDirection: 'row',
    height: ws(44),
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$darkColor,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  indicator: { position: 'absolute', bottom: 0, width: ws(43), height: ws(4.33) },
});
