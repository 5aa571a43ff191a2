import { act } from '@testing-library/react-native';

import type { UploadReply } from '@/core/upload';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { useChangeHeader } from './useChangeHeader';

const mockUploads: Record<string, (reply: UploadReply) => void> = {};
jest.mock('@/core/upload', () => ({
  newFile: ({ media }: { media: { uri: string } }) =>
    new Promise((resolve) => (mockUploads[media.uri] = resolve)),
}));

test('of two avatars picked in a row, the last one stays, however slow the first is', async () => {
  const server = fakeServer({
    user_update_info: ({ headurl }) => ok({ userinfo: makeProfile({ headurl }) }),
  });
  const { result } = renderAppHook(() => useChangeHeader(), { user: makeProfile() });
  const pick = (uri: string) =>
    result.current.picker.onPhoto([{ uri, type: 'image/jpeg', fileName: uri }]);
  const finish = (uri: string) =>
    act(async () => mockUploads[uri]({ url: `${uri} on the server` }));
  act(() => pick('first'));
  act(() => pick('last'));
  await finish('last');
  await finish('first');
  expect(result.current.avatarUri).toBe('last on the server');
  expect(server.sent('user_update_info')).toEqual([{ headurl: 'last on the server' }]);
});
