import { isTall } from '../../art/shapes/gear';
import type { BuildInfo } from '../../src/core/records/equipment';

/**
 * Every picture that the file service offers by name. The address is `/img/<kind>/<name>.<type>`;
 * `pictureUrl` writes it. A name that isn't listed here is drawn all the same, from a seed made of
 * the name, so tables with hundreds of icons (`iconUrl`) need no list.
 */
export type PictureKind =
  | 'scene' // pictures that players post
  | 'avatar' // square portraits of players
  | 'role' // busts of the eight careers, transparent around them
  | 'figure' // their full figures in a scene, behind a role's equipment
  | 'gear' // equipment and rewards, transparent
  | 'skill' // square icons of skills
  | 'sigil' // round icons of secret skills
  | 'gem' // gems and sockets, transparent
  | 'pet' // companions
  | 'boss' // square icons of bosses
  | 'bossCard' // a boss with room for its record at the right
  | 'bossHeader' // header of a boss run
  | 'dungeon' // square icons of dungeons, named after scenes
  | 'dungeonHeader' // header of a dungeon run
  | 'battleHeader' // header of a match between players
  | 'towerMark' // towers defended and occupied, transparent
  | 'mapRow' // a row of the exploration list, its land at the left
  | 'outfit' // wide pictures of collected outfits
  | 'keepsake' // upright pictures of other collectibles
  | 'report' // headers, tiles and backgrounds of the drop, daily and weekly reports
  | 'medal' // ranks and seasons, transparent
  | 'secret' // strips and rings of secret-skill sets, transparent
  | 'secretCard' // background, header and frames of such a set's card
  | 'build' // cards of shared builds, named by build id, transparent
  | 'banner' // carousels and activity heads, with a title
  | 'contestEntry' // what the image-generation service draws for the contest
  | 'contestPrizes' // the prizes in the contest's introduction
  | 'entry' // small wide backgrounds of activity entries
  | 'title' // the text overlaid on an entry, transparent around them
  | 'screen' // splash pictures and pop-ups, portrait
  | 'popup' // the poster of the activity pop-up
  | 'frame' // rings around an avatar, transparent
  | 'tail' // small marks behind a name, transparent
  | 'ground' // backgrounds of posts and personal pages
  | 'flag' // tags of the reward memo, transparent
  | 'badge' // marks of official accounts, transparent
  | 'theme'; // seasonal headers and tab bars

export interface Picture {
  kind: PictureKind;
  name: string;
  type: 'jpg' | 'webp' | 'png';
  width: number;
  height: number;
  /** What the picture shows, so that a post's text can match it. */
  about: string;
  /** What a build's card shows. */
  build?: BuildInfo;
}

const SIZES = {
  wide: [768, 432],
  photo: [720, 540],
  square: [600, 600],
  upright: [540, 720],
  strip: [1080, 420],
  long: [540, 1800],
} as const;

type Shape = keyof typeof SIZES;

const SCENE_LIST: [name: string, shape: Shape, about: string][] = [
  ['castle-ember', 'photo', '余烬之月下的大教堂，远处站着一名旅人'],
  ['castle-frost', 'square', '霜喉峡谷，冷月升到塔尖'],
  ['castle-blood', 'wide', '血月照着废弃的要塞'],
  ['castle-dawn', 'upright', '黎明前的高塔与渡鸦'],
  ['gate-fire', 'square', '尖拱大门后燃着火光'],
  ['gate-frost', 'square', '冰封的大门，门缝透出蓝光'],
  ['gate-moss', 'upright', '长满青苔的遗迹之门'],
  ['gate-sealed', 'photo', '被锁链封住的巨门'],
  ['relic-sword', 'square', '刚掉落的传奇长剑'],
  ['relic-shield', 'square', '刻着星徽的盾牌'],
  ['relic-crown', 'square', '余烬之王的冠冕'],
  ['relic-axe', 'square', '一把双刃战斧'],
  ['relic-staff', 'upright', '悬在半空的法杖'],
  ['boss-king', 'photo', '余烬之王，全身重甲'],
  ['boss-hood', 'upright', '兜帽下只有两点冷光'],
  ['boss-horn', 'wide', '长角的守门人'],
  ['boss-wyrm', 'wide', '盘在塔上的巨龙'],
  ['boss-eye', 'photo', '深渊中睁开的巨眼'],
  ['cavern-ember', 'wide', '流着熔岩的洞窟'],
  ['cavern-frost', 'photo', '冰蓝色的地下湖'],
  ['cavern-moss', 'upright', '发着绿光的深坑'],
  ['crystal-frost', 'square', '蓝色晶簇'],
  ['crystal-ember', 'photo', '炽焰碎晶矿脉'],
  ['camp-night', 'wide', '篝火旁的营地'],
  ['camp-snow', 'photo', '雪原上的帐篷'],
  ['camp-war', 'wide', '出征前夜的军营，战旗林立'],
  ['map-north', 'photo', '北境地图，标着路线'],
  ['map-gorge', 'square', '峡谷三层的手绘地图'],
  ['map-isles', 'wide', '群岛海图'],
  ['wood-mist', 'upright', '雾中的枯林'],
  ['wood-ember', 'photo', '燃烧的森林'],
  ['wood-moon', 'wide', '月光下的黑森林小径'],
  ['bridge-gorge', 'wide', '横跨深谷的石桥'],
  ['bridge-fire', 'photo', '熔岩上的断桥'],
  ['graves-moon', 'photo', '月夜墓园'],
  ['graves-mist', 'wide', '薄雾中的墓碑与渡鸦'],
  ['throne-ember', 'upright', '火光中的王座大厅'],
  ['throne-frost', 'photo', '冰冷的空王座'],
  ['harbour-storm', 'wide', '暴风雨中的灯塔与帆船'],
  ['harbour-dusk', 'photo', '黄昏的港口'],
  ['dragon-moon', 'photo', '巨龙掠过满月'],
  ['dragon-fire', 'wide', '龙焰烧过山脊'],
  ['forge-night', 'square', '铁砧上烧红的剑'],
  ['forge-hall', 'wide', '矮人熔炉'],
  ['siege-dusk', 'wide', '黄昏攻城，长矛如林'],
  ['siege-night', 'photo', '夜袭城墙，火矢漫天'],
  ['altar-candles', 'upright', '点满蜡烛的祭坛'],
  ['altar-moss', 'square', '林中的古老祭坛'],
  ['swamp-lantern', 'wide', '沼泽里的一盏提灯'],
  ['swamp-moss', 'photo', '毒沼与枯树'],
  ['volcano-fire', 'photo', '喷发的火山'],
  ['volcano-ash', 'wide', '火山灰中的行军'],
  ['pass-snow', 'wide', '雪山隘口'],
  ['pass-storm', 'upright', '闪电劈中山巅'],
  ['circle-rune', 'square', '亮起的召唤法阵'],
  ['circle-blood', 'photo', '血色仪式'],
  ['chest-gold', 'square', '打开的宝箱，金光四溢'],
  ['chest-moss', 'photo', '洞底的旧宝箱'],
  ['duel-dusk', 'wide', '夕阳下两人决斗'],
  ['duel-arena', 'photo', '竞技场中央的对决'],
  ['street-night', 'upright', '王城夜晚的小巷'],
  ['street-rain', 'photo', '雨夜的街灯'],
  ['fight-boss', 'wide', '战斗截图：首领剩余三成血量'],
  ['fight-cave', 'wide', '战斗截图：洞窟清怪，满屏伤害数字'],
  ['fight-arena', 'wide', '战斗截图：竞技场胜利一刻'],
  ['fight-gate', 'wide', '战斗截图：守门人进入第二阶段'],
  ['bag-orange', 'wide', '背包截图：一排橙色装备'],
  ['bag-green', 'wide', '背包截图：凑齐六件套装'],
  ['guide-menu', 'wide', '指引：游戏菜单里的系统设置'],
  ['guide-settings', 'wide', '指引：系统设置底部的角色编号'],
  ['guide-events', 'wide', '指引：游戏菜单里的活动'],
  ['guide-recruit', 'wide', '指引：活动里的Zanthe邀约'],
  ['guide-share', 'wide', '指引：把邀请码分享到社区'],
  ['feedback-app', 'wide', '烛光下的信笺与羽毛笔'],
  ['feedback-game', 'wide', '崖上的战士迎向巨龙'],
  ['strip-range', 'strip', '横幅全景：余烬山脉'],
  ['strip-host', 'strip', '横幅全景：行进的军团'],
  ['long-guide', 'long', '竖长图：从塔顶到深渊的楼层攻略'],
  ['long-tower', 'long', '竖长图：百层高塔'],
];

const scenes: Picture[] = SCENE_LIST.map(([name, shape, about]) => ({
  kind: 'scene',
  name,
  type: 'jpg',
  width: SIZES[shape][0],
  height: SIZES[shape][1],
  about,
}));

const AVATAR_LIST =
  'hood-frost hood-ember hood-moss hood-ash horn-brass horn-iron horn-blood horn-frost king-ember king-frost king-ash king-gold ' +
  'skull-bone skull-ember skull-moss skull-frost wolf-ash wolf-moon wolf-ember wolf-snow raven-moon raven-ember raven-ash raven-frost ' +
  'knight-iron knight-gold knight-blood knight-frost witch-moss witch-ember witch-moon witch-frost dragon-ember dragon-frost dragon-moss dragon-gold ' +
  'mask-gold mask-bone mask-blood mask-moss archer-moss archer-ash archer-ember archer-moon sage-frost sage-ember sage-gold sage-ash';

const avatars: Picture[] = AVATAR_LIST.split(' ').map((name) => ({
  kind: 'avatar',
  name,
  type: 'jpg',
  width: 300,
  height: 300,
  about: name,
}));

/** Busts by career id and gender: "3-female". */
const roles: Picture[] = [1, 2, 3, 4, 5, 6, 7, 8].flatMap((career) =>
  (['male', 'female'] as const).map((gender) => ({
    kind: 'role' as const,
    name: `${career}-${gender}`,
    type: 'webp' as const,
    width: 300,
    height: 300,
    about: `${career} ${gender}`,
  })),
);

const EQUIPMENT =
  'helmet cloth shoulder leg sword axe bow staff hammer dagger shield tome necklace ring band wrist belt shoe bracelet amulet'.split(
    ' ',
  );
const REWARDS = 'coin shard flask scroll key rune card crown chest feather dust ticket'.split(' ');
/** Each item of equipment comes in the five quality tones: white, blue, gold, orange, green. */
const TONES = ['white', 'blue', 'gold', 'orange', 'green'] as const;

const gearPicture = (name: string): Picture => {
  const tall = isTall(name.split('-')[0]!);
  return {
    kind: 'gear',
    name,
    type: 'webp',
    width: tall ? 150 : 180,
    height: tall ? 300 : 180,
    about: name,
  };
};
const gear: Picture[] = [
  ...EQUIPMENT.flatMap((item) => TONES.map((tone) => gearPicture(`${item}-${tone}`))),
  ...REWARDS.map(gearPicture),
];

const BANNER_LIST: [name: string, title: string, line: string][] = [
  ['second-throne', '第二王座', '烬月赛季前瞻 · 王将醒来'],
  ['guild-season', '战旗再起', '工会战第七季 报名开启'],
  ['gorge-guide', '踏雪入谷', '霜喉峡谷 全层路线详解'],
  ['ember-moon', '烬月将至', '新赛季 · 六月十八日开启'],
  ['frost-gorge', '霜喉远征', '三层秘境 限时开放'],
  ['build-contest', '词条大赛', '写下你的词条 赢传奇宝匣'],
  ['war-song', '战歌之巅', '巅峰对决 今夜打响'],
  ['word-forge', '词条共创', '你写的词条 写进游戏'],
  ['new-server', '新服启航', '呼朋引伴 同赴余烬'],
  ['first-post', '初次发声', '发布首条动态 领取奖励'],
  ['hunters', '猎龙者集结', '组队讨伐 双倍掉落'],
  ['check-in', '每日签到', '火不熄 礼不断'],
  ['invite-friends', '邀友同行', '篝火旁 还有一个位置'],
  ['entry-contest', '词条大赛', '把脑洞 锻进游戏'],
  ['entry-create', '创作词条', '选好技能 让AI为你作画'],
  ['festival', '双节同庆', '王城灯火 彻夜不熄'],
  ['return-guide', '归途指南', '离开再久 路都还在'],
  ['bind', '绑定角色', '战绩与奖励 随身可见'],
];

const banners: Picture[] = BANNER_LIST.map(([name, title, line]) => ({
  kind: 'banner',
  name,
  type: 'jpg',
  width: 1125,
  height: 495,
  about: `${title}|${line}`,
}));

const TITLE_LIST: [name: string, title: string, line: string][] = [
  ['invite', '挚友召募', '写下邀请码 等一位老友回来'],
  ['server', '新服预约', '四人成队 同日启航'],
  ['season', '烬月预热', '月亮升起之前 先说一句'],
];

const listed = (
  kind: PictureKind,
  type: Picture['type'],
  width: number,
  height: number,
  names: string,
): Picture[] => names.split(' ').map((name) => ({ kind, name, type, width, height, about: name }));

export const PICTURES: Record<PictureKind, Picture[]> = {
  scene: scenes,
  avatar: avatars,
  role: roles,
  figure: roles.map((role) => ({
    ...role,
    kind: 'figure',
    type: 'jpg',
    width: 750,
    height: 880,
  })),
  gear,
  banner: banners,
  skill: listed('skill', 'webp', 120, 120, 'flame frost storm blade ward blood root star'),
  sigil: listed('sigil', 'webp', 150, 150, 'flame frost storm ward'),
  gem: listed(
    'gem',
    'webp',
    120,
    120,
    'ruby topaz sapphire emerald amber onyx opal legend-1 legend-2 legend-3',
  ),
  pet: listed('pet', 'webp', 200, 200, 'wolf raven wyrm owl boar stag moth golem'),
  boss: listed('boss', 'jpg', 240, 240, 'king hood horn wyrm eye golem queen hound'),
  bossCard: listed('bossCard', 'jpg', 678, 240, 'king-ember'),
  bossHeader: listed('bossHeader', 'jpg', 750, 378, 'king-ember'),
  dungeon: listed('dungeon', 'jpg', 240, 240, 'throne-ember'),
  dungeonHeader: listed('dungeonHeader', 'jpg', 750, 378, 'throne-ember'),
  battleHeader: listed('battleHeader', 'jpg', 750, 440, 'battleground-ember guilds-ash tower-moss'),
  towerMark: listed('towerMark', 'webp', 60, 60, 'defended occupied'),
  mapRow: listed('mapRow', 'jpg', 1017, 192, 'harbour-dusk'),
  outfit: listed('outfit', 'jpg', 678, 266, 'knight-siege-ember'),
  keepsake: listed('keepsake', 'jpg', 318, 420, 'gear-sword-ember'),
  report: [
    ...listed('report', 'webp', 750, 406, 'header-gems header-legend header-gear'),
    ...listed('report', 'webp', 200, 260, 'goods-1 goods-2 goods-3 goods-4 goods-5'),
    ...listed('report', 'webp', 330, 132, 'tile-gems tile-legend'),
    ...listed('report', 'webp', 100, 100, 'key-shining key-enhanced'),
    ...listed('report', 'webp', 630, 160, 'dungeon-box'),
    ...listed('report', 'webp', 750, 938, 'tags-box'),
    ...listed('report', 'webp', 750, 686, 'radar-box'),
    ...listed('report', 'webp', 520, 520, 'radar-base'),
    ...listed('report', 'webp', 750, 1624, 'backdrop'),
  ],
  medal: listed('medal', 'webp', 180, 180, 'bronze silver gold platinum ember crown tower chest'),
  secret: [
    ...listed('secret', 'webp', 150, 150, 'skill type extra'),
    ...listed('secret', 'webp', 762, 282, 'strip-short'),
    ...listed('secret', 'webp', 948, 282, 'strip-long'),
  ],
  secretCard: [
    ...listed('secretCard', 'webp', 1017, 1620, 'ground'),
    ...listed('secretCard', 'webp', 1017, 297, 'header'),
    ...listed('secretCard', 'webp', 1014, 90, 'title'),
    ...listed('secretCard', 'webp', 138, 138, 'skill-frame'),
    ...listed('secretCard', 'webp', 204, 204, 'extra-frame'),
  ],
  build: listed('build', 'webp', 945, 345, 'b58000'),
  contestEntry: listed('contestEntry', 'jpg', 678, 298, '4-arrows-1-1-1'),
  contestPrizes: listed('contestPrizes', 'jpg', 1017, 555, 'first'),
  entry: listed('entry', 'jpg', 516, 240, 'invite contest words server hunters library'),
  title: TITLE_LIST.map(([name, title, line]) => ({
    kind: 'title',
    name,
    type: 'webp',
    width: 678,
    height: 180,
    about: `${title}|${line}`,
  })),
  screen: listed('screen', 'jpg', 900, 1950, 'start season invite'),
  popup: [
    {
      kind: 'popup',
      name: 'ember-eve',
      type: 'jpg',
      width: 837,
      height: 1086,
      about: '烬月前夜祭|发布首条动态 领取余烬宝匣|volcano-fire',
    },
  ],
  frame: listed(
    'frame',
    'webp',
    300,
    300,
    'brass ember iron frost moss crown thorn wing moon season',
  ),
  tail: listed('tail', 'webp', 90, 90, 'flame star moon wing crown leaf'),
  ground: listed('ground', 'jpg', 1125, 750, 'ember frost moss ash moon gold'),
  flag: [{ kind: 'flag', name: 'double', type: 'webp', width: 138, height: 108, about: '双倍' }],
  badge: listed('badge', 'webp', 90, 90, 'official creator moderator'),
  theme: listed('theme', 'webp', 1125, 258, 'header tabbar arrow-up arrow-down'),
};

const byAddress = new Map<string, Picture>();
for (const list of Object.values(PICTURES))
  for (const one of list) byAddress.set(`${one.kind}/${one.name}`, one);

/** The picture of that name; one that isn't listed takes the size of its kind's first. */
export function picture(kind: PictureKind, name: string): Picture {
  const known = byAddress.get(`${kind}/${name}`);
  if (known) return known;
  return kind === 'gear' ? gearPicture(name) : { ...PICTURES[kind][0]!, name, about: '' };
}

/** The full address of a picture; `origin` is the file service's, such as "http://localhost:7000". */
export function pictureUrl(origin: string, kind: PictureKind, name: string): string {
  const { type } = picture(kind, name);
  return `${origin}/img/${kind}/${name}.${type}`;
}

/** One entry of a post's `media_url` list. */
export function postPicture(origin: string, name: string, kind: PictureKind = 'scene') {
  const { width, height, type } = picture(kind, name);
  return {
    url: pictureUrl(origin, kind, name),
    name: `${name}.${type}`,
    extra: { w: String(width), h: String(height) },
  };
}

/** Pictures that the service won't serve: one still under review, one refused. */
export const WITHHELD = { reviewing: 'under-review', refused: 'refused' } as const;

export const VIDEOS = ['ember-march', 'frost-moon', 'forge-sparks'] as const;

/** One entry of a post's `media_url` list for a video, with its cover. */
export function postVideo(origin: string, name: (typeof VIDEOS)[number]) {
  return {
    url: `${origin}/files/${name}.mp4`,
    name: `${name}.mp4`,
    extra: { w: '480', h: '270', videoCover: `${origin}/files/${name}.jpg` },
  };
}
