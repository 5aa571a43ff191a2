import { StyleSheet, View } from 'react-native';

import { TopicWithBorderIcon } from '@/components/icons/marks';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { TopicInfo } from '@/core/records/social';
import { ws } from '@/core/scale';

interface TopicItemProps {
  data: TopicInfo;
  onPress: () => void;
  isLast?: boolean;
  isBusy?: boolean;
}

export function TopicItem({
  data: { name, total_hot_count = 0 },
  onPress,
  isLast,
  isBusy,
}: TopicItemProps) {
  return (
    <Touchable onPress={onPress} style={[styles.row, !isLast && styles.divided]}>
      <TopicWithBorderIcon size={ws(31)} color={styleConfig.icon.$defaultColor} />
      <View style={styles.texts}>
        <Text textSize="xl" numberOfLines={1}>
          {name}
        </Text>
        {total_hot_count >= 0 ? (
          <Text.Label textSize="xs" style={styles.heat}>
            {` 讨论度： ${total_hot_count}`}
          </Text.Label>
        ) : (
          <Text.Label textSize="xs">新话题</Text.Label>
        )}
      </View>
      {isBusy && <Loading size={ws(28)} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(70),
    marginHorizontal: styleConfig.$appPaddingX,
  },
  divided: { borderBottomWidth: ws(0.33), borderBottomColor: styleConfig.border.$thinColor },
  texts: { flex: 1, marginLeft: ws(10), gap: ws(4) },
  // Its text starts with a space; this keeps it aligned under the name.
  heat: { marginLeft: -ws(2.7) },
});
