import { searchPlayers } from '../../world/socialSearch';
import { hotTopics, searchTopics } from '../../world/topics';
import type { CommandTable } from '../call';
import { userPage } from './people';

const HOT_TOPICS = 10;

export const topicCommands: CommandTable = {
  123: (call) => {
    const found = searchTopics(call.world, call.text('text'));
    const { rows, next_cursor } = call.page(found);
    return { topic_infos: rows, next_cursor, total: found.length };
  },
  125: (call) => ({ topic_infos: hotTopics(call.world).slice(0, HOT_TOPICS) }),
  209: (call) => {
    const text = call.text('text');
    return {
      topicResponse: { topic_infos: call.page(text ? searchTopics(call.world, text) : []).rows },
      userResponse: userPage(call, searchPlayers(call.world, text)),
    };
  },
};
