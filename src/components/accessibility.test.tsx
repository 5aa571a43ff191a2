import { screen } from '@testing-library/react-native';

import { Carousel } from '@/components/Carousel/Carousel';
import { CommentItem } from '@/components/comments/CommentItem';
import { OperateIcon } from '@/components/OperateIcon';
import { NewsItem } from '@/components/post/NewsItem';
import { fakeServer } from '@/testing/fakeServer';
import { makeComment, makePost, makeUser } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

const user = makeUser({ name: '岑灯' });

beforeEach(() => void fakeServer());

test.each([
  ['a post', () => <NewsItem item={makePost({ user })} />],
  ['a comment', () => <CommentItem item={makeComment({ user })} index={0} />],
])('%s is an article, and its avatar is named after the author', (_name, ui) => {
  renderApp(ui());
  expect(screen.getByRole('button', { name: '岑灯的主页' })).toBeTruthy();
  // By its prop: a row that is no single element for a screen reader is not found by role.
  expect(screen.UNSAFE_queryAllByProps({ role: 'article' })).not.toHaveLength(0);
});

test('each banner has a name of its own', () => {
  renderApp(<Carousel data={['a', 'b'].map((picUrl) => ({ picUrl, url: '', category: '' }))} />);
  for (const name of ['横幅 1/2', '横幅 2/2'])
    expect(screen.getAllByRole('link', { name })).not.toHaveLength(0);
});

test('a like is a toggle button, not a selected one', () => {
  renderApp(<OperateIcon icon={null} active accessibilityLabel="点赞" onPress={() => {}} />);
  expect(screen.UNSAFE_queryAllByProps({ 'aria-pressed': true })).not.toHaveLength(0);
  expect(screen.UNSAFE_queryAllByProps({ 'aria-selected': true })).toHaveLength(0);
});
