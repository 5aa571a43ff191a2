import { screen } from '@testing-library/react-native';

import { makeComment } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { CommentItem } from './CommentItem';

jest.mock('@/core/reportLog');

const comment = (content: string, location: string) =>
  makeComment({ comment_id: content, content, location });

test('a comment that fails to render does not affect the others', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  renderApp(
    <>
      <CommentItem item={comment('坏的', '{"subdivisions":{"toString":1}}')} index={0} />
      <CommentItem item={comment('门开了', '{"subdivisions":"浙江"}')} index={1} />
    </>,
  );
  expect(screen.getByText('错误的数据')).toBeTruthy();
  expect(screen.getByText('门开了')).toBeTruthy();
});
