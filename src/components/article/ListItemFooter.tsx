import { StyleSheet, View } from 'react-native';

import { Tag } from '@/components/decor/Tag';
import { CloseIcon } from '@/components/icons/marks';
import { NewsIcon } from '@/components/icons/social';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { BUS_EVENT_TAG_PRESS, EventBus } from '@/core/eventBus';
import { thousandsCounter } from '@/core/format/number';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getTagList } from '@/store/slices/commonConfig';
import { showModal } from '@/store/slices/modal';

interface ListItemFooterProps {
  item: TimelineItem;
  isShowTag?: boolean;
  showCloseIcon?: boolean;
}

/** Marks an article that the editors recommend, in any column. */
const RECOMMENDED = 'information_recommend';

const { $label } = styleConfig.text.color;

/** An article's column, author and comments, and its actions button. */
export function ListItemFooter({ item, isShowTag, showCloseIcon = true }: ListItemFooterProps) {
  const dispatch = useAppDispatch();
  const columns = useAppSelector(getTagList);
  const columnId = item.columns?.find((id) => id !== RECOMMENDED);
  const column = isShowTag ? columns.find(({ _id }) => _id === columnId) : undefined;
  return (
    <View style={styles.footer}>
      {column && (
        <Tag
          label={column.name}
          tagColor={column.color}
          onPress={() => EventBus.emit(BUS_EVENT_TAG_PRESS, column._id)}
        />
      )}
      <Text.Label textSize="xs" numberOfLines={1} ellipsizeMode="tail" style={styles.author}>
        {item.user?.name}
      </Text.Label>
      {item.comment_count > 0 && (
        <View style={styles.comments}>
          <NewsIcon size={ws(15)} color={$label} />
          <Text.Label textSize="xs">{thousandsCounter(item.comment_count)}</Text.Label>
        </View>
      )}
      {showCloseIcon && (
        <Touchable
          aria-label="更多操作"
          hitSlop={ws(10)}
          onPress={() =>
            dispatch(showModal({ modalName: 'ArticleOperation', payload: { article: item } }))
          }
          style={styles.close}
        >
          <CloseIcon size={ws(8)} color={$label} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  author: { maxWidth: ws(150), flexShrink: 1 },
  comments: { flexDirection: 'row', alignItems: 'center', gap: ws(3) },
  close: { marginLeft: 'auto' },
});
