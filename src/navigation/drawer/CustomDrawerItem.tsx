import { createElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import type { DrawerItem } from '@/navigation/drawer/drawerItem';

export function CustomDrawerItem({ config }: { config: DrawerItem }) {
  const { label, Icon, iconSize = ws(26), onPress, right } = config;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        {createElement(Icon, { size: iconSize, color: styleConfig.icon.$defaultColor })}
      </View>
      <Text textSize="xl" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {right}
      <ArrowRightIcon size={ws(14)} color={styleConfig.text.color.$inactive} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(10),
    height: ws(46),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  pressed: { opacity: 0.6 },
  icon: { width: ws(26), alignItems: 'center' },
  label: { flex: 1 },
});
