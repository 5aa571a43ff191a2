import type { UserProfile } from '../../src/core/records/account';
import type { SocialRelation, SocialUser } from '../../src/core/records/social';
import type { Player, World } from './types';

export function findPlayer(world: World, aid: string | number | undefined): Player | undefined {
  return world.players.get(String(aid ?? ''));
}

/** "0" none, "1" the viewer follows, "2" follows the viewer, "3" both. */
export function relation(world: World, viewer: string, aid: string): SocialRelation {
  const mine = world.follows.get(viewer)?.has(aid) ? 1 : 0;
  const theirs = world.follows.get(aid)?.has(viewer) ? 2 : 0;
  return String(mine + theirs) as SocialRelation;
}

/** The community's record of a player, as the viewer gets it. */
export function socialUser(world: World, aid: string, viewer = ''): SocialUser {
  const player = world.players.get(aid);
  if (!player)
    return { aid, name: '无名旅人', icon: '', intro: '', extra: '{}', config_server: {} };
  const { profile } = player;
  const role = player.roles.find((r) => r.defaultRole) ?? player.roles[0];
  return {
    aid,
    name: profile.nickname,
    icon: profile.headurl,
    intro: profile.signature ?? '',
    gender: profile.gender,
    extra: JSON.stringify({
      headPhotoFrame: profile.headPhotoFrame,
      tailIcon: profile.tailIcon,
      roleLevel: role?.lv ?? player.level,
      roleGodLevel: role?.godLv ?? player.godLevel,
    }),
    config_server: {
      ...profile.config_server,
      post_build_count: String(player.buildCount),
      total_hot_count: String(player.buildHeat),
    },
    runtime_kv: { rqsocial_relation: relation(world, viewer, aid) },
    followed: world.follows.get(viewer)?.has(aid) ?? false,
  };
}

export function updateProfile(
  world: World,
  aid: string,
  change: Partial<UserProfile>,
): UserProfile | undefined {
  const player = world.players.get(aid);
  if (player) player.profile = { ...player.profile, ...change };
  return player?.profile;
}
