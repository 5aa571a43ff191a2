import { StyleSheet, View } from 'react-native';

import { CareerIcon } from '@/components/CareerIcon';
import { Lv } from '@/components/Lv';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CareerText } from '@/core/enums/career';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

/** What a role's line tells; a build's or another player's role may know less than an own one. */
export type RoleFacts = Partial<Pick<GameRole, 'careerId' | 'lv' | 'godLv' | 'logicName'>>;

export interface RoleDescProps {
  role?: RoleFacts;
  prefix?: string;
  textColor?: string;
  /** Of the paragon level. */
  purpleColor?: string;
  dividerColor?: string;
}

/** Career, level and server of a role in one line. */
export function RoleDesc({
  role,
  prefix,
  textColor = styleConfig.text.color.$default,
  purpleColor = styleConfig.color.$purple,
  dividerColor = '#d4bb8a',
}: RoleDescProps) {
  const text = { color: textColor };
  const divider = <View style={[styles.divider, { backgroundColor: dividerColor }]} />;
  return (
    <View style={styles.line}>
      {!!prefix && (
        <>
          <Text size={11} style={text}>
            {prefix}
          </Text>
          {divider}
        </>
      )}
      {!!role?.careerId && <CareerIcon careerId={role.careerId} size={ws(24)} />}
      <Text size={11} style={text}>
        {(role?.careerId && CareerText[role.careerId]) || '-'}
      </Text>
      {divider}
      <Lv
        size={11}
        lv={role?.lv ?? 0}
        godLv={role?.godLv ?? 0}
        lvStyle={text}
        godLvStyle={{ color: purpleColor }}
      />
      {divider}
      <Text size={11} style={text}>
        {role?.logicName || '-'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  divider: { width: ws(0.67), height: ws(9), marginHorizontal: ws(7) },
});
