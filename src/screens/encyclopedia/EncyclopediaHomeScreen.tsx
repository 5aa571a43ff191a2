import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { pressAtOnce } from '@/platform/touch';

import { encyclopediaTabs, type EncyclopediaTab } from './encyclopediaTabs';
import { encyclopediaPicture } from './shared/encyclopediaPicture';

export function EncyclopediaHomeScreen() {
  const navigation = useRootNavigation();
  return (
    <View style={styles.screen}>
      <HeaderBar title="装备百科" />
      <ScrollView contentContainerStyle={styles.rows}>
        {encyclopediaTabs.map((tab, index) => (
          <Row
            key={tab.key}
            tab={tab}
            onPress={() => navigation.navigate('encyclopediaScreen', { tab: index })}
          />
        ))}
      </ScrollView>
    </View>
  );
}

function Row({ tab, onPress }: { tab: EncyclopediaTab; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" {...pressAtOnce} onPress={onPress} style={styles.row}>
      {({ pressed }) => (
        <>
          <Skin name="row-bg" pressed={pressed} />
          <View style={styles.plate}>
            <Skin name="row-text-bg" pressed={pressed} />
            <Text size={18}>{tab.title}</Text>
          </View>
          <View style={styles.iconBox}>
            <Skin name="row-icon-bg" pressed={pressed} />
            <DFastImage source={tab.defaultIcon} size={ws(56)} />
          </View>
        </>
      )}
    </Pressable>
  );
}

interface SkinProps {
  name: 'row-bg' | 'row-text-bg' | 'row-icon-bg';
  pressed: boolean;
}

/** The pressed twin stays mounted, so that it has loaded by the first press. */
function Skin({ name, pressed }: SkinProps) {
  return (
    <>
      <DFastImage
        source={encyclopediaPicture(name)}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <DFastImage
        source={encyclopediaPicture(`${name}-active`)}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, !pressed && styles.hidden]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  rows: { gap: ws(16), padding: styleConfig.$appPaddingX },
  row: { height: ws(110), flexDirection: 'row', alignItems: 'center' },
  plate: {
    flex: 1,
    height: ws(38),
    justifyContent: 'center',
    marginLeft: ws(57),
    paddingLeft: ws(58),
  },
  iconBox: {
    position: 'absolute',
    top: ws(12),
    left: ws(14),
    width: ws(86),
    height: ws(86),
    alignItems: 'center',
    justifyContent: 'center',
  },
  hidden: { opacity: 0 },
});
