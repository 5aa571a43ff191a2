/*
 * Answers the commands of a check-in calendar: showing a month, claiming day and weekly tier
 * rewards, making up missed days and spending points in a shop. The state lives in the player's
 * wallet, where `checkIns` tells what was earned and `claimed` what was handed out. A claim first
 * tests the former, then gives `grant` a key under which the latter records it, so that a repeat
 * is refused. The overview command looks up the same keys, so both sides must build them alike.
 */
import dayjs from 'dayjs';

import {
  CODE_CHECKIN_BUY_LIMIT,
  CODE_CHECKIN_CAN_NOT_REWARD,
  CODE_CHECKIN_CFG_ERROR,
  CODE_CHECKIN_NO_BUQIANCARD,
  CODE_CHECKIN_NO_COIN,
  REWARD_STAUTS,
} from '../../../src/core/enums/welfare';
import type { CheckInActInfo } from '../../../src/core/records/welfare';
import { pictureUrl } from '../../media/catalog';
import type { Player, World } from '../../world/types';
import { dateText, dayKey, monthGrid, thisWeek, weekday } from '../../world/welfare/calendar';
import { rewardGroup, type Contents } from '../../world/welfare/rewards';
import { emptyWallet, grant, walletOf, type Wallet } from '../../world/welfare/wallet';
import { ok, refuse, withPlayer, type Commands } from '../command';

/** Monday first. Every day gives points, so every claim shows in the balance. */
const DAYS: Contents[] = [
  { points: 50 },
  { flask: 3, points: 20 },
  { rune: 1, points: 20 },
  { scroll: 2, points: 20 },
  { points: 80 },
  { key: 1, points: 20 },
  { shard: 5, points: 20 },
];

/** The first tier takes one check-in, so there is one to claim on any day of the week. */
const TIERS: { day: number; contents: Contents }[] = [
  { day: 1, contents: { points: 100 } },
  { day: 4, contents: { card: 1 } },
  { day: 7, contents: { chest: 1 } },
];

/**
 * `limit` holds for good, not per week, because the keys of purchases contain no date.
 */
const GOODS: { id: number; price: number; limit: number; contents: Contents }[] = [
  { id: 1, price: 880, limit: 1, contents: { crownFrame: 1 } },
  { id: 2, price: 320, limit: 5, contents: { shard: 10 } },
  { id: 3, price: 150, limit: 3, contents: { card: 1 } },
  { id: 4, price: 2400, limit: 1, contents: { crown: 1 } },
];

const RULES = [
  {
    title: '签到与补签',
    desc: [
      '每天登录Tarnel即自动签到，点击当日奖励即可领取。',
      '错过的日期可消耗一张补签卡补签，补签同样计入累签天数。',
      '本周累签天数于每周一0点重置。',
    ],
  },
  {
    title: '奖励发放',
    desc: ['游戏道具将通过邮件发送给当前选择的角色。', '装扮可在“我的装扮”中查看与佩戴。'],
  },
];

/**
 * The group is named after the weekday, not the date, so all Thursdays share `day-3`. That is why
 * the overview command can send seven day rewards for a whole month.
 */
const dayReward = (world: World, date: string) => {
  const place = weekday(dayjs(date));
  return rewardGroup(world, `day-${place}`, DAYS[place]);
};
const tierReward = (world: World, { day, contents }: (typeof TIERS)[number]) =>
  rewardGroup(world, `tier-${day}`, contents);
const goodsReward = (world: World, { id, contents }: (typeof GOODS)[number]) =>
  rewardGroup(world, `goods-${id}`, contents);

/**
 * The week is part of the key, so a tier claimed this week opens again in the next one.
 */
const tierKey = (day: number) => `tier/${thisWeek()}/${day}`;
/**
 * Purchases are counted from their claim keys, with no counter of their own. The slash after the
 * id keeps goods 1 from also counting keys of a goods 10.
 */
const timesBought = ({ claimed }: Wallet, id: number) =>
  [...claimed].filter((key) => key.startsWith(`goods/${id}/`)).length;
/**
 * Dates such as 2026-06-11 sort as text in calendar order, so a plain comparison will do. No upper
 * bound is needed, as the commands here add just today or past days.
 */
const daysThisWeek = ({ checkIns }: Wallet) =>
  [...checkIns].filter((date) => date >= thisWeek()).length;
const notEarned = () => refuse(CODE_CHECKIN_CAN_NOT_REWARD, '暂未满足领奖条件');

/**
 * The claim is tested first: a reward already handed out must show as GET although it still counts
 * as earned.
 */
function status({ claimed }: Wallet, key: string, isEarned: boolean) {
  if (claimed.has(key)) return REWARD_STAUTS.GET;
  return isEarned ? REWARD_STAUTS.YES : REWARD_STAUTS.NO;
}

/** There is no check-in command: any visit checks the player in. */
function checkIn(world: World, player: Player): Wallet {
  // This is the stored wallet, not a copy, so the change lasts. `checkIns` is a set, and a second
  // visit on the same day adds nothing.
  const wallet = walletOf(world, player);
  wallet.checkIns.add(dateText(dayjs()));
  return wallet;
}

const grantDay = (world: World, player: Player, date: string, uid: unknown) =>
  grant(world, player, { key: dayKey(date), rewards: [dayReward(world, date)], uid });

export const checkInCommands: Commands = {
  checkin_atv_get({ world, body, player }) {
    const dates = monthGrid(Number(body.year), Number(body.month)).map(dateText);
    if (!dates.length) return refuse(CODE_CHECKIN_CFG_ERROR, '活动数据异常');
    // A guest sees the same calendar and shop, measured against an empty wallet, and nobody is
    // checked in. For a player, this must come before the days are counted, or today would be
    // missing from the tiers.
    const wallet = player ? checkIn(world, player) : emptyWallet();
    const accumulateWeek = daysThisWeek(wallet);
    return ok({
      checkInReward: dates.map((date) => ({
        date,
        status: status(wallet, dayKey(date), wallet.checkIns.has(date)),
        rewardId: dayReward(world, date).groupid,
      })),
      accumulatedReward: TIERS.map((tier) => ({
        day: tier.day,
        status: status(wallet, tierKey(tier.day), accumulateWeek >= tier.day),
        rewardId: tierReward(world, tier).groupid,
      })),
      shopItems: GOODS.map((goods) => ({
        id: goods.id,
        price: goods.price,
        limit: goods.limit,
        hadBuy: timesBought(wallet, goods.id),
        rewardId: goodsReward(world, goods).groupid,
      })),
      rewards: [
        ...dates.slice(0, 7).map((date) => dayReward(world, date)),
        ...TIERS.map((tier) => tierReward(world, tier)),
        ...GOODS.map((goods) => goodsReward(world, goods)),
      ],
      buqinCard: wallet.cards,
      coinNum: wallet.points,
      accumulateWeek,
      accumulateAll: wallet.checkIns.size,
      banner: pictureUrl(world.baseUrl, 'banner', 'check-in'),
      rules: RULES,
    } satisfies CheckInActInfo);
  },

  checkin_atv_reward: withPlayer(({ world, body, player }) => {
    const date = String(body.date);
    // The date must match the stored text exactly, so "2026-6-11" is refused. Checking in first
    // lets today's reward be claimed without opening the calendar before.
    if (!checkIn(world, player).checkIns.has(date)) return notEarned();
    return grantDay(world, player, date, body.uid);
  }),

  checkin_atv_reward_all: withPlayer(({ world, body, player }) => {
    // Sorting puts made-up days, which were added late, back in calendar order. `grant` refuses
    // the days already claimed, and those add no rewards: with three check-ins and one claimed,
    // two are paid. The command fails just when nothing at all was paid.
    const rewards = [...checkIn(world, player).checkIns]
      .sort()
      .flatMap((date) => grantDay(world, player, date, body.uid).data?.rewards ?? []);
    return rewards.length ? ok({ rewards }) : notEarned();
  }),

  checkin_atv_reward_accumulat: withPlayer(({ world, body, player }) => {
    // The comparison is strict, so a `day` sent as the text "4" finds no tier.
    const tier = TIERS.find(({ day }) => day === body.day);
    if (!tier || daysThisWeek(checkIn(world, player)) < tier.day) return notEarned();
    const rewards = [tierReward(world, tier)];
    return grant(world, player, { key: tierKey(tier.day), rewards, uid: body.uid });
  }),

  checkin_atv_buqian: withPlayer(({ world, body, player }) => {
    const wallet = checkIn(world, player);
    const day = dayjs(String(body.date));
    // Today's midnight is already before now, so today is kept out by the check-in made above. A
    // date that can't be parsed is before nothing and is refused too.
    if (!day.isBefore(dayjs()) || wallet.checkIns.has(dateText(day))) return notEarned();
    if (!wallet.cards) return refuse(CODE_CHECKIN_NO_BUQIANCARD, '缺少补签卡');
    // The card is spent after the last check, so a refusal costs none. The made-up day then still
    // has to be claimed.
    wallet.cards -= 1;
    wallet.checkIns.add(dateText(day));
    return ok();
  }),

  checkin_atv_buy: withPlayer(({ world, body, player }) => {
    const wallet = walletOf(world, player);
    const goods = GOODS.find(({ id }) => id === body.id);
    if (!goods) return refuse(CODE_CHECKIN_CFG_ERROR, '商品不存在');
    const bought = timesBought(wallet, goods.id);
    if (bought >= goods.limit) return refuse(CODE_CHECKIN_BUY_LIMIT, '已达购买上限');
    if (wallet.points < goods.price) return refuse(CODE_CHECKIN_NO_COIN, '积分不足');
    // The count makes each purchase a claim of its own: the first of goods 2 is `goods/2/0`, the
    // fifth `goods/2/4`. With a fixed key the second would be refused as a repeat.
    const key = `goods/${goods.id}/${bought}`;
    const reply = grant(world, player, {
      key,
      rewards: [goodsReward(world, goods)],
      uid: body.uid,
    });
    // Points are taken once the grant has succeeded, so a refused one, say for want of a role,
    // costs nothing.
    if (reply.code === 200) wallet.points -= goods.price;
    return reply;
  }),
};
