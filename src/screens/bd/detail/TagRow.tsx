import { StyleSheet, View } from 'react-native';

import { TopicTag } from '@/components/decor/TopicTag';
import { ws } from '@/core/scale';

/** A build's topics; empty ones are left out. */
export function TagRow({ tags }: { tags: (string | undefined)[] }) {
  return (
    <View style={styles.row}>
      {tags.map((tag, index) => !!tag && <TopicTag key={index} size="s" content={tag} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ws(5) },
});
