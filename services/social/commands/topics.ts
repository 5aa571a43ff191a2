import { SocialApi } from '../../../src/data/social/socialApi';
import { searchPlayers } from '../../world/socialSearch';
import { hotTopics, searchTopics } from '../../world/topics';
import type { CommandTable } from '../call';
import { userPage } from './people';

const HOT_TOPICS = 10;

export const topicCommands: CommandTable = {
  [SocialApi.SearchTopic]: (call) => {
    const found = searchTopics(call.world, call.text('text'));
    const { rows, next_cursor } = call.page(found);
    return { topic_infos: rows, next_cursor, total: found.length };
  },
  [SocialApi.GetHotTopic]: (call) => ({ topic_infos: hotTopics(call.world).slice(0, HOT_TOPICS) }),
  [SocialApi.SmartSearch]: (call) => {
    const text = call.text('text');
    return {
      topicResponse: { topic_infos: call.page(text ? searchTopics(call.world, text) : []).rows },
      userResponse: userPage(call, searchPlayers(call.world, text)),
    };
  },
};
