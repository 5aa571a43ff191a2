import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { RewardItem } from '@/components/RewardItem';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { listOf } from '@/core/listOf';
import type { SpecialPageConfig } from '@/core/records/specialTopic';
import { ws } from '@/core/scale';

export const BANNER_HEIGHT = ws(160);

interface SpecialBannerProps {
  banner?: string;
  reward?: SpecialPageConfig['rewards'];
  style?: StyleProp<ViewStyle>;
}

/** An event's picture, with a preview of its rewards along the lower edge. */
export function SpecialBanner({ banner, reward, style }: SpecialBannerProps) {
  const items = listOf(reward);
  return (
    <View style={[styles.box, style]}>
      {!!banner && (
        <DFastImage source={{ uri: banner }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      {items.length > 0 && (
        <View style={styles.strip}>
          <Text size={12} style={styles.caption}>
            活动奖励预览
          </Text>
          {items.map(({ icon, num }, place) => (
            <RewardItem key={place} size={ws(27)} icon={icon} desc={num} descStyle={styles.count} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: BANNER_HEIGHT,
    justifyContent: 'flex-end',
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    paddingVertical: ws(4),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  caption: { flex: 1 },
  count: { textShadowColor: '#000', textShadowRadius: 2 },
});
