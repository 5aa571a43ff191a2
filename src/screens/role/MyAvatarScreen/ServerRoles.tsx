import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

import { RoleRow } from './RoleRow';

interface ServerRolesProps {
  serverName: string;
  roles: readonly GameRole[];
  onSetDefault: (uid: number) => void;
}

const { $thinColor } = styleConfig.border;

/** The user's roles of one server. */
export function ServerRoles({ serverName, roles, onSetDefault }: ServerRolesProps) {
  return (
    <View>
      <View style={styles.head}>
        <Text.Secondary size={13}>{serverName || '默认服务器'}</Text.Secondary>
      </View>
      <View style={styles.roles}>
        {roles.map((role, place) => (
          <Fragment key={role.uid}>
            {place > 0 && <Divider type="solid" height={ws(0.33)} backgroundColor={$thinColor} />}
            <RoleRow role={role} onSetDefault={() => onSetDefault(role.uid)} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    justifyContent: 'center',
    height: ws(32),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  roles: { paddingHorizontal: styleConfig.$appPaddingX },
});
