import { fireEvent, screen } from '@testing-library/react-native';

import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { SocialApi } from '@/data/social/socialApi';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { EquipmentFeedbackScreen } from './EquipmentFeedbackScreen';
import { FeedbackAppScreen } from './FeedbackAppScreen';

const THANKS = '提交成功，感谢您的反馈';
const BAD_CONTACT = '请输入正确的手机号码或者邮箱地址';

const serve = () =>
  fakeServer(
    { user_feedback: ok(), user_equipment_feedback: ok() },
    { [SocialApi.DoEnvSDK]: ({ text }) => ({ code: text.includes('外挂') ? 201 : 200 }) },
  );

function publish(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText(/Tarnel/), text);
  fireEvent.press(screen.getByText('发布'));
}

it.each([
  ['the shortest text', '刚好五个字', '', THANKS, [{ uid: -1, phone: '', mail: '' }]],
  ['the longest text', '字'.repeat(2000), 'a+b@c.cn', THANKS, [{ phone: '', mail: 'a+b@c.cn' }]],
  ['a longer text', '字'.repeat(2001), '', '最长支持2000个字符', []],
  ['a refused word, before the contact', '有人在卖外挂', 'wrong', REFUSED_WORDS, []],
  ['an address with a short ending', '刚好五个字', 'a@b.c', BAD_CONTACT, []],
])('app feedback: %s', async (_, text, contact, toast, bodies) => {
  const server = serve();
  renderApp(<FeedbackAppScreen />, { user: makeProfile() });
  fireEvent.changeText(screen.getByPlaceholderText('请输入您的手机号/邮箱'), contact);
  publish(text);
  await screen.findByText(toast);
  expect(server.sent('user_feedback')).toMatchObject(bodies);
});

it('sends a data report again after a failure, but not after it has arrived', async () => {
  const server = serve();
  server.commands.user_equipment_feedback = { code: 700 };
  renderApp(<EquipmentFeedbackScreen />, { user: makeProfile() });
  publish('长剑的数值有误');
  await screen.findByText('提交失败');

  server.commands.user_equipment_feedback = ok();
  fireEvent.press(await screen.findByText('发布'));
  await screen.findByText('提交成功，感谢冒险者的反馈');
  await screen.findByText('发布');
  publish('长剑的数值有误');
  await screen.findByText('冒险者的反馈已收到了');
  expect(server.sent('user_equipment_feedback')).toHaveLength(2);
});
