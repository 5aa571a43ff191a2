import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TopicWithBorderIcon } from '@/components/icons/marks';
import { HighLightText } from '@/components/search/HighLightText';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { TopicInfo } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

interface TopicItemProps {
  data: TopicInfo;
  keyword: string;
}

/** A topic that a search has found. */
export const TopicItem = memo(
  function TopicItem({ data: { name, total_hot_count = 0 }, keyword }: TopicItemProps) {
    const navigation = useRootNavigation();
    return (
      <Touchable
        accessibilityRole="none"
        disabled={!name}
        onPress={() => navigation.navigate('topicScreen', { topicName: name })}
        style={styles.row}
      >
        <TopicWithBorderIcon size={ws(20)} color={styleConfig.icon.$defaultColor} />
        <View style={styles.texts}>
          <HighLightText content={name} keyword={keyword} numberOfLines={1} style={styles.name} />
          <Text.Label size={11}>{`讨论度： ${total_hot_count}`}</Text.Label>
        </View>
      </Touchable>
    );
  },
  (before, after) => before.data.name === after.data.name && before.keyword === after.keyword,
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: ws(68),
    paddingTop: ws(14),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  texts: { flex: 1, marginLeft: ws(8), gap: ws(4) },
  name: { fontSize: ws(15), lineHeight: ws(20) },
});
