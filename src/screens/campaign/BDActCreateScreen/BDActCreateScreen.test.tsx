import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { BD_ACT_DRAFT_KEY, BD_ACT_PERMIT_KEY } from '@/core/storageKeys';
import { SocialApi } from '@/data/social/socialApi';
import { MakeImgStatus, setBdActPersonInfo, setBdActState } from '@/store/slices/bdAct';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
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

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function open(draft?: object, answer = '确定') {
  await setStorageItem(BD_ACT_PERMIT_KEY, '1');
  if (draft) await setStorageItem(BD_ACT_DRAFT_KEY, { ...DRAFT, ...draft });
  store.dispatch(
    setBdActState({
      all_careers: { 4: 'Mirendel', 5: 'Ostraven' },
      all_career_skills: [{ career: 4, skills: [SKILL] }],
      all_career_functypes: [4, 5].map((career) => ({ career, functypeIds: [1] })),
      all_functype: [{ id: 1, name: '爆发', icon: '', supportEffect: ['2'] }],
      all_effect: { 1: '烈焰', 2: '寒冰' },
    }),
  );
  const view = renderApp(<BDActCreateScreen />, {
    route: 'bdActCreateScreen',
    user: makeProfile(),
    roles: [makeRole({ careerId: 4 })],
  });
  if (draft) fireEvent.press(await screen.findByText(answer));
  await screen.findByRole('button', { name: '所选职业 Mirendel' });
  return view;
}

test('a declined draft is gone; a new career resets the choices that depend on it', async () => {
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
  const server = fakeServer({ [ORDER]: ok({ token: 't' }), image: { status: 0 } });
  const { navigation } = await open({ makeImgeStatus: MakeImgStatus.going });
  press('生成图片');
  await waitFor(() => expect(server.sent('image')).not.toHaveLength(0), { timeout: 3000 });
  await act(async () => navigation.goBack());
  const polls = server.sent('image').length;
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(server.sent('image')).toHaveLength(polls);
});

test('without pictures left nothing is ordered; whitespace is kept out of the description', async () => {
  const server = fakeServer();
  store.dispatch(setBdActPersonInfo({ residueImgTimes: 0 }));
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
  const server = fakeServer({}, { [SocialApi.DoEnvSDK]: { code } });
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
  fakeServer(commands, CLEAN);
  await open({ desc: '字'.repeat(200) });
  press('发布作品');
  await screen.findByText(toast);
  await waitFor(() => expect(screen.getByRole('button', { name: '发布作品' })).toBeEnabled());
});

test('presses during the word check publish one entry, which then opens the entries tab', async () => {
  const check = lateReply();
  const server = fakeServer({ [SAVE]: ok() }, { [SocialApi.DoEnvSDK]: () => check.promise });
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
