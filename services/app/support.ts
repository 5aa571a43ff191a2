import { deletions, IDENTITY } from '../world/deletions';
import { setSharing, sharingOf } from '../world/sharing';
import { ok, refuse, withPlayer, type Commands } from './command';

const CHINA_OFFSET = 8 * 3_600_000;

export const supportCommands: Commands = {
  user_feedback: ({ world, body }) => {
    world.control.note('feedback', 'user_feedback', body);
    return ok();
  },

  user_equipment_feedback: ({ world, body }) => {
    world.control.note('feedback', 'user_equipment_feedback', body);
    return ok();
  },

  privacy_daily_report_rank_switch: withPlayer(({ world, player }) =>
    ok(sharingOf(world, player.aid)),
  ),

  privacy_set_daily_report_rank_switch: withPlayer(({ world, body, player }) => {
    if (!Array.isArray(body.uids)) return refuse(400, '参数错误');
    const asked = body.uids as unknown[];
    const flag = (name: string) => (body[name] === 1 ? 1 : 0);
    setSharing(world, player.aid, {
      dailyReport: flag('dailyReport'),
      fuben: flag('fuben'),
      equipment: flag('equipment'),
      hellfire: flag('hellfire'),
      warSong: flag('warSong'),
      uids: player.roles.map(({ uid }) => uid).filter((uid) => asked.includes(uid)),
    });
    return ok();
  }),

  /** Offers the account deletion; a production build also takes it for the store's review. */
  accountdel_open_check: ({ world }) => ok({ open: world.config.accountdel_open === true }),

  accountdel_authentication: withPlayer(({ world, body, player }) => {
    const right = body.name === IDENTITY.name && body.shenfenzheng === IDENTITY.shenfenzheng;
    if (!right) return refuse(604, '身份信息验证失败');
    deletions(world).verified.add(player.aid);
    return ok();
  }),

  accountdel_delete: withPlayer(({ world, body, player }) => {
    const { verified, coolingOff, deleted } = deletions(world);
    if (!verified.has(player.aid)) return refuse(604, '身份验证未通过');
    const { action } = body;
    if (action === 1) coolingOff.add(player.aid);
    else if (action === 2) deleted.add(player.aid);
    else return refuse(400, '参数错误');
    const deltime = new Date(Date.now() + CHINA_OFFSET).toISOString().slice(0, 19);
    return ok({ action, deltime: deltime.replace('T', ' ') });
  }),
};
