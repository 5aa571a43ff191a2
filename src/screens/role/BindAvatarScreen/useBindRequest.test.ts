import { act, renderHook } from '@testing-library/react-native';

import { useBindRequest } from './useBindRequest';

const mockRequest = jest.fn();
const mockToast = jest.fn();
const mockDispatch = jest.fn();

jest.mock('@/data/account/commands', () => ({
  BIND_ERROR_MESSAGE: { 701: '不存在', 702: '先解绑', 706: '属于其它账号' },
  userBindRequest: (...request: unknown[]) => mockRequest(...request),
}));
jest.mock('@/core/toast', () => ({ showToast: (text: string) => mockToast(text) }));
jest.mock('@/store/hooks', () => ({ useAppDispatch: () => mockDispatch }));

let now = 0;
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});

function open() {
  const showHelp = jest.fn();
  const { result } = renderHook(() => useBindRequest(showHelp));
  const press = async (hostNum: number | undefined, roleId: string, later = 1000) => {
    now += later;
    await act(async () => result.current.send({ hostNum, roleId }));
  };
  return { press, showHelp, result };
}

test.each([
  [undefined, '', '请先选择服务器'],
  [7, '  ', '请输入您要绑定的角色ID'],
  [7, '12.5', '角色ID格式不正确:角色ID应全是数字'],
  [7, '-5', '角色ID格式不正确:角色ID应全是数字'],
  [7, '1e5', '角色ID格式不正确:角色ID应全是数字'],
])('server %p with id %p is not sent', async (hostNum, roleId, text) => {
  await open().press(hostNum, roleId);
  expect(mockToast.mock.calls).toEqual([[text]]);
  expect(mockRequest).not.toHaveBeenCalled();
});

test('one mail is sent from a screen, however often the button is pressed', async () => {
  mockRequest.mockResolvedValue({ code: 200 });
  const { press, result } = open();
  await press(7, ' 12 34 ');
  await press(7, '1234', 100);
  expect(mockToast).toHaveBeenCalledTimes(1);
  await press(8, '99');
  expect(mockRequest.mock.calls).toEqual([[7, 1234]]);
  expect(mockToast).toHaveBeenLastCalledWith('邮件已发送到你游戏收件箱，请查收');
  expect(result.current).toMatchObject({ isSent: true, isSending: false });
});

test.each([
  ['a missing role', { code: 701 }, { toast: '不存在' }],
  ['an unknown refusal', { code: 799 }, { toast: '绑定出现错误' }],
  ['a failure of the server', new Error('维护中'), { toast: '维护中' }],
  ['a failure without a text', new Error(''), { toast: '绑定出现错误' }],
  ['a lost connection', new TypeError('Failed to fetch'), { toast: '网络异常，请检查网络后再试' }],
  ['roles of before', { code: 702 }, { modal: 'UnbindAvatar' }],
  ['another account', { code: 706 }, { help: '原因：属于其它账号。' }],
])('%s is reported, and the player can retry', async (_case, reply, told) => {
  if (reply instanceof Error) mockRequest.mockRejectedValue(reply);
  else mockRequest.mockResolvedValue(reply);
  const { press, showHelp, result } = open();
  await press(7, '1234');
  expect({
    toast: mockToast.mock.calls[0]?.[0],
    modal: mockDispatch.mock.calls[0]?.[0].payload.modalName,
    help: showHelp.mock.calls[0]?.[0].content,
  }).toEqual({ toast: undefined, modal: undefined, help: undefined, ...told });
  expect(result.current).toMatchObject({ isSent: false, isSending: false });
});
