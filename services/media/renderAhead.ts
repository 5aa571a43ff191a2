import type { World } from '../world/types';
import { PICTURES, pictureUrl, type Picture } from './catalog';
import { renderPicture } from './render';

/** Half of Node's worker threads, so that a picture that a page asks for doesn't queue. */
const AT_ONCE = 2;
const FIRST_BANNERS = 5;
const FIRST_POSTS = 10;

/** The scenes in the newest posts of a feed. */
function scenesIn(world: World, category: string): Picture[] {
  const newest = [...world.posts.values()]
    .filter((post) => post.category === category)
    .sort((a, b) => b.ts - a.ts)
    .slice(0, FIRST_POSTS);
  const text = JSON.stringify(newest);
  return PICTURES.scene.filter(({ kind, name }) => text.includes(pictureUrl('', kind, name)));
}

/** Fills the cache with what the splash and the home tabs show, the first screens first. */
export async function renderAhead(world: World): Promise<void> {
  const { screen, popup, banner, entry, title, scene, avatar, frame, badge, gear } = PICTURES;
  const first = [
    ...screen.filter(({ name }) => name !== 'invite'),
    ...popup,
    ...banner.slice(0, FIRST_BANNERS),
    ...scenesIn(world, 'information'),
    ...scenesIn(world, 'community'),
  ];
  // Equipment has its quality after a hyphen.
  const rewards = gear.filter(({ name }) => !name.includes('-'));
  const later = [entry, title, frame, badge, avatar, rewards, scene, banner].flat();
  const queue = new Set([...first, ...later]).values();
  await Promise.all(
    Array.from({ length: AT_ONCE }, async () => {
      for (const picture of queue) await renderPicture(picture);
    }),
  );
}
