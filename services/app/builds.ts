/*
 * Answers the commands about builds: opening one by id, taking a snapshot of a role's equipment,
 * publishing it, saving it to a slot, and reading the save history and rankings. A build is stored
 * in the world as a role and a variant under an id. A snapshot registers such an id first;
 * `build_post` then registers the same role and variant under a second id, which the post carries
 * in `extra.buildid`. Saving looks for that post, so a snapshot that hasn't been published can't
 * be saved to a slot.
 */
import { CAREER_ALL, CareerIdToColumn } from '../../src/core/enums/career';
import type { BdLogInfo, BuildPostRecord, GameSlot } from '../../src/core/records/builds';
import type { BuildSnapshot } from '../../src/core/records/equipment';
import { hotBuilds, hotFeatureGroups } from '../world/game/buildRanks';
import { addBuild, findBuild } from '../world/game/builds';
import { loadoutOf, type Loadout } from '../world/game/loadouts';
import { ownerOf } from '../world/game/roles';
import { saveBuild, savedBuilds, saveSlotsOf, secretSkillsByRole } from '../world/game/savedBuilds';
import { buildInfo, inventoryDetail } from '../world/game/sheets';
import { addMail } from '../world/mails';
import { newId } from '../world/newId';
import { addPost, countUp } from '../world/posts';
import type { World } from '../world/types';
import { isClean } from '../world/words';
import { ok, refuse, withPlayer, type Command, type Commands } from './command';
import { pageOf } from './pageOf';
import { withOwnRole } from './roleAccess';

const TAGS = '挑战秘境 大师秘境 圣迹战歌 工会战 魔神 速刷 生存 平民 萌新 单人 团队 娱乐'.split(' ');

const [AVAILABLE, EMPTY, NOT_SHAREABLE] = [0, 1, 2];

/** A library's number is also its variant of the role's loadout. */
const LIBRARIES: Required<GameSlot>[] = [
  { index: 1, name: '魔神挑战', status: AVAILABLE },
  { index: 2, name: '备用方案', status: EMPTY },
  { index: 3, name: '试炼借用装', status: NOT_SHAREABLE },
];

/**
 * Wraps a reader so that it receives the loadout already found; an unknown id is answered with 701
 * and the reader doesn't run. No player is required, so guests can open builds too.
 */
const withBuild =
  (read: (world: World, loadout: Loadout) => unknown): Command =>
  ({ world, body }) => {
    const loadout = findBuild(world, body.buildid);
    return loadout ? ok(read(world, loadout)) : refuse(701, '配装不存在');
  };

/**
 * Goes through all posts until one matches. The id is turned into text first, so a number in the
 * request matches as well, and a missing id finds nothing.
 */
const postOfBuild = (world: World, buildid: unknown) =>
  [...world.posts.values()].find(({ extra }) => extra.buildid === String(buildid));

export const buildCommands: Commands = {
  build_info_by_buildid: withBuild(buildInfo),
  build_inventory_detail: withBuild(inventoryDetail),
  build_skill_detail: withBuild((_, { skills }) => ({ skill_list: skills })),

  build_game_slot_info: withOwnRole(() => ok({ slots: LIBRARIES })),

  build_snapshot: withOwnRole(({ world, body, role }) => {
    const library = LIBRARIES.find(({ index }) => index === body.gameIndex);
    // Without `gameIndex` the check is skipped and variant 0 is used. With 1 the library is
    // available and gives variant 1; 2 is refused as empty, and 9 is refused because no library
    // has that number.
    if (body.gameIndex != null && library?.status !== AVAILABLE) {
      return refuse(701, '该装备库无法分享');
    }
    const variant = library?.index ?? 0;
    const id = newId(world, 'snapshot');
    addBuild(world, id, role, variant);
    const buildinfo = buildInfo(world, loadoutOf(world, role, variant));
    return ok({ id, buildinfo } satisfies BuildSnapshot);
  }),

  build_post: withPlayer(({ world, body, player }) => {
    const { content, media_type, media_url, extra, snapshotid } = body as Partial<BuildPostRecord>;
    const snapshot = findBuild(world, snapshotid);
    // Compares the player objects themselves, so `ownerOf` must return the very object held as the
    // logged-in player.
    if (!snapshot || ownerOf(world, snapshot.role.uid) !== player) {
      return refuse(701, '配装数据已失效，请重新选择');
    }
    if (!content || !media_url?.length) return refuse(400, '参数错误');
    if (!isClean(content)) return refuse(715, '内容涉及违规，请修改后再提交！');
    const career = snapshot.role.careerId;
    // A fresh id for each post, so publishing one snapshot twice gives two posts with separate
    // builds.
    const buildid = newId(world, 'b');
    addBuild(world, buildid, snapshot.role, snapshot.variant);
    const post = addPost(world, {
      aid: player.aid,
      category: 'build',
      columns: [CareerIdToColumn(CAREER_ALL), CareerIdToColumn(career)],
      content,
      media_type: Number(media_type),
      media_url: media_url.map((picture) => ({ name: '', ...picture })),
      extra: { ...extra, buildid, career },
      location: JSON.stringify(extra?.ipInfo ?? {}),
    });
    player.buildCount += 1;
    return ok({ message_id: post.message_id });
  }),

  build_solt_info: withOwnRole(({ world, role }) => ok({ solts: saveSlotsOf(world, role) })),

  build_save_to_game: withOwnRole(({ world, body, player, role }) => {
    const post = postOfBuild(world, body.buildid);
    // An index past the unlocked slots, or one that isn't a number, yields undefined and is
    // refused below.
    const slot = saveSlotsOf(world, role)[Number(body.index)];
    if (!post) return refuse(701, '配装不存在');
    if (!slot) return refuse(701, '该方案栏位尚未解锁');
    if (post.extra.career !== role.careerId) return refuse(701, '配装与角色的职业不符');
    saveBuild(world, player, { role, post, slot });
    return ok();
  }),

  /** The game applies the set later and reports the outcome by mail. */
  build_save_godSkill_to_game: withOwnRole(({ world, body, player, role }) => {
    const post = world.posts.get(String(body.messageId));
    if (!post?.extra.bdLogInfo) return refuse(701, '秘技方案不存在');
    // Both outcomes answer 200. With `godLv` 0 neither the role's set nor the post's save count
    // changes, and the mail alone tells the player.
    const canLearn = role.godLv > 0;
    if (canLearn) {
      secretSkillsByRole(world).set(role.uid, post.extra.bdLogInfo as BdLogInfo);
      countUp(post, 'save_action_count');
    }
    addMail(world, player.aid, {
      title: canLearn ? '巅峰秘技保存成功' : '巅峰秘技保存失败',
      content: canLearn
        ? `「${post.content}」已保存至角色${role.name}，进入游戏即可使用。`
        : `角色${role.name}的巅峰点数不够，「${post.content}」未能保存。`,
      extra: { type: 'mijiSave', messageId: post.message_id },
    });
    return ok();
  }),

  // The cursor is a time, so that a record deleted between two pages makes the next one skip nothing.
  build_save_history: withPlayer(({ world, body, player }) => {
    // A missing cursor becomes Infinity, so the first page starts with the first record in the
    // list.
    const before = Number(body.cursor) || Infinity;
    // The cursor is the time of the last row already sent, so the comparison is strict: after a
    // page ending at 500, the next one takes times below 500. This relies on the list being
    // ordered newest first.
    const older = savedBuilds(world, player.aid).filter(({ saveTime }) => saveTime < before);
    const { rows, nextCursor } = pageOf(older, { limit: body.limit });
    // The position that `pageOf` returns only tells whether more rows follow; the client gets the
    // last row's time instead.
    return ok({ rows, nextCursor: nextCursor < 0 ? -1 : rows.at(-1)!.saveTime });
  }),

  build_del_save_history: withPlayer(({ world, body, player }) => {
    const all = savedBuilds(world, player.aid);
    const at = all.findIndex(({ id }) => id === body.id);
    if (at < 0) return refuse(701, '这条记录已经不在了');
    // Edits the array in place, so the deletion lasts only if `savedBuilds` returns the stored
    // list and not a copy.
    all.splice(at, 1);
    return ok();
  }),

  build_bdrank_get_hot_by_item: ({ world, body }) =>
    ok({ bds: hotBuilds(world, String(body.column), Number(body.id)) }),

  build_bdrank_get_hot_featuregroup_by_feature: ({ world, body }) =>
    ok({ featureGroups: hotFeatureGroups(world, Number(body.id), Number(body.career)) }),

  bd_bdtag_get: () => ok({ rows: TAGS.map((name, i) => ({ id: i + 1, name })) }),
};
