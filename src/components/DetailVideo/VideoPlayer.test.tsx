/*
 * Runs the player with its real reducer, hooks and controls, and replaces the edges: the native
 * video view, screen focus, the app state and the back key. Tests mount the player with open(),
 * drive it through taps or the steps table, and then check what reached the callbacks and the
 * video view. open() must come first, since it sets the focus mock and captures the app state
 * listener that the steps call.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, BackHandler } from 'react-native';

import type { VideoViewProps } from '@/platform/videoView.types';

import { MediaControls } from './MediaControls/MediaControls';
import { PLAYER_STATES } from './MediaControls/playerStates';
import { VideoPlayer } from './VideoPlayer';

/**
 * The name must begin with mock: jest hoists the factory below above the imports and allows it
 * only such outer variables.
 */
const mockVideo = { seek: jest.fn(), props: {} as VideoViewProps };
jest.mock('@/platform/videoView', () => ({
  VideoView: (props: VideoViewProps) => {
    // Keeps the latest props, so a test can read paused or call onEnd as the native view would.
    mockVideo.props = props;
    // Filling the ref makes the player's seek calls land on the jest.fn.
    (props.ref as { current: object }).current = mockVideo;
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

const { PLAYING, PAUSED, ENDED } = PLAYER_STATES;
const onPlayerStateChange = jest.fn();
const onPlayerFullScreen = jest.fn();
/**
 * A function, as rerender needs a fresh element; React would skip an identical one.
 */
const player = () => (
  <VideoPlayer
    videoUri="http://files/a.mp4"
    initialState={PLAYING}
    onPlayerStateChange={onPlayerStateChange}
    onPlayerFullScreen={onPlayerFullScreen}
  />
);

let tellApp: (state: string) => void;
const stopListening = jest.fn();
function open() {
  jest.mocked(useIsFocused).mockReturnValue(true);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_name, listener) => {
    tellApp = listener as never;
    return { remove: stopListening };
  });
  render(player());
}

const steps = {
  cover: () => {
    // The focus hook is a plain mock, so the new value is seen only on the rerender.
    jest.mocked(useIsFocused).mockReturnValue(false);
    screen.rerender(player());
  },
  uncover: () => {
    jest.mocked(useIsFocused).mockReturnValue(true);
    screen.rerender(player());
  },
  background: () => act(() => tellApp('background')),
  inactive: () => act(() => tellApp('inactive')),
  active: () => act(() => tellApp('active')),
  end: () => act(() => mockVideo.props.onEnd?.()),
  // The controls appear on a tap.
  'press the button': () => {
    // A tap on controls already shown would fade them out, so it is made only when the button is
    // missing.
    if (!screen.queryByLabelText(/^(播放|暂停)$/)) fireEvent.press(screen.getByTestId('controls'));
    fireEvent.press(screen.getByLabelText(/^(播放|暂停)$/));
  },
};

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls, so that no assertion sees those of an earlier test.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each<[string, (keyof typeof steps)[], PLAYER_STATES]>([
  ['plays at once', [], PLAYING],
  ['waits while covered', ['cover'], PAUSED],
  ['goes on when its screen is back', ['cover', 'uncover'], PLAYING],
  [
    'stays silent on a covered screen when the app comes back',
    ['cover', 'background', 'active'],
    PAUSED,
  ],
  ['goes on with the app', ['background', 'active'], PLAYING],
  ['plays on while merely inactive', ['inactive'], PLAYING],
  ['keeps the pause of its player', ['press the button', 'cover', 'uncover'], PAUSED],
  ['can be played again', ['press the button', 'press the button'], PLAYING],
  ['ends', ['end'], ENDED],
  ['is replayed', ['end', 'press the button'], PLAYING],
])('%s', (_name, events, state) => {
  open();
  events.forEach((event) => steps[event]());
  expect(onPlayerStateChange).toHaveBeenLastCalledWith(state);
  // The view must be paused in ENDED as well as in PAUSED.
  expect(mockVideo.props.paused).toBe(state !== PLAYING);
});

test('begins a replay at the start', () => {
  open();
  steps.end();
  steps['press the button']();
  expect(mockVideo.seek).toHaveBeenCalledWith(0);
});

test('resumes from a position sought after the end', () => {
  open();
  steps.end();
  // Calls the onSeek prop directly, in place of a drag.
  fireEvent(screen.UNSAFE_getByType(MediaControls), 'seek', 4);
  steps['press the button']();
  // One call only: a replay would have added a seek to 0.
  expect(mockVideo.seek.mock.calls).toEqual([[4]]);
  expect(mockVideo.props.paused).toBe(false);
});

test('the back key exits full screen first, then goes to the screen', () => {
  const remove = jest.fn();
  let back: (() => unknown) | undefined;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    back = listener as () => unknown;
    return { remove };
  });
  open();
  // No listener is registered before full screen, so the key stays with the screen.
  expect(back).toBeUndefined();
  fireEvent.press(screen.getByTestId('controls'));
  fireEvent.press(screen.getByLabelText('全屏'));
  expect(onPlayerFullScreen).toHaveBeenLastCalledWith(true);
  // Returning true marks the key press as handled, so it does not also leave the screen.
  act(() => expect(back?.()).toBe(true));
  expect(onPlayerFullScreen).toHaveBeenLastCalledWith(false);
  expect(remove).toHaveBeenCalled();
});

test('leaves the back key to a screen that covers the full screen', () => {
  const remove = jest.fn();
  jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  open();
  fireEvent.press(screen.getByTestId('controls'));
  fireEvent.press(screen.getByLabelText('全屏'));
  // Losing focus alone must drop the listener, although full screen itself stays on.
  steps.cover();
  expect(remove).toHaveBeenCalled();
});

test('stops listening to the app state after unmount', () => {
  open();
  screen.unmount();
  expect(stopListening).toHaveBeenCalled();
});
