/** @jest-environment node */
import { BDRankColumn } from '../../src/core/enums/buildRank';
import type { BuildDetail, HotBuildRef } from '../../src/core/records/builds';
import type { BuildInfo } from '../../src/core/records/equipment';
import type { TimelineItem } from '../../src/core/records/social';
import { SocialApi } from '../../src/data/social/socialApi';
import { Call } from '../social/call';
import { rankCommands } from '../social/commands/ranks';
import { sum } from '../world/game/numbers';
import { sampleBuildPost, sampleOtherPlayer, sampleSecretSkillPost } from '../world/game/samples';
import { mailsOf } from '../world/mails';
import { findPosts } from '../world/posts';
import { testClient } from './testClient';

const [TWO_WEAPONS, ONE_WEAPON, BEGINNER] = [58210031, 58210107, 58211290];

let client: ReturnType<typeof testClient>;
// The tests below add posts, saves and mails and compare counts before and after, so each one
// starts with a client of its own.
beforeEach(() => {
  client = testClient();
});

/**
 * Calls the ranking command of the social service directly instead of going through `client`. The
 * column is the last part of the rank's name, and the cursor stays 0, so a test that needs more
 * rows has to raise `limit`.
 */
function rank(column: string, find_tags: string[], limit = 10): TimelineItem[] {
  const rank_name = `r58_build_collocation_scheme_save_action_rank_${column}`;
  const call = new Call(client.world, '10001', { rank_name, find_tags, cursor: 0, limit });
  const reply = rankCommands[SocialApi.GetCustomRank](call) as {
    data: { timeline: TimelineItem }[];
  };
  return reply.data.map(({ timeline }) => timeline);
}

/**
 * A row without the score gives NaN, which fails the comparisons with a number below instead of
 * passing as 0.
 */
const scoreOf = (row: TimelineItem) => Number(row.config_server?.bd_rank_save_action);
const table = (key: string) => client.ask('get_kv_config', { keys: [key] })[key].cfg;

test('a role wears the same items in its sheet, its build and the encyclopedia', () => {
  const { ask, world } = client;
  const worn = ask<BuildDetail>('avatar_my_inventory_detail', { uid: TWO_WEAPONS });
  const { buildid } = sampleBuildPost(world).extra;
  expect(ask('build_inventory_detail', { buildid })).toEqual(worn);

  // A worn item may come from either table, so both are searched as one list. An item missing from
  // both makes the destructuring of `find`'s result throw, which fails the test too.
  const listed = [
    ...ask('get_equipment_config').list,
    ...ask('get_suit_equipment_config').green_list,
  ];
  expect(worn.inventory_list).toHaveLength(16);
  for (const item of worn.inventory_list) {
    const { name, icon, attrs } = listed.find(({ id }) => id === item.inventoryId);
    expect([item.inventoryName, item.inventoryIcon, item.legendAttr]).toEqual([name, icon, attrs]);
  }
});

test.each([TWO_WEAPONS, ONE_WEAPON, BEGINNER])(
  'the summary of role %i lines up with its details',
  (uid) => {
    const { ask } = client;
    const sheet = ask('avatar_my_simple_info', { uid });
    const { inventory_list, suits } = ask<BuildDetail>('avatar_my_inventory_detail', { uid });
    // The sheet is the shorter version: the details may carry extra fields, but the arrays must
    // have the same length and order.
    expect(inventory_list).toMatchObject(sheet.inventory_list);
    expect(ask('avatar_my_skill_detail', { uid }).skill_list).toMatchObject(sheet.skill_list);
    expect(ask('avatar_my_shiyuemoxia_detail', { uid }).shiyuemoxia).toMatchObject(
      sheet.shiyuemoxia,
    );

    // No two items may share a position, and a position above 14 must occur exactly when
    // `weaonPose` isn't negative.
    const places = inventory_list.map(({ inventoryPosition }) => inventoryPosition);
    expect(new Set(places).size).toBe(places.length);
    expect(places.some((place) => place > 14)).toBe(sheet.weaonPose >= 0);
    expect(sheet.avatarattr.resonanceValue).toBe(
      sum(inventory_list, ({ legendGem }) => legendGem?.legendGemResonance),
    );
    // The ids are compared as arrays, so a suit must list its pieces in the order of the
    // inventory, not just the same pieces.
    for (const { id, inventoryIds } of suits!) {
      const pieces = inventory_list.filter(({ suitid }) => suitid === id);
      expect(inventoryIds).toEqual(pieces.map(({ inventoryId }) => inventoryId));
    }
  },
);

test('every seeded build opens, for guests too, with the career of its post', () => {
  const posts = [...client.world.posts.values()].filter(({ extra }) => extra.buildid);
  // Guards the loop below, which would pass without checking anything if no post carried a build.
  expect(posts.length).toBeGreaterThan(100);
  for (const { extra } of posts) {
    // The empty last argument asks as a guest. This works because the commands made by `withBuild`
    // don't look at the player.
    const info = client.ask<BuildInfo>('build_info_by_buildid', { buildid: extra.buildid }, '');
    expect(info.avatar.career).toBe(extra.career);
  }
});

test("another player's latest role has the battle level of its sheet", () => {
  const { appuid, role } = sampleOtherPlayer(client.world);
  const { avatarattr } = client.ask('avatar_other_simple_info', { appuid, uid: role.uid }, '');
  expect(client.ask('avatar_other_latest_role', { appuid }, '')).toMatchObject({
    uid: role.uid,
    attStr: avatarattr.attStr,
  });
});

describe('rankings', () => {
  // Searches the serialized build, so the name counts wherever it is worn: `"inventoryName":"X"`
  // matches through its ending `Name":"X"`. The closing quote keeps a longer name that merely
  // begins with X from matching.
  const wears = (build: BuildDetail, row: TimelineItem) =>
    JSON.stringify(build).includes(`Name":"${row.content}"`);

  test.each([
    [BDRankColumn.LInv, 'linv'],
    [BDRankColumn.GInv, 'ginv'],
    [BDRankColumn.LGem, 'lgem'],
    [BDRankColumn.NGem, 'ngem'],
  ])('the hot builds of each item in %s wear it', (column, key) => {
    const rows = rank(column, ['TAGS-CAREER-4', 'TAGS-LV-ALL', 'TAGS-PLAYTYPE-ALL']);
    expect(rows.length).toBeGreaterThan(5);
    // `sort` works in place, so the expected side sorts a second array. Equality means the scores
    // never rise from one row to the next; ties are allowed.
    expect(rows.map(scoreOf)).toEqual(rows.map(scoreOf).sort((a, b) => b - a));
    for (const row of rows) {
      const { id } = JSON.parse(row.extra);
      expect(table(`${key}_cfg_for_bdrank`)).toHaveProperty(String(id));
      const bds: HotBuildRef[] = client.ask('build_bdrank_get_hot_by_item', { column, id }).bds;
      // An empty list would skip the loop below and hide an item that is ranked but worn in no hot
      // build.
      expect(bds).not.toEqual([]);
      for (const { message_id } of bds) {
        const { buildid } = client.world.posts.get(message_id)!.extra;
        expect(wears(client.ask('build_inventory_detail', { buildid }), row)).toBe(true);
      }
    }
  });

  test('ranked builds follow the filter', () => {
    const rows = rank(BDRankColumn.BD, ['TAGS-CAREER-7', 'TAGS-LV-ALL', 'TAGS-PLAYTYPE-8']);
    // The set reduces the rows to their distinct tag lists, so a single stray row fails the test,
    // and so does an empty ranking.
    expect(new Set(rows.map(({ tags }) => tags?.join()))).toEqual(
      new Set(['TAGS-CAREER-7,TAGS-LV-ALL,TAGS-PLAYTYPE-8']),
    );
  });

  test("each career's pets share 100 %, all in one page", () => {
    // All careers share this one page, so the limit must cover every row; a row cut off would
    // leave its career's sum short.
    const rows = rank(BDRankColumn.PET, [], 210);
    for (let career = 1; career <= 8; career++) {
      const own = rows.filter(({ tags }) => tags?.includes(`TAGS-CAREER-${career}`));
      // The scores are hundredths of a percent: 2,500 would be a share of 25 %, and 10,000 is the
      // whole.
      expect(sum(own, scoreOf)).toBe(10_000);
    }
  });

  test("a pet feature's count is that of its combinations", () => {
    const [row] = rank(BDRankColumn.PET_SKILL, ['TAGS-CAREER-2']);
    const command = 'build_bdrank_get_hot_featuregroup_by_feature';
    // The row's `extra` is sent as the request body unchanged, so it has to hold the `id` and
    // `career` that the command reads.
    const { featureGroups } = client.ask(command, JSON.parse(row.extra));
    expect(sum<{ useCount: number }>(featureGroups, ({ useCount }) => useCount)).toBe(scoreOf(row));
  });

  test('the secret-skill tables know every ranked set', () => {
    const sets = rank(BDRankColumn.MIJI, ['TAGS-CAREER-4']).map((row) => JSON.parse(row.extra));
    expect(sets).toHaveLength(6);
    for (const { bdLogInfo: set } of sets) {
      expect(table('godskill_type')[set.godSkillType]).toBeDefined();
      for (const id of set.activedGodSkillList) expect(table('godskill_skill')[id]).toBeDefined();
      // Checks both directions. A set without an extra skill looks up the key "undefined", which
      // the table must not have, and the right side is false as well; a set with one must find its
      // id.
      expect(set.extraGodSkillId in table('godskill_extraskill')).toBe('extraGodSkillId' in set);
    }
  });
});

describe('publishing and saving', () => {
  const draft = (snapshotid: string) => ({
    snapshotid,
    content: '%新配装% #Mirendel# 说明',
    media_type: 2,
    media_url: [{ url: 'http://stand-in/card.jpg' }],
    extra: { contentInfo: [{ type: 'title', text: '新配装' }], bdId: '' },
  });

  test("a library's snapshot becomes the newest build of both columns", () => {
    const { ask, world } = client;
    const { id, buildinfo } = ask('build_snapshot', { uid: TWO_WEAPONS, gameIndex: 1 });
    // Without `gameIndex` the snapshot takes variant 0, with 1 it takes variant 1, so the two
    // builds must differ.
    expect(buildinfo).not.toEqual(ask('build_snapshot', { uid: TWO_WEAPONS }).buildinfo);
    expect(ask('build_info_by_buildid', { buildid: id })).toEqual(buildinfo);
    // The snapshot exists, but its role belongs to another player, so publishing it is refused
    // before any post is made.
    expect(client.send('build_post', draft(id), '10002').code).toBe(701);

    const { message_id } = ask('build_post', draft(id));
    // `build_post` files the post under all careers and under the career of the role, and it must
    // come first in both.
    for (const column of ['BUILD-CAREER-ALL', 'BUILD-CAREER-4']) {
      const [post] = findPosts(world, { category: 'build', column });
      expect(post.message_id).toBe(message_id);
      // The post carries a new build id, not that of the snapshot, yet both must open the same
      // equipment.
      expect(ask('build_info_by_buildid', { buildid: post.extra.buildid })).toEqual(buildinfo);
    }
  });

  test('a save fills the slot at that position, enters the history and counts in the ranking', () => {
    const { ask, world } = client;
    const { message_id, extra } = sampleBuildPost(world);
    // The saved build's first item serves as the probe: its ranking score is read before and after
    // the save.
    const [{ inventoryName }] = ask('build_inventory_detail', extra).inventory_list;
    const count = () =>
      scoreOf(rank(BDRankColumn.LInv, [], 200).find((row) => row.content === inventoryName)!);
    const before = count();

    ask('build_save_to_game', { uid: TWO_WEAPONS, buildid: extra.buildid, index: 3 });
    // `slice(2)` leaves the slots at positions 2, 3 and 4. Only the one at index 3 may be filled,
    // and since the array lengths must match, the role has exactly five slots.
    expect(ask('build_solt_info', { uid: TWO_WEAPONS }).solts.slice(2)).toMatchObject([
      { isUsed: false },
      { isUsed: true, name: '岑灯·守夜弓' },
      { isUsed: false },
    ]);
    expect(ask('build_save_history').rows[0].messageId).toBe(message_id);
    expect(count()).toBe(before + 1);
  });

  test.each([
    [TWO_WEAPONS, '成功'],
    [BEGINNER, '失败'],
  ])('saving secret skills to role %i is answered by mail: %s', (uid, outcome) => {
    // Both roles get the same set, so the outcome depends on the role alone. The first mail in the
    // list must be the one just sent, and its `extra` is the same for success and failure.
    const messageId = sampleSecretSkillPost(client.world).message_id;
    client.ask('build_save_godSkill_to_game', { uid, messageId });
    const [mail] = mailsOf(client.world, '10001');
    expect(mail.title).toContain(outcome);
    expect(JSON.parse(mail.extra!)).toEqual({ type: 'mijiSave', messageId });
  });
});

// The guest is told apart by 402, while a logged-in player who may not do something, or names
// something that doesn't exist, gets 701.
test.each([
  ['a guest', 'avatar_my_simple_info', { uid: TWO_WEAPONS }, '', 402],
  ["somebody else's role", 'build_snapshot', { uid: TWO_WEAPONS }, '10002', 701],
  ["somebody else's report", 'statistics_daily_report', { uid: TWO_WEAPONS }, '10002', 701],
  ['the wrong owner', 'fuben_list', { uid: TWO_WEAPONS, appuid: 10002 }, '10001', 701],
  ['a player without roles', 'avatar_other_latest_role', { appuid: 20036 }, '10001', 701],
  ['an empty library', 'build_snapshot', { uid: TWO_WEAPONS, gameIndex: 2 }, '10001', 701],
  ['an unknown build', 'build_info_by_buildid', { buildid: 'gone' }, '10001', 701],
  [
    'another career',
    'build_save_to_game',
    { uid: ONE_WEAPON, buildid: 'r401', index: 0 },
    '10001',
    701,
  ],
  [
    'a locked slot',
    'build_save_to_game',
    { uid: ONE_WEAPON, buildid: 'r701', index: 3 },
    '10001',
    701,
  ],
  [
    'an unknown match',
    'score_daily_battle_record_detail',
    { _id: 'match0-58210031' },
    '10001',
    701,
  ],
])('%s is refused by %s', (_, command, body, aid, code) => {
  // Uses `send`, because here the code of the reply is compared and not its data.
  expect(client.send(command, body, aid).code).toBe(code);
});
