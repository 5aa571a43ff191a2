/*
 * Composes one everyday post at a time from fixed word lists and hands it back without touching
 * the world. A dungeon is drawn first, then one of four kinds of post, and further draws fill that
 * kind's sentence. The result carries picture names and a list of remarks that suit the kind, not
 * finished media or comments. Every choice goes through the generator passed in, so adding,
 * dropping or moving a draw can change whatever is drawn from it later.
 */
import type { Random } from '../world/random';
import { DROP_REMARKS, QUESTION_REMARKS, RECRUIT_REMARKS } from './texts/comments';

interface EverydayPost {
  text: string;
  topics: string[];
  pictures: string[];
  remarks: readonly string[];
}

/**
 * Names are cut at single spaces, so a name can't contain one, and a doubled space would add an
 * empty name.
 */
const DUNGEONS =
  '霜喉峡谷 余烬大教堂 血月要塞 盘龙塔 深渊之眼 灰港地窖 静默修道院 矮人熔炉 沉星湖底 渡鸦岭墓园 荆棘王庭 雾林深处'.split(
    ' ',
  );
const CAREERS = 'Quendir Holgarth Tassivar Mirendel Ostraven Belmoros Karveth Solune'.split(' ');
const ITEMS =
  '霜月长弓 断誓之剑 守夜人的提灯 余烬护腕 渡鸦羽冠 灰港旧皮带 静默念珠 荆棘指环 龙鳞胸甲 王将披风 雾行靴 熔心战锤 白骨法杖 星徽重盾'.split(
    ' ',
  );
const PICTURES: Record<string, string[]> = {
  drop: [
    'chest-gold',
    'bag-orange',
    'bag-green',
    'relic-sword',
    'relic-axe',
    'relic-staff',
    'relic-shield',
    'chest-moss',
  ],
  record: [
    'fight-boss',
    'fight-cave',
    'fight-arena',
    'fight-gate',
    'long-guide',
    'boss-king',
    'boss-horn',
  ],
  recruit: ['camp-night', 'camp-war', 'camp-snow'],
};

/**
 * Whole sentences are cut at "|", which therefore can't occur inside one.
 */
const REACTIONS =
  `手抖着点了三次确认。|先不说了，去给全队买酒。|队长问我还差什么，我说差一个能装下它的背包。|掉下来的时候全队安静了五秒。|可惜我不玩这个职业，但是好看。|上一件是去年生日掉的。|试了一下，真香。|隔壁队伍听见我喊，以为我们灭了。|刚好替换掉陪了我半年的那件，有点舍不得。|分给队里最需要的人了，他请我吃了三天面。|词条一般，名字满分。|终于不用被公会仓库的蓝装接济了。|今晚可以早点睡了，睡不着。|谁说单刷不掉东西。|把它挂在营地墙上，先看一晚。`.split(
    '|',
  );
const CONDITIONS =
  `打过一次就行，没打过的来之前看一眼站位。|语音能听就好，不用说话。|迟到的负责买药。|中途要哄孩子的提前说，我们等你。|打不过就换简单的，图个开心。|掉落按需，吵架的请去竞技场。|有固定队，过了可以留下。|佛系开荒，灭三次散，不丢人。|带新人，老手请多一点耐心。|只要求一点：别在门口放烟花。|预计一小时，最多两小时，好吧三小时。|已有两个热心但不太准的射手。|队长脾气好，方向感不好。`.split(
    '|',
  );
const CREDITS =
  `功劳给最后没乱跑的两位。|比上周快了半分钟，全靠有人终于买了新键盘。|零死亡，第一次，截图发家族群了。|奶妈说今天可以多吃一碗饭。|中间断线一个人，我们没发现。|最后一丝血是石头滚下来砸死的，也算。|路线改成先左后右，省掉一波怪。|队伍平均年龄三十四，反应慢，但是稳。|打完才想起来没开药。|全程没说话，默契到有点害怕。|指挥嗓子哑了，用火把打的信号。|差点翻车，靠一个复活卷轴捡回来。`.split(
    '|',
  );
const WORRIES =
  `打木桩差不多，一进本就差很多，是我手法的问题吗？|两边都有人推荐，越看越乱。|材料只够做一件，怕后悔。|主要打挑战秘境，偶尔去战歌挨打。|巅峰三百左右，没有固定队。|朋友说无所谓，可他是钓鱼的。|下赛季会不会改动？不想白忙。|预算有限，求一个便宜的答案。|站得近，经常被扫到。|看攻略都是满词条，我这种半成品怎么选？`.split(
    '|',
  );
/**
 * Read by position: the slot, then the two options that the question sets against each other.
 */
const CHOICES = [
  ['武器', '攻速', '暴击伤害'],
  ['腰带', '减伤', '冷却'],
  ['戒指', '荆棘指环', '双生银环'],
  ['靴子', '移动速度', '闪避后增伤'],
  ['使魔', '狼', '渡鸦'],
  ['宝石', '全红', '红绿各半'],
  ['护腕', '技能范围', '资源回复'],
  ['巅峰点数', '先点生命', '先点属性穿透'],
] as const;

/** What players write every day: drops, records, teams and questions. */
export function everydayPost(random: Random): EverydayPost {
  // Drawn before the kind is known, so a question uses up this draw too, though its text names no
  // dungeon.
  const dungeon = random.pick(DUNGEONS);
  // Gives a list of one picture or an empty one. The kind must be a key of PICTURES; the Record
  // type lets a misspelt one compile.
  const some = (kind: string, chance: number) =>
    random.chance(chance) ? [random.pick(PICTURES[kind])] : [];
  switch (random.int(0, 3)) {
    case 0:
      return {
        text: `${dungeon}第${random.int(12, 380)}次，掉了${random.pick(ITEMS)}。${random.pick(REACTIONS)}`,
        topics: random.chance(0.5) ? ['每日掉落'] : [],
        pictures: some('drop', 0.7),
        remarks: DROP_REMARKS,
      };
    // 大师 fills two of the four places, which doubles its share. Seconds start at 10, so they need
    // no leading zero. The first five drop remarks are left out for records.
    case 1:
      return {
        text: `${dungeon}${random.pick(['普通', '困难', '大师', '大师'])}${random.int(3, 14)}分${random.int(10, 59)}秒通关。${random.pick(CREDITS)}`,
        topics: random.chance(0.4) ? ['挑战秘境'] : [],
        pictures: some('record', 0.6),
        remarks: DROP_REMARKS.slice(5),
      };
    case 2:
      return {
        text: `${random.pick(['今晚八点', '今晚九点半', '周六下午', '周日晚上', '现在', '十分钟后'])}${dungeon}，缺${random.pick(['一个奶', '两个输出', '一个坦', '一个能断法的', '三个人'])}。${random.pick(CONDITIONS)}`,
        topics: ['固定队招人'],
        pictures: some('recruit', 0.15),
        remarks: RECRUIT_REMARKS,
      };
    // Questions are the default rather than a case 3, so the function returns a post on every
    // path.
    default: {
      const [slot, one, other] = random.pick(CHOICES);
      return {
        text: `${random.pick(CAREERS)}的${slot}选${one}还是${other}？${random.pick(WORRIES)}`,
        topics: [random.pick(['萌新求助', '配装讨论'])],
        pictures: [],
        remarks: QUESTION_REMARKS,
      };
    }
  }
}
