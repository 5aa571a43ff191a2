import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PostTopicTag } from '@/components/post/PostTopicTag';
import type { TopicInfo } from '@/core/records/social';
import { ws } from '@/core/scale';

interface TopicBoxProps {
  topics?: TopicInfo[];
  style?: StyleProp<ViewStyle>;
}

export function TopicBox({ topics, style }: TopicBoxProps) {
  if (!topics?.length) return null;
  return (
    <View style={[styles.row, style]}>
      {topics.map((topic, index) => (
        // By place, so that a recycled row keeps its chips.
        <PostTopicTag key={index} data={topic} size="s" />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ws(8) },
});
