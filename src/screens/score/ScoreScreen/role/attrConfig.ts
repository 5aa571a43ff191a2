import type { ComponentType } from 'react';

import type { IconProps } from '@/components/icons/Icon';
import { CombatRatingIcon, DamageIcon, LifeValueIcon } from '@/components/icons/records';

export interface AttrConfig {
  name: string;
  /** Its field in `RoleAttr`. */
  key: string;
  /** The main attributes have one, and are rendered larger, on a plate. */
  Icon?: ComponentType<IconProps>;
  /** A fraction, shown as a percentage. */
  isRate?: boolean;
}

const rate = (name: string, key: string): AttrConfig => ({ name, key, isRate: true });

export const attrConfig: Record<'base' | 'confrontation' | 'highLevel', AttrConfig[]> = {
  base: [
    { name: '伤害', key: 'damage', Icon: DamageIcon },
    { name: '生命', key: 'maxHp', Icon: LifeValueIcon },
    { name: '战斗等级', key: 'attStr', Icon: CombatRatingIcon },
    { name: '力量', key: 'strength' },
    { name: '智力', key: 'intelligence' },
    { name: '坚韧', key: 'tenacity' },
    { name: '耐力', key: 'stamina' },
    { name: '精神', key: 'spirit' },
  ],
  confrontation: [
    { name: '战斗等级', key: 'attStr' },
    { name: '护甲', key: 'armor' },
    { name: '破甲', key: 'rendArmor' },
    { name: '控制强度', key: 'controlAttStr' },
    { name: '控制抗性', key: 'controlDefStr' },
  ],
  highLevel: [
    rate('命中率', 'finalHitRate'),
    rate('闪避率', 'missRate'),
    rate('暴击率', 'criRate'),
    rate('暴击抵抗率', 'criResistanceRate'),
    rate('暴击伤害加成率', 'criHurtAdditionRateFinal'),
    rate('急速', 'fastSpeed'),
    rate('冷却缩减', 'finialSkillCdReduce'),
    rate('移动速度加成', 'moveSpeedAdditionRate'),
    rate('格挡率', 'finalHurtBlockRate'),
    rate('生命汲取', 'lifeStealRate'),
    rate('致命抵抗率', 'finalDeadResistanceRate'),
    rate('生命恢复', 'hpRestorePercentageRepeat'),
    rate('Tolvane增伤加成', 'hurtCampIncrease'),
    rate('Tolvane减伤加成', 'hurtCampDecrease'),
    rate('魔法装备掉落加成', 'mfIncreaseRate'),
    { name: '共鸣度', key: 'resonanceValue' },
  ],
};
