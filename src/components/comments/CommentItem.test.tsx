import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { CommentRecord } from '@/core/records/social';
import { store } from '@/store/store';

import { CommentItem } from './CommentItem';

jest.mock('@/core/reportLog');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const comment = (content: string, location: string) =>
  ({ comment_id: content, content, location, user: { aid: '7' }, ts: 0 }) as CommentRecord;

test('a comment that can not be drawn leaves the others standing', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <Provider store={store}>
      <CommentItem item={comment('坏的', '{"subdivisions":{"toString":1}}')} index={0} />
      <CommentItem item={comment('门开了', '{"subdivisions":"浙江"}')} index={1} />
    </Provider>,
  );
  expect(screen.getByText('错误的数据')).toBeTruthy();
  expect(screen.getByText('门开了')).toBeTruthy();
});
