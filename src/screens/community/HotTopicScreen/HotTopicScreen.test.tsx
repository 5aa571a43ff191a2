import { fireEvent, screen } from '@testing-library/react-native';

import { SocialApi } from '@/data/social/socialApi';
import { fakeServer } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { HotTopicScreen } from './HotTopicScreen';

test('a failed load offers a retry, and a topic opens its page', async () => {
  const server = fakeServer();
  const { navigation } = renderApp(<HotTopicScreen />);
  const retry = await screen.findByText(/重试|刷新试试/);

  server.social[SocialApi.GetHotTopic] = { topic_infos: [{ name: '秘境', total_hot_count: 3 }] };
  fireEvent.press(retry);
  fireEvent.press(await screen.findByText(/秘境/));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'topicScreen',
    params: { topicName: '秘境' },
  });
});
