/*
 * Turns the tables of texts below into posts for the recruiting, new-server, season and festival
 * events and for the contest. Each event post carries an actInfo that ties it to its event, using
 * the identifiers shared with the game configuration. Contest entries are kept after writing,
 * because their likes, comments and the list of chosen works are added to the finished posts. The
 * festival has its own entry point, so it can be seeded separately from the rest.
 */
import { CareerIdToColumn } from '../../src/core/enums/career';
import type { TimelineExtra } from '../../src/core/records/social';
import { pictureUrl, postPicture } from '../media/catalog';
import { entryPictureName, FUNCTION_TYPES } from '../world/contest';
import type { Post, World } from '../world/types';
import { FESTIVAL, NEW_SERVER, RECRUIT, SEASON } from './gameConfig';
import type { PostText } from './readPosts';
import { writeComments, writePost } from './writePosts';

const HOUR = 3_600_000;

/**
 * Comments are always empty here; those on the first contest entry are written separately once its
 * post exists.
 */
const plain = (
  by: string,
  text: string,
  pictures: string[] = [],
  topics: string[] = [],
): PostText => ({
  by,
  text,
  pictures,
  topics,
  comments: [],
});

/** Players who call old friends back, with the invite code of their role. */
const INVITES: [by: string, text: string, server: string, time: string[], mode: string[]][] = [
  [
    '余烬未冷',
    '老队友看过来，开荒队还给你留着位置，药水也还是那个牌子。',
    '烬月一区',
    ['晚间'],
    ['PVE'],
  ],
  ['北境无战事', '城墙缺人。不会打没关系，会站就行。', '北境长夜', ['晚间', '深夜'], ['PVP']],
  [
    '奶一口十金币',
    '回归玩家首周免费治疗，先到先得。',
    '霜喉峡谷',
    ['下午', '晚间'],
    ['PVE', 'PVP'],
  ],
  ['狼群第二名', '师父，这条是发给你的。', '雾林深处', ['深夜'], ['PVP']],
  ['咸鱼骑士团长', '本团招回归玩家若干，职责：一起不上线。', '灰港', ['上午'], ['PVE']],
  ['石桥下的钓鱼佬', '回来钓鱼吧，鱼都认识你了。', '沉星湖', ['上午', '下午'], ['PVE']],
  ['三更敲骨', '夜班车队缺两人，天亮散队。', '白骨荒原', ['深夜'], ['PVE']],
  ['守灯人岑', '灯给你留着，回来的时候抬头就能看见。', '烬月一区', ['晚间'], ['PVE']],
];

/**
 * The last element is the team's name, which goes into the post's actInfo as shareName.
 */
const TEAMS: [by: string, text: string, name: string][] = [
  ['赤砂旅团长', '新服第一天，旅团从零开始。缺三位，不挑职业，挑脾气。', '赤砂旅团'],
  ['小沼泽怪', '这次我从第一天就在！有没有一起的！', '沼泽幼儿园'],
  ['潮汐账本', '新服前三天物价最有意思，组队一起赚钱。', '四人商会'],
  ['晚风Mirendel', '组一个好看的队，进服先拍合影。', '风从北来'],
];

/**
 * The third element names the post's only picture.
 */
const SEASON_POSTS: [by: string, text: string, picture: string][] = [
  ['雾里看灯', '预热地图的月亮比平时低一点，伸手好像能碰到。', 'castle-ember'],
  ['铁砧与麦酒', '赛季前最后一张速写：所有人都在往同一个方向看。', 'siege-dusk'],
  ['半截蜡烛', '地窖下面那一层，门缝里有光了。', 'gate-fire'],
  ['长角羊不吃草', '羊群今天全都朝北站着。我也站着。', 'pass-snow'],
  ['墓园管理员老周', '海伦今天没有哼歌。她在等什么？', 'graves-moon'],
];

const FESTIVAL_POSTS: [by: string, text: string, picture: string][] = [
  ['晚风Mirendel', '王城的灯全点上了，巷子里都是汤圆的味道。', 'street-night'],
  ['半截蜡烛', '过节了，给祭坛多添了一排蜡烛。', 'altar-candles'],
  ['咸鱼骑士团长', '本团节日活动：围着火坐一晚上，谁也不许提副本。', 'camp-night'],
];

/** Entries of the contest in which players write attribute words: [by, career, name, effect, text]. */
const ENTRIES: [string, number, string, string, string][] = [
  ['守灯人岑', 4, '留灯', '脱离战斗后，下一支箭必定暴击', '走远了也没关系，回头的时候灯还亮着。'],
  ['词条洁癖', 3, '强迫', '所有词条数值相同时，额外提升百分之十五', '写给和我一样睡不着的人。'],
  [
    '暴击全靠吼',
    2,
    '共鸣',
    '附近每有一名队友，怒吼范围增加一米',
    '一个人吼是噪音，五个人吼是战术。',
  ],
  ['奶一口十金币', 8, '赊账', '蓝量不足时可以先治疗，之后十秒不回蓝', '总有几次，是来不及算账的。'],
  ['木桶里的盗贼', 6, '桶底', '潜行状态下不移动，每秒积累一层伤害', '等得越久，越值得等。'],
  ['墓园管理员老周', 5, '送行', '骸骨倒下时，为最近的队友恢复生命', '最后一件事，也要做完。'],
  ['Karveth本斯', 7, '又是你', '连续攻击同一目标，伤害逐次提升', '献给新手村那位铁匠。'],
  ['断剑修理铺', 1, '补钉', '盾牌耐久越低，反击越强', '补过的地方，比原来更硬。'],
  ['七杯苦艾', 5, '未寄', '渡鸦归来时带回一次技能冷却', '每一封信都有回音，只是晚了点。'],
  ['赤砂旅团长', 2, '掉队', '落在队伍最后时，移动速度提升三成', '旅团不等人，但会回头。'],
];

export function seedEvents(world: World): void {
  const { random, startedAt } = world;
  // Spreads posts over slots of the given length, the first in the table being the newest. With
  // 7-hour slots, post 0 is 2.8 to 6.3 hours old and post 1 is 9.8 to 13.3, so the random part
  // never changes the order.
  const at = (i: number, hours: number) =>
    Math.round(startedAt - (i + 0.4 + 0.5 * random.next()) * hours * HOUR);
  // An event post is listed under its event's column, while one placed in the community gets no
  // column at all. Its actInfo still names the event in both cases.
  const special = (category: string, column: string) => ({
    category,
    columns: category === 'community' ? [] : [column],
  });

  INVITES.forEach(([by, text, serverName, playTime, playMode], i) => {
    // Written in base 36 this range gives four or five digits and capital letters, since
    // 60,000,000 is still below 36 to the fifth power. That fits the letters and digits which the
    // recruiting event's matchKey expects after its label.
    const inviteCode = random.int(1_000_000, 60_000_000).toString(36).toUpperCase();
    const inviteDetail = { roleName: by, playTime, playMode, inviteCode, serverName };
    const extra: TimelineExtra = {
      actInfo: { actId: RECRUIT.column, actType: RECRUIT.actType, inviteDetail },
    };
    // The newest one also appears in the community's own feed.
    const place = special(i ? RECRUIT.category : 'community', RECRUIT.column);
    writePost(world, plain(by, text), at(i, 7), { ...place, extra });
  });
  TEAMS.forEach(([by, text, shareName], i) => {
    // These ids are fixed by position: the second team gets teamId 81001 and invite T4037.
    // Reordering the table gives the teams different ids.
    const newServerTeamDetail = { teamId: `${81000 + i}`, shareName, invite: `T${4000 + i * 37}` };
    const extra: TimelineExtra = {
      actInfo: { actId: NEW_SERVER.column, actType: NEW_SERVER.actType, newServerTeamDetail },
    };
    // As with the invites, the first team is shown in the community feed and the others in the
    // event's column.
    const place = special(i ? NEW_SERVER.category : 'community', NEW_SERVER.column);
    writePost(world, plain(by, text), at(i, 11), { ...place, extra });
  });
  SEASON_POSTS.forEach(([by, text, picture], i) => {
    const extra = { actInfo: { actId: SEASON.column, actType: SEASON.actType } };
    const place = special(SEASON.category, SEASON.column);
    writePost(world, plain(by, text, [picture]), at(i, 13), { ...place, extra });
  });

  const entries = ENTRIES.map(([by, career, name, desc, text], i): Post => {
    const icon = pictureUrl(
      world.baseUrl,
      'skill',
      random.pick(['flame', 'frost', 'ward', 'star']),
    );
    // Types are handed out in turn by position. The effect is then picked from that type's own
    // supportEffect list, so the two always belong together.
    const type = FUNCTION_TYPES[i % FUNCTION_TYPES.length];
    const effect = random.pick(type.supportEffect);
    // The picture's name is built from the same career, icon, type and effect as the entry, so the
    // drawing agrees with what the post says.
    const picture = entryPictureName({ career, icon, type: type.id, effect, attempt: 1 });
    // The post's text starts with a space, while extra.content keeps the bare text. Each entry is
    // listed in two columns, the one for -1 and the one of its career.
    const post = writePost(world, plain(by, ` ${text}`, [picture], ['词条共创']), at(i, 9), {
      media_url: [postPicture(world.baseUrl, picture, 'contestEntry')],
      columns: [CareerIdToColumn(-1, 'COMMUNITY'), CareerIdToColumn(career, 'COMMUNITY')],
      extra: { content: text, skillInfo: { icon, desc, name } },
    });
    // Set on the finished post as a bare number; no player is recorded here as having liked it.
    post.like_count = random.int(20, 900);
    return post;
  });
  writeComments(world, entries[0], [
    { by: '夜巡者阿洛', text: '这条词条我投了，守夜的人都懂。', replies: [] },
    {
      by: '月亮欠我一把弓',
      text: '求求了，一定要实装。',
      replies: [{ by: '守灯人岑', text: '一起许愿。' }],
    },
  ]);
  // Takes the first four entries and alternates their type: 1, 2, 1, 2. The remarks are matched by
  // index, so taking more entries requires more remarks, or the later ones get undefined.
  world.config.act_bdcompetition_best = {
    datas: entries.slice(0, 4).map(({ message_id }, i) => ({
      _id: message_id,
      type: (i % 2) + 1,
      comment: [
        '温柔的词条，也是好用的词条。',
        '数学家的浪漫。',
        '测试服已经吵起来了。',
        '策划看完沉默了一会儿。',
      ][i],
    })),
  };
}

export function seedFestival(world: World): void {
  const { category, column, actType } = FESTIVAL;
  FESTIVAL_POSTS.forEach(([by, text, picture], i) => {
    // Ages are fixed at 5, 10 and 15 hours. All of these stay in the festival's column and none
    // goes to the community feed.
    writePost(world, plain(by, text, [picture]), world.startedAt - (i + 1) * 5 * HOUR, {
      category,
      columns: [column],
      extra: { actInfo: { actId: column, actType } },
    });
  });
}
