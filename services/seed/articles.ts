import { readFileSync } from 'node:fs';
import path from 'node:path';

import { pictureUrl } from '../media/catalog';
import type { World } from '../world/types';
import { articleHtml, linkTo } from './articleHtml';
import { readHeader } from './readPosts';
import { writeComments, writePost } from './writePosts';

const HOUR = 3_600_000;

/** Columns of the articles tab; the first one gathers what the editors recommend. */
export const articleTabs = ({ baseUrl }: World) =>
  [
    { _id: 'information_recommend', name: '推荐', color: '#c8955a' },
    { _id: 'update', name: '更新', color: '#4ea19b' },
    { _id: 'notice', name: '公告', color: '#c75846' },
    { _id: 'guide', name: '攻略', color: '#538c3a' },
    { _id: 'event', name: '活动', color: '#b9a450' },
    { _id: 'story', name: '故事', color: '#ad68bb' },
    { _id: 'calendar', name: '赛季日历', kind: 'act', link: `${baseUrl}/pages/calendar` },
  ].map((tab, place) => ({ kind: '', link: '', ...tab, order: place + 1 }));

const REMARKS = [
  '沙发。先赞后看。',
  '面包师那段有下篇吗？',
  '终于等到了，今晚叫上全队。',
  '维护补偿的热汤加血吗？',
  '地图能不能出高清版，想打印出来贴墙上。',
  '写得很清楚，我奶奶都会打了。',
  '调整合理，支持。',
  '我不同意，但是我的斧头同意。',
  '请把这段做成游戏里的书。',
  '第三步我们试了，真的是干的。',
  '收藏，等周末。',
  '评论区有人组队吗？',
];

/** The first comment on every article grows a thread. */
const ANSWERS = [
  '同问，蹲一个。',
  '我也是这么想的。',
  '今晚八点，灰港集合。',
  '带我一个，我会修桥。',
];

export function seedArticles(world: World): void {
  const { random, startedAt, baseUrl } = world;
  const file = readFileSync(path.join(__dirname, 'texts', 'articles.txt'), 'utf8');
  // Oldest first, one or two a day.
  const articles = file.trim().split('\n\n');
  const readers = [...world.players.values()].filter(({ aid }) => Number(aid) > 20000);
  articles.forEach((article, i) => {
    const [firstLine, title, ...lines] = article.split('\n');
    // "->link" makes the card open that link in place of the article.
    const [head, actLink] = firstLine.split(' ->');
    const columns = [...head.matchAll(/ \/(\w+)/g)].map(([, column]) => column);
    const header = readHeader(head.replace(/ \/\w+/g, ''));
    const age = (articles.length - i - 0.7 + 0.4 * random.next()) * 17 * HOUR;
    const post = writePost(world, { ...header, text: title }, Math.round(startedAt - age), {
      messageId: `article${i + 1}`,
      category: 'information',
      columns,
      title,
      extra: {
        topics: undefined,
        actLink: actLink && linkTo(baseUrl, actLink),
        contentInfo: [
          { type: 'title', text: title },
          { type: 'text', text: articleHtml(baseUrl, lines) },
        ],
      },
    });
    post.like_count = random.int(60, 4000);
    const comments = random.shuffle(REMARKS).slice(0, random.int(1, 11));
    const thread = ANSWERS.slice(0, 2 + (i % 3)).map((text, place) => ({
      by: readers[(i + 7 * place) % readers.length].profile.nickname,
      text,
    }));
    writeComments(
      world,
      post,
      comments.map((text, place) => ({
        by: random.pick(readers).profile.nickname,
        text,
        replies: place ? [] : thread,
      })),
    );
  });
  world.config.top_article_list = { data: [{ message_id: `article${articles.length - 1}` }] };
  world.config.activity_popup = {
    _id: 'ember-moon-eve',
    name: '烬月前夜祭',
    imgUrl: pictureUrl(baseUrl, 'popup', 'ember-eve'),
    link: `${baseUrl}/pages/own`,
  };
}
