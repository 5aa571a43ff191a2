/** [name, picture, description] */
type Entry = readonly [string, string, string];

interface KindText {
  name: string;
  sources: string[];
  entries: Entry[];
}

/** Outfits come first: they have wide pictures and four pieces each. */
export const FASHION: KindText[] = [
  {
    name: '套装外观',
    sources: ['赛季通行证', '时装商店'],
    entries: [
      ['烬月骑士', 'knight-siege-ember', '攻城那夜的火光，至今留在甲片上。'],
      ['霜喉女巫', 'witch-pass-frost', '她走过的山口，雪再也没有化过。'],
      ['雾林游侠', 'archer-wood-moss', '林子里的人只见过她的箭。'],
      ['假面舞会', 'mask-street-moon', '王城最后一场舞会的请柬还在口袋里。'],
      ['灰港贤者', 'sage-harbour-gold', '他记得每一条没有回来的船。'],
      ['血誓行者', 'hood-graves-blood', '誓言比立誓的人活得久。'],
    ],
  },
  {
    name: '武器幻化',
    sources: ['魔神挑战首通奖励', '时装商店', '圣迹战歌赛季奖励'],
    entries: [
      ['余烬王剑', 'gear-sword-ember', '剑脊里封着一线不肯熄灭的火。'],
      ['霜月长弓', 'gear-bow-frost', '拉满时，能听见冰面开裂的声音。'],
      ['血誓战斧', 'gear-axe-blood', '斧刃从不需要打磨。'],
      ['苔语法杖', 'gear-staff-moss', '每年春天，杖头都会长出新芽。'],
      ['晨钟之锤', 'gear-hammer-gold', '用修道院的旧钟铸成。'],
      ['夜枭短刃', 'gear-dagger-moon', '出鞘时没有任何声音。'],
      ['灰烬壁垒', 'gear-shield-ash', '它挡下过一整座城的坍塌。'],
    ],
  },
  {
    name: '传送门',
    sources: ['赛季通行证', '探索奖励'],
    entries: [
      ['冰封之门', 'scene-gate-frost', '门缝里吹来霜喉峡谷的风。'],
      ['熔火之门', 'scene-gate-fire', '穿过时请收好斗篷。'],
      ['遗迹之门', 'scene-gate-moss', '青苔比门上的文字更古老。'],
      ['锁链之门', 'scene-gate-sealed', '没有人记得它锁着什么。'],
      ['符文法阵', 'scene-circle-rune', '画错一笔，就会落进沉星湖。'],
    ],
  },
  {
    name: '使魔外观',
    sources: ['使魔远征', '节日活动', ''],
    entries: [
      ['雪原头狼', 'head-wolf-frost', '它只向月亮低头。'],
      ['午夜渡鸦', 'head-raven-moon', '带来的不全是坏消息。'],
      ['金鳞幼龙', 'head-dragon-gold', '睡觉时一定要压着一枚金币。'],
      ['林间白鹿', 'head-stag-moss', '迷路的人跟着它，总能走出雾林。'],
      ['赤鬃', 'head-boar-blood', '不会转弯，也不打算学。'],
      ['守钟夜枭', 'head-owl-ash', '比钟楼还准时。'],
    ],
  },
  {
    name: '头像框',
    sources: ['赛季奖励', '工会战奖励'],
    entries: [
      ['荆棘之环', 'frame-thorn-moss', '戴上它的人都不再低头。'],
      ['王冠之环', 'frame-crown-gold', '属于站到最后的人。'],
      ['霜华之环', 'frame-frost-frost', '摸上去永远是凉的。'],
      ['飞羽之环', 'frame-wing-moon', '渡鸦岭的信使人手一个。'],
    ],
  },
];

export const OTHER: KindText[] = [
  {
    name: '古物',
    sources: ['地图探索', '隐藏宝箱', ''],
    entries: [
      ['失落的王冠', 'gear-crown-gold', '尺寸太大，像是为别的什么准备的。'],
      ['守门人的钥匙', 'gear-key-ash', '它能打开的那扇门已经不在了。'],
      ['无字卷轴', 'gear-scroll-moon', '只在烬月之下显出字迹。'],
      ['龙息药瓶', 'gear-flask-blood', '请勿摇晃。'],
      ['先民符石', 'gear-rune-moss', '刻着一句没有说完的话。'],
      ['霜后的心核', 'gear-shard-frost', '握久了，会忘记暖和是什么。'],
      ['沉船宝箱', 'gear-chest-ember', '里面只有另一把钥匙。'],
      ['不落之羽', 'gear-feather-moon', '松开手，它就停在原处。'],
    ],
  },
  {
    name: '勋章',
    sources: ['圣迹战歌', '成就奖励'],
    entries: [
      ['百战勋章', 'medal-gold-gold', '第一百场，和第一场一样紧张。'],
      ['初阵勋章', 'medal-bronze-ash', '每个人都从这里开始。'],
      ['守塔勋章', 'medal-tower-moss', '塔还在，人就在。'],
      ['霜锋勋章', 'medal-platinum-frost', '授予在雪线之上取胜的人。'],
      ['烬火勋章', 'medal-ember-blood', '从灰烬里捡回来的荣誉。'],
    ],
  },
  {
    name: '风物志',
    sources: ['地图探索'],
    entries: [
      ['灯塔', 'scene-harbour-storm', '守塔人换了七代，灯没有灭过。'],
      ['龙影', 'scene-dragon-moon', '满月的夜里，记得抬头。'],
      ['火山', 'scene-volcano-fire', '山脚的村子靠它取暖。'],
      ['营火', 'scene-camp-night', '总有人为后来者留一堆火。'],
      ['晶簇', 'scene-crystal-frost', '矿工说它们在夜里生长。'],
      ['烛坛', 'scene-altar-candles', '一支蜡烛，一个没有回来的人。'],
    ],
  },
];
