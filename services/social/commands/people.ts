import { relation, socialUser } from '../../world/players';
import { fanCount, fansOf, follow, followCount, followsOf, unfollow } from '../../world/relations';
import { searchPlayers } from '../../world/socialSearch';
import { CODE, Refusal, type Call, type CommandTable } from '../call';

function target(call: Call): string {
  call.mustBePlayer();
  const aid = call.text('target');
  if (!call.world.players.has(aid)) throw new Refusal(CODE.noSuchPlayer, 'aid not found');
  return aid;
}

export function userPage(call: Call, aids: readonly string[]) {
  const { rows, next_cursor } = call.page(aids);
  return { users: rows.map((aid) => socialUser(call.world, aid, call.aid)), next_cursor };
}

const asked = (call: Call) => call.text('aid') || call.aid;
const follows = (call: Call) => ({ data: userPage(call, followsOf(call.world, asked(call))) });
const fans = (call: Call) => ({ data: userPage(call, fansOf(call.world, asked(call))) });

export const peopleCommands: CommandTable = {
  3: (call) => {
    follow(call.world, call.aid, target(call));
    return { data: {} };
  },
  5: (call) => {
    unfollow(call.world, call.aid, target(call));
    return { data: {} };
  },
  37: (call) => {
    const aid = asked(call);
    return {
      data: {
        ...socialUser(call.world, aid, call.aid),
        relation: relation(call.world, call.aid, aid),
        follow_count: followCount(call.world, aid),
        fan_count: fanCount(call.world, aid),
      },
    };
  },
  43: follows,
  45: (call) => ({ data: followsOf(call.world, asked(call)) }),
  47: fans,
  191: follows,
  193: fans,
  95: (call) => {
    const players = [...call.world.players.values()].sort((a, b) => b.fanBase - a.fanBase);
    return {
      data: userPage(
        call,
        players.map(({ aid }) => aid),
      ),
    };
  },
  207: (call) => {
    const found = searchPlayers(call.world, call.text('fuzzy_name'));
    return { ...userPage(call, found), total: found.length };
  },
};
