import { fireEvent, screen } from '@testing-library/react-native';

import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { BackGuideScreen } from './BackGuideScreen';

jest.mock('@/platform/pageView', () => ({}));

test.each([{ code: 500 }, { code: 701 }, ok(null)])(
  'the reply %j offers a retry',
  async (reply) => {
    const server = fakeServer({ get_kv_config: reply });
    renderApp(<BackGuideScreen />, { route: 'backGuideScreen', params: { configKey: 'guide' } });
    const retry = await screen.findByText('重试');
    server.commands.get_kv_config = ok({ guide: { name: '归途指南' } });
    fireEvent.press(retry);
    await screen.findByText('归途指南');
    expect(screen.queryByText('重试')).toBeNull();
  },
);
