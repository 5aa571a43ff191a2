import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { DRadio } from '@/components/form/DRadio';
import { CheckIcon } from '@/components/icons/marks';
import { RoleIdLine } from '@/components/role/RoleIdLine';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

const { $black } = styleConfig.text.color;
const LINE = '#7d6c50';

interface RoleOptionsProps {
  serverName: string;
  roles: readonly GameRole[];
}

/** The roles of one server, each a choice of the enclosing radio group. */
export function RoleOptions({ serverName, roles }: RoleOptionsProps) {
  return (
    <View>
      <Text style={styles.server}>{serverName || '默认服务器'}</Text>
      {roles.map((role, place) => (
        <Fragment key={role.uid}>
          {place > 0 && <Divider type="solid" height={ws(0.33)} backgroundColor={LINE} />}
          <DRadio
            value={String(role.uid)}
            borderColor="#6d5c3f"
            _checked={{ borderColor: '#5b2513' }}
            style={styles.option}
          >
            <View style={styles.role}>
              <Text.Black numberOfLines={1}>{role.name}</Text.Black>
              <RoleIdLine isOnLight role={role} uidLabel="UID: " />
            </View>
            {role.defaultRole && (
              <View style={styles.default}>
                <CheckIcon size={ws(16)} color={$black} />
                <Text size={12} style={styles.defaultText}>
                  默认角色
                </Text>
              </View>
            )}
          </DRadio>
        </Fragment>
      ))}
      <Divider type="solid" height={ws(0.33)} backgroundColor={LINE} />
    </View>
  );
}

const styles = StyleSheet.create({
  server: { marginTop: ws(12), fontSize: ws(13), color: '#4A4037' },
  option: { paddingVertical: ws(10) },
  role: { flex: 1, gap: ws(3) },
  default: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  defaultText: { color: $black },
});
