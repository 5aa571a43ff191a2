import { pictureUrl } from '../media/catalog';
import { ARTICLE_TABS } from '../seed/articles';
import { findPosts, timelineItem } from '../world/posts';
import { ok, type Commands } from './command';

/** [category, picture, link]; a link without a scheme is a page of our own. */
const BANNERS = [
  ['community', 'ember-moon', '/pages/own'],
  ['community', 'frost-gorge', 'vor://page/article/detail/article2'],
  ['community', 'word-forge', 'vor://page/tool/bdActScreen'],
  ['community', 'hunters', 'vor://page/article/detail/article8'],
  ['build', 'build-contest', 'vor://page/tool/bdActScreen'],
  ['build', 'war-song', 'vor://page/article/detail/article7'],
  ['information', 'ember-moon', 'vor://page/article/detail/article19'],
  ['information', 'new-server', '/pages/own'],
  ['information', 'first-post', 'vor://page/community/create'],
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
        url: url.startsWith('/') ? world.baseUrl + url : url,
      })),
    }),

  get_face_photo_config: ({ world }) =>
    ok({
      _id: 'ember-moon-eve',
      name: '烬月前夜祭',
      imgUrl: pictureUrl(world.baseUrl, 'screen', 'invite'),
      link: `${world.baseUrl}/pages/own`,
    }),

  information_get_all_tabs: () => ok({ tabs: ARTICLE_TABS }),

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
