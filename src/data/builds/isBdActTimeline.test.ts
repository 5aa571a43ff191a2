import { isBdActTimeline } from './isBdActTimeline';

test('contest posts are in the column of all careers', () => {
  expect(isBdActTimeline({ columns: ['COMMUNITY-CAREER-2'] })).toBe(false);
  expect(isBdActTimeline({ columns: ['COMMUNITY-CAREER-2', 'COMMUNITY-CAREER-ALL'] })).toBe(true);
  expect(isBdActTimeline(undefined)).toBe(false);
});
