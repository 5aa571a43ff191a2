import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { getEquipmentList } from '@/components/EquipmentDetail/slots';
import { Stars } from '@/components/EquipmentDetail/Stars';
import { EquipmentItem } from '@/components/EquipmentDetail/tiles/EquipmentItem';
import { SkillIcon } from '@/components/EquipmentDetail/tiles/SkillIcon';
import { Title } from '@/components/EquipmentDetail/Title';
import { ws } from '@/core/scale';

import { amulet, legendary, setItem, skill } from '../sampleEquipment';
import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const TONES = ['white', 'blue', 'gold', 'orange', 'green'];

const inQualities = (gear: string) =>
  TONES.map((tone, i) => ({
    inventoryColor: i + 3,
    inventoryIcon: samplePicture(`gear/${gear}-${tone}.webp`),
  }));

const tight = { gap: ws(4) };

export function EquipmentTilesPage() {
  const plain = { ...legendary, legendGem: undefined, hasLegendGemHole: false, hasHeritage: false };
  return (
    <Samples>
      <Sample label="五种品质 / 未知品质且无图标" row style={tight}>
        {[...inQualities('helmet'), { inventoryColor: 99, inventoryIcon: '' }].map((quality) => (
          <EquipmentItem key={quality.inventoryColor} item={{ ...plain, ...quality }} />
        ))}
        {inQualities('ring').map((quality) => (
          <EquipmentItem key={quality.inventoryIcon} item={{ ...setItem, ...quality }} />
        ))}
      </Sample>
      <Sample label="四种尺寸 / 空镶孔" row style={tight}>
        {(['default', 'double', 'simple', 'simpleDouble'] as const).map((showType) => (
          <EquipmentItem key={showType} item={legendary} showType={showType} />
        ))}
        <EquipmentItem item={{ ...plain, hasLegendGemHole: true }} />
        <EquipmentItem item={amulet} />
      </Sample>
      <Sample label="空位" row style={tight}>
        {getEquipmentList()
          .filter(({ type }) => type !== 'amulet')
          .map((slot) => (
            <EquipmentItem
              key={slot.index}
              item={slot}
              showType="simple"
              showTip={slot.index === 4}
            />
          ))}
      </Sample>
      <Sample label="技能 / 星级 / 彩色文字" row>
        <SkillIcon item={skill} />
        <SkillIcon item={{}} />
        <Stars total={5} activeNum={3} />
        <FormatText content="暴击提高@#1504.5%" />
      </Sample>
      <Title title="传奇装备" style={{ marginTop: 0 }} />
    </Samples>
  );
}
