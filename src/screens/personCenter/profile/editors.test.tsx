import { act, fireEvent, screen } from '@testing-library/react-native';

import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { SocialApi } from '@/data/social/socialApi';
import { clearUserInfo, getUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { PersonNickEditScreen } from './PersonNickEditScreen';
import { PersonSignatureEditScreen } from './PersonSignatureEditScreen';

function saveNickname(nickname: string, user_update_info: object = ok({})) {
  const check = ({ text }: { text: string }) => ({ code: text.includes('外挂') ? 202 : 200 });
  const server = fakeServer({ user_update_info }, { [SocialApi.DoEnvSDK]: check });
  const { navigation } = renderApp(<PersonNickEditScreen />, { user: makeProfile() });
  fireEvent.changeText(screen.getByLabelText('昵称'), nickname);
  fireEvent.press(screen.getByLabelText('保存'));
  return { server, navigation };
}

test.each([
  ['守灯\u3000人', '昵称不能包含空格等非法字符'],
  ['九个汉字九个汉字九 ', '昵称不能包含空格等非法字符'],
  ['九个汉字九个汉字九', '最长支持16个字符'],
  ['卖外挂 卖外挂 卖外挂', REFUSED_WORDS],
])('the nickname %p is not sent: %s', async (nickname, toast) => {
  const { server } = saveNickname(nickname);
  await screen.findByText(toast);
  await act(async () => {});
  expect(server.sent('user_update_info')).toEqual([]);
});

test('a double press saves eight Chinese characters once', async () => {
  const userinfo = makeProfile({ nickname: '八个汉字八个汉字' });
  const { server, navigation } = saveNickname(userinfo.nickname, ok({ userinfo }));
  fireEvent.press(screen.getByLabelText('保存'));
  await screen.findByText('保存成功');
  expect(server.sent('user_update_info')).toEqual([{ nickname: userinfo.nickname }]);
  expect(getUserInfo(store.getState())).toEqual(userinfo);
  expect(navigation.getCurrentRoute()?.name).toBe('drawerScreen');
});

test.each([
  ['refused', { code: 715 }, '内容涉及违规，请修改后再提交！'],
  ['refused with data', { code: 702, message: '昵称已被占用', data: {} }, '昵称已被占用'],
  ['without data', { code: 200 }, '保存失败'],
  ['lost', () => Promise.reject(new TypeError('Network request failed')), '保存失败'],
])('a save that is %s says so and keeps the text', async (_case, reply, toast) => {
  saveNickname('新名字', reply);
  await screen.findAllByText(toast);
  expect(screen.getByDisplayValue('新名字')).toBeOnTheScreen();
});

test('a reply that comes after the logout does not bring the account back', async () => {
  const late = lateReply();
  saveNickname('新名字', () => late.promise);
  await act(async () => store.dispatch(clearUserInfo()));
  late.resolve(ok({ userinfo: makeProfile() }));
  await screen.findByText('保存成功');
  expect(getUserInfo(store.getState())).toBeNull();
});

test('a signature is judged when it is saved, so that pinyin can be typed at its end', async () => {
  const server = fakeServer({}, { [SocialApi.DoEnvSDK]: { code: 200 } });
  const signature = '灯'.repeat(40);
  renderApp(<PersonSignatureEditScreen />, { user: makeProfile({ signature }) });
  fireEvent.changeText(screen.getByDisplayValue(signature), `${signature}huo`);
  expect(screen.queryByText('最长支持80个字符')).toBeNull();
  fireEvent.press(screen.getByLabelText('保存'));
  await screen.findByText('最长支持80个字符');
  expect(screen.getByDisplayValue(`${signature}huo`)).toBeOnTheScreen();
  expect(server.sent('user_update_info')).toEqual([]);
});
