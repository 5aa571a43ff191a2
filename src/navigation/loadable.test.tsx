import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text';
import { createLoader } from '@/navigation/loadable';

const loadable = createLoader({
  Loading: () => <Text>loading</Text>,
  Failed: ({ onRetry }) => <Text onPress={onRetry}>try again</Text>,
});
const Page = () => <Text>the page</Text>;

test('a file that could not be had is asked for again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ Page });
  const LoadedPage = loadable(load, 'Page');
  const { unmount } = render(<LoadedPage />);
  expect(screen.getByText('loading')).toBeOnTheScreen();
  fireEvent.press(await screen.findByText('try again'));
  expect(await screen.findByText('the page')).toBeOnTheScreen();

  unmount();
  render(<LoadedPage />);
  expect(screen.getByText('the page')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});

test('one that was loaded ahead is there at once', async () => {
  const LoadedPage = loadable(async () => ({ Page }), 'Page');
  await LoadedPage.preload();
  render(<LoadedPage />);
  expect(screen.getByText('the page')).toBeOnTheScreen();
});
