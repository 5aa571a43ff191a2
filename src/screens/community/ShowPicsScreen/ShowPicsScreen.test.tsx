import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { BUS_EVENT_PIC_DELETE, EventBus } from '@/core/eventBus';

import { ShowPicsScreen } from './ShowPicsScreen';

const mockRoute = { params: {} };
const mockGoBack = jest.fn();
const mockCarousel = { data: [] as { name: string }[], onChange: (_index: number) => {} };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => mockRoute,
}));
jest.mock('@/hooks/useNavigationGoBack', () => ({
  useNavigationGoBack: () => ({ navigationGoBack: mockGoBack }),
}));
jest.mock('@/components/header/HeaderBar', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    HeaderBar: ({ title, right }: { title: string; right: React.ReactNode }) => (
      <>
        <Text>{title}</Text>
        {right}
      </>
    ),
  };
});
jest.mock('@/components/ImagePreview/ImagePreviewCarousel', () => ({
  ImagePreviewCarousel: (props: typeof mockCarousel) => {
    Object.assign(mockCarousel, props);
    return null;
  },
}));
jest.mock('@/components/share/ShareModal', () => ({ ShareModal: () => null }));
jest.mock('./VideoPreview', () => ({ VideoPreview: () => null }));

const pics = (names: string) => [...names].map((name) => ({ name, url: `http://files/${name}` }));
const deleted: string[] = [];
EventBus.on(BUS_EVENT_PIC_DELETE, ({ name }) => deleted.push(name));

function open(params: object) {
  mockRoute.params = params;
  render(
    <OverlayHost>
      <ShowPicsScreen />
    </OverlayHost>,
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  deleted.length = 0;
  mockGoBack.mockClear();
});

afterEach(() => jest.useRealTimers());

test.each([
  ['the second of five', 'abcde', 1, 'acde', '2/4'],
  ['the last of five', 'abcde', 4, 'abcd', '4/4'],
])('deletes %s', (_name, names, index, left, title) => {
  open({ pics: pics(names), defaultIndex: index, canDelete: true });
  fireEvent.press(screen.getByLabelText('删除'));
  fireEvent.press(screen.getByText('确定'));
  expect(deleted).toEqual([names[index]]);
  expect(mockCarousel.data.map(({ name }) => name).join('')).toBe(left);
  expect(screen.getByText(title)).toBeTruthy();
  expect(mockGoBack).not.toHaveBeenCalled();
});

test('closes after the only picture was deleted', () => {
  open({ pics: pics('a'), canDelete: true });
  fireEvent.press(screen.getByLabelText('删除'));
  fireEvent.press(screen.getByText('确定'));
  expect(deleted).toEqual(['a']);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('shares instead of deleting when it may do both, and counts the pages', () => {
  open({ pics: pics('abc'), canShare: true, canDelete: true });
  expect(screen.getByLabelText('分享')).toBeTruthy();
  expect(screen.queryByLabelText('删除')).toBeNull();
  act(() => mockCarousel.onChange(2));
  expect(screen.getByText('3/3')).toBeTruthy();
});
