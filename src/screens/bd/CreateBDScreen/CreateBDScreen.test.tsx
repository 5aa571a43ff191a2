import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_BD_CREATE_TIME } from '@/core/storageKeys';
import { newFile } from '@/core/upload';
import { setSession } from '@/data/account/sessionState';
import { SocialApi } from '@/data/social/socialApi';
import { captureView } from '@/platform/capture';
import { getCurrentRole } from '@/store/currentRole';
import {
  getBdDraftId,
  getCreatedBdInfo,
  removeBdPicture,
  resetCreatedBdInfo,
} from '@/store/slices/bd';
import { setInitialized, updateStageStatus } from '@/store/slices/runtime';
import { updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makePost, makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { CreateBDScreen } from './CreateBDScreen';
import { uploadPictures } from './uploadPictures';

jest.mock('@/core/upload');
jest.mock('@/platform/capture');

const roles = [
  makeRole({ uid: 1, careerId: 4, lastLoginTime: 1 }),
  makeRole({ uid: 2, careerId: 7 }),
];
const buildinfo = { skill_list: null, suits: [{ name: '套装', inventoryIds: [1, 2] }] };
let server: ReturnType<typeof fakeServer>;

beforeEach(() => {
  jest.mocked(captureView).mockResolvedValue('/tmp/card.png');
  jest.mocked(newFile).mockResolvedValue({ url: 'card.png', picSize: [646, 232] });
  server = fakeServer(
    {
      build_snapshot: ({ uid, gameIndex }) => ok({ id: `s${uid}-${gameIndex}`, buildinfo }),
      build_game_slot_info: ok({ slots: [{ index: 0, name: '零号库', status: 0 }] }),
      build_post: ok({ message_id: 'new' }),
    },
    { [SocialApi.DoEnvSDK]: { code: 200 }, [SocialApi.GetTimeline]: makePost() },
  );
});

afterEach(() => jest.restoreAllMocks());

const field = () => screen.getByPlaceholderText('请输入标题(必填)');
const publish = () => fireEvent.press(screen.getByText(/^发布中?$/));
const pictures = () => getCreatedBdInfo(store.getState()).medias.map(({ url }) => url);
const pick = (...names: string[]) =>
  uploadPictures(
    names.map((fileName) => ({ fileName, uri: `file:///${fileName}`, type: 'image/png' })),
    getBdDraftId(store.getState()),
  );

async function open(params?: object) {
  const app = renderApp(<CreateBDScreen />, {
    route: 'createBDScreen',
    params,
    user: makeProfile(),
    roles,
  });
  await screen.findByText('套装');
  fireEvent.changeText(field(), '标题');
  return app;
}

test("a link's library survives the change to its role's career", async () => {
  await open({ uid: '2', gameIndex: '0' });
  await screen.findByText('零号库');
  publish();
  await screen.findByText('配装推荐发布成功');
  expect(server.sent('build_post')).toMatchObject([
    {
      snapshotid: 's2-0',
      media_url: [{ url: 'card.png', extra: { w: '646', h: '232' } }],
      others: { title: '标题', topics: [], media: 'card.png' },
    },
  ]);
});

test.each([
  ['an open draft keeps its own', false, 1],
  ['the next draft is about that one', true, 2],
])('when a login finds another role played last, %s', async (_case, hasLeft, uid) => {
  setSession({ status: 'ready' });
  store.dispatch(setInitialized(true));
  const { navigation } = await open();
  if (hasLeft) act(() => navigation.goBack());
  const avatars = [roles[0], { ...roles[1], lastLoginTime: 2 }];
  act(() => void store.dispatch(updateAvatars({ avatars })));
  expect(getCurrentRole(store.getState(), 'bdCreate')?.uid).toBe(uid);
});

test.each([
  ['a b', '标题'],
  ['a\u3000b', '标题'],
  ['ni\u2006hao', 'ni\u2006hao'],
])('typing %j leaves the title %j', async (typed, kept) => {
  await open();
  fireEvent.changeText(field(), typed);
  expect(field().props.value).toBe(kept);
});

test.each<[string, () => unknown, string]>([
  ['an empty title', () => fireEvent.changeText(field(), ''), '配装方案的标题为必选项，不能为空'],
  [
    'a long title',
    () => fireEvent.changeText(field(), '一二三四五六七a'),
    '标题最长支持14个英文字符或7个汉字',
  ],
  [
    'a refused word',
    () => (server.social[SocialApi.DoEnvSDK] = { code: 1 }),
    '内容包含敏感词，无法发布，请修改后重新发布',
  ],
  [
    'a running upload',
    () => {
      jest.mocked(newFile).mockReturnValue(new Promise(() => {}));
      act(() => void pick('a'));
    },
    '文件上传中，请稍后再发布',
  ],
  [
    "another library's snapshot that failed",
    async () => {
      server.commands.build_snapshot = ok(null);
      fireEvent.press(screen.getByText('当前角色装备配装'));
      fireEvent.press(await screen.findByText('[装备库]零号库'));
      await screen.findByText('未获取到配装数据信息');
    },
    '未获取到配装数据信息,无法发布',
  ],
  [
    'a failed capture',
    () => jest.mocked(captureView).mockRejectedValue(new Error('gone')),
    '配装方案创建失败,请稍后再试',
  ],
  [
    'a failed upload of the card',
    () => jest.mocked(newFile).mockResolvedValue(undefined),
    '配装方案创建失败,请稍后再试',
  ],
  [
    'five minutes of editing',
    () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000),
    '编辑超时！请重新打开此页面',
  ],
  [
    'a build published a moment ago',
    () => setStorageItem(STORAGE_KEY_BD_CREATE_TIME, Date.now() - 1000),
    '发布内容太频繁，请休息一会儿再发布！',
  ],
  [
    'an expired login',
    () => (server.commands.build_post = { code: 40003 }),
    '登录过期，配装发布失败，请重新登录',
  ],
  ['a lost request', () => delete server.commands.build_post, '配装发布失败'],
  ['a reply without data', () => (server.commands.build_post = ok(null)), '配装发布失败'],
])('%s ends the attempt and keeps the draft', async (_, arrange, toast) => {
  const { navigation } = await open();
  await arrange();
  const draft = getCreatedBdInfo(store.getState());
  publish();
  await screen.findByText(toast);
  await screen.findByText('发布');
  expect(getCreatedBdInfo(store.getState())).toEqual(draft);
  expect(navigation.getCurrentRoute()?.name).toBe('createBDScreen');
});

test('a build that was discarded while its card was uploaded is not published', async () => {
  const upload = lateReply();
  jest.mocked(newFile).mockImplementation(() => upload.promise as ReturnType<typeof newFile>);
  await open();
  publish();
  await waitFor(() => expect(newFile).toHaveBeenCalled());
  act(() => void store.dispatch(resetCreatedBdInfo()));
  await act(async () => {
    upload.resolve({ url: 'card.png', picSize: [646, 232] });
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
  expect(server.sent('build_post')).toEqual([]);
});

test('presses during the word check publish once, also when the post cannot be fetched', async () => {
  const check = lateReply();
  server.social[SocialApi.DoEnvSDK] = () => check.promise;
  delete server.social[SocialApi.GetTimeline];
  const { navigation } = await open();
  publish();
  publish();
  await act(async () => check.resolve({ code: 200 }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('drawerScreen'));
  expect(server.sent('build_post')).toHaveLength(1);
  expect(getCreatedBdInfo(store.getState()).title).toBe('');
});

test.each([
  ['a login rebuilds the editor', true],
  ['another screen covers it', false],
])('the editor closes after a publish during which %s', async (_case, isRebuilt) => {
  const post = lateReply();
  server.commands.build_post = () => post.promise;
  const { navigation } = await open();
  publish();
  await waitFor(() => expect(server.sent('build_post')).toHaveLength(1));
  act(() => {
    if (isRebuilt) navigation.resetRoot({ routes: [{ name: 'createBDScreen' }] });
    else navigation.navigate('settingScreen');
  });
  await act(async () => post.resolve(ok({ message_id: 'new' })));
  await screen.findByText('配装推荐发布成功');
  if (!isRebuilt) act(() => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('drawerScreen'));
});

test.each([
  ['arrived', true, 1],
  ['never arrived', false, 2],
])('the retry of an unanswered build that %s makes one post', async (title, hasArrived, sends) => {
  const { build_post } = server.commands;
  delete server.commands.build_post;
  await open();
  fireEvent.changeText(field(), title.replace(' ', ''));
  publish();
  await screen.findByText('配装发布失败');
  await screen.findByText('发布');

  const [{ content, media_url }] = server.sent('build_post');
  const older = makePost({ message_id: 'older', content: '%别的% ', ts: Date.now() });
  const posted = makePost({ message_id: 'first', content, media_url, ts: Date.now() });
  server.social[SocialApi.GetTimelineList] = { data: hasArrived ? [posted, older] : [older] };
  server.commands.build_post = build_post;
  jest.mocked(newFile).mockResolvedValue({ url: 'second-card.png', picSize: [646, 232] });
  publish();
  await screen.findByText('配装推荐发布成功');
  expect(server.sent('build_post')).toHaveLength(sends);
});

test('in review mode the consent is asked for once, and the checks go on after it', async () => {
  store.dispatch(updateStageStatus(true));
  await open();
  server.commands.build_snapshot = ok(null);
  fireEvent.press(screen.getByText('当前角色装备配装'));
  fireEvent.press(await screen.findByText('[装备库]零号库'));
  const retry = await screen.findByText('重试');
  publish();
  fireEvent.press(await screen.findByText('我已经详细阅读并同意'));
  fireEvent.press(screen.getAllByText('发布').at(-1)!);
  await screen.findByText('未获取到配装数据信息,无法发布');
  expect(server.sent('build_post')).toEqual([]);
  await waitFor(() => expect(screen.queryByText('我已经详细阅读并同意')).toBeNull());

  server.commands.build_snapshot = ok({ id: 'again', buildinfo });
  fireEvent.press(retry);
  await screen.findByText('套装');
  publish();
  await screen.findByText('配装推荐发布成功');
});

describe('uploads', () => {
  let late: ReturnType<typeof lateReply>;
  beforeEach(() => {
    late = lateReply();
    jest.mocked(newFile).mockImplementation(async ({ media: { fileName } }) => {
      if (fileName === 'late') await late.promise;
      return fileName === 'bad' ? undefined : { url: fileName! };
    });
  });

  test('are added to the draft as it is when they end, without the failed ones', async () => {
    await pick('a', 'b');
    const running = pick('late', 'bad', 'c');
    store.dispatch(removeBdPicture('a'));
    late.resolve(null);
    await running;
    expect(pictures()).toEqual(['b', 'late', 'c']);
  });

  test('do not land in the next draft', async () => {
    const running = pick('late');
    store.dispatch(resetCreatedBdInfo());
    late.resolve(null);
    await running;
    expect(pictures()).toEqual([]);
  });

  test('count towards the nine pictures while they run', async () => {
    const running = pick('late', ...'1234567');
    await pick('x', 'y');
    late.resolve(null);
    await running;
    expect(pictures()).toHaveLength(9);
  });
});
