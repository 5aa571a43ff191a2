import type { GameRole, UserProfile } from '../../src/core/records/account';
import { pictureUrl } from '../media/catalog';
import { unlockOrnament } from '../world/ornaments';
import type { Player, World } from '../world/types';
import { OFFICIAL_SEEDS, PLAYER_SEEDS } from './players';

const HOUR = 3_600_000;

const SERVERS = [
  [1001, '余烬之巅'],
  [1002, '霜喉峡谷'],
  [1003, '渡鸦岭'],
  [1004, '暮色王座'],
  [1005, '灰港'],
  [1006, '北境长夜'],
  [1007, '白骨荒原'],
  [1008, '沉星湖'],
  [1009, '炽焰熔炉'],
  [1010, '荆棘王庭'],
  [1011, '烬月一区'],
  [1012, '烬月二区'],
  [1013, '烬月三区'],
  [1014, '雾林深处'],
  [1015, '风暴之眼'],
  [1016, '血誓要塞'],
  [1017, '古龙遗骸'],
  [1018, '静默修道院'],
  [1019, '铁潮码头'],
  [1020, '逐日平原'],
  [1021, '重铸之日'],
  [1022, '长夜守望'],
] as const;

const serverName = (host: number) => SERVERS.find(([h]) => h === host)?.[1] ?? '';

function role(
  world: World,
  uid: number,
  name: string,
  careerId: number,
  gender: '男' | '女',
  host: number,
  lv: number,
  godLv: number,
  more: Partial<GameRole> = {},
): GameRole {
  const portrait = `${careerId}-${gender === '男' ? 'male' : 'female'}`;
  return {
    uid,
    name,
    careerId,
    lv,
    godLv,
    feature: pictureUrl(world.baseUrl, 'role', portrait),
    online: false,
    hostName: serverName(host),
    logicName: serverName(host),
    gender,
    defaultRole: false,
    lastLoginTime: 0,
    ...more,
  };
}

/** Nine dress items, two of them new, and one that has expired. */
function seedOrnaments(world: World, player: Player): void {
  const daysAgo = (days: number) => world.startedAt - days * 24 * HOUR;
  for (let i = 0; i < 9; i++) {
    const age = (i + 3) * 9;
    const days = i % 3 ? undefined : age + 20;
    unlockOrnament(world, player, 5000 + i, { at: daysAgo(age), days }).redDot = i === 1 || i === 3;
  }
  unlockOrnament(world, player, 5009, { at: daysAgo(100), days: 60 }).redDot = false;
}

function addPlayer(world: World, profile: UserProfile, more: Partial<Player>): Player {
  const aid = String(profile.appuid);
  const player: Player = {
    aid,
    profile: { gender: 'unknown', signature: '', is_official: 0, config_server: {}, ...profile },
    region: '浙江',
    level: 60,
    godLevel: 0,
    roles: [],
    ornaments: [],
    buildCount: 0,
    buildHeat: 0,
    ...more,
  };
  world.players.set(aid, player);
  return player;
}

/** The accounts that a developer can log in as. */
function seedLogins(world: World): void {
  const now = world.startedAt;
  const first = addPlayer(
    world,
    {
      appuid: 10001,
      nickname: '守灯人岑',
      headurl: pictureUrl(world.baseUrl, 'avatar', 'archer-ash'),
      gender: 'female',
      signature: '灯还亮着，就还没到认输的时候。',
    },
    {
      region: '浙江',
      buildCount: 6,
      buildHeat: 18400,
      login: { phone: '138****0621', note: '四个角色，两个服务器' },
      roles: [
        role(world, 58210031, '岑灯', 4, '女', 1011, 60, 865, {
          defaultRole: true,
          online: true,
          lastLoginTime: now - 2 * HOUR,
        }),
        role(world, 58210107, '岑夜', 7, '男', 1002, 60, 312, { lastLoginTime: now - 30 * HOUR }),
        role(world, 58210344, '灯下黑', 1, '男', 1011, 60, 74, { lastLoginTime: now - 90 * HOUR }),
        role(world, 58211290, '替补奶妈', 8, '女', 1002, 42, 0, {
          lastLoginTime: now - 700 * HOUR,
        }),
      ],
    },
  );
  seedOrnaments(world, first);
  const worn = first.ornaments[0];
  worn.equipped = true;
  first.profile.headPhotoFrame = worn;

  const second = addPlayer(
    world,
    {
      appuid: 10002,
      nickname: '赤砂旅团长',
      headurl: pictureUrl(world.baseUrl, 'avatar', 'wolf-ember'),
      gender: 'male',
      signature: '旅团常年缺一个奶。',
      config_server: { is_creator: '1' },
    },
    {
      region: '四川',
      buildCount: 14,
      buildHeat: 96500,
      login: { phone: '186****7755', note: '两个角色，配装作者' },
      roles: [
        role(world, 61330018, '赤砂', 2, '男', 1004, 60, 1207, {
          defaultRole: true,
          lastLoginTime: now - 5 * HOUR,
        }),
        role(world, 61330920, '赤砂的账房', 6, '女', 1004, 60, 233, {
          lastLoginTime: now - 50 * HOUR,
        }),
      ],
    },
  );
  seedOrnaments(world, second);

  addPlayer(
    world,
    {
      appuid: 10003,
      nickname: '刚下船的旅人',
      headurl: '',
      signature: '',
    },
    {
      region: '江苏',
      level: 1,
      login: { phone: '159****3308', note: '没有角色，可绑定烬月一区 70010001' },
    },
  );
}

function seedCommunity(world: World): void {
  const { random } = world;
  for (const official of OFFICIAL_SEEDS) {
    addPlayer(
      world,
      {
        appuid: official.appuid,
        nickname: official.name,
        headurl: pictureUrl(world.baseUrl, 'avatar', official.avatar),
        signature: official.about,
        is_official: official.flag === 'is_official' ? 1 : 0,
        config_server: { [official.flag]: '1' },
      },
      { region: '浙江', godLevel: 999 },
    );
  }
  PLAYER_SEEDS.forEach(([nickname, avatar, region, level, godLevel, signature], i) => {
    const frame = random.chance(0.4)
      ? random.pick(['brass', 'ember', 'iron', 'frost', 'moss', 'crown', 'wing'])
      : '';
    addPlayer(
      world,
      {
        appuid: 20001 + i,
        nickname,
        headurl: pictureUrl(world.baseUrl, 'avatar', avatar),
        gender: random.pick(['male', 'female', 'unknown']),
        signature,
        config_server: i === 3 || i === 23 ? { is_creator: '1' } : {},
        headPhotoFrame: frame
          ? { propUid: `f${i}`, itempic: pictureUrl(world.baseUrl, 'frame', frame) }
          : undefined,
      },
      {
        region,
        level,
        godLevel,
        buildCount: random.int(0, 22),
        buildHeat: random.int(10, 90_000),
      },
    );
  });
}

function seedFollows(world: World): void {
  const { random } = world;
  const players = [...world.players.keys()].filter((aid) => Number(aid) > 20000);
  for (const aid of players) {
    world.follows.set(aid, new Set(random.shuffle(players).slice(0, random.int(3, 12))));
    world.follows.get(aid)!.delete(aid);
    if (random.chance(0.45)) world.follows.get(aid)!.add('10001');
    if (random.chance(0.6)) world.follows.get(aid)!.add('10002');
  }
  world.follows.set(
    '10001',
    new Set(['9001', '20002', '20004', '20009', '20012', '20024', '10002']),
  );
  world.follows.set('10002', new Set(['9001', '20001', '20010', '20029', '10001']));
}

/** Roles that can be bound, and ones that answer with a refusal. */
function seedFreeRoles(world: World): void {
  world.freeRoles = [
    { host: 1011, role: role(world, 70010001, '初雪未消', 5, '女', 1011, 60, 88) },
    { host: 1012, role: role(world, 70010002, '磨刀霍霍', 3, '男', 1012, 55, 0) },
    {
      host: 1011,
      role: role(world, 70010003, '别人的剑', 2, '男', 1011, 60, 501),
      ownedBy: 'other',
    },
    {
      host: 1012,
      role: role(world, 70010004, '远方来客', 6, '女', 1012, 60, 9),
      ownedBy: 'foreign',
    },
  ];
}

export function seedAccounts(world: World): void {
  world.servers = SERVERS.map(([h, n]) => ({ h, n })).sort((a, b) => a.n.localeCompare(b.n, 'zh'));
  seedLogins(world);
  seedCommunity(world);
  seedFollows(world);
  seedFreeRoles(world);
}
