import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { TimelineItem } from '@/core/records/social';
import { getToasts } from '@/core/toast';
import { SocialApi } from '@/data/social/socialApi';
import { updateGodSkillCfg } from '@/store/slices/commonConfig';
import { updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makePost, makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { BDDetailScreen } from '../BDDetailScreen/BDDetailScreen';
import { MijiDetailScreen } from '../MijiDetailScreen/MijiDetailScreen';

const extra = { buildid: 'b1', career: '4', contentInfo: [{ type: 'title', text: '标题' }] };
const build = { avatar: { name: '角色甲', career: 4 }, inventory_list: null, skill_list: null };
const role = makeRole({ uid: 7, careerId: 4 });
let server: ReturnType<typeof fakeServer>;

const postWith = (fields?: object) =>
  makePost({ message_id: 'p1', extra: JSON.stringify(extra), ...fields } as Partial<TimelineItem>);

beforeEach(() => {
  server = fakeServer(
    {
      build_info_by_buildid: ok(build),
      build_solt_info: ok({ solts: [{ index: 5, name: '', isUsed: true }, { index: 9 }] }),
    },
    { [SocialApi.GetTimeline]: postWith(), [SocialApi.GetComment]: { data: null } },
  );
});

const open = (roles = [role], ui = <BDDetailScreen />) =>
  renderApp(ui, { route: 'bdDetailScreen', params: { id: 'p1' }, user: makeProfile(), roles });
const pressSave = () => fireEvent.press(screen.getAllByText('保存至游戏').at(-1)!);

test.each<[string, () => unknown]>([
  ['a lost post', () => delete server.social[SocialApi.GetTimeline]],
  ['a refused build', () => (server.commands.build_info_by_buildid = { code: 701 })],
  ['a build without data', () => (server.commands.build_info_by_buildid = ok(null))],
])('%s can be loaded again', async (_, arrange) => {
  arrange();
  open();
  const retry = await screen.findByText('重试');
  server.social[SocialApi.GetTimeline] = postWith();
  server.commands.build_info_by_buildid = ok(build);
  fireEvent.press(retry);
  await screen.findByText('角色甲');
});

test('a post without author, pictures or extra renders and asks for no build', async () => {
  const bare = { user: null, media_url: null, extra: 'null', comment_count: 3 };
  server.social[SocialApi.GetTimeline] = postWith(bare);
  open();
  await screen.findByText('全部评论 3');
  expect(server.sent('build_info_by_buildid')).toEqual([]);
});

test('no counter reads 0 while the post is loading', async () => {
  server.social[SocialApi.GetTimeline] = () => lateReply().promise;
  open();
  await screen.findByText('全部评论 -');
  expect(screen.queryByText('0')).toBeNull();
});

test("a save sends the slot's position once, and shows a refusal in the sheet", async () => {
  const reply = lateReply();
  server.commands.build_save_to_game = () => reply.promise;
  open();
  await screen.findByText('角色甲');
  pressSave();
  await screen.findByText('方案 5');
  fireEvent.press(screen.getByText('暂无保存数据'));
  const save = screen.getByLabelText('保存至游戏');
  fireEvent.press(save);
  fireEvent.press(save);
  await act(async () => reply.resolve({ code: 701, message: '栏位已锁定' }));
  await screen.findByText('栏位已锁定');
  expect(server.sent('build_save_to_game')).toEqual([{ uid: 7, buildid: 'b1', index: 1 }]);
  expect(screen.queryByText('配装方案保存成功')).toBeNull();
});

test.each([
  ['refused', { code: 701, message: '栏位已锁定' }, '栏位已锁定'],
  ['accepted', { code: 200 }, '配装方案保存成功'],
])('a save that is %s after its sheet is gone says so', async (_case, answer, toast) => {
  const reply = lateReply();
  server.commands.build_save_to_game = () => reply.promise;
  const { navigation } = open();
  await screen.findByText('角色甲');
  pressSave();
  await screen.findByText('方案 5');
  fireEvent.press(screen.getByLabelText('保存至游戏'));
  act(() => navigation.goBack());
  reply.resolve(answer);
  await screen.findByText(toast);
});

test('a save overwrites no slot while the slots are unknown', async () => {
  server.commands.build_solt_info = { code: 500 };
  open();
  await screen.findByText('角色甲');
  pressSave();
  await screen.findByText('加载失败，点击重试');
  fireEvent.press(screen.getByLabelText('保存至游戏'));
  await screen.findByText('存储方案尚未加载，请稍后重试');
  expect(server.sent('build_save_to_game')).toEqual([]);
});

test('a favourite that was made before says so and changes nothing', async () => {
  server.social[SocialApi.AddOrRemoveMessageToFavorite] = () => Promise.reject({ code: 40032 });
  open();
  await screen.findByText('角色甲');
  fireEvent.press(screen.getByLabelText('收藏'));
  await screen.findByText('已经操作过了');
  expect(screen.getByLabelText('收藏')).not.toBeSelected();
});

test('a favourite whose reply was lost counts, although its repetition is refused', async () => {
  const refusals = [408, 40032];
  server.social[SocialApi.AddOrRemoveMessageToFavorite] = () =>
    Promise.reject({ code: refusals.shift() });
  open();
  await screen.findByText('角色甲');
  fireEvent.press(screen.getByLabelText('收藏'));
  await waitFor(() => expect(screen.getByLabelText('收藏')).toBeSelected());
  expect(getToasts()).toEqual([]);
});

test('a failed load of the roles does not read as having none', async () => {
  server.social[SocialApi.GetTimeline] = postWith({ comment_count: 3 });
  open([], <MijiDetailScreen />);
  act(() => void store.dispatch(updateAvatars({ avatars: [], error: 'error' })));
  await screen.findByText('全部评论 3');
  pressSave();
  await screen.findByText(/角色数据获取异常/);
});

test.each([
  ['without its set', {}],
  ['whose skills are no list', { bdLogInfo: { godSkillType: 'fire', activedGodSkillList: 5 } }],
])('a secret-skill post %s shows, and cannot be saved', async (_, odd) => {
  const godskillType = { fire: { icon: '', name: '余烬秘技', desc: '', iconUrl: '' } };
  store.dispatch(
    updateGodSkillCfg({ godskillType, godskillSkillList: {}, godskillExtraSkill: {} }),
  );
  server.social[SocialApi.GetTimeline] = postWith({ extra: JSON.stringify(odd), comment_count: 3 });
  open([role], <MijiDetailScreen />);
  await screen.findByText('全部评论 3');
  pressSave();
  fireEvent.press(await screen.findByLabelText('保存至游戏'));
  await screen.findByText('数据不完整，请重新进入页面后再试');
});

test('a new favourite is added to the others, wherever the reply counts them', async () => {
  server.social[SocialApi.GetTimeline] = postWith({ favourite_count: 296, config_server: null });
  server.social[SocialApi.AddOrRemoveMessageToFavorite] = { data: {} };
  open([role], <MijiDetailScreen />);
  await screen.findByText('296');
  fireEvent.press(screen.getByLabelText('收藏'));
  await screen.findByText('297');
});
