import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { iconList } from '@/components/icons/iconList';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { Samples } from '../Samples';

/** Side by side, to see that all have one stroke and one weight. */
export function IconsPage() {
  return (
    <Samples>
      <View style={styles.grid}>
        {iconList.map(([name, Icon]) => (
          <View key={name} style={styles.cell}>
            {createElement(Icon, { size: ws(28), color: styleConfig.icon.$defaultColor })}
            <Text.Secondary size={8} numberOfLines={1}>
              {name.replace(/Icon$/, '')}
            </Text.Secondary>
          </View>
        ))}
      </View>
    </Samples>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ws(12) },
  cell: { width: '20%', alignItems: 'center', gap: ws(4) },
});
