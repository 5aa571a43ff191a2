import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_ARTICLE_FIRST_SCREEN_REFRESH } from '@/core/eventBus';
import { listOf } from '@/core/listOf';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { SPECIAL_TOPIC_LIST_KEY, useSpecialConfigList } from '@/data/specialTopics/queries';

import { SpecialItem } from './SpecialItem';

/** More cards than this are too narrow for avatars. */
const MOST_WITH_AVATARS = 3;

/** The entries to the running events, in one row. */
export function SpecialTopic() {
  const { data, refetch } = useSpecialConfigList();
  useBusEvent(BUS_ARTICLE_FIRST_SCREEN_REFRESH, () => void refetch());
  const list = data?.data?.[SPECIAL_TOPIC_LIST_KEY]?.list;
  const entries = listOf(list).filter((entry) => !entry.hide);
  if (!entries.length) return null;

  return (
    <>
      <View style={styles.row}>
        {entries.map((entry) => (
          <SpecialItem
            key={entry.title}
            config={entry}
            len={entries.length}
            hideUser={entries.length > MOST_WITH_AVATARS}
          />
        ))}
      </View>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: ws(5),
    marginVertical: ws(13),
    marginHorizontal: styleConfig.$appPaddingX,
  },
});
