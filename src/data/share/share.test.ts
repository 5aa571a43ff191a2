import { BUS_EVENT_REFRESH_WEEK_SHARE, EventBus } from '@/core/eventBus';
import { userActionReport } from '@/core/report';
import { showToast } from '@/core/toast';
import { accountBridge } from '@/platform/accountBridge';

import { reportFinishWeekShare } from '../welfare/reportFinishWeekShare';
import { ShareChannel } from './channels';
import { finishShare, shareLink } from './share';

const mockPlatform = { isIos: true };
jest.mock('@/platform/platformName', () => ({
  get isIos() {
    return mockPlatform.isIos;
  },
}));
jest.mock('@/platform/accountBridge', () => ({
  accountBridge: { share: jest.fn(), checkHasPlatform: jest.fn() },
}));
jest.mock('@/core/toast');
jest.mock('@/core/report');
jest.mock('../welfare/reportFinishWeekShare');

const { WEIXIN_FRIEND, SAVE_LOCAL, TEXT } = ShareChannel;
const refresh = jest.fn();
EventBus.on(BUS_EVENT_REFRESH_WEEK_SHARE, refresh);

beforeEach(() => {
  jest.clearAllMocks();
  mockPlatform.isIos = true;
  jest.mocked(accountBridge.checkHasPlatform).mockResolvedValue(true);
});

test.each([
  [490, 490],
  [491, 493],
])('a text of %i characters is shared with %i', async (given, sent) => {
  await shareLink({ shareChannel: WEIXIN_FRIEND, desc: 'a'.repeat(given) });
  const [[card]] = jest.mocked(accountBridge.share).mock.calls;
  expect(card).toMatchObject({ type: 'TYPE_LINK', title: '', link: '' });
  expect('desc' in card && [card.desc.length, card.text.length]).toEqual([sent, sent]);
});

test.each([
  ['ios', 'http://a/1.png', 'http://a/1.png'],
  ['ios', '', expect.stringContaining('/img/')],
  ['android', 'http://a/1.png', expect.stringContaining('/img/')],
])('thumbnail on %s of "%s"', async (os, thumbImageUrl, sent) => {
  mockPlatform.isIos = os === 'ios';
  await shareLink({ shareChannel: WEIXIN_FRIEND, thumbImageUrl });
  expect(accountBridge.share).toHaveBeenCalledWith(
    expect.objectContaining({ thumbImageUrl: sent }),
  );
});

test('reports that an app is missing and shares nothing', async () => {
  jest.mocked(accountBridge.checkHasPlatform).mockResolvedValue(false);
  await shareLink({ shareChannel: WEIXIN_FRIEND });
  expect(showToast).toHaveBeenCalledWith('你还没有安装微信');
  expect(accountBridge.share).not.toHaveBeenCalled();
});

test.each([
  ['an installed app', WEIXIN_FRIEND, true, 1],
  ['a missing app', WEIXIN_FRIEND, false, 0],
  ['the clipboard', TEXT, false, 1],
  ['the album', SAVE_LOCAL, true, 0],
])('%s counts for the weekly task: %#', async (_name, shareChannel, isInstalled, counted) => {
  jest.mocked(accountBridge.checkHasPlatform).mockResolvedValue(isInstalled);
  await finishShare({ text: '目标', shareChannel }, false);
  expect(reportFinishWeekShare).toHaveBeenCalledTimes(counted);
  expect(refresh).toHaveBeenCalledTimes(counted);
  expect(userActionReport).toHaveBeenCalledWith({
    op_type: 'share',
    params: { from: 'weekShare', target: '目标' },
  });
});

test('a count that failed refreshes and reports nothing', async () => {
  jest.mocked(reportFinishWeekShare).mockRejectedValueOnce(new Error('offline'));
  await finishShare({ text: '目标', shareChannel: TEXT }, false);
  expect(refresh).not.toHaveBeenCalled();
  expect(userActionReport).not.toHaveBeenCalled();
});
