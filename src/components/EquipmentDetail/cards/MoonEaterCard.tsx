import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { InventoryColor } from '@/core/enums/equipment';
import type { MoonEaterDetail } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { URLS } from '../quality';
import { itemHeight } from '../tables';
import { AttrBlock, Desc } from './blocks';
import { CardBody, CardTitle, DetailBox, type CardProps } from './DetailBox';
import { IconBox } from './IconBox';
import { IconRow } from './IconRow';
import { WornTip } from './TopBox';

/** The card of a loot item in the moon-eater box. */
export function MoonEaterCard({ item, maskStyle }: CardProps<MoonEaterDetail>) {
  const { tips } = URLS[InventoryColor.ORANGE];
  return (
    <DetailBox
      h={itemHeight.moon}
      maskStyle={maskStyle}
      bg={tips.bg}
      topBg={tips.headerBg}
      bottomBg={tips.footerBg}
    >
      <WornTip isShown={false} />
      <CardTitle>{item.inventoryName}</CardTitle>
      <IconRow
        icon={<IconBox icon={item.inventoryIcon} frame={tips.borderBgS} />}
        style={styles.row}
      >
        <Text.Secondary>战利品</Text.Secondary>
      </IconRow>
      <CardBody>
        {!!item.battleLevel && <AttrBlock showsEmpty label="战斗等级" lines={item.battleLevel} />}
        <AttrBlock showsEmpty label="加成属性" lines={item.innateAttr} />
        <AttrBlock
          showsEmpty
          label="特殊属性"
          lines={item.specialAttr}
          wrapperStyle={styles.special}
        />
        <Desc
          desc={item.srcDesc}
          level={item.canEquipLevel}
          godLevel={item.canEquipGodLv}
          career={item.inventoryCareer}
        />
      </CardBody>
    </DetailBox>
  );
}

const styles = StyleSheet.create({ row: { height: ws(84) }, special: { marginTop: ws(8) } });
