import { act, fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { ZYZM_CONFIG_KEY } from '@/core/enums/actType';
import { SPECIAL_TOPIC_LIST_KEY } from '@/data/specialTopics/queries';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { AddNewsScreen } from './AddNewsScreen';

jest.mock('./ImageGallery', () => ({ ImageGallery: () => null }));

const CONFIG = ok({
  [ZYZM_CONFIG_KEY]: { column: '301', matchKey: '邀请码', defaultContent: '等你回来' },
  [SPECIAL_TOPIC_LIST_KEY]: {
    list: [
      { actType: '4', column: '402', defaultContent: '新赛季见' },
      { actType: '10', column: '1001', matchKey: 'teamId=', defaultContent: '来组队' },
    ],
  },
});
const INVITATION = '在烬月一区服务器，邀请码：AB12';
const TEAM = 'https://game.test/?teamId=9&shareName=a&invite=b';

const draft = () => store.getState().newsCreate;
const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('分享此刻的想法...'), text);

function open(params?: object, config: unknown = CONFIG) {
  fakeServer({ get_kv_config: () => config });
  renderApp(<AddNewsScreen />, { route: 'addNewsScreen', params, user: makeProfile() });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['an invitation from a link', { content: INVITATION }, [], '3', '等你回来'],
  ['an invitation pasted into the empty box', {}, [INVITATION], '3', '等你回来'],
  ['an invitation after own words', {}, ['长文', `长文${INVITATION}`], '3', `长文${INVITATION}`],
  ['a team link after own words', {}, ['长文', `长文${TEAM}`], '10', `长文${TEAM}`],
  ["a link's team", { content: TEAM, actId: '1001', actType: '10' }, [], '10', '来组队'],
])('%s switches the mode', async (_case, params, texts, actType, content) => {
  open(params);
  texts.forEach(type);
  await rest();
  expect(draft()).toMatchObject({ actInfo: { actType }, newsInfo: { content } });
});

test('a kept invitation switches once: the player can write on, and can switch back', async () => {
  open();
  type('长文');
  type(`长文${INVITATION}`);
  await rest();
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  type(`长文${INVITATION}3`);
  await rest();
  expect(dismiss).not.toHaveBeenCalled();
  expect(draft().inviteDetail.inviteCode).toBe('AB123');

  fireEvent.press(screen.getByText('切换到普通模式'));
  fireEvent.press(screen.getByText('确定'));
  type(`长文${INVITATION}3。`);
  await rest();
  expect(draft().actInfo.actType).toBeUndefined();
});

test.each([
  ['typed text stays', '先写的话', '先写的话'],
  ['an empty box gets the default text', '', '新赛季见'],
])("the route's event holds before a late configuration; %s", async (_case, typed, content) => {
  const config = lateReply();
  open({ actId: '401', actType: '4' }, config.promise);
  if (typed) type(typed);
  await rest();
  expect(draft()).toMatchObject({
    actInfo: { actId: '401', actType: '4' },
    newsInfo: { category: 'gamespecial', columns: ['401'] },
  });
  config.resolve(CONFIG);
  await rest();
  expect(draft().newsInfo).toMatchObject({ content, columns: ['402'] });
});

test("a change of mode drops the other mode's detail", async () => {
  const paste = async (text: string) => {
    type(text);
    await rest();
    return [draft().inviteDetail.inviteCode, draft().newServerTeamDetail.teamId];
  };
  open();
  expect(await paste(INVITATION)).toEqual(['AB12', '']);
  expect(await paste(TEAM)).toEqual(['', '9']);
  expect(await paste(INVITATION)).toEqual(['AB12', '']);
});
