/*
 * Adds a handful of posts that exercise unusual display cases, each written directly into the
 * world at a fixed age. Authors are named players, so those must exist before this runs.
 */
import { pictureUrl, WITHHELD } from '../media/catalog';
import { addPost } from '../world/posts';
import type { World } from '../world/types';
import { playerNamed, writePost } from './writePosts';

const MINUTE = 60_000;

/** Posts whose pictures are withheld, have no known size, or whose text is very long. */
export function seedEdgeCases(world: World): void {
  // Seven minutes are added to the given hours, so at(16) lies 967 minutes before the start and
  // at(10.5) lies 637.
  const at = (hours: number) => world.startedAt - Math.round(hours * 60 + 7) * MINUTE;
  const withheld = (name: string) => ({
    url: pictureUrl(world.baseUrl, 'scene', name),
    name: `${name}.jpg`,
    extra: { w: '960', h: '720' },
  });

  const drying = {
    by: '灯芯草',
    text: '晒一下今天的战利品，图还在烘干。',
    topics: ['每日掉落'],
    pictures: [],
    comments: [],
  };
  // The pictures are passed as media_url because the post's own picture list is empty. They do
  // carry a width and height, unlike the one in the next post.
  writePost(world, drying, at(16), {
    media_type: 2,
    media_url: [withheld(WITHHELD.reviewing), withheld(WITHHELD.refused)],
  });

  const unmeasured = {
    by: '雾里看灯',
    text: '手机直传，没带尺子。',
    topics: [],
    pictures: [],
    comments: [],
  };
  // Without an extra holding w and h, a reader of this picture has to cope with an unknown size.
  writePost(world, unmeasured, at(21), {
    media_type: 2,
    media_url: [
      { url: pictureUrl(world.baseUrl, 'scene', 'harbour-dusk'), name: 'harbour-dusk.jpg' },
    ],
  });

  const rules = [
    '给第一次开荒的旅人，八条规矩：',
    '一、先吃饭。',
    '二、再上厕所。',
    '三、药水带双份，一份给忘带的人。',
    '四、灭团不说话，数到十再开口。',
    '五、谁掉线等谁，等十分钟，再等十分钟。',
    '六、掉落看需求，不看嗓门。',
    '七、过了就截图，所有人都要在画面里。',
    '八、散队的时候说晚安。',
  ];
  writePost(
    world,
    { by: '余烬未冷', text: rules.join('\n'), topics: ['固定队招人'], pictures: [], comments: [] },
    at(10.5),
  );

  // A repost whose original was deleted since.
  const gone = addPost(world, {
    aid: playerNamed(world, '一箭射歪'),
    category: 'community',
    content: '我宣布明天开始认真射箭。',
    media_type: 1,
    media_url: [],
    extra: {},
    ts: at(31),
  });
  writePost(
    world,
    { by: '拆招', text: '截图了，删也没用。', topics: [], pictures: [], comments: [] },
    at(30),
    { replyTo: gone.message_id },
  );
  // Deleting comes after the repost is written, which leaves its replyTo naming an id that
  // world.posts no longer holds. The original is dated one hour before the repost.
  world.posts.delete(gone.message_id);
}
