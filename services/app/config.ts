/*
 * Serves what the app reads to set itself up: key-value tables, the opening screen, banners and a
 * popup, plus the article tabs and the player's own posts in the `examine` category. The commands
 * only read the world, and picture addresses are built from its base URL.
 */
import { pictureUrl } from '../media/catalog';
import { articleTabs } from '../seed/articles';
import { findPosts, timelineItem } from '../world/posts';
import { ok, type Commands } from './command';

/** [category, picture, link]; a link without a scheme is a page of our own. */
const BANNERS = [
  ['community', 'ember-moon', '/pages/own'],
  ['community', 'frost-gorge', 'vor://page/article/detail/article2'],
  ['community', 'word-forge', 'vor://page/tool/bdActScreen'],
  ['community', 'hunters', 'vor://page/article/detail/article8'],
  ['community', 'entry-create', 'vor://page/bdActCrerateScreen'],
  ['build', 'build-contest', 'vor://page/tool/bdActScreen'],
  ['build', 'war-song', 'vor://page/article/detail/article7'],
  ['information', 'second-throne', 'vor://page/article/detail/article19'],
  ['information', 'guild-season', 'vor://page/article/detail/article10'],
  ['information', 'gorge-guide', 'vor://page/article/detail/article2'],
  ['information', 'ember-moon', '/pages/own'],
] as const;

export const configCommands: Commands = {
  /** Unknown keys are omitted from the reply. */
  get_kv_config({ world, body }) {
    const keys = Array.isArray(body.keys) ? (body.keys as string[]) : [];
    // `hasOwn` also leaves out inherited names such as `constructor`.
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
        url: url.startsWith('/') ? world.baseUrl + url : url,
      })),
    }),

  get_face_photo_config: ({ world }) => ok(world.config.activity_popup ?? {}),

  information_get_all_tabs: ({ world }) => ok({ tabs: articleTabs(world) }),

  information_get_all_examine_articles({ world, body, player }) {
    const cursor = Number(body.cursor ?? 0);
    const limit = Number(body.limit ?? 10);
    // A guest gets an empty list instead of a refusal.
    const waiting = player
      ? findPosts(world, { category: 'examine', authors: [player.aid] }).slice(cursor)
      : [];
    // `waiting` is cut at the cursor but not at the limit, so its length shows whether more
    // follows. With 25 posts, cursor 10 and limit 10, 15 remain and the next cursor is 20; from
    // there 5 remain and it is -1.
    return ok({
      articles: waiting.slice(0, limit).map((post) => timelineItem(world, post, player?.aid)),
      nextCursor: waiting.length > limit ? cursor + limit : -1,
    });
  },
};
