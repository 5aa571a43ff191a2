/*
 * Lets a logged-in player publish a post or ask for a role's invite code, and lets anyone file a
 * report. A post has its words checked before it is stored; a report is just noted on the world's
 * control.
 */
import type { TimelineExtra, TimelineMedia } from '../../src/core/records/social';
import { addPost } from '../world/posts';
import { isClean } from '../world/words';
import { ok, refuse, withPlayer, type Commands } from './command';

export const communityCommands: Commands = {
  /** Posts of special events use this command; the record's `extra` comes as an object. */
  avatar_send_rq_message: withPlayer(({ world, body, player }) => {
    const content = String(body.content ?? '');
    if (!isClean(content)) return refuse(715, '内容涉及违规，请修改后再提交！');
    const post = addPost(world, {
      aid: player.aid,
      category: String(body.category),
      columns: body.columns as string[],
      content,
      media_type: Number(body.media_type),
      media_url: (body.media_url ?? []) as TimelineMedia[],
      extra: (body.extra ?? {}) as TimelineExtra,
      location: String(body.location ?? '{}'),
    });
    return ok({ message_id: post.message_id });
  }),

  avatar_get_invite_code: withPlayer(({ world, body, player }) => {
    // Searches the player's own roles only, so somebody else's uid ends in the same 900.
    const role = player.roles.find(({ uid }) => uid === Number(body.uid));
    const server = world.servers.find(({ n }) => n === role?.hostName);
    // Roles that never reached the last level have no code yet.
    if (!role || !server || role.lv < 60) return refuse(900, '该角色暂无邀请码');
    // Derived from the uid, so a role keeps its code: 58210031 × 7919 is 5VRISS2P in base 36, and
    // the last six characters give RISS2P.
    const code = (role.uid * 7919).toString(36).toUpperCase().slice(-6);
    return ok({ code, serverName: server.n });
  }),

  user_report({ world, body }) {
    world.control.note('report', 'user_report', body);
    return ok();
  },
};
