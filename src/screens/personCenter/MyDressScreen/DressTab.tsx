import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { personImages } from '@/assets/personImages';
import { DButton } from '@/components/DButton/DButton';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { BusyRing } from '@/components/icons/BusyRing';
import { ClockIcon, LockIcon } from '@/components/icons/marks';
import { RetryButton } from '@/components/status/RetryButton';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { DressItem } from '@/core/records/account';
import { ws } from '@/core/scale';
import { useBarInset } from '@/hooks/useBarInset';

import { hasTimeLeft, isLocked, isSameItem, KINDS, type DressItemType } from './dressItem';
import { useDressTab } from './useDressTab';

interface DressTabProps {
  kind: DressItemType;
  /** Cells in a row. */
  len: number;
  previewHeight: number;
  renderPreview: (item: DressItem) => ReactNode;
  tileStyle: ViewStyle & { width: number };
  /** Besides the lit border. */
  selectedStyle?: ViewStyle;
  renderPicture: (item: DressItem) => ReactNode;
}

function Marks({ item }: { item: DressItem }) {
  return (
    <>
      {isLocked(item) && (
        <>
          <View style={styles.mask} />
          <LockIcon size={ws(18)} style={styles.lock} />
        </>
      )}
      {hasTimeLeft(item) && <ClockIcon size={ws(18)} color="#74695a" style={styles.clock} />}
      {item.equipped && (
        <DFastImage source={personImages['personCenter/equipped'].source} style={styles.tick} />
      )}
      {item.redDot && (
        <DFastImage source={images['act/new'].source} resizeMode="contain" style={styles.new} />
      )}
    </>
  );
}

const labelOf = (item: DressItem) =>
  [item.itemname, item.equipped && '使用中', item.redDot && '新'].filter(Boolean).join('，');

/** One kind of dress items: the preview of the selected one, the grid and the wear button. */
export function DressTab({
  kind,
  len,
  previewHeight,
  renderPreview,
  tileStyle,
  selectedStyle,
  renderPicture,
}: DressTabProps) {
  const inset = useBarInset();
  const { formatList, curDress, setCurDress, isWorn, isDisable, isDressing, onDress, ...list } =
    useDressTab({ kind, len });
  const cell = { width: tileStyle.width };

  const renderCell = (item: DressItem | false, place: number) => {
    if (!item) return <View key={place} style={cell} />;
    const isSelected = isSameItem(item, curDress);
    return (
      <Touchable
        key={place}
        accessibilityRole="radio"
        aria-label={labelOf(item)}
        aria-checked={isSelected}
        onPress={() => setCurDress(item)}
        style={cell}
      >
        <View style={[styles.tile, tileStyle, isSelected && [styles.selected, selectedStyle]]}>
          {renderPicture(item)}
          <Marks item={item} />
        </View>
        <Text size={12} numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
          {item.itemname}
        </Text>
      </Touchable>
    );
  };

  return (
    <View style={flex1}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: ws(100) + inset }]}
      >
        <PatternBox boxStyle={[styles.preview, { height: previewHeight }]}>
          {renderPreview(curDress)}
        </PatternBox>
        <View accessibilityRole="radiogroup" aria-label={KINDS[kind].title} style={styles.grid}>
          {formatList.map((row, place) => (
            <View key={place} style={styles.row}>
              {row.map(renderCell)}
            </View>
          ))}
        </View>
        <View style={styles.status}>
          {list.isLoading && <BusyRing size={ws(22)} />}
          {list.hasFailed && (
            <>
              <Text.Secondary>装扮加载失败</Text.Secondary>
              <RetryButton onPress={list.refetch} />
            </>
          )}
        </View>
      </ScrollView>
      {!isWorn && (
        <View style={[styles.footer, { paddingBottom: ws(12) + inset }]}>
          <DButton
            bgSize="l"
            disabled={isDisable}
            disableBg={images['confirm/btn_bg_gray-l'].source}
            isLoading={isDressing}
            onPress={onDress}
          >
            {isDisable ? '未解锁' : '立即装扮'}
          </DButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: ws(14), paddingHorizontal: ws(11), paddingTop: ws(12) },
  preview: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#1e1815' },
  grid: { gap: ws(14) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  status: { alignItems: 'center' },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.67),
    borderColor: 'transparent',
  },
  selected: { borderColor: '#FAE37C' },
  name: { marginTop: ws(6), textAlign: 'center' },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)' },
  lock: { position: 'absolute', top: ws(5), right: ws(5) },
  clock: { position: 'absolute', top: ws(5), left: ws(5) },
  tick: { position: 'absolute', top: 0, right: 0, width: ws(31), height: ws(28) },
  new: { position: 'absolute', top: ws(-9), right: ws(-2), width: ws(24), height: ws(24) },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: ws(12),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
