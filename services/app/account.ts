import type { LoginReply, UserProfile } from '../../src/core/records/account';
import { makeSocialToken } from '../social/token';
import { banOf } from '../world/deletions';
import { findPlayer, updateProfile } from '../world/players';
import { aidOfLoginToken, loginToken } from '../world/tokens';
import type { Player, World } from '../world/types';
import { isClean } from '../world/words';
import { ok, refuse, withPlayer, type Commands } from './command';

const EDITABLE = ['headurl', 'nickname', 'signature', 'gender'] as const;

/** The ticket that the account page hands to the app for one of its accounts. */
export function loginTicket(aid: string): string {
  return JSON.stringify({ sdkuid: aid, sessionid: loginToken(aid), login_channel: 'stand-in' });
}

function playerOfTicket(world: World, ticket: unknown): Player | undefined {
  try {
    const { sessionid } = JSON.parse(String(ticket)) as { sessionid: string };
    return world.players.get(aidOfLoginToken(sessionid) ?? '');
  } catch {
    return undefined;
  }
}

const addr = (world: World) => new URL(world.baseUrl).host;

function loginReply(world: World, { aid, profile, region }: Player): LoginReply {
  return {
    token: loginToken(aid),
    tavkit_social_token: makeSocialToken(aid, addr(world)),
    tavkit_login_json: Buffer.from(JSON.stringify({ aid, sdkUid: `sdk${aid}` })).toString('base64'),
    userinfo: profile,
    ipinfo: { subdivisions: region },
  };
}

let guests = 0;

export const accountCommands: Commands = {
  guest_login: ({ world }) =>
    ok({ token: makeSocialToken(`g${Date.now()}${++guests}`, addr(world)) }),

  user_login({ world, body }) {
    const player = playerOfTicket(world, body.sauthstr);
    if (!player) return refuse(410, '登录凭证无效');
    return banOf(world, player.aid) ?? ok(loginReply(world, player));
  },

  user_update_token: ({ player }) => ok(player ? { token: loginToken(player.aid) } : {}),

  user_info: withPlayer(({ player }) => ok({ userinfo: player.profile })),

  user_otherinfo({ world, body }) {
    const player = findPlayer(world, body.appuid as number);
    return player ? ok({ userinfo: player.profile }) : refuse(701, '没有找到这位玩家');
  },

  user_update_info: withPlayer(({ world, body, player }) => {
    const field = EDITABLE.find((name) => typeof body[name] === 'string');
    if (!field) return refuse(400, '参数错误');
    const value = body[field] as string;
    if (!isClean(value)) return refuse(715, '内容涉及违规，请修改后再提交！');
    const change: Partial<UserProfile> = { [field]: value };
    return ok({ userinfo: updateProfile(world, player.aid, change) });
  }),

  user_get_login_token_for_activity({ player }) {
    return player ? ok({ token: `act-${loginToken(player.aid)}` }) : refuse(402, '请先登录');
  },
};
