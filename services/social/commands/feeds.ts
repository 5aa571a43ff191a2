import { SocialApi } from '../../../src/data/social/socialApi';
import {
  findPosts,
  heatOf,
  hotFeed,
  hottestFirst,
  timelineItem,
  type PostFilter,
} from '../../world/posts';
import { followsOf } from '../../world/relations';
import type { Post } from '../../world/types';
import type { Call, CommandTable } from '../call';

const items = (call: Call, posts: readonly Post[]) =>
  posts.map((post) => timelineItem(call.world, post, call.aid));

/** Feeds that are paged by the last item's time; an empty page ends them. */
const byTime = (call: Call, filter: PostFilter) => ({
  data: items(
    call,
    findPosts(call.world, {
      category: call.text('category'),
      before: call.number('before_time'),
      ...filter,
    }).slice(0, call.limit),
  ),
});

function byCursor(call: Call, posts: readonly Post[]) {
  const { rows, next_cursor } = call.pageOfChanging(posts);
  return { data: items(call, rows), next_cursor, total: posts.length };
}

const HOT = 1;

export const feedCommands: CommandTable = {
  // Without an author: the players whom the caller follows.
  [SocialApi.GetUserTimelines]: (call) => {
    const author = call.text('author_aid');
    return byTime(call, { authors: author ? [author] : followsOf(call.world, call.aid) });
  },
  [SocialApi.GetTopHotTimeLine]: (call) => ({
    data: items(
      call,
      hotFeed(call.world, call.text('category'), call.number('before_time')).slice(0, call.limit),
    ),
  }),
  [SocialApi.GetTopicTimeline]: (call) => {
    const posts = findPosts(call.world, {
      topic: call.text('topic_name'),
      category: call.text('category'),
    });
    const { data, ...page } = byCursor(
      call,
      call.number('option') === HOT ? hottestFirst(posts) : posts,
    );
    return { timelines: data, ...page };
  },
  [SocialApi.GetReplyRecords]: (call) =>
    byTime(call, { category: '', replyTo: call.text('message_id') }),
  [SocialApi.ScanColumn]: (call) => {
    const posts = findPosts(call.world, {
      column: call.text('column'),
      category: call.text('category'),
    });
    return byCursor(call, call.number('option') === HOT ? hottestFirst(posts) : posts);
  },
  [SocialApi.GetFullServerTimeline]: (call) => byTime(call, {}),
  [SocialApi.GetFavoriteTimeline]: (call) => {
    const asked = call.text('category');
    const saved = findPosts(call.world, { savedBy: call.text('aid') || call.aid });
    // The app favourites ranked builds and secret-skill sets as builds.
    const shelfOf = (category: string) => (category === 'bdrank' ? 'build' : category);
    return byCursor(
      call,
      saved.filter(({ category }) => !asked || shelfOf(category) === asked),
    );
  },
  [SocialApi.SearchTimeline]: (call) => {
    const text = call.text('text').trim();
    const found = text ? findPosts(call.world, { text, category: call.text('category') }) : [];
    return byCursor(
      call,
      found.sort((a, b) => heatOf(b) - heatOf(a)),
    );
  },
};
