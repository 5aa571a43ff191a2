import { screen } from '@testing-library/react-native';

import { CATEGORY } from '@/core/enums/content';
import { IContentInfoType } from '@/data/social/contentInfoType';
import { SocialApi } from '@/data/social/socialApi';
import { setSearchVal } from '@/store/slices/search';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fakeServer';
import { makePost } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { AddTopicScreen } from './AddTopicScreen/AddTopicScreen';
import { HotTopicScreen } from './HotTopicScreen/HotTopicScreen';
import { BaseBDSearchList } from './search/BaseBDSearchList';
import { BaseTopicSearchList } from './search/BaseTopicSearchList';
import { SmartSearchTab } from './search/SmartSearchTab';

// The pages of a tab view need its pager around them.
jest.mock('@/components/TabView/Tabs', () => ({
  Tabs: { FlatList: require('@/components/list/List').List },
}));

const search = { searchValue: 'x', isCurrentTab: true };
const build = (message_id: string, contentInfo: unknown[]) =>
  makePost({ message_id, category: CATEGORY.BD, extra: JSON.stringify({ contentInfo }) });
const title = (text: unknown) => ({ type: IContentInfoType.TITLE, text });
const topic_infos = [null, { name: '冷知识', total_hot_count: 1 }];

test.each([
  ['the build search', <BaseBDSearchList key="" {...search} />, ['冰法']],
  ['the topic search', <BaseTopicSearchList key="" {...search} />, ['冷知识']],
  ['the search for everything', <SmartSearchTab key="" jumpToTab={() => {}} />, ['冰法', '冷知识']],
  ['the hot topics', <HotTopicScreen key="" />, ['冷知识']],
  ['the topics to add', <AddTopicScreen key="" />, ['冷知识']],
])('%s shows the sound rows beside odd ones', async (_list, list, texts) => {
  fakeServer(
    {},
    {
      [SocialApi.SearchTimeline]: {
        data: [build('odd', [title({})]), null, build('sound', [null, title('冰法')])],
      },
      [SocialApi.SearchTopic]: { topic_infos },
      [SocialApi.GetHotTopic]: { topic_infos },
      [SocialApi.SmartSearch]: { topicResponse: { topic_infos }, userResponse: { users: [null] } },
    },
  );
  store.dispatch(setSearchVal('x'));
  renderApp(list);
  for (const text of texts) expect(await screen.findByText(new RegExp(text))).toBeTruthy();
});
