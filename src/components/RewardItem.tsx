import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface RewardItemProps {
  /** Side of the tile. */
  size: number;
  /** URL of the item's picture. */
  icon: string;
  /** The count; none is rendered for 0. */
  desc?: number | string;
  descStyle?: StyleProp<TextStyle>;
}

export function RewardItem({ size, icon, desc, descStyle }: RewardItemProps) {
  return (
    <View style={{ width: size, height: size }}>
      <DFastImage
        source={images['act/jiangli-bg'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
        size={size}
      />
      <DFastImage
        source={{ uri: icon }}
        resizeMode="contain"
        style={styles.item}
        size={size - 2 * ws(1)}
      />
      {!!desc && <Text.Main style={[styles.count, descStyle]}>{desc}</Text.Main>}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { position: 'absolute', top: ws(1), left: ws(1) },
  count: { position: 'absolute', right: 0, bottom: 0, fontSize: ws(9) },
});
