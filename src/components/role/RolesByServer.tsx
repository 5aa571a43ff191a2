import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { RoleIdLine } from '@/components/role/RoleIdLine';
import { Text, type TextProps } from '@/components/Text';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

interface RolesByServerProps {
  groups: ReadonlyMap<string, readonly GameRole[]>;
  /** Wraps a role's name and id in the sheet's control: a radio button or a checkbox. */
  renderOption: (role: GameRole, label: ReactNode) => ReactNode;
  nameSize?: TextProps['textSize'];
  serverStyle?: StyleProp<TextStyle>;
}

export const OptionLine = () => (
  <Divider type="solid" height={ws(0.33)} backgroundColor="#7d6c50" />
);

/** The options of a sheet that picks roles, under the names of their servers. */
export function RolesByServer({ groups, renderOption, nameSize, serverStyle }: RolesByServerProps) {
  return [...groups].map(([serverName, roles]) => (
    <View key={serverName}>
      <Text textSize="s" style={[styles.server, serverStyle]}>
        {serverName || '默认服务器'}
      </Text>
      {roles.map((role) => (
        <Fragment key={role.uid}>
          {renderOption(
            role,
            <View style={styles.label}>
              <Text.Black textSize={nameSize} numberOfLines={1}>
                {role.name}
              </Text.Black>
              <RoleIdLine isOnLight role={role} uidLabel="UID: " />
            </View>,
          )}
          <OptionLine />
        </Fragment>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  server: { marginTop: ws(12), color: '#4A4037' },
  label: { flex: 1, gap: ws(3) },
});
