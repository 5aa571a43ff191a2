import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import type { DrawerItem } from '@/navigation/drawer/drawerItem';

export function CustomDrawerItem({ config }: { config: DrawerItem }) {
  const { label, Icon, iconSize = ws(26), onPress, right } = config;
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.row}>
      <View style={styles.icon}>
        {createElement(Icon, { size: iconSize, color: styleConfig.icon.$defaultColor })}
      </View>
      <Text textSize="xl" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {right}
      <ArrowRightIcon size={ws(14)} color={styleConfig.text.color.$inactive} />
    </Touchable>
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
  icon: { width: ws(26), alignItems: 'center' },
  label: { flex: 1 },
});
