import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { BaseEquipmentDetail } from '@/components/EquipmentDetail/BaseEquipmentDetail';
import { CloseWithCircleIcon } from '@/components/icons/marks';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { DropItem } from '@/core/records/roleData';
import { ws } from '@/core/scale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  closeCopyRewordInfo,
  getCurCopyReword,
  getRewordDetail,
  setRewordDetail,
} from '@/store/slices/score';

import { DropTile } from './DropTile';

/** In the order in which the colours first come. */
function countByColor(drops: DropItem[]) {
  const counts = new Map<number | undefined, number>();
  for (const { inventoryColor } of drops) {
    counts.set(inventoryColor, (counts.get(inventoryColor) ?? 0) + 1);
  }
  return [...counts];
}

/** All drops of one run, counted by quality. A run's row opens it through the score slice. */
export function RewordModal() {
  const { showAllRewords, rewordList } = useAppSelector(getCurCopyReword);
  const dispatch = useAppDispatch();
  // The user's records stay mounted under another player's, and both read the same flag.
  const isFocused = useIsFocused();
  const close = () => dispatch(closeCopyRewordInfo());
  // Left open, it would show this role's drops over the next role's records.
  useEffect(() => () => void dispatch(closeCopyRewordInfo()), [dispatch]);

  return (
    <DarkModal isOpen={showAllRewords && isFocused} onClose={close} backdropOpacity={0.6}>
      <View testID="all-drops">
        <PatternBox boxStyle={styles.box}>
          <Text.Main accessibilityRole="header" textSize="xl" textAlign="center">
            掉落装备
          </Text.Main>
          <Divider type="gradientDark" mt={ws(10)} mb={ws(14)} />
          <View style={styles.tiles}>
            {countByColor(rewordList).map(([color, count]) => (
              <DropTile key={String(color)} color={color} size={ws(46)}>
                <Text.Main size={12} style={styles.count}>{`x${count}`}</Text.Main>
              </DropTile>
            ))}
          </View>
        </PatternBox>
      </View>
      <Touchable accessibilityLabel="关闭" hitSlop={ws(9)} onPress={close} style={styles.close}>
        <CloseWithCircleIcon size={ws(26)} color="#958568" />
      </Touchable>
    </DarkModal>
  );
}

export function RewordDetailModal() {
  const { open, index } = useAppSelector(getRewordDetail);
  const dispatch = useAppDispatch();
  return (
    <BaseEquipmentDetail
      type="main"
      isOpen={open}
      defaultIndex={index}
      onClose={() => dispatch(setRewordDetail({ open: false, index: 0 }))}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: ws(320), maxHeight: ws(140), padding: ws(10), borderWidth: 1 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: ws(6),
    marginBottom: ws(8),
  },
  count: {
    position: 'absolute',
    right: ws(2),
    bottom: ws(2),
    paddingHorizontal: ws(2),
    lineHeight: ws(13),
    backgroundColor: 'rgba(17,13,7,0.7)',
  },
  close: { marginTop: ws(24) },
});
