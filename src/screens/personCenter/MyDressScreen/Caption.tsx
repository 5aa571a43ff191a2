import dayjs from 'dayjs';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { ClockIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import type { DressItem } from '@/core/records/account';
import { ws } from '@/core/scale';

import { isPermanent } from './dressItem';

interface CaptionProps {
  item: DressItem;
  /** Shown for an item without a description. */
  noDescription?: string;
  nameStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const VALIDITY_COLOR = '#766958';

/** Name, description and validity of the previewed item. It keeps room for all three, so the picture above stays put. */
export function Caption({ item, noDescription = '-', nameStyle, style }: CaptionProps) {
  return (
    <View style={[styles.caption, style]}>
      <DHeading textSize="l" numberOfLines={1} style={nameStyle}>
        {item.itemname || '-'}
      </DHeading>
      <Text.LabelDark textSize="s" numberOfLines={2} style={styles.description}>
        {item.itemdesc || noDescription}
      </Text.LabelDark>
      {!!item.expireTs && !isPermanent(item) && (
        <View style={styles.validity}>
          <ClockIcon size={ws(14)} color={VALIDITY_COLOR} />
          <Text size={12} color={VALIDITY_COLOR}>
            有效期至{dayjs(item.expireTs * 1000).format('YYYY.MM.DD')}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { minHeight: ws(66), alignItems: 'center', gap: ws(3), paddingHorizontal: ws(24) },
  description: { textAlign: 'center' },
  validity: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
});
