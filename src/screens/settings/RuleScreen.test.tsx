import { fireEvent, screen } from '@testing-library/react-native';

import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { RuleScreen } from './RuleScreen';

test('refused rules offer a retry', async () => {
  const server = fakeServer({ get_kv_config: { code: 500 } });
  renderApp(<RuleScreen />, { route: 'ruleScreen', params: { ruleKey: 'points' } });
  const retry = await screen.findByText('重试');
  server.commands.get_kv_config = ok({ points: { rules: [{ title: '如何获得积分', desc: [] }] } });
  fireEvent.press(retry);
  await screen.findByText('如何获得积分');
});
