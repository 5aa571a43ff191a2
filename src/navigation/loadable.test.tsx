import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text';
import { createLoader } from '@/navigation/loadable';

const loadable = createLoader({
  Loading: () => <Text>loading</Text>,
  Failed: ({ onRetry }) => <Text onPress={onRetry}>try again</Text>,
});
const Page = () => <Text>the page</Text>;

test('a file that failed to load is requested again', async () => {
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

test('a preloaded one renders at once', async () => {
  const LoadedPage = loadable(async () => ({ Page }), 'Page');
  await LoadedPage.preload();
  render(<LoadedPage />);
  expect(screen.getByText('the page')).toBeOnTheScreen();
});
