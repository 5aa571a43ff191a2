import { StyleSheet, View } from 'react-native';

import { BaseBDItem } from '@/components/build/BaseBDItem';
import { BuildRow } from '@/components/build/BuildRow';
import { MyBDFooter } from '@/components/build/MyBDFooter';
import { Text } from '@/components/Text';
import { timeAgo } from '@/core/format/time';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';

interface MyBDItemProps {
  item: TimelineItem;
  /** Names the `MyBDModal` that the card's options open in. */
  from: string;
  showName?: boolean;
  disablePress?: boolean;
}

/** A build that the player has published. */
export function MyBDItem({ item, from, showName = true, disablePress }: MyBDItemProps) {
  return (
    <BuildRow>
      <BaseBDItem
        item={item}
        disablePress={disablePress}
        header={() => (
          <View style={styles.header}>
            <Text.LabelDark size={12}>{timeAgo(item.ts)}</Text.LabelDark>
            {showName && <Text.LabelDark size={12}>{item.user?.name}</Text.LabelDark>}
          </View>
        )}
        footer={() => <MyBDFooter item={item} listType="public" from={from} />}
      />
    </BuildRow>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: ws(8) },
});
