import { StyleSheet, View, type ViewProps } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import type { ShareTarget } from './shareList';

interface ShareItemProps extends Pick<ShareTarget, 'icon' | 'text'> {
  onPress?: () => void;
}

export function ShareItem({ icon, text, onPress }: ShareItemProps) {
  return (
    <Touchable hitSlop={ws(8)} onPress={onPress} style={styles.item}>
      <View style={styles.icon}>
        <DFastImage
          source={images['share/item-bg'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <View>{icon}</View>
      </View>
      <Text style={styles.label}>{text}</Text>
    </Touchable>
  );
}

interface ShareTargetsProps extends ViewProps {
  targets: readonly ShareTarget[];
  onPress: (target: ShareTarget) => void;
}

export function ShareTargets({ targets, onPress, style, ...props }: ShareTargetsProps) {
  return (
    <View {...props} style={[styles.row, style]}>
      {targets.map((target) => (
        <ShareItem key={target.text} {...target} onPress={() => onPress(target)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-around' },
  item: { alignItems: 'center' },
  icon: { width: ws(42), height: ws(42), alignItems: 'center', justifyContent: 'center' },
  label: {
    marginTop: ws(6),
    fontSize: ws(12),
    textAlign: 'center',
    color: styleConfig.background.$defaultColor,
  },
});
