import { fetchUserAvatars } from '@/data/account/commands';
import { setCurrentRoleIndex } from '@/store/slices/score';
import { store } from '@/store/store';

import { loadUserAvatars } from './roles';

jest.mock('@/data/account/commands');

const server = jest.mocked(fetchUserAvatars);
const listOf = (avatars: unknown) => ({ code: 200, data: { avatars } }) as never;

function indexes() {
  const { score, bd, newsCreate, bdDetail } = store.getState();
  return [score, bd, newsCreate, bdDetail].map(({ currentRoleIndex }) => currentRoleIndex);
}

test.each([
  [
    'the last flagged role',
    [{ defaultRole: true }, { defaultRole: true }, { lastLoginTime: 9 }],
    1,
  ],
  ['the first of the last played', [5, 9, 9].map((lastLoginTime) => ({ lastLoginTime })), 1],
  ['the first role when none was played', [{ lastLoginTime: 0 }, {}], 0],
  ['the first place of an empty list', [], 0],
])('records, builds and posts begin with %s', async (_name, avatars, index) => {
  store.dispatch(setCurrentRoleIndex(7));
  server.mockResolvedValue(listOf(avatars));
  await loadUserAvatars();
  expect(store.getState().user).toMatchObject({ avatars, avatarError: '' });
  expect(indexes()).toEqual([index, index, index, 0]);
});

test.each([
  ['no answer', () => Promise.reject(new Error('offline')), 'error'],
  ['a refusal', async () => ({ code: 800, message: '维护中' }), '维护中'],
  ['something that is no list', async () => listOf({}), 'error'],
  ['a list with a gap', async () => listOf([{ uid: 1 }, null]), 'error'],
])('%s empties the list and keeps the choice', async (_name, answer, avatarError) => {
  server.mockResolvedValueOnce(listOf([{ uid: 1 }])).mockImplementationOnce(answer);
  await loadUserAvatars();
  store.dispatch(setCurrentRoleIndex(2));
  await loadUserAvatars();
  expect(store.getState().user).toMatchObject({ avatars: [], avatarError });
  expect(store.getState().score.currentRoleIndex).toBe(2);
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
