import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { MakeImgStatus } from '@/core/enums/contest';
import { queryClient } from '@/core/queries';
import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { BD_ACT_DRAFT_KEY, BD_ACT_PERMIT_KEY } from '@/core/storageKeys';
import { setSession } from '@/data/account/sessionState';
import { SocialApi } from '@/data/social/socialApi';
import { clearUserInfo, setUserInfo, updateAvatars } from '@/store/slices/user';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makePost, makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { BDActCreateScreen } from './BDActCreateScreen';

const SAVE = 'bdcompetition_atv_save';
const ORDER = 'bdcompetition_atv_makeimg';
const SKILL = { id: 1, name: '速射', icon: 'skill.webp', desc: '射出一箭' };
const DRAFT = {
  career: 'Mirendel',
  skill: '速射',
  type: '爆发',
  effect: '寒冰',
  desc: '冻住',
  makeImageUrls: ['a.jpg'],
  makeImgeStatus: MakeImgStatus.done,
};
const CLEAN = { [SocialApi.DoEnvSDK]: { code: 200 } };

const CONTEST = {
  get_kv_config: ok({
    all_careers: { 4: 'Mirendel', 5: 'Ostraven' },
    all_career_functypes: { cfg: [4, 5].map((career) => ({ career, functypeIds: [1] })) },
    all_functype: { cfg: [{ id: 1, name: '爆发', icon: '', supportEffect: ['2'] }] },
    all_effect: { 1: '烈焰', 2: '寒冰' },
  }),
  bdcompetition_atv_allskill: ok({ cfg: [{ career: 4, skills: [SKILL] }] }),
};

const serve: typeof fakeServer = (commands, social) =>
  fakeServer({ ...CONTEST, ...commands }, social);
const render = (roles = [makeRole({ careerId: 4 })]) =>
  renderApp(<BDActCreateScreen />, { route: 'bdActCreateScreen', user: makeProfile(), roles });
const findForm = () => screen.findByRole('button', { name: '所选职业 Mirendel' });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => setStorageItem(BD_ACT_PERMIT_KEY, '1'));

async function open(draft?: object, answer = '确定') {
  if (draft) await setStorageItem(BD_ACT_DRAFT_KEY, { ...DRAFT, ...draft });
  const view = render();
  if (draft) fireEvent.press(await screen.findByText(answer));
  await findForm();
  return view;
}

test.each([{ code: 701 }, ok(null)])('skills that load as %j can be retried', async (reply) => {
  const server = serve({ bdcompetition_atv_allskill: reply });
  render();
  const retry = await screen.findByText('重试');
  Object.assign(server.commands, CONTEST);
  fireEvent.press(retry);
  await findForm();
});

test('the default career waits for roles that arrive after the contest', async () => {
  serve();
  setSession({ isLoadingRoles: true });
  render([]);
  await waitFor(() => expect(queryClient.getQueryData(['contest'])).toBeDefined());
  await act(async () => undefined);
  await act(async () => {
    store.dispatch(updateAvatars({ avatars: [makeRole({ careerId: 4 })] }));
    setSession({ isLoadingRoles: false });
  });
  await findForm();
});

test('work that an expired login interrupts is offered to its author and to nobody else', async () => {
  const logIn = (appuid: number) =>
    act(async () => {
      store.dispatch(setUserInfo(makeProfile({ appuid })));
      store.dispatch(updateAvatars({ avatars: [makeRole({ careerId: 4 })] }));
    });
  const expire = () => act(async () => void store.dispatch(clearUserInfo()));
  serve();
  await open({ appuid: 7 });
  // The answered question stays while it fades out.
  await waitFor(() => expect(screen.queryByText(/本地草稿/)).toBeNull());
  await expire();

  await logIn(8);
  await findForm();
  expect(screen.queryByText(/本地草稿/)).toBeNull();
  await expire();

  await logIn(7);
  fireEvent.press(await screen.findByText('确定'));
  await screen.findByDisplayValue('冻住');
});

test('the back key closes the draft question without deleting the draft', async () => {
  serve();
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await setStorageItem(BD_ACT_DRAFT_KEY, DRAFT);
  render();
  await screen.findByText(/本地草稿/);
  await act(async () => void listen.mock.lastCall?.[1]({} as never));
  await findForm();
  expect(await getStorageStringItem(BD_ACT_DRAFT_KEY)).toBeDefined();
});

test('a declined draft is gone; a new career resets the choices that depend on it', async () => {
  serve();
  await open({}, '取消');
  expect(await getStorageStringItem(BD_ACT_DRAFT_KEY)).toBeUndefined();
  expect(screen.getByLabelText('元素效果 烈焰')).toBeOnTheScreen();

  press(/^所选职业/);
  fireEvent.press(await screen.findByText('Ostraven'));
  await screen.findByRole('button', { name: '所选技能 请选择技能' });
  expect(screen.getByLabelText('元素效果 寒冰')).toBeOnTheScreen();
  press('生成图片');
  await screen.findByText('请选择技能');
});

test('a draft saved during a generation can generate again, until the screen closes', async () => {
  const server = serve({ [ORDER]: ok({ token: 't' }), image: { status: 0 } });
  const { navigation } = await open({ makeImgeStatus: MakeImgStatus.going });
  press('生成图片');
  await waitFor(() => expect(server.sent('image')).not.toHaveLength(0), { timeout: 3000 });
  await act(async () => navigation.goBack());
  const polls = server.sent('image').length;
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(server.sent('image')).toHaveLength(polls);
});

test('without pictures left nothing is ordered; whitespace is kept out of the description', async () => {
  const server = serve({ bdcompetition_atv_person: ok({ residueImgTimes: 0 }) });
  await open({});
  press('生成图片');
  await screen.findByText('您今天的体验次数已用完，请明天再来体验');
  expect(server.sent(ORDER)).toEqual([]);

  fireEvent.changeText(screen.getByDisplayValue('冻住'), '冻住\n敌人');
  await screen.findByText('标题不能包含空格等非法字符');
  expect(screen.getByDisplayValue('冻住')).toBeOnTheScreen();
});

test.each([
  [{ makeImageUrls: null }, 200, '您还没有生成AI图，请生成成功后再发布'],
  [{ desc: '' }, 200, '请填写词条描述'],
  [{ desc: '字'.repeat(201) }, 200, '词条描述的长度不能超过200'],
  [{}, 201, '您填写的内容包含敏感词，无法发布，请修改后重新发布'],
])('an unfit entry is not sent (%#)', async (draft, code, toast) => {
  const server = serve({}, { [SocialApi.DoEnvSDK]: { code } });
  await open(draft);
  press('发布作品');
  await screen.findByText(toast);
  expect(server.sent(SAVE)).toEqual([]);
});

test.each([
  [{ [SAVE]: { code: 701, message: '活动已结束' } }, '活动已结束'],
  [
    { [SAVE]: { code: 715, message: '内容涉及违规，请修改后再提交！' } },
    '内容涉及违规，请修改后再提交！',
  ],
  [{ [SAVE]: { code: 701 } }, '发布失败，请重试'],
  [{}, '发布失败，请重试'],
])('a refused or lost entry says so and stays (%#)', async (commands, toast) => {
  serve(commands, CLEAN);
  await open({ desc: '字'.repeat(200) });
  press('发布作品');
  await screen.findByText(toast);
  await waitFor(() => expect(screen.getByRole('button', { name: '发布作品' })).toBeEnabled());
});

test('presses during the word check publish one entry, which then opens the entries tab', async () => {
  const check = lateReply();
  const server = serve({ [SAVE]: ok() }, { [SocialApi.DoEnvSDK]: () => check.promise });
  const { navigation } = await open({});
  press('发布作品');
  press('发布作品');
  await act(async () => check.resolve({ code: 200 }));

  await screen.findByText('发布成功');
  expect(server.sent(SAVE)).toMatchObject([
    {
      columns: ['COMMUNITY-CAREER-ALL', 'COMMUNITY-CAREER-4'],
      content: '#词条共创# 冻住',
      media_url: [{ url: 'a.jpg' }],
      extra: { topics: [{ name: '词条共创' }], content: '冻住', skillInfo: SKILL },
    },
  ]);
  expect(navigation.getRootState()?.routes).toMatchObject([
    { name: 'drawerScreen' },
    { name: 'bdActScreen', params: { tab: 1 } },
  ]);
});

test.each([
  ['arrived', '#词条共创# 冻住', 1],
  ['was lost', '#词条共创# 别的', 2],
])('a retry of an unanswered entry that %s publishes it once', async (_, content, saves) => {
  const post = makePost({ content, media_url: [{ name: '', url: 'a.jpg' }], ts: Date.now() });
  const server = serve({}, { ...CLEAN, [SocialApi.GetTimelineList]: { data: [post] } });
  await open({});
  press('发布作品');
  await screen.findByText('发布失败，请重试');
  await waitFor(() => expect(screen.getByRole('button', { name: '发布作品' })).toBeEnabled());
  server.commands[SAVE] = ok();
  press('发布作品');
  await screen.findByText('发布成功');
  expect(server.sent(SAVE)).toHaveLength(saves);
});
