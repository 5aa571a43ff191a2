import { act, renderHook } from '@testing-library/react-native';

import { useOneAtATime } from '@/hooks/useOneAtATime';
import { lateReply } from '@/testing/fakeServer';

test('a double tap sends once for each key, until the reply', async () => {
  const { result } = renderHook(useOneAtATime);
  const reply = lateReply();
  const send = jest.fn((_day: number) => reply.promise);
  const claim = (day: number) => void result.current.run(() => send(day), day);
  act(() => [1, 1, 2].forEach(claim));
  expect(send.mock.calls).toEqual([[1], [2]]);
  expect([1, 3].map(result.current.isBusyWith)).toEqual([true, false]);

  await act(async () => reply.resolve(null));
  expect(result.current.isBusy).toBe(false);
  await act(async () => claim(1));
  expect(send).toHaveBeenCalledTimes(3);
});

test.each([
  ['rejects', () => Promise.reject(new Error('lost'))],
  ['throws', () => JSON.parse('{')],
])('work that %s reaches the caller and frees the button', async (_name, work) => {
  const { result } = renderHook(useOneAtATime);
  await act(() => expect(result.current.run(work)).rejects.toThrow());
  await act(() => expect(result.current.run(() => 'sent')).resolves.toBe('sent'));
});
