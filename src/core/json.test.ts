import { safeJSONParse } from './json';
import { reportLog } from './reportLog';

jest.mock('./reportLog');

test('an unreadable text is reported once, and only its beginning', () => {
  const text = `{"extra": ${'x'.repeat(9000)}`;
  for (let time = 0; time < 3; time += 1) expect(safeJSONParse(text)).toEqual({});
  expect(reportLog).toHaveBeenCalledTimes(1);
  const { rest } = jest.mocked(reportLog).mock.calls[0][0];
  expect(rest).toEqual({ parseStr: text.slice(0, 200) });
});
