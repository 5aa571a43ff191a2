import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { RoleAvatar, type RoleAvatarProps } from '@/components/role/RoleAvatar';
import { RoleDesc, type RoleDescProps, type RoleFacts } from '@/components/role/RoleDesc';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';
import { isIos } from '@/platform/platformName';

interface RoleInfoProps {
  role?: RoleFacts & Partial<Pick<GameRole, 'feature' | 'online'>>;
  avatarProps?: Omit<RoleAvatarProps, 'source' | 'online'>;
  /** Rendered above the role's facts. */
  username?: ReactNode;
  /** Rendered below them. */
  middle?: ReactNode;
  right?: ReactNode;
  roleDescProps?: Omit<RoleDescProps, 'role'>;
  wrapperStyle?: StyleProp<ViewStyle>;
  descWrapperStyle?: StyleProp<ViewStyle>;
}

/** A role in a row: portrait, name and facts, and what the caller adds. */
export function RoleInfo({
  role,
  avatarProps,
  username,
  middle,
  right,
  roleDescProps,
  wrapperStyle,
  descWrapperStyle,
}: RoleInfoProps) {
  return (
    <View style={[styles.row, wrapperStyle]}>
      <RoleAvatar {...avatarProps} source={role?.feature} online={role?.online} />
      <View style={[styles.column, descWrapperStyle]}>
        {username}
        {role && <RoleDesc {...roleDescProps} role={role} />}
        {middle}
      </View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, marginLeft: ws(12), gap: isIos ? ws(6) : 0 },
});
