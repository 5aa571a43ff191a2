import { fireEvent, screen } from '@testing-library/react-native';

import type { DressItem } from '@/core/records/account';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { HeaderTab } from './HeaderTab';

const EQUIP = 'ornaments_equip_user_ornaments';
const FAR = 4_000_000_000;

async function select(fields: Partial<DressItem>, commands = {}) {
  const item = { propUid: 'p1', itemid: 1, itemname: '余烬环', itempic: 'ring.webp', ...fields };
  const server = fakeServer({
    ornaments_get_user_all_ornaments: ok({ items: [item] }),
    ...commands,
  });
  renderApp(<HeaderTab />, { user: makeProfile() });
  const tile = await screen.findByRole('radio', { name: /余烬环/ });
  expect(screen.queryByText(/立即装扮|未解锁/)).toBeNull();
  fireEvent.press(tile);
  return server;
}

test.each([
  ['permanent, never obtained', { expireTs: -1 }, '立即装扮'],
  ['obtained, with time left', { obtainTs: 1, expireTs: FAR }, '立即装扮'],
  ['expired', { obtainTs: 1, expireTs: 2 }, '未解锁'],
  ['obtained without an expiry', { obtainTs: 1 }, '未解锁'],
  ['not obtained', { propUid: undefined, expireTs: FAR }, '未解锁'],
])('the button of an item that is %s', async (_case, fields, label) => {
  await select(fields);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test.each([
  ['refused', { [EQUIP]: { code: 701, message: '该装扮已过期' } }, '该装扮已过期'],
  ['lost', {}, '装扮失败'],
])(
  'wearing that is %s says so, and a quick second press sends nothing',
  async (_case, commands, toast) => {
    const server = await select({ expireTs: -1 }, commands);
    fireEvent.press(screen.getByText('立即装扮'));
    fireEvent.press(screen.getByRole('button'));
    await screen.findByText(toast);
    expect(server.sent(EQUIP)).toEqual([{ propUid: 'p1' }]);
    expect(screen.queryByText('装扮成功')).toBeNull();
  },
);

test.each([500, 701])('a list that fails with %i says so, and can be retried', async (code) => {
  const replies = [{ code }, ok({ items: [{ propUid: 'p1', itemname: '余烬环' }] })];
  fakeServer({ ornaments_get_user_all_ornaments: () => replies.shift()! });
  renderApp(<HeaderTab />, { user: makeProfile() });
  fireEvent.press(await screen.findByText('重试'));
  await screen.findByRole('radio', { name: /余烬环/ });
  expect(screen.queryByText('装扮加载失败')).toBeNull();
});
