/*
 * Seeds what belongs to account 10001, two articles in the category "examine" and a mail already
 * read, and gives some community players a page background. It looks up players and posts that
 * must be in the world beforehand; without them the lookups marked with "!" end in a TypeError.
 * Times are counted back from the start of the world.
 */
import { pictureUrl } from '../media/catalog';
import { addMail } from '../world/mails';
import { findPosts } from '../world/posts';
import type { World } from '../world/types';
import { readHeader } from './readPosts';
import { writePost } from './writePosts';

const HOUR = 3_600_000;

const AWAITING_REVIEW = [
  {
    title: '霜喉峡谷三层速通：从暗门到首领的七分钟',
    pictures: ['map-gorge', 'bridge-gorge', 'fight-gate'],
    paragraphs: [
      '进门先点左侧火盆，暗门会在月亮升到塔尖时打开。',
      '过桥时不要恋战，把打断留给守门人的第二阶段。',
    ],
  },
  {
    title: '守灯人手记：一个奶妈的第一百场工会战',
    pictures: [],
    paragraphs: ['第一百场那晚下着雨，我们只来了十九个人。', '灯还亮着，就还没到认输的时候。'],
  },
];

function seedReviewArticles(world: World): void {
  const author = readHeader(`@${world.players.get('10001')!.profile.nickname}`);
  AWAITING_REVIEW.forEach(({ title, pictures, paragraphs }, i) => {
    // The zero matters: writePost keeps it, but would draw a random number of likes if the field
    // were missing.
    const text = { ...author, text: title, pictures, likes: 0 };
    // The articles are 26 hours apart: the first is 2 hours old, the second 28.
    writePost(world, text, world.startedAt - (2 + i * 26) * HOUR, {
      messageId: `examine${i + 1}`,
      category: 'examine',
      columns: ['guide'],
      title,
      extra: {
        contentInfo: [
          { type: 'title', text: title },
          { type: 'text', text: paragraphs.map((line) => `<p>${line}</p>`).join('') },
        ],
      },
    });
  });
}

/** Every other player of the community has dressed up their page. */
function seedPageBackgrounds(world: World): void {
  const grounds = ['frost', 'moss', 'ash', 'moon', 'gold'];
  for (const { aid, profile } of world.players.values()) {
    if (profile.appuid < 20000 || profile.appuid % 2) continue;
    // The remainder picks the picture, so it stays the same in each run: 20006 % 5 is 1, which
    // gives "moss".
    const itempic = pictureUrl(world.baseUrl, 'ground', grounds[profile.appuid % grounds.length]);
    profile.background = { propUid: `g${aid}`, itempic };
  }
}

function seedSecretSkillMail(world: World): void {
  // Takes the first post that has bdLogInfo but no buildid; the mail quotes its content and points
  // to its id.
  const set = findPosts(world, {}).find(({ extra }) => extra.bdLogInfo && !extra.buildid)!;
  addMail(world, '10001', {
    title: '巅峰秘技保存成功',
    content: `「${set.content}」已保存至角色岑灯，进入游戏即可使用。`,
    extra: { type: 'mijiSave', messageId: set.message_id },
    send_at: world.startedAt - 35 * HOUR,
  }).readBy.add('10001');
}

export function seedPersonal(world: World): void {
  seedReviewArticles(world);
  seedPageBackgrounds(world);
  seedSecretSkillMail(world);
}
