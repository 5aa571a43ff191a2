/*
 * Shows a player's invitations and lets a new account accept one by code. The inviter's wallet
 * holds the ids of those invited, and its length decides which tiers are reached. Accepting adds
 * to that list and at once grants the inviter any tier just reached, so there is no command to
 * claim one.
 */
import {
  CODE_INVITE_CODE_NOT_FOUND,
  CODE_INVITE_NOT_NEW_USER,
  CODE_INVITE_OWN_CODE,
} from '../../../src/core/enums/welfare';
import type { InviteInfo } from '../../../src/core/records/welfare';
import { pictureUrl } from '../../media/catalog';
import type { Player, World } from '../../world/types';
import { rewardGroup, type Contents } from '../../world/welfare/rewards';
import { grant, walletOf } from '../../world/welfare/wallet';
import { ok, refuse, withPlayer, type Commands } from '../command';

const DAY = 86_400_000;
/**
 * Puts into words what `invite_accept` tests, so the two must change together.
 */
const NEW_USER_DESC = '尚未绑定角色、且未接受过邀请的账号视为新用户。';

/** App items only: they are granted without asking for a role. */
const TIERS: { inviteNum: number; contents: Contents }[] = [
  { inviteNum: 1, contents: { card: 2 } },
  { inviteNum: 3, contents: { points: 500 } },
  { inviteNum: 5, contents: { wingFrame: 1 } },
];

const TEXTS = {
  rules: [
    {
      desc: [
        '活动期间，好友输入你的邀请码即为邀请成功。',
        '邀请人数达标后，奖励将自动发放到账。',
        NEW_USER_DESC,
      ],
    },
  ],
  codeDesc: [
    { title: '我的邀请码', desc: ['每个账号拥有唯一的六位邀请码。', '复制或分享给好友即可邀请。'] },
  ],
  inviteDesc: [{ title: '接受邀请', desc: [NEW_USER_DESC, '不可输入自己的邀请码。'] }],
};

/** Account 10001 has "610001". */
const codeOf = ({ aid }: Player) => `6${aid.padStart(5, '0')}`;

/**
 * `hasObtain` follows from the count alone and doesn't look at the wallet's claims, which fits as
 * tiers are granted on being reached.
 */
const tiers = (world: World, count: number) =>
  TIERS.map(({ inviteNum, contents }) => ({
    ...rewardGroup(world, `invite-${inviteNum}`, contents),
    inviteNum,
    hasObtain: count >= inviteNum,
  }));

export const inviteCommands: Commands = {
  invite_get_user_data({ world, player }) {
    const invitees = player ? walletOf(world, player).invitees : [];
    const rewards = tiers(world, invitees.length);
    // Finds the nearest open tier because `TIERS` ascends. With one invitee that is the tier of 3,
    // so two are lacking; from five on there is none, and both fields about it are undefined.
    const next = rewards.find(({ hasObtain }) => !hasObtain);
    return ok({
      code: player && codeOf(player),
      count: invitees.length,
      invitees: invitees.map((aid) => ({ userinfo: world.players.get(aid)?.profile })),
      rewards,
      lackInviteNum: next && next.inviteNum - invitees.length,
      nextRewardName: next?.items?.[0].itemname,
      startTime: world.startedAt - 12 * DAY,
      endTime: world.startedAt + 30 * DAY,
      client: {
        ...TEXTS,
        banner: pictureUrl(world.baseUrl, 'banner', 'invite-friends'),
        shareUrl: `${world.baseUrl}/pages/new-user`,
      },
    } satisfies InviteInfo);
  },

  invite_accept: withPlayer(({ world, body, player }) => {
    const players = [...world.players.values()];
    const inviter = players.find((other) => codeOf(other) === body.code);
    if (!inviter) return refuse(CODE_INVITE_CODE_NOT_FOUND, '邀请码不存在');
    if (inviter === player) return refuse(CODE_INVITE_OWN_CODE, '不可输入自己的邀请码');
    // An invitation is recorded just with the inviter, so every player's wallet has to be
    // searched.
    const wasInvited = players.some((other) =>
      walletOf(world, other).invitees.includes(player.aid),
    );
    if (wasInvited || player.roles.length) return refuse(CODE_INVITE_NOT_NEW_USER, '不是新用户');

    // `push` returns the new length, the inviter's count including this player.
    const count = walletOf(world, inviter).invitees.push(player.aid);
    // The count grows by one at a time, so an exact match skips no tier and pays each once: the
    // third invitee brings 500 points, the fourth nothing.
    const reached = tiers(world, count).find(({ inviteNum }) => inviteNum === count);
    if (reached) grant(world, inviter, { key: `invite/${count}`, rewards: [reached] });
    return ok();
  }),
};
