import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { MyBDItem } from '@/components/build/MyBDItem';
import { MyBDModal } from '@/components/build/MyBDModal';
import { setActiveAccount } from '@/core/activeLogin';
import { getToasts } from '@/core/toast';
import { useUserTimeline } from '@/data/builds/userTimelines';
import { SocialApi } from '@/data/social/socialApi';
import { getModalConfig } from '@/store/slices/modal';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makePost, makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

const build = (title: string) =>
  makePost({
    message_id: title,
    category: 'build',
    extra: JSON.stringify({ buildid: `b-${title}`, contentInfo: [{ type: 'title', text: title }] }),
  });

/** The first build belongs to one host of the sheet, the second to another. */
function OwnBuilds() {
  const hosts = ['bd', 'personCenter'];
  return (
    <>
      {useUserTimeline(7, 'build').posts.map((item, place) => (
        <MyBDItem key={item.message_id} item={item} from={hosts[place]} />
      ))}
      {hosts.map((from) => (
        <MyBDModal key={from} from={from} />
      ))}
    </>
  );
}

async function openOptions() {
  const server = fakeServer(
    {},
    { [SocialApi.GetTimelineList]: { data: [build('旋风'), build('守夜')] } },
  );
  renderApp(<OwnBuilds />, { user: makeProfile() });
  fireEvent.press((await screen.findAllByLabelText('更多'))[0]);
  return server;
}

const BEHIND_MODAL = { includeHiddenElements: true };

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test.each([
  ['is lost', undefined],
  ['is not confirmed', () => null],
])('a deletion that %s keeps the build and the question until the next try', async (_, reply) => {
  const server = await openOptions();
  server.social[SocialApi.DeleteTimeline] = reply;
  await press('删除');
  await press('确定');
  await screen.findByText('删除失败', BEHIND_MODAL);
  expect(screen.getByText('旋风', BEHIND_MODAL)).toBeTruthy();

  server.social[SocialApi.DeleteTimeline] = { data: {} };
  await press('确定');
  await screen.findByText('删除成功', BEHIND_MODAL);
  await waitFor(() => expect(screen.queryByText('旋风', BEHIND_MODAL)).toBeNull());
  expect(server.sent(SocialApi.DeleteTimeline).at(-1)).toEqual({ message_id: '旋风' });
});

test.each([
  ['was deleted before', [40032], {}],
  ['is deleted at the second try, after a time-out', [408], build('旋风')],
])('a build that %s leaves the list like any other', async (_case, refusals, post) => {
  const server = await openOptions();
  server.social[SocialApi.DeleteTimeline] = () => {
    const code = refusals.shift();
    return code ? Promise.reject({ code }) : { data: {} };
  };
  server.social[SocialApi.GetTimeline] = post;
  await press('删除');
  await press('确定');
  await screen.findByText('删除成功', BEHIND_MODAL);
  await waitFor(() => expect(screen.queryByText('旋风', BEHIND_MODAL)).toBeNull());
});

test('a deletion that outlives its account says nothing to the next one', async () => {
  const server = await openOptions();
  setActiveAccount('7');
  server.social[SocialApi.DeleteTimeline] = () => {
    setActiveAccount('8');
    return Promise.reject(new Error('closed'));
  };
  await press('删除');
  await press('确定');
  await act(async () => {});
  expect(server.sent(SocialApi.GetTimeline)).toEqual([]);
  expect(getToasts()).toEqual([]);
});

test("one host's sheet opens after another's, and shares its own build once the data is there", async () => {
  const server = await openOptions();
  await press('取消');
  await waitFor(() => expect(screen.queryByText('分享')).toBeNull());
  fireEvent.press(screen.getAllByLabelText('更多')[1]);

  server.commands.build_info_by_buildid = { code: 701 };
  await press('分享');
  await screen.findByText('出错了', BEHIND_MODAL);

  server.commands.build_info_by_buildid = ok({ skill_list: [] });
  await press('分享');
  await waitFor(() =>
    expect(getModalConfig(store.getState())).toMatchObject({
      modalName: 'ShareBD',
      payload: {
        buildInfo: { skill_list: [] },
        contentInfo: { title: '守夜' },
        curBDDetail: { buildId: 'b-守夜', messageId: '守夜', category: 'build' },
      },
    }),
  );
});

test('a share that was cancelled opens nothing when its reply comes', async () => {
  const server = await openOptions();
  const late = lateReply();
  server.commands.build_info_by_buildid = () => late.promise;
  await press('分享');
  await screen.findByText('正在加载');
  await waitFor(() => expect(server.sent('build_info_by_buildid')).toHaveLength(1));
  await press('取消');
  await act(async () => late.resolve(ok({ skill_list: [] })));
  expect(getModalConfig(store.getState())).toBeNull();
});
