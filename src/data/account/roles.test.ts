import { fetchUserAvatars } from '@/data/account/commands';
import { getCurrentRole } from '@/store/currentRole';
import { chooseRole, forgetChosenRoles } from '@/store/slices/chosenRoles';
import { store } from '@/store/store';

import { loadUserAvatars } from './roles';

jest.mock('@/data/account/commands');

const server = jest.mocked(fetchUserAvatars);
const listOf = (avatars: unknown) => ({ code: 200, data: { avatars } }) as never;

const current = () => getCurrentRole(store.getState(), 'score')?.uid;
const choose = (uid: number) => store.dispatch(chooseRole({ context: 'score', uid }));

beforeEach(() => void store.dispatch(forgetChosenRoles()));

test.each([
  [
    'the last flagged role',
    [
      { uid: 1, defaultRole: true },
      { uid: 2, defaultRole: true },
      { uid: 3, lastLoginTime: 9 },
    ],
    2,
  ],
  [
    'the first of the last played',
    [5, 9, 9].map((lastLoginTime, uid) => ({ uid, lastLoginTime })),
    1,
  ],
  ['the first role when none was played', [{ uid: 1, lastLoginTime: 0 }, { uid: 2 }], 1],
  ['no role of an empty list', [], undefined],
])('every screen begins with %s', async (_name, avatars, uid) => {
  server.mockResolvedValue(listOf(avatars));
  await loadUserAvatars();
  expect(store.getState().user).toMatchObject({ avatars, avatarError: '' });
  expect(current()).toBe(uid);
});

test('a chosen role stays until it is unbound, wherever the list moves it', async () => {
  const roles = [{ uid: 1, defaultRole: true }, { uid: 2 }, { uid: 3 }];
  choose(2);
  for (const [list, uid] of [
    [roles, 2],
    [[roles[1], roles[0]], 2],
    [[], undefined],
    [roles, 2],
    [[roles[0], roles[2]], 1],
  ] as const) {
    server.mockResolvedValueOnce(listOf(list));
    await loadUserAvatars();
    expect(current()).toBe(uid);
  }
});

test.each([
  ['no answer', () => Promise.reject(new Error('offline')), 'error'],
  ['a refusal', async () => ({ code: 800, message: '维护中' }), '维护中'],
  ['something that is no list', async () => listOf({}), 'error'],
  ['a list with a gap', async () => listOf([{ uid: 1 }, null]), 'error'],
])('%s empties the list', async (_name, answer, avatarError) => {
  server.mockResolvedValueOnce(listOf([{ uid: 1 }])).mockImplementationOnce(answer);
  await loadUserAvatars();
  await loadUserAvatars();
  expect(store.getState().user).toMatchObject({ avatars: [], avatarError });
});

test('a late reply does not overwrite a newer list', async () => {
  let answerFirst!: (reply: never) => void;
  server
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce(listOf([{ uid: 2 }]));
  const first = loadUserAvatars();
  await loadUserAvatars();
  answerFirst(listOf([{ uid: 1 }]));
  await first;
  expect(store.getState().user.avatars).toEqual([{ uid: 2 }]);
});
