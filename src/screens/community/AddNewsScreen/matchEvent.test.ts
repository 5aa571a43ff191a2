import {
  checkMatch,
  findEventMode,
  getCodeAndServerFromContent,
  getTeamInfo,
  type Prepared,
} from './matchEvent';

test.each([
  ['', 'a', false],
  ['a', '', false],
  ['码：A1', '码：[A-Z0-9]+', true],
  ['码：', '码：[A-Z0-9]+', false],
  ['(', '(', false],
])('"%s" for the pattern "%s": %s', (text, pattern, expected) => {
  expect(checkMatch(text, pattern)).toBe(expected);
});

test.each([
  ['我在烬月一区服务器，邀请码：AB12。', 'AB12', '烬月一区'],
  ['在这里在烬月一区服务器的服务器', '', '这里在烬月一区'],
  ['邀请码:AB12', '', ''],
])('the invitation in "%s"', (text, inviteCode, serverName) => {
  expect(getCodeAndServerFromContent(text)).toEqual({ inviteCode, serverName });
});

const none = { teamId: '', shareName: '', invite: '' };
test.each([
  [
    '来 https://a.test/?x=1&teamId=8&shareName=%E4&invite=T1 吧',
    { teamId: '8', shareName: '%E4', invite: 'T1' },
  ],
  ['https://a.test/?invite=T1&teamId=8&shareName=b', none],
  ['https://a.test https://b.test/?teamId=8&shareName=b&invite=T1', none],
  ['teamId=8&shareName=b&invite=T1', none],
])('the team in "%s"', (text, team) => {
  expect(getTeamInfo(text)).toEqual(team);
});

const recruit = { column: '301', matchKey: '邀请码' };
const newServer = { column: '1001', matchKey: 'teamId=' };
test.each<[string, Prepared, object, object, unknown]>([
  ['the way to the composer', { actId: '7', actType: '5' }, {}, {}, { actId: '7', actType: '5' }],
  ['no event of ours', { actId: '7', actType: '6' }, recruit, newServer, 'none'],
  ['an invitation', { content: '邀请码' }, recruit, {}, { actId: '301', actType: '3' }],
  ['a team', { content: 'teamId=' }, recruit, newServer, { actId: '1001', actType: '10' }],
  [
    'a team while the recruit event is not configured',
    { content: 'teamId=' },
    {},
    newServer,
    undefined,
  ],
  ['a text that no event knows while one is missing', { content: 'a' }, recruit, {}, undefined],
])('%s identifies the event', (_case, prepared, first, second, mode) => {
  expect(findEventMode(prepared, first, second)).toEqual(mode);
});
