import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { MailRecord } from '@/social/sdk/modules/chat/mailRecords';
import { ingamechatV4 } from '@/social/zelkorSDK';
import { getUnReadNotifyCountInfo, setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { NotifySystemScreen } from './NotifySystemScreen';

async function openMailbox(fields: Partial<MailRecord>, unread_num = 1) {
  const mail = { mailId: 'm', title: '标题', content: '', send_at: 1, states: [], ...fields };
  fakeServer();
  jest.spyOn(ingamechatV4, 'getMailListV4').mockResolvedValue({ data: [mail], count: 1 });
  jest.spyOn(ingamechatV4, 'getMailUnreadNumV4').mockResolvedValue({ unread_num });
  const mark = jest.spyOn(ingamechatV4, 'markReadMailV4').mockResolvedValue(undefined);
  store.dispatch(setUnReadNotifyCountInfo({ system: 5 }));
  const { navigation } = renderApp(<NotifySystemScreen />, {
    route: 'notifySystemScreen',
    user: makeProfile(),
  });
  return { navigation, mark, card: await screen.findByTestId('mail') };
}

function markAll() {
  fireEvent.press(screen.getByLabelText('一键已读'));
  fireEvent.press(screen.getByText('确定'));
}

afterEach(() => jest.restoreAllMocks());

test('a mail lowers the unread count once, however often it is pressed', async () => {
  const extra = JSON.stringify({ type: 'mijiSave', messageId: 'set-1' });
  const { navigation, mark, card } = await openMailbox({ extra, content: '已保存' });
  expect(card).toHaveTextContent(/已保存/);
  fireEvent.press(card);
  fireEvent.press(card);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'mijiDetailScreen',
    params: { id: 'set-1' },
  });
  await act(async () => navigation.goBack());
  await waitFor(() => expect(screen.queryByLabelText('未读')).toBeNull());
  fireEvent.press(card);
  expect(mark).toHaveBeenCalledTimes(1);
  expect(getUnReadNotifyCountInfo(store.getState()).system).toBe(4);
});

test.each(['', '不是文章', '{"message_id":'])(
  'a mail with the content %p shows its title, opens nothing and is marked',
  async (content) => {
    const { navigation, mark, card } = await openMailbox({ content, extra: '{' });
    expect(card).toHaveTextContent(
      content.startsWith('{') ? /标题$/ : new RegExp(`标题${content}$`),
    );
    fireEvent.press(card);
    await waitFor(() => expect(mark).toHaveBeenCalled());
    expect(navigation.getCurrentRoute()?.name).toBe('notifySystemScreen');
  },
);

test('marking all sends nothing without unread mail', async () => {
  const { mark } = await openMailbox({}, 0);
  markAll();
  await screen.findByText('没有未读消息');
  expect(mark).not.toHaveBeenCalled();
});

test('a failed marking of all says so and keeps the dialog', async () => {
  const { mark } = await openMailbox({});
  mark.mockRejectedValue(new Error('timeout'));
  markAll();
  await screen.findByText('操作失败，请重试', { includeHiddenElements: true });
  expect(screen.getByText('确定将全部未读消息设置为已读？')).toBeOnTheScreen();
});
