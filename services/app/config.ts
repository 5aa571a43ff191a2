import { pictureUrl } from '../media/catalog';
import { findPosts, timelineItem } from '../world/posts';
import { ok, type Commands } from './command';

const BANNERS = [
  ['community', 'ember-moon', 'vor://page/community/topic/烬月将至'],
  ['community', 'word-forge', ''],
] as const;

export const configCommands: Commands = {
  /** Unknown keys are left out of the reply. */
  get_kv_config({ world, body }) {
    const keys = Array.isArray(body.keys) ? (body.keys as string[]) : [];
    const known = keys.filter((key) => Object.hasOwn(world.config, key));
    return ok(Object.fromEntries(known.map((key) => [key, world.config[key]])));
  },

  get_open_screen_config: ({ world }) =>
    ok({ imgUrl: pictureUrl(world.baseUrl, 'screen', 'season'), link: '' }),

  banner_get: ({ world }) =>
    ok({
      rows: BANNERS.map(([category, name, url]) => ({
        category,
        picUrl: pictureUrl(world.baseUrl, 'banner', name),
        url,
      })),
    }),

  information_get_all_examine_articles({ world, body, player }) {
    const cursor = Number(body.cursor ?? 0);
    const limit = Number(body.limit ?? 10);
    const waiting = player
      ? findPosts(world, { category: 'examine', authors: [player.aid] }).slice(cursor)
      : [];
    return ok({
      articles: waiting.slice(0, limit).map((post) => timelineItem(world, post, player?.aid)),
      nextCursor: waiting.length > limit ? cursor + limit : -1,
    });
  },
};
