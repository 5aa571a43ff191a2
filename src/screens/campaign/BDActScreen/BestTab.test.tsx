import { fireEvent, screen } from '@testing-library/react-native';

import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { BestTab } from './BestTab';

test('refused results offer a retry; only an empty list means that they are still to come', async () => {
  const server = fakeServer({ get_kv_config: { code: 500 } });
  renderApp(<BestTab />);
  const retry = await screen.findByText('重试');
  server.commands.get_kv_config = ok({});
  fireEvent.press(retry);
  await screen.findByText('大赛结果正在赶来的路上');
});
