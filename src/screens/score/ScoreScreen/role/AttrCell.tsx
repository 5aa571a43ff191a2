import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import type { AttrConfig } from './attrConfig';

function formatAttr(value: unknown, isRate?: boolean) {
  const figure = Number(value) || 0;
  if (!isRate) return String(Math.floor(figure));
  const percent = figure * 100;
  return `${Number.isInteger(percent) ? percent : percent.toFixed(1)}%`;
}

interface AttrCellProps {
  itemConfig: AttrConfig;
  value?: number;
  style?: StyleProp<ViewStyle>;
}

export function AttrCell({ itemConfig: { name, Icon, isRate }, value, style }: AttrCellProps) {
  const text = Icon ? styles.accent : styles.plain;
  const figure = formatAttr(value, isRate);
  return (
    <View
      accessible
      aria-label={`${name} ${figure}`}
      style={[styles.cell, !Icon && styles.ruled, style]}
    >
      {Icon && (
        <>
          <DFastImage
            source={roleSheetImages['achievement/role/attr-bg-s'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <View>
            <Icon size={ws(20)} color={styleConfig.border.$color} />
          </View>
        </>
      )}
      <Text numberOfLines={1} style={[text, styles.name]}>
        {name}
      </Text>
      <Text style={text}>{figure}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignItems: 'center', height: ws(37), paddingHorizontal: ws(11) },
  ruled: { borderBottomWidth: ws(0.67), borderBottomColor: styleConfig.dividerColor.$default },
  name: { flex: 1, marginLeft: ws(4) },
  accent: { fontSize: ws(16), color: styleConfig.tabBar.$defaultColor },
  plain: { fontSize: ws(15), color: styleConfig.text.color.$inactive },
});
