/*
 * Publishes the attribute-word contest in the shared configuration: its schedule and rules, and
 * the careers, effects and function types a player can choose from. Dates are computed from the
 * world's start and choices from the same constants the contest code exports.
 */
import dayjs from 'dayjs';

import { CareerText } from '../../src/core/enums/career';
import type { BdActConfig } from '../../src/core/records/contest';
import { pictureUrl } from '../media/catalog';
import { DAILY_PICTURES, EFFECTS, FUNCTION_TYPES } from '../world/contest';
import { CAREER_IDS } from '../world/game/catalogue';
import type { World } from '../world/types';
import { dateText } from '../world/welfare/calendar';

/** The contest's introduction and the choices of its creation screen. Its entries are seeded with the events. */
export function seedContest(world: World): void {
  const { baseUrl, startedAt } = world;
  const day = (offset: number) => dateText(dayjs(startedAt).add(offset, 'day'));
  // The phases are placed around the start time so that a fresh world is in the voting phase:
  // submissions opened 12 days ago, voting yesterday, judging begins tomorrow and results come in
  // 9 days. The last step repeats endTime, so the two have to change together.
  const config: BdActConfig = {
    startTime: day(-12),
    endTime: day(9),
    dailyMakeImgTimes: DAILY_PICTURES,
    introCfg: {
      topImgUrl: pictureUrl(baseUrl, 'banner', 'entry-contest'),
      rewardIntroImgUrl: pictureUrl(baseUrl, 'contestPrizes', 'first'),
      stepConfig: [
        { title: '作品征集', time: day(-12) },
        { title: '点赞投票', time: day(-1) },
        { title: '官方评审', time: day(1) },
        { title: '公布结果', time: day(9) },
      ],
      makeImgRule: [
        '看完规则后，点击社区首页的“创作词条”横幅即可开始创作。',
        '选择职业、技能、功能类型与元素效果，AI将为你的词条生成效果图。',
        `每日可生成${DAILY_PICTURES}次；写下200字以内的描述即可发布。`,
      ],
      voteRule: ['为喜欢的词条点赞，一个赞即一票。', '票数靠前的作品入选人气作品。'],
      actRule: [
        '作品须为原创，抄袭或刷票将取消参赛资格。',
        '官方精选的词条有机会在新赛季实装，并署上作者的名字。',
        '奖励将在结果公布后七日内通过游戏邮件发放。',
      ],
    },
  };

  // Merging keeps the keys that other seeders put into the configuration. The type a career lacks
  // is 2 + ((career + 2) % 4): career 1 loses type 5, career 2 loses type 2, career 5 loses type 5
  // again. The result is never 1, so type 1 stays available to every career.
  Object.assign(world.config, {
    act_bdcompetition: config,
    all_careers: Object.fromEntries(CAREER_IDS.map((id) => [id, CareerText[id]])),
    all_effect: EFFECTS,
    all_functype: {
      cfg: FUNCTION_TYPES.map(({ sign, ...type }) => ({
        ...type,
        icon: pictureUrl(baseUrl, 'skill', sign),
      })),
    },
    // Every career can deal damage, and lacks one of the other types.
    all_career_functypes: {
      cfg: CAREER_IDS.map((career) => ({
        career,
        functypeIds: FUNCTION_TYPES.map(({ id }) => id).filter(
          (id) => id !== 2 + ((career + 2) % 4),
        ),
      })),
    },
  });
}
