import type { LatestRole } from '../../src/core/records/roleData';
import { collectionEntries, collectionSummary } from '../world/game/collections';
import { loadoutOf } from '../world/game/loadouts';
import { latestRole } from '../world/game/roles';
import { secretSkillsByRole } from '../world/game/savedBuilds';
import { battleLevel, inventoryDetail, resonance, roleSheet } from '../world/game/sheets';
import { findPlayer } from '../world/players';
import { ok, refuse, type Commands } from './command';
import { myAndOther } from './roleAccess';

export const roleSheetCommands: Commands = {
  ...myAndOther('avatar', {
    simple_info: ({ world, role }) => ok(roleSheet(world, loadoutOf(world, role))),
    inventory_detail: ({ world, role }) => ok(inventoryDetail(world, loadoutOf(world, role))),
    skill_detail: ({ world, role }) => ok({ skill_list: loadoutOf(world, role).skills }),
    shiyuemoxia_detail: ({ world, role }) => ok({ shiyuemoxia: loadoutOf(world, role).box }),
    godskill_detail: ({ world, role }) => ok({ godskill: secretSkillsByRole(world).get(role.uid) }),
    collection_statistics: ({ world, role }) => ok(collectionSummary(world, role)),
    collection_kind_detail: ({ world, body, role }) =>
      ok({ collections: collectionEntries(world, role, Number(body.kind)) }),
  }),

  avatar_other_latest_role({ world, body }) {
    const player = findPlayer(world, Number(body.appuid));
    const role = player && latestRole(player);
    if (!role) return refuse(701, '该玩家还没有绑定角色');
    const worn = loadoutOf(world, role);
    return ok({
      ...role,
      attStr: battleLevel(worn),
      resonanceValue: resonance(worn),
    } satisfies LatestRole);
  },
};
