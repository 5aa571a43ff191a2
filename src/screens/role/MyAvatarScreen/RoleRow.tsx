import { StyleSheet, View } from 'react-native';

import { RoleAvatar } from '@/components/role/RoleAvatar';
import { RoleIdLine } from '@/components/role/RoleIdLine';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

interface RoleRowProps {
  role: GameRole;
  onSetDefault: () => void;
}

/** One of the user's roles. */
export function RoleRow({ role, onSetDefault }: RoleRowProps) {
  return (
    <View testID="role" style={styles.row}>
      <RoleAvatar source={role.feature} size={ws(48)} showOnline={false} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {role.name}
        </Text>
        <RoleIdLine role={role} uidLabel="UID：" />
      </View>
      {role.defaultRole ? (
        <Text.Primary size={12}>默认角色</Text.Primary>
      ) : (
        <Touchable hitSlop={ws(14)} onPress={onSetDefault}>
          <Text.Secondary size={12}>设为默认</Text.Secondary>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(10), paddingVertical: ws(12) },
  texts: { flex: 1, gap: ws(4) },
  name: { fontSize: ws(15) },
});
