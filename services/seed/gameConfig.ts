/*
 * Writes the editors' part of the shared configuration: badges, the pages of the special events,
 * the list that announces them on the home screen, and the explanatory rule texts. The event
 * identifiers are exported as well, so that the posts seeded for an event and the page that shows
 * them agree on category and column. Small local helpers build picture addresses and rule
 * sections, and the event pages share one set of rewards.
 */
import { pictureUrl } from '../media/catalog';
import type { World } from '../world/types';

const DAY = 86_400_000;

/** The events whose posts have a column of their own. */
export const RECRUIT = { category: 'gamespecial', column: '301', actType: '3' } as const;
/**
 * All four events share a category, so the column is what separates their posts. The objects are
 * spread into the configuration as they are, which makes a change here reach both the event pages
 * and the seeded posts.
 */
export const SEASON = { category: 'gamespecial', column: '401', actType: '4' } as const;
export const FESTIVAL = { category: 'gamespecial', column: '501', actType: '5' } as const;
/**
 * Columns and action types are strings throughout, and as const keeps their exact values in the
 * types.
 */
export const NEW_SERVER = { category: 'gamespecial', column: '1001', actType: '10' } as const;

/**
 * Wraps the given lines into a single section with a fixed title. The result has the same shape as
 * the longer rule lists further down, which write out several titled sections by hand.
 */
const rules = (...desc: string[]) => [{ title: '活动规则', desc }];

/** What the game's editors keep in the shared key-value configuration. */
export function seedConfig(world: World): void {
  const { baseUrl, startedAt } = world;
  const banner = (name: string) => pictureUrl(baseUrl, 'banner', name);
  const entry = (name: string) => pictureUrl(baseUrl, 'entry', name);
  // Produces one address for each value of cards from 1 to 4. All four point to the same scene,
  // and as object keys the numbers become the strings "1" to "4".
  const backgrounds = (scene: string) =>
    Object.fromEntries([1, 2, 3, 4].map((cards) => [cards, pictureUrl(baseUrl, 'scene', scene)]));
  // The end lies 20 days after the start. Cutting the ISO text to ten characters leaves the date
  // without the time. It is the UTC date, so near midnight it can differ from the local day.
  const endTime = new Date(startedAt + 20 * DAY).toISOString().slice(0, 10);
  // One array is shared by all five event pages, so changing it in place through one page would
  // show on the others. Amounts are text, not numbers.
  const rewards = [
    { icon: pictureUrl(baseUrl, 'gear', 'chest'), num: '1' },
    { icon: pictureUrl(baseUrl, 'gear', 'coin'), num: '8000' },
    { icon: pictureUrl(baseUrl, 'gear', 'flask'), num: '20' },
  ];
  // Shared by four event pages; the return guide defines its own, longer list.
  const tags = [
    { _id: 'event', name: '活动资讯', kind: '', link: '' },
    { _id: 'guide', name: '攻略', kind: '', link: '' },
  ];

  // Merging replaces each named key as a whole and leaves the other seeders' keys alone. In the
  // home list, every configKey has to equal the name of one of the sibling entries below, or the
  // card would point to a page without configuration. The recruiting event is not in that list and
  // carries its identifiers in its own entry. Each matchKey is a pattern for the details of an
  // invitation: teamId=81000&shareName=x&invite=T4000 satisfies the new server's, where the three
  // parts must come in this order and none may be empty. The festival is present but hidden.
  Object.assign(world.config, {
    user_type_icon_config: {
      is_official: pictureUrl(baseUrl, 'badge', 'official'),
      is_creator: pictureUrl(baseUrl, 'badge', 'creator'),
    },
    checkupdate_whitelist: { data: [] },
    user_publish_content_cfg: { data: { dateRange: [] } },
    game_special_topic_zyzm: {
      ...RECRUIT,
      name: '挚友召募',
      banner: banner('invite-friends'),
      entryBackground: entry('invite'),
      entryForeground: pictureUrl(baseUrl, 'title', 'invite'),
      matchKey: '邀请码：[A-Za-z0-9]+',
      defaultContent: '我在Osmareth点了一堆火，等你回来。',
      rewards,
      rulesTitle: '召募规则',
      rules: rules(
        '三十天未登录的旅人，使用你的邀请码回归后，双方各得一份余烬宝匣。',
        '每位旅人最多召募五位老友。',
      ),
      tags,
    },
    game_special_topic_home_list: {
      list: [
        {
          ...NEW_SERVER,
          title: '新服预约',
          hide: false,
          screen: 'newServerReservationScreen',
          configKey: 'game_special_topic_newserver',
          background: backgrounds('harbour-dusk'),
          foreground: pictureUrl(baseUrl, 'title', 'server'),
          endTime,
          matchKey: 'teamId=[^&]+&shareName=[^&]+&invite=[^&]+',
          defaultContent: '新服开门那一刻，我们一起进去。',
        },
        {
          ...SEASON,
          title: '烬月预热',
          hide: false,
          screen: 'newVersionPreheatScreen',
          configKey: 'game_special_topic_season',
          background: backgrounds('volcano-ash'),
          foreground: '',
          endTime,
          defaultContent: '烬月升起之前，我想先……',
        },
        {
          ...FESTIVAL,
          title: '双节同庆',
          hide: true,
          screen: 'doubleFestivalScreen',
          configKey: 'game_special_topic_festival',
          background: backgrounds('street-rain'),
          foreground: '',
          endTime,
          defaultContent: '',
        },
        {
          title: '归途指南',
          hide: false,
          screen: 'backGuideScreen',
          configKey: 'game_special_topic_guide',
          category: 'information',
          column: 'guide',
          actType: '',
          background: backgrounds('bridge-gorge'),
          foreground: '',
          endTime,
        },
      ],
    },
    game_special_topic_newserver: {
      name: '新服启航',
      banner: banner('new-server'),
      rewards,
      rulesTitle: '预约规则',
      rules: rules('组满四人小队并完成预约，开服当天可领取启航宝匣。', '队长可随时更换队名。'),
      tags,
    },
    game_special_topic_season: {
      name: '烬月将至',
      banner: banner('ember-moon'),
      rewards,
      rulesTitle: '预热规则',
      rules: rules('发布带有赛季心愿的动态，即可参与每日抽取。'),
      tags,
    },
    game_special_topic_festival: {
      name: '双节同庆',
      banner: banner('festival'),
      rewards,
      rulesTitle: '活动规则',
      rules: rules('活动期间每日登录即可领取节日汤圆。'),
      tags,
    },
    game_special_topic_guide: {
      name: '归途指南',
      banner: banner('return-guide'),
      rewards,
      tags: [
        { _id: 'update', name: '版本变化' },
        { _id: 'guide', name: '上手攻略' },
        { _id: 'calendar', name: '赛季日历', kind: 'act', link: `${baseUrl}/pages/calendar` },
        { _id: 'event', name: '近期活动' },
        { _id: 'story', name: '前情回顾' },
      ],
    },
    avatar_default_role_desc: {
      rules: [
        { title: '什么是默认角色', desc: ['社区中展示的等级与职业来自你的默认角色。'] },
        {
          title: '如何更换',
          desc: [
            '在“我的角色”中点选任一角色，即可设为默认。',
            '更换后，新发布的内容会显示新的等级。',
          ],
        },
      ],
    },
    act_check_in_card_desc: {
      rules: [
        {
          title: '如何获得积分',
          desc: ['领取每日签到与累计签到的奖励，即可获得积分。', '积分归账号所有，各角色共用。'],
        },
        {
          title: '如何使用积分',
          desc: [
            '积分可在“奖励兑换”中换取装扮与游戏道具，部分奖励限购。',
            '游戏道具将通过邮件发放给当前角色，兑换后不可退回。',
          ],
        },
      ],
    },
    play_rule_config: {
      rules: [
        {
          title: '奖励进度',
          desc: ['这里列出当前角色在各玩法中还能领取的奖励。', '数据略有延迟，请以游戏内为准。'],
        },
        {
          title: '重置时间',
          desc: ['每日奖励于凌晨三点重置。', '每周奖励于周一重置，每月奖励于一日重置。'],
        },
      ],
    },
    bd_user_rank_desc: {
      rules: [
        {
          title: '配装达人榜',
          desc: ['依据近三十天配装获得的使用、收藏与点赞计算热度。', '榜单每六小时更新一次。'],
        },
      ],
    },
  });
}
