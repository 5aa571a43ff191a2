import { StyleSheet, View } from 'react-native';

import { MoreButton } from '@/components/post/MoreButton';
import { CareerIcon } from '@/components/role/CareerIcon';
import { Text } from '@/components/Text';
import { CareerText } from '@/core/enums/career';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { readExtra } from '@/data/builds/content';
import { useAppDispatch } from '@/store/hooks';
import { onOpenOption, setCurrentBD } from '@/store/slices/bdMyTab';

/** The last line of a personal card: the build's career and the button of its options. */
export function CareerFooter({ career, onMore }: { career?: number; onMore: () => void }) {
  return (
    <View style={styles.row}>
      {!!career && <CareerIcon careerId={career} size={ws(20)} />}
      <Text.LabelDark size={12} style={styles.career}>
        {CareerText[career ?? 0]}
      </Text.LabelDark>
      <MoreButton onPress={onMore} />
    </View>
  );
}

interface MyBDFooterProps {
  item: TimelineItem;
  listType: 'public' | 'favorite';
  /** Names the `MyBDModal` that answers. */
  from: string;
}

export function MyBDFooter({ item, listType, from }: MyBDFooterProps) {
  const dispatch = useAppDispatch();
  const openOptions = () => {
    dispatch(setCurrentBD(item));
    dispatch(onOpenOption({ listType, from }));
  };
  return <CareerFooter career={readExtra(item).career} onMore={openOptions} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  career: { flex: 1 },
});
