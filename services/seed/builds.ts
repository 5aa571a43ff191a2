import { CareerIdToColumn, CareerText } from '../../src/core/enums/career';
import type { ContentInfo } from '../../src/core/records/social';
import { postPicture } from '../media/catalog';
import { saveBuild, saveSlotsOf } from '../world/game/savedBuilds';
import { addPost } from '../world/posts';
import type { Post, World } from '../world/types';
import { BUILDS } from './texts/builds';
import { playerNamed, writeComments } from './writePosts';

const HOUR = 3_600_000;

const REMARKS = [
  '抄了，今晚就去试。',
  '腰带有没有替代？我那条掉不出来。',
  '三千层亲测能过，就是手有点酸。',
  '蓝耗怎么解决的？',
  '比我自己配的高两成，服了。',
  '一键存进游戏了，谢谢。',
  '宝石全换成绿的会不会更稳？',
  '新赛季还能用吗？',
  '使魔带渡鸦还是狼？',
  '说明写得比攻略站清楚。',
];

/** What a build's maker says to a question. */
const ANSWERS: Record<string, string> = {
  '腰带有没有替代？我那条掉不出来。': '先用任意带冷却的顶着，差距不大。',
  '蓝耗怎么解决的？': '护身符堆回能，小怪别开大就够用。',
  '新赛季还能用吗？': '能用，核心词条没动。',
};

const buildContent = (title: string, topics: string[], text: string) =>
  `%${title}% ${topics.map((name) => `#${name}#`).join(' ')} ${text}`;

export function seedBuilds(world: World): void {
  const { random, startedAt } = world;
  const made: Post[] = BUILDS.map(([maker, career, title, topicText, text], i) => {
    const buildid = `b${58000 + i}`;
    const aid = playerNamed(world, maker);
    const careerName = CareerText[career as keyof typeof CareerText];
    const topics = [careerName, ...topicText.split(' ')];
    const ipInfo = { subdivisions: world.players.get(aid)!.region };
    const contentInfo: ContentInfo[] = [
      { type: 'title', text: title },
      ...topics.map((name) => ({ type: 'topic', text: name })),
      { type: 'text', text },
    ];
    const post = addPost(world, {
      messageId: `build${i + 1}`,
      aid,
      category: 'build',
      columns: [CareerIdToColumn(-1), CareerIdToColumn(career)],
      content: buildContent(title, topics, text),
      media_type: 2,
      media_url: [postPicture(world.baseUrl, buildid, 'build')],
      extra: { contentInfo, buildid, career, ipInfo },
      location: JSON.stringify(ipInfo),
      ts:
        startedAt - Math.round((((i * 17) % BUILDS.length) + 0.3 + 0.5 * random.next()) * 9 * HOUR),
      config_server: {
        save_action_count: String(Math.round(random.next() ** 2 * 9000) + 12),
        favourite_count: String(Math.round(random.next() ** 2 * 3000) + 5),
      },
    });
    post.favourite_count = Number(post.config_server?.favourite_count);
    post.like_count = Math.round(random.next() ** 2 * 2600) + 8;
    return post;
  });

  const makers = [...new Set(BUILDS.map(([maker]) => maker))];
  for (const post of made) {
    const comments = random
      .shuffle(REMARKS)
      .slice(0, random.int(0, 6))
      .map((text) => {
        const by = random.pick(makers);
        const asker = world.players.get(playerNamed(world, by))!;
        // The unread messages of the login accounts are seeded elsewhere.
        const isAnswered = text in ANSWERS && asker.aid !== post.aid && !asker.login;
        const maker = world.players.get(post.aid)!.profile.nickname;
        return { by, text, replies: isAnswered ? [{ by: maker, text: ANSWERS[text] }] : [] };
      });
    writeComments(world, post, comments);
    if (random.chance(0.35)) post.savedBy.add('10001');
    if (random.chance(0.2)) post.savedBy.add('10002');
  }
  for (const player of world.players.values()) {
    const own = made.filter(({ aid }) => aid === player.aid);
    player.buildCount = own.length;
    player.buildHeat = own.reduce((sum, post) => sum + post.like_count * 7, 0);
  }

  // Saved into the game over the last weeks by the player of the first account.
  const saver = world.players.get('10001')!;
  for (let i = 11; i >= 0; i--) {
    const role = saver.roles[i % saver.roles.length];
    const fitting = made.filter(
      ({ aid, extra }) => aid !== saver.aid && extra.career === role.careerId,
    );
    const round = Math.floor(i / saver.roles.length);
    const saveTime = Math.round(startedAt - (i + random.next()) * 31 * HOUR);
    saveBuild(world, saver, {
      role,
      post: fitting[round],
      slot: saveSlotsOf(world, role)[round % 2],
      saveTime,
    });
  }
}
