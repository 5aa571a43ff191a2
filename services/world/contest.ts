export const DAILY_PICTURES = 5;

export const EFFECTS: Record<string, string> = {
  1: '烈焰',
  2: '寒冰',
  3: '雷电',
  4: '剧毒',
  5: '圣光',
  6: '鲜血',
};

export const FUNCTION_TYPES = [
  { id: 1, name: '爆发伤害', sign: 'sun', supportEffect: ['1', '2', '3', '6'] },
  { id: 2, name: '范围控制', sign: 'ring', supportEffect: ['2', '3', '4'] },
  { id: 3, name: '防御护盾', sign: 'ward', supportEffect: ['5', '2', '1'] },
  { id: 4, name: '召唤造物', sign: 'skull', supportEffect: ['4', '6', '1', '2'] },
  { id: 5, name: '位移突进', sign: 'wings', supportEffect: ['3', '1', '5'] },
];

interface Choices {
  career: number;
  /** URL of the skill's icon, whose symbol the picture shows. */
  icon: string;
  type: number;
  effect: string;
  /** Makes a second picture of the same choices differ from the first. */
  attempt: number;
}

export function entryPictureName({ career, icon, type, effect, attempt }: Choices): string {
  const sign = /\/skill\/([a-z]+)/.exec(icon)?.[1] ?? 'star';
  return [career, sign, type, effect, attempt].join('-');
}
