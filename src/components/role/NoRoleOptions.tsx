import { StyleSheet, View } from 'react-native';

import { RoleAddIcon } from '@/components/icons/placeholders';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

/** In place of the options of a role picker. */
export const NoRoleOptions = () => (
  <View style={styles.box}>
    <RoleAddIcon size={ws(64)} color="#5e5039" />
    <Text.Black>暂无角色信息</Text.Black>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: ws(8), paddingVertical: ws(24) },
});
