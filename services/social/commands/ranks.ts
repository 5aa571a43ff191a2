import { SocialApi } from '../../../src/data/social/socialApi';
import { buildRank } from '../../world/game/buildRanks';
import { socialUser } from '../../world/players';
import { findPosts, hottestFirst, timelineItem } from '../../world/posts';
import type { Post, World } from '../../world/types';
import type { Call, CommandTable } from '../call';

const HOT_BUILDS = 'r58_build_hot_timeline_rank';
const MAKERS = 'r58_build_hot_user_rank';
const BY_SAVES = /^r58_build_collocation_scheme_save_action_rank_(.+)$/;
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

function makers(call: Call) {
  const { rows, next_cursor } = call.page(
    [...call.world.players.values()]
      .filter(({ buildCount }) => buildCount > 0)
      .sort((a, b) => b.buildHeat - a.buildHeat),
  );
  const data = rows.map(({ aid }) => {
    const user = socialUser(call.world, aid, call.aid);
    const saves = builds(call.world, '')
      .filter((post) => post.aid === aid)
      .reduce((sum, post) => sum + COUNTS.action!(post), 0);
    const config_server = { ...user.config_server, save_action_count: String(saves) };
    return { user: { ...user, config_server } };
  });
  return { data, next_cursor };
}

export const rankCommands: CommandTable = {
  [SocialApi.GetCustomRank]: (call) => {
    const name = call.text('rank_name');
    if (name === MAKERS) return makers(call);
    const [, column] = BY_SAVES.exec(name) ?? [];
    if (column) {
      const all = buildRank(call.world, column, call.list<string>('find_tags'), call.aid);
      const { rows, next_cursor } = call.page(all);
      return { data: rows.map((timeline) => ({ timeline })), next_cursor };
    }
    const { rows, next_cursor } = call.page(rankedPosts(call.world, name));
    const data = rows.map((post) => ({ timeline: timelineItem(call.world, post, call.aid) }));
    return { data, next_cursor };
  },
};
