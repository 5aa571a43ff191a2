import { SocialApi } from '../../../src/data/social/socialApi';
import { socialUser } from '../../world/players';
import { findPosts, hottestFirst, timelineItem } from '../../world/posts';
import type { Post, World } from '../../world/types';
import type { Call, CommandTable } from '../call';

const HOT_BUILDS = 'r58_build_hot_timeline_rank';
const MAKERS = 'r58_build_hot_user_rank';
const BY_COUNT = /^r58_build_volume_timeline_rank_(comment|like|favourite|action)_(.+)$/;

const COUNTS: Record<string, (post: Post) => number> = {
  comment: (post) => post.comment_count,
  like: (post) => post.like_count,
  favourite: (post) => Number(post.config_server?.favourite_count ?? 0),
  action: (post) => Number(post.config_server?.save_action_count ?? 0),
};

const builds = (world: World, column: string) =>
  findPosts(world, {
    category: 'build',
    column: column && !column.endsWith('-ALL') ? column : undefined,
  });

function rankedPosts(world: World, name: string): Post[] {
  const [, count, column] = BY_COUNT.exec(name) ?? [];
  if (count) {
    const of = COUNTS[count]!;
    return builds(world, column!).sort((a, b) => of(b) - of(a));
  }
  return name.startsWith(HOT_BUILDS)
    ? hottestFirst(builds(world, name.slice(HOT_BUILDS.length + 1)))
    : [];
}

/** Every asked tag must stand on the row; one that ends in "-ALL" fits any. */
const fits = (tags: string[], wanted: string[]) =>
  wanted.every(
    (tag) =>
      tag.endsWith('-ALL') ||
      tags.includes(tag) ||
      tags.includes(`${tag.slice(0, tag.lastIndexOf('-'))}-ALL`),
  );

function makers(call: Call) {
  const { rows, next_cursor } = call.page(
    [...call.world.players.values()]
      .filter(({ buildCount }) => buildCount > 0)
      .sort((a, b) => b.buildHeat - a.buildHeat),
  );
  const data = rows.map(({ aid }) => ({ user: socialUser(call.world, aid, call.aid) }));
  return { data, next_cursor };
}

export const rankCommands: CommandTable = {
  [SocialApi.GetCustomRank]: (call) => {
    const name = call.text('rank_name');
    if (name === MAKERS) return makers(call);
    const kept = call.world.ranks.get(name);
    if (!kept) {
      const { rows, next_cursor } = call.page(rankedPosts(call.world, name));
      const data = rows.map((post) => ({ timeline: timelineItem(call.world, post, call.aid) }));
      return { data, next_cursor };
    }
    const wanted = call.list<string>('find_tags');
    const { rows, next_cursor } = call.page(kept.filter((row) => fits(row.tags, wanted)));
    const data = rows.flatMap((row) => {
      const post = call.world.posts.get(row.messageId);
      if (!post) return [];
      const item = timelineItem(call.world, post, call.aid);
      const config_server = { ...item.config_server, ...row.config_server };
      return [{ timeline: { ...item, tags: row.tags, config_server } }];
    });
    return { data, next_cursor };
  },
};
