/*
 * Answers the commands about a role's game activities, its progress in types of play and its
 * choice of which types to track. Progress is computed from the role's `uid` and not stored, so it
 * is the same on every call. What is stored is the list of tracked keys per role, which the reward
 * list and the settings list both read through `trackedTypes`. Most handlers go through
 * `withOwnRole`, which settles the role before they run.
 */
import type {
  GameActivity,
  GameRewardItem,
  PlayTypeSetting,
  RewardMetric,
} from '../../../src/core/records/welfare';
import { pictureUrl } from '../../media/catalog';
import { domainData } from '../../world/domainData';
import type { Player, World } from '../../world/types';
import { itemPicture, type ItemName } from '../../world/welfare/rewards';
import { walletOf } from '../../world/welfare/wallet';
import { ok, refuse, withPlayer, type Call, type Commands } from '../command';

const HOUR = 3_600_000;

/**
 * The order of `rewards` matters, as earlier ones are reached first. For a `sub` type the first
 * task sums up the others, so its total should be their number. A total of 0 would break the
 * division in `progress`.
 */
interface PlayType {
  key: string;
  title: string;
  metric: RewardMetric;
  tasks: [title: string, total: number][];
  rewards: ItemName[];
  client?: { highlight?: boolean; type?: 'sub' };
  tag?: string;
}

/**
 * The order matters: the first four are tracked by a role that hasn't chosen, and the settings
 * list shows untracked types in this order.
 */
const PLAY_TYPES: PlayType[] = [
  {
    key: 'bounty',
    title: '每日悬赏',
    metric: 'day',
    tasks: [['每日悬赏', 8]],
    rewards: ['gold', 'flask'],
    client: { highlight: true },
    tag: 'double',
  },
  {
    key: 'activity',
    title: '每日活跃',
    metric: 'day',
    tasks: [
      ['每日活跃', 2],
      ['通关地下城', 2],
      ['击败精英怪物', 20],
    ],
    rewards: ['dust', 'key'],
    client: { type: 'sub' },
  },
  {
    key: 'rift',
    title: '秘境挑战',
    metric: 'week',
    tasks: [
      ['秘境首通', 3],
      ['组队秘境', 5],
    ],
    rewards: ['rune', 'shard', 'scroll'],
  },
  {
    key: 'tower',
    title: '高塔试炼',
    metric: 'month',
    tasks: [['高塔试炼', 4]],
    rewards: ['chest'],
  },
  { key: 'raid', title: '首领讨伐', metric: 'week', tasks: [['首领讨伐', 2]], rewards: ['shard'] },
  {
    key: 'season',
    title: '赛季旅程',
    metric: 'month',
    tasks: [['赛季旅程', 6]],
    rewards: ['crown'],
  },
  { key: 'arena', title: '战场首胜', metric: 'day', tasks: [['战场首胜', 1]], rewards: ['dust'] },
];

/**
 * The hours count from the start of the world, not from the request, so the end time stays put
 * between calls.
 */
const ACTIVITIES: [title: string, icon: string, hoursLeft: number, rewards: ItemName[]][] = [
  ['霜喉远征', 'pass-snow', 36, ['rune', 'scroll', 'gold']],
  ['猎龙者集结', 'dragon-fire', 9 * 24 + 6, ['chest', 'shard', 'dust', 'flask', 'key']],
];

/** The keys that each role tracks, in order. */
const tracking = (world: World) => domainData(world, 'tracking', () => new Map<number, string[]>());
/**
 * The default applies just to a role without an entry. A stored empty list stays empty and means
 * that nothing is tracked.
 */
const trackedKeys = (world: World, uid: number) =>
  tracking(world).get(uid) ?? PLAY_TYPES.slice(0, 4).map(({ key }) => key);
/**
 * Going through the keys first keeps the role's own order; a key that matches no type drops out.
 */
const trackedTypes = (world: World, uid: number) =>
  trackedKeys(world, uid).flatMap((key) => PLAY_TYPES.filter((type) => type.key === key));

/**
 * The remainder keeps each count between 0 and its total. For `uid` 7 the activity tasks start at
 * 7 % 3 = 1, 8 % 3 = 2 and 9 % 21 = 9; the first is then replaced by the number of finished
 * others, here 1.
 */
function progress(world: World, uid: number, type: PlayType): GameRewardItem[] {
  const tag = type.tag && pictureUrl(world.baseUrl, 'flag', type.tag);
  const counts = type.tasks.map(([, total], place) => (uid + place) % (total + 1));
  if (type.client?.type === 'sub') {
    // `place &&` leaves out the first task, which must not count itself.
    counts[0] = type.tasks.filter(([, total], place) => place && counts[place] === total).length;
  }
  // Rewards are spread evenly over a task: with two, the first is reached at half of the total and
  // the second at all of it. At 1 of 2, just the first is obtained.
  return type.tasks.map(([title, total], place) => {
    const obtain = counts[place];
    return {
      key: type.key,
      title,
      metric: type.metric,
      obtain,
      total,
      rewards: type.rewards.map((name, i) => ({
        icon: itemPicture(world, name),
        obtain: obtain / total >= (i + 1) / type.rewards.length,
      })),
      client: { ...type.client, tag },
    };
  });
}

/**
 * Runs a handler for a `uid` that must be one of the player's own roles, and wraps its result in
 * `ok`. The match is strict, so a `uid` sent as text is refused with 704.
 */
const withOwnRole = (run: (call: Call & { player: Player }, uid: number) => unknown) =>
  withPlayer((call) => {
    const role = call.player.roles.find(({ uid }) => uid === call.body.uid);
    return role ? ok(run(call, role.uid)) : refuse(704, '角色不存在');
  });

export const gameRewardCommands: Commands = {
  avatar_get_game_activitys: withOwnRole(({ world }) => ({
    items: ACTIVITIES.map(([title, icon, hoursLeft, rewards]): GameActivity => ({
      title,
      icon: pictureUrl(world.baseUrl, 'scene', icon),
      endTime: Math.floor((world.startedAt + hoursLeft * HOUR) / 1000),
      rewards: rewards.map((name) => ({ icon: itemPicture(world, name) })),
    })),
  })),

  avatar_get_game_rewards: withOwnRole(({ world, player }, uid) => ({
    items: trackedTypes(world, uid).flatMap((type) => progress(world, uid, type)),
    showNotify: walletOf(world, player).hasReadNote,
  })),

  statistics_play_type_list: withOwnRole(({ world }, uid) => {
    const tracked = trackedTypes(world, uid);
    // The set drops the second mention of a tracked type, which works because `trackedTypes`
    // returns the very objects of `PLAY_TYPES`. Tracking raid and bounty gives raid, bounty, then
    // the other five in table order.
    const items = [...new Set([...tracked, ...PLAY_TYPES])].map((type): PlayTypeSetting => {
      const { key, title, metric } = type;
      return { key, title, metric, enable: tracked.includes(type) };
    });
    return { items };
  }),

  statistics_update_play_type: withOwnRole(({ world, body }, uid) => {
    // A body without a list changes nothing and is still answered with `ok`. Unknown keys are
    // stored as they come and drop out on reading.
    if (Array.isArray(body.playTypes)) tracking(world).set(uid, body.playTypes.map(String));
  }),

  statistics_update_play_type_show_notify: withPlayer(({ world, player }) => {
    walletOf(world, player).hasReadNote = true;
    return ok();
  }),
};
