import { StyleSheet, View } from 'react-native';

import { CareerIcon } from '@/components/role/CareerIcon';
import { FactLine } from '@/components/role/FactLine';
import { Lv } from '@/components/role/Lv';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CareerText } from '@/core/enums/career';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

/** The fields of a role's line; a build's or another player's role may lack some. */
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
  return (
    <FactLine dividerColor={dividerColor} room={ws(7)}>
      {!!prefix && (
        <Text size={11} style={text}>
          {prefix}
        </Text>
      )}
      <View style={styles.career}>
        {!!role?.careerId && <CareerIcon careerId={role.careerId} size={ws(24)} />}
        <Text size={11} style={text}>
          {(role?.careerId && CareerText[role.careerId]) || '-'}
        </Text>
      </View>
      <Lv
        size={11}
        lv={role?.lv ?? 0}
        godLv={role?.godLv ?? 0}
        lvStyle={text}
        godLvStyle={{ color: purpleColor }}
      />
      <Text size={11} style={text}>
        {role?.logicName || '-'}
      </Text>
    </FactLine>
  );
}

const styles = StyleSheet.create({ career: { flexDirection: 'row', alignItems: 'center' } });
