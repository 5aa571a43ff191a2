/** @jest-environment node */
import { createWorld } from '../../world/createWorld';
import { welfareCommands } from './commands';

/**
 * The fake clock is set before the world is made, so the commands' own `dayjs()` and the world
 * agree on today. The first role's `uid` is returned because some claims are refused without one.
 */
function visit(today: Date) {
  jest.useFakeTimers({ now: today });
  const world = createWorld('http://localhost');
  const player = world.players.get('10001')!;
  const send = async (name: string, body: object = {}): Promise<any> =>
    welfareCommands[`checkin_atv_${name}`]({ world, player, body: { ...body } });
  const month = async () =>
    (await send('get', { year: today.getFullYear(), month: today.getMonth() + 1 })).data;
  return { send, month, uid: player.roles[0].uid };
}

// February 2027 runs from a Monday to a Sunday and needs no padding, while March 2026 starts on a
// Sunday and spreads over six weeks.
test.each([
  [new Date(2027, 1, 1), '2027-02-01', '2027-02-28'],
  [new Date(2028, 1, 29), '2028-01-31', '2028-03-05'],
  [new Date(2026, 2, 1), '2026-02-23', '2026-04-05'],
])('the month of %p comes in whole weeks', async (today, first, last) => {
  const { checkInReward: days } = await visit(today).month();
  expect([days[0].date, days.at(-1).date]).toEqual([first, last]);
});

test('a claim counts once, and a refused one costs nothing', async () => {
  const { send, month, uid } = visit(new Date(2026, 5, 11));
  const codes = [];
  for (const [name, body] of [
    ['reward', { date: '2026-06-11' }],
    ['reward', { date: '2026-06-11', uid }],
    ['reward', { date: '2026-06-11', uid }],
    ['reward', { date: '2026-06-12', uid }],
    ['buy', { id: 2 }],
    ['buy', { id: 1 }],
    ['buy', { id: 1 }],
    ['buy', { id: 4, uid }],
  ] as const) {
    codes.push((await send(name, body)).code);
  }
  expect(codes).toEqual([771, 200, 731, 771, 771, 200, 773, 774]);
  // 2026-06-11 is a Thursday, worth 20 points. Refused tries take nothing, so 400 remain, too few
  // for goods 4 at 2400.
  expect((await month()).coinNum).toBe(1260 + 20 - 880);
});
