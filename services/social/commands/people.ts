import { SocialApi } from '../../../src/data/social/socialApi';
import { relation, socialUser } from '../../world/players';
import { byFans, fansOf, follow, followsOf, unfollow } from '../../world/relations';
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
  [SocialApi.FollowUser]: (call) => {
    follow(call.world, call.aid, target(call));
    return { data: {} };
  },
  [SocialApi.UnfollowUser]: (call) => {
    unfollow(call.world, call.aid, target(call));
    return { data: {} };
  },
  [SocialApi.GetUser]: (call) => {
    const aid = asked(call);
    return {
      data: {
        ...socialUser(call.world, aid, call.aid),
        relation: relation(call.world, call.aid, aid),
        follow_count: followsOf(call.world, aid).length,
        fan_count: fansOf(call.world, aid).length,
      },
    };
  },
  [SocialApi.GetFollow]: follows,
  [SocialApi.GetFollowUidOnly]: (call) => ({ data: followsOf(call.world, asked(call)) }),
  [SocialApi.GetFans]: fans,
  [SocialApi.GetFollowV2]: follows,
  [SocialApi.GetFansV2]: fans,
  [SocialApi.GetHotCharacters]: (call) => ({
    data: userPage(
      call,
      byFans(call.world).map(({ aid }) => aid),
    ),
  }),
  [SocialApi.SearchUser]: (call) => {
    const found = searchPlayers(call.world, call.text('fuzzy_name'));
    return { ...userPage(call, found), total: found.length };
  },
};
