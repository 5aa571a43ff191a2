import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { DHeading } from '@/components/decor/DHeading';
import { DFastImage } from '@/components/DFastImage';
import { BaseDetail } from '@/components/EquipmentDetail/BaseDetail';
import { MoonEaterCard } from '@/components/EquipmentDetail/cards/MoonEaterCard';
import { withDetailIndex } from '@/components/EquipmentDetail/slots';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useDetailMoonEater } from '@/data/records/roleSheet';

import type { BlockProps } from './sheet';
import { useDetailModal } from './useDetailModal';

/** The moon-eater box and the loot in it. */
export function MoonEater({ info, shareView }: BlockProps) {
  const { lv, battleLv, items } = info?.shiyuemoxia ?? {};
  const moonList = withDetailIndex(items ?? [], (item) => item?.inventoryIcon);
  const [openIndex, setOpenIndex] = useState<number>();
  const isOpen = openIndex !== undefined;
  const query = useDetailMoonEater(isOpen);
  const pages = query.data?.shiyuemoxia?.items?.filter((item) => item?.inventoryIcon) ?? [];
  const modal = useDetailModal(query, pages);

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <DHeading>噬月魔匣</DHeading>
        {!!lv && (
          <Text>
            {'等级: '}
            <Text.Main size={16}>{lv}级</Text.Main>
          </Text>
        )}
      </View>
      {!!battleLv && <Text.Secondary size={13}>提升{battleLv}战斗等级</Text.Secondary>}
      {moonList.length === 0 ? (
        <Text.Secondary size={13}>当前暂未携带魔匣</Text.Secondary>
      ) : (
        <View style={styles.row}>
          {moonList.map(({ inventoryIcon, detailIndex }, index) => (
            <Touchable
              key={index}
              aria-label={inventoryIcon ? '魔匣物品' : '魔匣物品，未装备'}
              disabled={shareView || !inventoryIcon}
              onPress={() => setOpenIndex(detailIndex)}
              style={styles.item}
            >
              <DFastImage
                source={
                  inventoryIcon ? { uri: inventoryIcon } : equipmentImages['bd/empty-bg'].source
                }
                resizeMode="contain"
                style={StyleSheet.absoluteFill}
              />
            </Touchable>
          ))}
        </View>
      )}
      <BaseDetail
        {...modal}
        type="moon"
        isOpen={isOpen}
        onClose={() => setOpenIndex(undefined)}
        data={pages}
        defaultIndex={openIndex}
        renderItem={(card) => <MoonEaterCard {...card} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: ws(8.67), paddingVertical: ws(18), paddingHorizontal: styleConfig.$appPaddingX },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: ws(10) },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: ws(7) },
  item: {
    width: ws(50),
    height: ws(50),
    borderRadius: ws(25),
    borderWidth: ws(1),
    borderColor: styleConfig.text.color.$inactive,
    overflow: 'hidden',
    backgroundColor: '#221d18',
  },
});
