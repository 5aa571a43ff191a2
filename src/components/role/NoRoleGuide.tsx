import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { openVorhal } from '@/core/openVorhal';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

const LINE = '#7d6c50';

/** Leads a player without a role into the game, or to the binding of a role. */
export function NoRoleGuide({ hideTitle }: { hideTitle?: boolean }) {
  const navigation = useRootNavigation();
  return (
    <PatternBox type="light" patternSize={ws(50)} boxStyle={styles.box}>
      {!hideTitle && (
        <>
          <Text.Black accessibilityRole="header" style={styles.title}>
            如何绑定角色
          </Text.Black>
          <Divider type="solid" height={ws(0.33)} backgroundColor={LINE} />
        </>
      )}
      <Row
        label="未创建过角色"
        action="前往《Vorhal：Zanthe》创建角色"
        onPress={() => openVorhal()}
      />
      <Divider type="solid" height={ws(0.33)} backgroundColor={LINE} />
      <Row
        label="已有角色未绑定"
        action="前往绑定角色"
        onPress={() => navigation.navigate('bindAvatarScreen')}
      />
    </PatternBox>
  );
}

interface RowProps {
  label: string;
  action: string;
  onPress: () => void;
}

function Row({ label, action, onPress }: RowProps) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text size={12} style={styles.label}>
          {label}
        </Text>
        <Text.Black>{action}</Text.Black>
      </View>
      <ArrowRight2Icon size={ws(20)} color={styleConfig.text.color.$black} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', paddingHorizontal: ws(18), paddingVertical: ws(6) },
  title: { paddingVertical: ws(12), fontSize: ws(16), textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: ws(12) },
  texts: { flex: 1, gap: ws(4) },
  label: { color: '#4A4037' },
});
