import type { DressItem } from '../../src/core/records/account';
import { ornamentsOf } from '../world/ornaments';
import type { Player } from '../world/types';
import { ok, refuse, withPlayer, type Commands } from './command';

/** Where the profile carries the worn item of each kind. */
const PLACES = { '1': 'headPhotoFrame', '2': 'tailIcon', '3': 'background' } as const;

function wear(player: Player, item: DressItem, on: boolean): void {
  const kind = item.itemtype as keyof typeof PLACES;
  for (const other of player.ornaments) if (other.itemtype === kind) other.equipped = false;
  item.equipped = on;
  player.profile = { ...player.profile, [PLACES[kind]]: on ? { ...item } : undefined };
}

const withItem = (run: (player: Player, item: DressItem) => ReturnType<typeof refuse> | void) =>
  withPlayer(({ body, player }) => {
    const item = player.ornaments.find(({ propUid }) => propUid === body.propUid);
    if (!item) return refuse(701, '尚未拥有该装扮');
    return run(player, item) ?? ok();
  });

export const ornamentCommands: Commands = {
  ornaments_get_user_all_ornaments: withPlayer(({ world, body, player }) =>
    ok({
      items: ornamentsOf(world, player).filter(({ itemtype }) => itemtype === String(body.kind)),
    }),
  ),
  ornaments_equip_user_ornaments: withItem((player, item) => {
    const { expireTs = 0 } = item;
    if (expireTs !== -1 && expireTs * 1000 < Date.now()) return refuse(701, '该装扮已过期');
    return wear(player, item, true);
  }),
  ornaments_unequip_user_ornaments: withItem((player, item) => wear(player, item, false)),
  ornaments_unset_red_dot: withItem((_player, item) => {
    item.redDot = false;
  }),
};
