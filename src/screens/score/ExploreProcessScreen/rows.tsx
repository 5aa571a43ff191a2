import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/decor/ProgressBar';
import { DFastImage } from '@/components/DFastImage';
import type { IconProps } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { ExploreCount } from '@/core/records/scores';
import { ws } from '@/core/scale';

interface MapItemProps {
  name: string;
  icon?: string;
  progress?: number;
}

export function MapItem({ name, icon, progress }: MapItemProps) {
  return (
    <View style={[styles.row, styles.map]}>
      {!!icon && (
        <DFastImage source={{ uri: icon }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      )}
      <Progress name={name} figure={`${progress ?? 0}%`} value={progress} />
    </View>
  );
}

/** How many of a monster grade or a kind of fish were found. */
export function MonsterItem({
  item,
  Icon,
}: {
  item: ExploreCount;
  Icon: ComponentType<IconProps>;
}) {
  const found = item.curNum ?? 0;
  const total = item.maxNum ?? 0;
  return (
    <View style={styles.row}>
      <Icon size={ws(31)} color={styleConfig.text.color.$secondary} />
      <Progress
        name={item.name}
        figure={`${found}/${total}`}
        value={total && (found / total) * 100}
      />
    </View>
  );
}

function Progress({ name, figure, value }: { name: string; figure: string; value?: number }) {
  return (
    <View style={styles.progress}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text.Primary>{figure}</Text.Primary>
      </View>
      <ProgressBar
        accessibilityLabel={name}
        value={value}
        trackColor={styleConfig.border.$darkColor}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(14),
    paddingHorizontal: ws(14),
    backgroundColor: '#1D1A16',
  },
  // The picture's land takes the left end.
  map: { paddingLeft: ws(130) },
  progress: { flex: 1, gap: ws(6) },
  line: { flexDirection: 'row', gap: ws(8) },
  name: { flex: 1 },
});
