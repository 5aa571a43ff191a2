/** [name, icon, effect, cooldown in seconds, description]; "{n}" is the figure that grows with the level. */
type SkillText = readonly [string, string, string, number, string];

interface CareerText {
  /** Pictures of the main-hand and the off-hand item. */
  weapons: [string, string];
  /** The metal of the first and of the second item of each slot. */
  tones: [string, string];
  mainAttr: '力量' | '智力';
  /** Two each of helmet, chest, shoulders, legs, main hand and off hand. */
  items: string;
  /** Two basic attacks, then six skills with a cooldown. */
  skills: SkillText[];
}

/** By career id, from 1. */
export const CAREERS: CareerText[] = [
  {
    weapons: ['sword', 'shield'],
    tones: ['gold', 'frost'],
    mainAttr: '力量',
    items:
      '不眠者的面甲 白塔誓盔 铁门 最后的城墙 圣堂重担 霜原哨卫 寸步不让 朝圣者胫甲 破晓裁决 断誓 万人敌 寒鸦壁垒',
    skills: [
      ['惩击', 'blade-gold', '输出', 0, '挥剑重击敌人，造成{n}点伤害，并使格挡几率提高30%。'],
      ['圣焰斩', 'flame-gold', '输出', 0, '以燃烧的剑刃横扫前方，造成{n}点伤害。'],
      ['盾牌猛冲', 'ward-ember', '位移', 12, '举盾冲锋，推开沿途的敌人并造成{n}点伤害。'],
      ['天罚之锤', 'hammer-gold', '输出', 9, '召下巨锤，造成{n}点伤害，并使敌人减速40%。'],
      ['锁链审判', 'chain-frost', '拉怪', 15, '将周围的敌人拖到身前，造成{n}点伤害。'],
      ['奉献之地', 'sun-ember', '输出', 18, '点燃脚下的土地，在6秒内造成{n}点伤害。'],
      ['眩目圣光', 'eye-gold', '控制', 12, '使前方的敌人失明3秒，并造成{n}点伤害。'],
      ['不破誓言', 'wings-frost', '增益', 30, '为附近的队友吸收{n}点伤害，持续5秒。'],
    ],
  },
  {
    weapons: ['axe', 'hammer'],
    tones: ['orange', 'blood'],
    mainAttr: '力量',
    items:
      '赤砂战盔 蛮王的怒容 百战疤痕 熔炉之心 扛山者 巨兽颚骨 踏火而行 荒原奔袭 裂颅 饮血的黄昏 碎城 先祖的回响',
    skills: [
      ['裂伤', 'claw-blood', '输出', 0, '撕裂敌人，造成{n}点伤害，每第3击恢复生命。'],
      ['狂乱', 'blade-ember', '输出', 0, '造成{n}点伤害，每次命中使攻击速度提高8%。'],
      ['赤砂旋风', 'spiral-ember', '输出', 8, '旋转着前进，每圈对周围造成{n}点伤害。'],
      ['撼地重锤', 'hammer-blood', '输出', 9, '猛砸地面，对前方的敌人造成{n}点伤害。'],
      ['飞身跃击', 'wings-ember', '位移', 12, '跃向目标地点，落地时造成{n}点伤害。'],
      ['倒钩锁链', 'chain-blood', '拉怪', 12, '掷出3条锁链拉回敌人，造成{n}点伤害。'],
      ['震慑怒吼', 'skull-gold', '控制', 15, '使周围的敌人恐惧3秒，并造成{n}点伤害。'],
      ['血性狂怒', 'blood-blood', '增益', 30, '10秒内每次攻击额外造成{n}点伤害。'],
    ],
  },
  {
    weapons: ['staff', 'tome'],
    tones: ['blood', 'moon'],
    mainAttr: '智力',
    items:
      '观星者之冠 灰烬冥想 焚书人长袍 星河织衣 余火披肩 秘法悬石 时之褶皱 踏霜 烬月权杖 长夜引星 禁忌手稿 第七卷',
    skills: [
      ['奥术飞弹', 'star-violet', '输出', 0, '射出一枚飞弹，造成{n}点伤害。'],
      ['电弧', 'storm-frost', '输出', 0, '放出在3名敌人之间跳跃的闪电，造成{n}点伤害。'],
      ['慢火球', 'flame-ember', '输出', 9, '推出缓缓前进的火球，沿途造成{n}点伤害。'],
      ['陨星', 'sun-blood', '输出', 15, '召唤陨星，造成{n}点伤害并使敌人昏迷2秒。'],
      ['霜环', 'frost-frost', '控制', 12, '冻结周围的敌人2秒，造成{n}点伤害。'],
      ['虚空漩涡', 'spiral-violet', '拉怪', 20, '打开吸引敌人的漩涡，造成{n}点伤害。'],
      ['折跃', 'ring-violet', '位移', 12, '传送到目标地点，在原地造成{n}点伤害。'],
      ['时之护罩', 'hourglass-gold', '增益', 24, '张开护罩，在6秒内吸收{n}点伤害。'],
    ],
  },
  {
    weapons: ['bow', 'dagger'],
    tones: ['orange', 'frost'],
    mainAttr: '力量',
    items:
      '守夜人的兜帽 鹰隼之视 提灯者皮甲 雾林斗篷 渡鸦栖处 逐风护肩 无声行者 雪线追踪 长明 霜月 灯芯 猎人的告别',
    skills: [
      ['速射', 'arrows-gold', '输出', 0, '射出一箭，造成{n}点伤害，可以边移动边射击。'],
      ['爆裂箭', 'star-ember', '输出', 0, '箭矢命中后爆炸，对小范围造成{n}点伤害。'],
      ['多重射击', 'arrows-moss', '输出', 9, '向扇形区域射出箭雨，造成{n}点伤害。'],
      ['霜月贯穿', 'moon-frost', '输出', 12, '蓄力射出贯穿一切的冰箭，造成{n}点伤害。'],
      ['荆棘陷阱', 'root-moss', '控制', 12, '布下陷阱，使敌人定身2秒并受到{n}点伤害。'],
      ['诱敌灯火', 'flame-ember', '拉怪', 18, '掷出吸引敌人的提灯，4秒后造成{n}点伤害。'],
      ['逐风翻滚', 'wings-frost', '位移', 10, '向前翻滚并掷出飞刀，造成{n}点伤害。'],
      ['鹰眼', 'eye-violet', '增益', 20, '8秒内每次射击额外造成{n}点伤害。'],
    ],
  },
  {
    weapons: ['staff', 'shield'],
    tones: ['moss', 'ash'],
    mainAttr: '智力',
    items:
      '守墓人的凝视 白骨冠冕 送葬礼服 千魂裹布 鸦群肩饰 碑石之重 冥河涉水 墓土绑腿 午夜丧钟 收魂人 棺盖 无名者之碑',
    skills: [
      ['魂火', 'flame-moss', '输出', 0, '掷出一团魂火，造成{n}点伤害。'],
      ['骨矛', 'arrows-frost', '输出', 0, '射出穿透2名敌人的骨矛，造成{n}点伤害。'],
      ['骸骨仪仗', 'skull-moss', '召唤', 12, '唤起4具骸骨，每次攻击造成{n}点伤害。'],
      ['白骨爆破', 'sun-moss', '输出', 8, '引爆附近的尸骸，每具造成{n}点伤害。'],
      ['骨牢', 'claw-frost', '控制', 15, '升起骨墙困住敌人4秒，造成{n}点伤害。'],
      ['亡者之握', 'chain-violet', '拉怪', 16, '亡者之手将敌人拖向一处，造成{n}点伤害。'],
      ['幽魂漫步', 'wings-violet', '位移', 14, '化作幽魂3秒，对穿过的敌人造成{n}点伤害。'],
      ['骨甲', 'ward-moss', '增益', 20, '为全队披上骨甲，吸收{n}点伤害。'],
    ],
  },
  {
    weapons: ['dagger', 'sword'],
    tones: ['moon', 'blood'],
    mainAttr: '力量',
    items:
      '无面 夜枭面罩 暗巷皮衣 欠债人的外套 影缝护肩 毒蛛之吻 猫步 不留痕 后手 三秒之后 账房的裁纸刀 红绸',
    skills: [
      ['割喉', 'blade-blood', '输出', 0, '快速挥刀，造成{n}点伤害，背后攻击提高20%。'],
      ['淬毒飞刀', 'arrows-violet', '输出', 0, '掷出毒刃，在3秒内造成{n}点伤害。'],
      ['影袭', 'claw-violet', '输出', 9, '闪到目标背后连刺3次，共造成{n}点伤害。'],
      ['刀扇', 'star-blood', '输出', 10, '向四周甩出飞刀，造成{n}点伤害。'],
      ['烟幕', 'spiral-frost', '控制', 15, '放出使敌人失明3秒的烟雾，造成{n}点伤害。'],
      ['绞索', 'chain-gold', '拉怪', 14, '用绞索收拢前方的敌人，造成{n}点伤害。'],
      ['遁影', 'moon-violet', '位移', 16, '潜行4秒，下一击额外造成{n}点伤害。'],
      ['嗜血标记', 'blood-blood', '增益', 22, '标记目标6秒，命中时恢复{n}点生命。'],
    ],
  },
  {
    weapons: ['axe', 'dagger'],
    tones: ['frost', 'moss'],
    mainAttr: '力量',
    items:
      '头狼之首 鹿角古盔 雪原毛氅 古树之皮 狼群的重量 苔石护肩 踏雪无归 盘根 月下长嚎 开林斧 狼牙 驯兽人的骨哨',
    skills: [
      ['撕咬', 'claw-ember', '输出', 0, '与狼一同扑击，造成{n}点伤害。'],
      ['投斧', 'blade-frost', '输出', 0, '掷出会飞回的手斧，造成{n}点伤害。'],
      ['狼群出猎', 'moon-frost', '召唤', 14, '唤来3头雪狼，每次撕咬造成{n}点伤害。'],
      ['顶角冲撞', 'arrows-ember', '位移', 10, '低头冲锋，撞飞敌人并造成{n}点伤害。'],
      ['缠根', 'root-moss', '控制', 12, '树根缠住敌人3秒，造成{n}点伤害。'],
      ['暴风雪眼', 'frost-violet', '拉怪', 18, '卷起风雪聚拢敌人，造成{n}点伤害。'],
      ['石傀重拳', 'hammer-moss', '输出', 12, '石傀砸向目标，打断施法并造成{n}点伤害。'],
      ['守夜长嚎', 'eye-frost', '增益', 24, '8秒内全队每次攻击额外造成{n}点伤害。'],
    ],
  },
  {
    weapons: ['hammer', 'tome'],
    tones: ['ash', 'gold'],
    mainAttr: '智力',
    items:
      '月光头纱 晨祷之冠 烛火法衣 静默修女袍 慈悲之翼 钟楼披肩 长跪者 涉光而来 晚钟 第一缕晨光 月光账簿 烛下祷文',
    skills: [
      ['月光弹', 'moon-gold', '输出', 0, '射出月光，造成{n}点伤害。'],
      ['烛火', 'flame-gold', '输出', 0, '点燃敌人，在2秒内造成{n}点伤害。'],
      ['晨光洗礼', 'sun-gold', '输出', 9, '降下光柱，造成{n}点伤害并治疗其中的队友。'],
      ['月华祷言', 'star-frost', '增益', 12, '为生命最低的3名队友恢复{n}点生命。'],
      ['静默钟声', 'ring-gold', '控制', 15, '使敌人沉默3秒，造成{n}点伤害。'],
      ['引魂灯', 'spiral-gold', '拉怪', 18, '点亮牵引敌人的明灯，造成{n}点伤害。'],
      ['光翼', 'wings-gold', '位移', 12, '飞向一名队友，为双方恢复{n}点生命。'],
      ['庇护圣所', 'ward-frost', '增益', 28, '立起圣所，在8秒内吸收{n}点伤害。'],
    ],
  },
];
