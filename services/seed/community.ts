import { postPicture } from '../media/catalog';
import { addPost } from '../world/posts';
import type { World } from '../world/types';

export function seedCommunity(world: World): void {
  addPost(world, {
    aid: '20001',
    category: 'community',
    content:
      '#烬月将至# #霜喉峡谷攻略#霜喉峡谷第三层的暗门找到了！月亮升到塔尖时点燃左侧火盆，门后必出一件传奇武器。',
    media_type: 2,
    media_url: ['castle-frost', 'gate-fire', 'relic-sword'].map((name) =>
      postPicture(world.baseUrl, name),
    ),
    extra: {
      topics: [
        { name: '烬月将至', total_hot_count: 1 },
        { name: '霜喉峡谷攻略', total_hot_count: 1 },
      ],
      ipInfo: { subdivisions: '浙江' },
    },
    location: JSON.stringify({ subdivisions: '浙江' }),
    ts: world.startedAt - 8 * 60_000,
  });
}
