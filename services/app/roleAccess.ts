import type { GameRole } from '../../src/core/records/account';
import type { ServerReply } from '../../src/core/records/serverReply';
import { findPlayer } from '../world/players';
import type { Player } from '../world/types';
import { refuse, withPlayer, type Call, type Command, type Commands } from './command';

type RoleCommand<Caller = Call> = (call: Caller & { role: GameRole }) => ServerReply<unknown>;

function runFor<Caller extends Call>(
  owner: Player | undefined,
  call: Caller,
  run: RoleCommand<Caller>,
) {
  const role = owner?.roles.find(({ uid }) => uid === Number(call.body.uid));
  return role ? run({ ...call, role }) : refuse(701, '角色不存在');
}

/** For a command about the caller's own role `uid`. */
export const withOwnRole = (run: RoleCommand<Required<Call>>): Command =>
  withPlayer((call) => runFor(call.player, call, run));

/** For a command about role `uid` of account `appuid`; guests may look too. */
const withOthersRole =
  (run: RoleCommand): Command =>
  (call) =>
    runFor(findPlayer(call.world, Number(call.body.appuid)), call, run);

/** For a command that is about another player when it names one, else about the caller. */
export const withRole =
  (run: RoleCommand): Command =>
  (call) =>
    (Number(call.body.appuid) > 0 ? withOthersRole : withOwnRole)(run)(call);

/** Both forms of each command: "<prefix>_my_<name>" and "<prefix>_other_<name>". */
export const myAndOther = (prefix: string, runs: Record<string, RoleCommand>): Commands =>
  Object.fromEntries(
    Object.entries(runs).flatMap(([name, run]) => [
      [`${prefix}_my_${name}`, withOwnRole(run)],
      [`${prefix}_other_${name}`, withOthersRole(run)],
    ]),
  );
