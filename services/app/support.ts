import { ok, refuse, withPlayer, type Commands } from './command';

const DAY = 86_400_000;

export const supportCommands: Commands = {
  user_feedback: ({ world, body }) => {
    world.control.note('feedback', 'user_feedback', body);
    return ok();
  },

  user_equipment_feedback: ({ world, body }) => {
    world.control.note('feedback', 'user_equipment_feedback', body);
    return ok();
  },

  /** The store-review mode; a test opens it with a fault. */
  accountdel_open_check: () => ok({ open: false }),

  accountdel_authentication: withPlayer(({ world, body, player }) => {
    const right = /^\d{17}[\dXx]$/.test(String(body.shenfenzheng)) && String(body.name).length > 1;
    if (!right) return refuse(604, '身份信息验证失败');
    world.domains.set(`identity-${player.aid}`, true);
    return ok();
  }),

  accountdel_delete: withPlayer(({ world, body, player }) => {
    if (!world.domains.get(`identity-${player.aid}`)) return refuse(604, '身份验证未通过');
    const action = Number(body.action);
    const end = new Date(Date.now() + (action === 1 ? 15 * DAY : 0));
    const deltime = end.toISOString().slice(0, 19).replace('T', ' ');
    if (action === 2) world.players.delete(player.aid);
    return ok({ action, deltime });
  }),
};
