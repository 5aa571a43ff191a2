import { readFileSync } from 'node:fs';
import path from 'node:path';

import { pictureUrl } from '../media/catalog';
import type { World } from '../world/types';
import { readHeader } from './readPosts';
import { writeComments, writePost } from './writePosts';

const HOUR = 3_600_000;

/** Columns of the articles tab; the first one gathers what the editors recommend. */
export const ARTICLE_TABS = [
  { _id: 'information_recommend', name: '推荐', color: '#c8955a', kind: '', link: '', order: 1 },
  { _id: 'notice', name: '公告', color: '#c75846', kind: '', link: '', order: 2 },
  { _id: 'guide', name: '攻略', color: '#538c3a', kind: '', link: '', order: 3 },
  { _id: 'event', name: '活动', color: '#b9a450', kind: '', link: '', order: 4 },
  { _id: 'story', name: '故事', color: '#7c5dbd', kind: '', link: '', order: 5 },
] as const;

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

/** Paragraphs; "## " begins a heading, "!" a picture. */
function articleBody(world: World, lines: string[]): string {
  return lines
    .map((line) => {
      if (line.startsWith('## ')) return `<h3>${line.slice(3)}</h3>`;
      if (line.startsWith('!'))
        return `<p><img src="${pictureUrl(world.baseUrl, 'scene', line.slice(1))}"></p>`;
      return `<p>${line}</p>`;
    })
    .join('');
}

export function seedArticles(world: World): void {
  const { random, startedAt } = world;
  const file = readFileSync(path.join(__dirname, 'texts', 'articles.txt'), 'utf8');
  // Oldest first, one or two a day.
  const articles = file.trim().split('\n\n');
  const readers = [...world.players.values()].filter(({ aid }) => Number(aid) > 20000);
  articles.forEach((article, i) => {
    const [head, title, ...lines] = article.split('\n');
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
        contentInfo: [
          { type: 'title', text: title },
          { type: 'text', text: articleBody(world, lines) },
        ],
      },
    });
    post.like_count = random.int(60, 4000);
    const comments = random.shuffle(REMARKS).slice(0, random.int(1, 11));
    writeComments(
      world,
      post,
      comments.map((text) => ({ by: random.pick(readers).profile.nickname, text, replies: [] })),
    );
  });
  world.config.top_article_list = { data: [{ message_id: `article${articles.length - 1}` }] };
}
