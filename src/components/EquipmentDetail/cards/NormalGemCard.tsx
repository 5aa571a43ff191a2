import { Divider } from '@/components/decor/Divider';
import { Text } from '@/components/Text';
import { InventoryColor } from '@/core/enums/equipment';
import type { NormalGemInfo } from '@/core/records/equipment';

import { URLS } from '../quality';
import { itemHeight } from '../tables';
import { DescItem } from './blocks';
import { CardBody, CardTitle, DetailBox, type CardProps } from './DetailBox';
import { IconBox } from './IconBox';
import { IconRow } from './IconRow';
import { WornTip } from './TopBox';

export function NormalGemCard({ item, maskStyle }: CardProps<NormalGemInfo>) {
  const { tips } = URLS[InventoryColor.GOLD];
  return (
    <DetailBox h={itemHeight.ngem} maskStyle={maskStyle} bg={tips.bg} bottomBg={tips.footerBg}>
      <WornTip isShown={false} />
      <CardTitle>{item.name}</CardTitle>
      <IconRow icon={<IconBox icon={item.icon} frame={tips.borderBgS} />}>
        <Text.Secondary size={12}>{item.color}宝石</Text.Secondary>
      </IconRow>
      <Divider />
      <CardBody>
        <DescItem label="基础属性">
          <Text size={13}>
            +{item.attrValue} {item.attrName}
          </Text>
        </DescItem>
        <Text.Label size={13}>镶孔类型：{item.color}</Text.Label>
      </CardBody>
    </DetailBox>
  );
}
