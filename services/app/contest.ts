/*
 * Runs the contest: it lists the skills to choose from, generates pictures within a daily limit,
 * publishes entries and hands out a reward for the first one. The picture counts and the set of
 * entrants live in the world's domain data, the claimed reward in the player's wallet. Publishing
 * adds the player to the entrants, which opens the reward; claiming it closes it again.
 */
import dayjs from 'dayjs';

import { CareerText } from '../../src/core/enums/career';
import { CODE_CHECKIN_CAN_NOT_REWARD, REWARD_STAUTS } from '../../src/core/enums/welfare';
import type { BdActEntry } from '../../src/core/records/contest';
import { pictureUrl } from '../media/catalog';
import { DAILY_PICTURES, EFFECTS, entryPictureName, FUNCTION_TYPES } from '../world/contest';
import { domainData } from '../world/domainData';
import { CAREER_IDS, catalogue } from '../world/game/catalogue';
import { plainText } from '../world/game/markup';
import { addPost } from '../world/posts';
import type { Player, World } from '../world/types';
import { dateText } from '../world/welfare/calendar';
import { rewardGroup } from '../world/welfare/rewards';
import { grant, walletOf } from '../world/welfare/wallet';
import { isClean } from '../world/words';
import { ok, refuse, withPlayer, type Commands } from './command';
import { startImageJob } from './imageGeneration';

/**
 * `rewardStatus` looks for this key among the wallet's claims and the claim passes it to `grant`.
 * Both must use the same key, or a claimed reward would show as open again.
 */
const REWARD_KEY = 'contest/first';

const rewards = (world: World) => [
  rewardGroup(world, 'contest-first', { gold: 10000, scroll: 2, points: 200 }),
];

/**
 * The date is part of the key, so a new day starts with a fresh count and nothing has to be reset.
 * Callers change the returned object directly.
 */
const picturesToday = (world: World, { aid }: Player) =>
  domainData(world, `contest-pictures-${aid}-${dateText(dayjs())}`, () => ({ made: 0 }));

/** Accounts that have published an entry in this run. */
const entrants = (world: World) => domainData(world, 'contest-entrants', () => new Set<string>());

function rewardStatus(world: World, player: Player) {
  // Checked first, because a player who has claimed is still among the entrants and would
  // otherwise be shown the reward again.
  if (walletOf(world, player).claimed.has(REWARD_KEY)) return REWARD_STAUTS.GET;
  return entrants(world).has(player.aid) ? REWARD_STAUTS.YES : REWARD_STAUTS.NO;
}

/**
 * Without a career no skill matches, so the list is empty; `bdcompetition_atv_makeimg` relies on
 * this when the career in the request is unknown.
 */
const skillsOf = (world: World, careerId?: number) =>
  catalogue(world)
    .skills.filter(({ career }) => career === careerId)
    .map(({ id, name, icon, cd, tags, describe }) => ({
      id,
      name,
      icon,
      cd,
      tags,
      // An entry shows the text as it is, without the game's colours.
      desc: plainText(describe(1)),
    }));

export const contestCommands: Commands = {
  bdcompetition_atv_allskill: ({ world }) =>
    ok({ cfg: CAREER_IDS.map((career) => ({ career, skills: skillsOf(world, career) })) }),

  bdcompetition_atv_person: withPlayer(({ world, player }) =>
    ok({
      firstRewardStatus: rewardStatus(world, player),
      residueImgTimes: DAILY_PICTURES - picturesToday(world, player).made,
      firstRewardId: 'contest-first',
      rewards: rewards(world),
    }),
  ),

  bdcompetition_atv_get_first_reward: withPlayer(({ world, body, player }) =>
    rewardStatus(world, player) === REWARD_STAUTS.NO
      ? refuse(CODE_CHECKIN_CAN_NOT_REWARD, '还未发布作品')
      : grant(world, player, { key: REWARD_KEY, rewards: rewards(world), uid: body.uid }),
  ),

  bdcompetition_atv_makeimg: withPlayer(({ world, body, player }) => {
    // The request carries the displayed texts, not ids, so each choice is translated back here.
    // One that matches nothing stays undefined and is refused below.
    const career = CAREER_IDS.find((id) => CareerText[id] === body.career);
    const skill = skillsOf(world, career).find(({ name }) => name === body.skill);
    const type = FUNCTION_TYPES.find(({ name }) => name === body.type)?.id;
    const effect = Object.keys(EFFECTS).find((id) => EFFECTS[id] === body.effect);
    if (!career || !skill || !type || !effect) return refuse(701, '所选内容已失效，请重新选择');
    const today = picturesToday(world, player);
    if (today.made >= DAILY_PICTURES) return refuse(701, '今日的生成次数已用完');
    // The number of pictures made so far goes into the name as the attempt: 0 for the first of the
    // day, 1 after one success.
    const name = entryPictureName({ career, icon: skill.icon, type, effect, attempt: today.made });
    const url = pictureUrl(world.baseUrl, 'contestEntry', name);
    // A generation that fails costs nothing.
    return ok({ token: startImageJob(world, url, () => (today.made += 1)) });
  }),

  bdcompetition_atv_save: withPlayer(({ world, body, player }) => {
    const { columns, content, media_type, media_url, extra } = body as Partial<BdActEntry>;
    if (!columns || !content || !media_url?.length || !extra) return refuse(400, '参数错误');
    if (!isClean(content)) return refuse(715, '内容涉及违规，请修改后再提交！');
    // The topics are rebuilt from their names with a hot count of 0, whatever count the request
    // sent.
    const post = addPost(world, {
      aid: player.aid,
      category: 'community',
      columns,
      content,
      media_type: Number(media_type),
      media_url: media_url.map((picture) => ({ name: '', ...picture })),
      extra: { ...extra, topics: extra.topics.map(({ name }) => ({ name, total_hot_count: 0 })) },
      location: JSON.stringify(extra.ipInfo ?? {}),
    });
    // Comes after all refusals, so a rejected entry doesn't open the reward. Further entries
    // change nothing, as this is a set.
    entrants(world).add(player.aid);
    return ok({ message_id: post.message_id });
  }),
};
