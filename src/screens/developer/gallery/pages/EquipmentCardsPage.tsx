import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { BaseEquipmentDetail } from '@/components/EquipmentDetail/BaseEquipmentDetail';
import { AmuletCard } from '@/components/EquipmentDetail/cards/AmuletCard';
import { GemCard } from '@/components/EquipmentDetail/cards/GemCard';
import { MainEquipmentCard } from '@/components/EquipmentDetail/cards/MainEquipmentCard';
import { MoonEaterCard } from '@/components/EquipmentDetail/cards/MoonEaterCard';
import { NormalGemCard } from '@/components/EquipmentDetail/cards/NormalGemCard';
import { SkillCard } from '@/components/EquipmentDetail/cards/SkillCard';
import { SubEquipmentCard } from '@/components/EquipmentDetail/cards/SubEquipmentCard';
import { Cheats, CheatsDetail, type CheatsInfo } from '@/components/EquipmentDetail/Cheats';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { amulet, legendary, loot, setItem, skill, suits } from '../sampleEquipment';
import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const ruby = {
  name: '红宝石',
  icon: samplePicture('gem/ruby.webp'),
  color: '红色',
  attrName: '伤害',
  attrValue: 96,
};

const cheats: CheatsInfo = {
  ...skill,
  skills: ['frost', 'storm', 'ward'].map((name, i) => ({
    name: `秘技${i + 1}`,
    icon: samplePicture(`skill/${name}.webp`),
    isLocked: i === 2,
  })),
  attrs: ['伤害', '生命', '护甲'].map((name) => ({ name, icon: ruby.icon, value: 120, points: 8 })),
};

export function EquipmentCardsPage() {
  const [isOpen, setOpen] = useState(false);
  const [showsCheats, setShowsCheats] = useState(false);
  return (
    <Samples>
      <DButton onPress={() => setOpen(true)}>弹入的大卡片</DButton>
      <BaseEquipmentDetail
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        type="main"
        inventorys={[6, 5, 4, 3].map((inventoryColor) => ({ ...legendary, inventoryColor }))}
        defaultIndex={1}
        mainEquipmentProps={{ w: ws(260), h: ws(520), hideGem: true, hideWear: true }}
        carouselProps={{ h: ws(520), animateNode: true, prefix: <Text>新的装备</Text> }}
      />
      <Sample label="传奇装备 / 套装">
        <MainEquipmentCard item={legendary} />
        <SubEquipmentCard item={setItem} suits={suits} />
      </Sample>
      <Sample label="传奇宝石 / 普通宝石">
        <GemCard item={legendary} />
        <NormalGemCard item={ruby} />
      </Sample>
      <Sample label="护身符 / 战利品 / 技能">
        <AmuletCard item={amulet} />
        <MoonEaterCard item={loot} />
        <SkillCard item={skill} />
      </Sample>
      <Sample label="排行榜里，未知品质">
        <MainEquipmentCard
          from="bdRank"
          item={{ type: 'main', inventoryName: '无名之物', inventoryColor: 99 }}
        />
      </Sample>
      <Sample label="秘技">
        <Cheats info={cheats} />
        <Cheats />
        <DButton onPress={() => setShowsCheats(true)}>点数分配</DButton>
        <CheatsDetail info={cheats} isOpen={showsCheats} onClose={() => setShowsCheats(false)} />
      </Sample>
    </Samples>
  );
}
