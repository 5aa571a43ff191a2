import type { GameRole } from '../../src/core/records/account';
import type { Player, World } from '../world/types';
import { ok, refuse, withPlayer, type Commands } from './command';

function bind(world: World, player: Player, host: number, uid: number) {
  if (player.roles.length) return refuse(702, '您已经绑定过，请先解绑');
  const found = world.freeRoles.find((entry) => entry.host === host && entry.role.uid === uid);
  if (!found) return refuse(701, '输入的游戏角色不存在');
  if (found.ownedBy === 'other') return refuse(703, '该角色已被其他账号绑定');
  if (found.ownedBy === 'foreign') return refuse(706, '该角色属于其它账号');
  // The player would confirm the mail in the game; here that happens at once.
  world.freeRoles = world.freeRoles.filter((entry) => entry !== found);
  player.roles = [{ ...found.role, defaultRole: true, lastLoginTime: Date.now() }];
  return ok();
}

/** Unbound roles can be bound again. */
function release(world: World, player: Player): void {
  const hostOf = (role: GameRole) => world.servers.find(({ n }) => n === role.hostName)?.h ?? 0;
  world.freeRoles.push(...player.roles.map((role) => ({ host: hostOf(role), role })));
  player.roles = [];
}

export const roleCommands: Commands = {
  avatar_my_roles: ({ player }) => ok({ avatars: player?.roles ?? [] }),

  user_set_default_role: withPlayer(({ body, player }) => {
    const uid = Number(body.uid);
    if (!player.roles.some((role) => role.uid === uid)) return refuse(701, '角色不存在');
    player.roles = player.roles.map((role) => ({ ...role, defaultRole: role.uid === uid }));
    return ok();
  }),

  user_serverlist: ({ world }) => ok({ serverlist: world.servers }),

  user_bind_request: withPlayer(({ world, body, player }) =>
    bind(world, player, Number(body.hostnum), Number(body.uid)),
  ),

  user_unbind: withPlayer(({ world, player }) => {
    release(world, player);
    return ok();
  }),
};
