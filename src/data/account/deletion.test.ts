import { basePost } from '@/core/request';
import { getIsOpenDelAccount } from '@/data/account/deletion';
import { accountBridge } from '@/platform/accountBridge';

jest.mock('@/core/request', () => ({ basePost: jest.fn() }));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { getTavkitProps: jest.fn() } }));

test.each([
  ['3.1.0.15', '3.1.0'],
  ['2.0', '2.0'],
  [undefined, undefined],
])('version %s is requested as %s', async (app_ver, version) => {
  jest.mocked(accountBridge.getTavkitProps).mockResolvedValue({ app_ver } as never);
  await getIsOpenDelAccount();
  expect(basePost).toHaveBeenLastCalledWith(expect.objectContaining({ data: { version } }));
});
