import type { SaveHistoryRow } from '../../src/core/records/builds';
import { domainData } from '../world/domainData';
import { newId } from '../world/newId';
import { addNotice } from '../world/notices';
import { countUp } from '../world/posts';
import { NOTIFY, type Player, type World } from '../world/types';
import { ok, refuse, withPlayer, type Commands } from './command';

const SLOTS = ['主力', '副本', '战歌', '备用', '空位'];
const TAGS = '挑战秘境 大师秘境 圣迹战歌 工会战 魔神 速刷 生存 平民 萌新 单人 团队 娱乐'.split(' ');

/** Builds that a player saved into the game, newest first. */
const savedBuilds = (world: World, aid: string) =>
  domainData<SaveHistoryRow[]>(world, `saved-builds-${aid}`, () => []);

const slotsOf = (world: World, uid: unknown) =>
  domainData(world, `build-slots-${uid}`, () => [...SLOTS]);

export function saveBuild(
  world: World,
  player: Player,
  order: { uid: number; buildid: string; index: number; saveTime?: number },
): boolean {
  const role = player.roles.find(({ uid }) => uid === order.uid);
  const post = [...world.posts.values()].find(({ extra }) => extra.buildid === order.buildid);
  if (!role || !post) return false;
  const [title, , ...topics] = post.extra.contentInfo ?? [];
  slotsOf(world, role.uid)[order.index] = title.text;
  savedBuilds(world, player.aid).unshift({
    id: newId(world, 'save'),
    messageId: post.message_id,
    saveTime: order.saveTime ?? Date.now(),
    svrName: role.hostName,
    roleName: role.name,
    title: title.text,
    career: post.extra.career ?? 0,
    topics: topics.filter(({ type }) => type === 'topic').map(({ text }) => text),
    media: post.media_url[0]?.url ?? '',
  });
  countUp(post, 'save_action_count');
  addNotice(world, post.aid, {
    type: NOTIFY.buildSaved,
    fromAid: player.aid,
    messageId: post.message_id,
    ts: order.saveTime,
  });
  return true;
}

export const buildCommands: Commands = {
  build_save_history: withPlayer(({ world, body, player }) => {
    const all = savedBuilds(world, player.aid);
    const from = Number(body.cursor ?? 0);
    const to = from + Number(body.limit ?? 10);
    return ok({ rows: all.slice(from, to), nextCursor: to < all.length ? to : -1 });
  }),

  build_del_save_history: withPlayer(({ world, body, player }) => {
    const all = savedBuilds(world, player.aid);
    const at = all.findIndex(({ id }) => id === body.id);
    if (at < 0) return refuse(701, '这条记录已经不在了');
    all.splice(at, 1);
    return ok();
  }),

  build_solt_info: withPlayer(({ world, body }) =>
    ok({
      solts: slotsOf(world, body.uid).map((name, index) => ({ index, name, isUsed: index === 0 })),
    }),
  ),

  build_save_to_game: withPlayer(({ world, body, player }) => {
    const { uid, buildid, index } = body;
    const order = { uid: Number(uid), buildid: String(buildid), index: Number(index) };
    return saveBuild(world, player, order) ? ok() : refuse(701, '配装或角色不存在');
  }),

  bd_bdtag_get: () => ok({ rows: TAGS.map((name, i) => ({ id: i + 1, name })) }),
};
