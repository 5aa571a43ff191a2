import { StyleSheet, View } from 'react-native';

import { Lv } from '@/components/Lv';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CareerText } from '@/core/enums/career';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

interface RoleIdLineProps {
  role: GameRole;
  uidLabel: string;
  /** Stands on a light panel. */
  isOnLight?: boolean;
}

const { color } = styleConfig.text;

const ON_DARK = { text: color.$dark, divider: color.$label, godLv: styleConfig.color.$purple };
const ON_LIGHT = { text: '#40372e', divider: '#7d6c50', godLv: '#4b2f7e' };

/** Number, career and level: what tells the roles of one player apart. */
export function RoleIdLine({ role, uidLabel, isOnLight }: RoleIdLineProps) {
  const colors = isOnLight ? ON_LIGHT : ON_DARK;
  const text = { color: colors.text };
  const divider = <View style={[styles.divider, { backgroundColor: colors.divider }]} />;
  return (
    <View style={styles.line}>
      <Text size={11} style={text}>
        {uidLabel}
        {role.uid}
      </Text>
      {divider}
      <Text size={11} style={text}>
        {CareerText[role.careerId] ?? '-'}
      </Text>
      {divider}
      <Lv
        size={11}
        lv={role.lv}
        godLv={role.godLv ?? 0}
        lvStyle={text}
        godLvStyle={{ color: colors.godLv }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  divider: { width: ws(0.67), height: ws(9), marginHorizontal: ws(4) },
});
