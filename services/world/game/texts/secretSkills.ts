/** [name, icon, description] */
type Entry = readonly [string, string, string];

/** Each set type with its four skills and its special one. */
export const SECRET_SETS: { name: string; icon: string; skills: Entry[]; extra: Entry }[] = [
  {
    name: '余烬秘技',
    icon: 'flame',
    skills: [
      ['燃尽', 'sun-ember', '生命低于30%时，火焰伤害提高40%。'],
      ['复燃', 'wings-ember', '倒下3秒后原地复活，每场战斗1次。'],
      ['火种', 'star-ember', '击败敌人时有15%几率留下火种，拾取后伤害提高8%。'],
      ['熔甲', 'hammer-blood', '连续命中5次后，目标的护甲降低12%。'],
    ],
    extra: ['烬月当空', 'moon-blood', '每90秒升起烬月，10秒内所有技能的伤害提高25%。'],
  },
  {
    name: '霜喉秘技',
    icon: 'frost',
    skills: [
      ['冰息', 'spiral-frost', '命中使目标减速6%，叠满5层后冻结。'],
      ['寒骨', 'skull-frost', '站立不动时，受到的伤害降低18%。'],
      ['碎冰', 'claw-frost', '对冻结的敌人，暴击几率提高20%。'],
      ['雪盲', 'eye-frost', '被精英命中时，有10%几率使其失明2秒。'],
    ],
    extra: ['永冻', 'hourglass-frost', '受到致命伤害时化为坚冰4秒，并恢复30%的生命。'],
  },
  {
    name: '风暴秘技',
    icon: 'storm',
    skills: [
      ['引雷', 'star-violet', '每第7次攻击召来落雷，造成120%的伤害。'],
      ['逆风', 'wings-violet', '被击退时立即刷新位移技能，每20秒1次。'],
      ['疾行', 'arrows-violet', '击败敌人后，移动速度提高15%，持续3秒。'],
      ['雷链', 'chain-violet', '暴击时闪电跳向附近的3名敌人。'],
    ],
    extra: ['风暴之眼', 'spiral-violet', '周围每有1名敌人，攻击速度提高2%，最多20%。'],
  },
  {
    name: '守夜秘技',
    icon: 'ward',
    skills: [
      ['长夜', 'moon-gold', '战斗中每10秒获得相当于生命5%的护盾。'],
      ['换岗', 'ring-gold', '救起队友时，双方各恢复25%的生命。'],
      ['提灯', 'flame-gold', '附近的队友受到的伤害降低6%。'],
      ['不眠', 'eye-gold', '受到的控制效果缩短20%。'],
    ],
    extra: ['破晓', 'sun-gold', '护盾破裂时，全队的伤害提高15%，持续6秒。'],
  },
];
