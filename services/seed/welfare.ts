import dayjs from 'dayjs';

import type { AppActivity } from '../../src/core/records/welfare';
import { pictureUrl } from '../media/catalog';
import type { World } from '../world/types';
import { dateText, dayKey } from '../world/welfare/calendar';
import { walletOf, type Wallet } from '../world/welfare/wallet';

const HISTORY_DAYS = 75;

/** `icon` names a scene. */
const ACTIVITIES: AppActivity[] = [
  {
    id: 'check-in',
    name: '签到兑好礼',
    desc: '攒签到积分，兑换限定装扮',
    icon: 'chest-gold',
    screen: 'checkInActScreen',
    redRule: 'day',
  },
  {
    id: 'invite',
    name: '邀请好友',
    desc: '邀新朋友同行，领头像框',
    icon: 'camp-night',
    screen: 'inviteActScreen',
    redRule: 'once',
  },
  {
    id: 'build-contest',
    name: '词条大赛',
    desc: '创作你的词条，赢传奇宝匣',
    icon: 'forge-night',
    screen: 'bdActScreen',
    needLogin: true,
  },
  {
    id: 'encyclopedia',
    name: '装备百科',
    desc: '传奇、套装、词条与宝石',
    icon: 'relic-shield',
    screen: 'encyclopediaHomeScreen',
  },
];

/** Yesterday is still to be claimed; the day before it was missed, as was every ninth before that. */
function seedCheckIns(world: World, wallet: Wallet): void {
  for (let daysAgo = 1; daysAgo <= HISTORY_DAYS; daysAgo++) {
    if (daysAgo % 9 === 2) continue;
    const date = dateText(dayjs(world.startedAt).subtract(daysAgo, 'day'));
    wallet.checkIns.add(date);
    if (daysAgo > 1) wallet.claimed.add(dayKey(date));
  }
}

export function seedWelfare(world: World): void {
  world.config.act_list = {
    list: ACTIVITIES.map((act) => ({ ...act, icon: pictureUrl(world.baseUrl, 'scene', act.icon) })),
  };

  const wallet = (aid: string) => walletOf(world, world.players.get(aid)!);
  // Only the second account still gets the developers' note, so it covers no other test's screen.
  Object.assign(wallet('10001'), {
    points: 1260,
    cards: 2,
    invitees: ['20005', '20017'],
    hasReadNote: true,
  });
  Object.assign(wallet('10002'), { points: 90 });
  seedCheckIns(world, wallet('10001'));
  seedCheckIns(world, wallet('10002'));
}
