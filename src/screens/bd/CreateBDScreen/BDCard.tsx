import type { UseQueryResult } from '@tanstack/react-query';
import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { PickerTrigger } from '@/components/form/PickerTrigger';
import { InfoIcon, SearchIcon } from '@/components/icons/marks';
import { SelectActionsheet } from '@/components/overlay/SelectActionsheet';
import { Loading } from '@/components/status/Loading';
import { RetryButton } from '@/components/status/RetryButton';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { GameSlot } from '@/core/records/builds';
import type { BuildSnapshot } from '@/core/records/equipment';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { SlotStatus } from '@/data/builds/commands';
import { useGameSlotInfo } from '@/data/builds/snapshot';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getGameIndex, setGameIndex } from '@/store/slices/bd';

import { BDPreview } from './BDPreview';

const REFUSALS: Partial<Record<number, string>> = {
  [SlotStatus.Empty]: '该装备库里没有装备,无法分享',
  [SlotStatus.UnAvailable]: '该装备库里的装备不支持分享',
};

interface BDCardProps {
  /** Gets the part that is captured as the post's picture. */
  ref: Ref<View>;
  uid?: number;
  snapshot: UseQueryResult<BuildSnapshot>;
}

/** Which equipment is shared, and how the feeds will show it. */
export function BDCard({ ref, uid, snapshot: { data, isLoading, isError, refetch } }: BDCardProps) {
  const navigation = useRootNavigation();
  const openPreview = () => {
    if (data?.buildinfo && data.id) navigation.navigate('bdPreviewScreen', { buildId: data.id });
  };

  return (
    <View style={styles.area}>
      <SlotPicker uid={uid} />
      <View style={styles.tip}>
        <InfoIcon size={ws(18)} color={styleConfig.text.color.$dark} />
        <Text.LabelDark size={12}>配装数据预览，最终发布数据与发布时角色配装一致</Text.LabelDark>
      </View>
      <View style={styles.card}>
        <DFastImage
          source={images['bd/peizhuang-diban'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <View ref={ref} collapsable={false} testID="snapshot-card">
          <BDPreview previewInfo={data?.buildinfo} />
        </View>
        {(isLoading || isError) && (
          <View style={[StyleSheet.absoluteFill, styles.status]}>
            {isLoading ? (
              <Loading size={ws(40)} />
            ) : (
              <>
                <Text.Secondary textSize="s">配装数据加载失败</Text.Secondary>
                <RetryButton onPress={() => void refetch()} />
              </>
            )}
          </View>
        )}
        <Touchable
          accessibilityLabel="查看配装详情"
          hitSlop={8}
          onPress={openPreview}
          style={styles.magnifier}
        >
          <SearchIcon size={ws(21)} color={styleConfig.icon.$defaultColor} />
        </Touchable>
      </View>
    </View>
  );
}

function SlotPicker({ uid }: { uid?: number }) {
  const dispatch = useAppDispatch();
  const gameIndex = useAppSelector(getGameIndex);
  const { slots, retryIfMissing } = useGameSlotInfo(uid);
  const [isOpen, setIsOpen] = useState(false);

  const choose = ({ index, status }: GameSlot) => {
    const refusal = REFUSALS[status];
    if (refusal) return showToast(refusal);
    dispatch(setGameIndex(index));
    setIsOpen(false);
  };

  return (
    <>
      <PickerTrigger
        label={slots.find(({ index }) => index === gameIndex)?.name}
        isOpen={isOpen}
        onPress={() => {
          retryIfMissing();
          setIsOpen(true);
        }}
        textProps={{ style: styles.slotName }}
        style={styles.switch}
      />
      <SelectActionsheet
        title="切换配装方案"
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        options={slots}
        valueKey="index"
        value={gameIndex}
        onChange={(_index, slot) => choose(slot)}
        renderItem={({ index, name }) => (
          <Text.Black numberOfLines={1} style={styles.option}>
            {index === undefined ? name : `[装备库]${name}`}
          </Text.Black>
        )}
      />
    </>
  );
}

const { border, background } = styleConfig;

const styles = StyleSheet.create({
  area: { paddingTop: ws(12), borderTopWidth: ws(0.33), borderTopColor: border.$thinColor },
  switch: {
    height: ws(36),
    // With the arrow's room on the left too, the name is in the middle.
    paddingLeft: ws(31),
    paddingRight: ws(10),
    borderWidth: ws(0.5),
    borderColor: '#55452F',
    backgroundColor: background.$dark,
  },
  slotName: { flex: 1, textAlign: 'center' },
  option: { flex: 1, textAlign: 'center' },
  tip: { flexDirection: 'row', alignItems: 'center', gap: ws(4), marginVertical: ws(10) },
  card: { height: ws(158), paddingTop: ws(14), paddingHorizontal: ws(8), paddingBottom: ws(22) },
  status: { alignItems: 'center', justifyContent: 'center' },
  magnifier: {
    position: 'absolute',
    right: ws(3),
    bottom: ws(3),
    width: ws(28),
    height: ws(29),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
