import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
// Loaded ahead: its table takes seconds on a busy machine.
import 'pinyin-pro';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/core/queries';

import { userServerList } from './commands';
import { useServers } from './useServers';

jest.mock('./commands');

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterAll(() => queryClient.clear());

test('a server without a name is left out', async () => {
  jest.mocked(userServerList).mockResolvedValue([{ h: 1, n: '烬月' }, { h: 2 } as never]);
  const { result } = renderHook(useServers, { wrapper });
  await waitFor(() =>
    expect(result.current.servers).toEqual([{ h: 1, n: '烬月', pinyin: 'jinyue' }]),
  );
});
