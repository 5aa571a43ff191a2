import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { CommonModal } from '@/components/overlay/CommonModal';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { DModal } from '@/components/overlay/DModal';
import { OverlayHost } from '@/components/overlay/OverlayHost';

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
const backListeners: BackListener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  backListeners.push(listener);
  return { remove: () => void backListeners.splice(backListeners.indexOf(listener), 1) };
});
const pressBack = () => act(() => void backListeners.at(-1)?.({} as never));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['no handler', {}, []],
  ['onClose', { onClose: jest.fn() }, ['取消']],
  ['onOk', { onOk: jest.fn() }, ['确定']],
  ['both', { onClose: jest.fn(), onOk: jest.fn() }, ['取消', '确定']],
])('has a button for each handler: %s', (_name, handlers, labels) => {
  render(
    <OverlayHost>
      <ConfirmModal isOpen contentChildren="导入草稿？" {...handlers} />
    </OverlayHost>,
  );
  expect(screen.getByText('导入草稿？')).toBeTruthy();
  expect(screen.queryAllByText(/取消|确定/).map((label) => label.props.children)).toEqual(labels);
});

test('a backdrop press leaves a confirmation open, but asks a plain dialog to close', () => {
  const onClose = jest.fn();
  render(
    <OverlayHost>
      <CommonModal isOpen title="确认？" onClose={onClose} />
    </OverlayHost>,
  );
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(onClose).not.toHaveBeenCalled();

  screen.rerender(
    <OverlayHost>
      <DModal isOpen onClose={onClose} closeOnOverlayClick />
    </OverlayHost>,
  );
  fireEvent.press(screen.getAllByTestId('backdrop', { includeHiddenElements: true }).at(-1)!);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the back key goes to the top dialog, and no dialog closes itself', () => {
  const closeFirst = jest.fn();
  const closeSecond = jest.fn();
  const dialogs = (second: boolean) => (
    <OverlayHost>
      <ConfirmModal isOpen contentChildren="一" onClose={closeFirst} />
      <ConfirmModal isOpen={second} contentChildren="二" onClose={closeSecond} />
    </OverlayHost>
  );
  render(dialogs(true));
  pressBack();
  expect(closeSecond).toHaveBeenCalledTimes(1);
  expect(closeFirst).not.toHaveBeenCalled();
  expect(screen.getByText('二')).toBeTruthy();

  screen.rerender(dialogs(false));
  pressBack();
  expect(closeFirst).toHaveBeenCalledTimes(1);
});

test('ignores presses while the confirmed action runs', async () => {
  let finish = () => {};
  const onOk = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const onClose = jest.fn();
  render(
    <OverlayHost>
      <ConfirmModal isOpen onClose={onClose} onOk={onOk} />
    </OverlayHost>,
  );
  fireEvent.press(screen.getByText('确定'));
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  await act(async () => finish());
  fireEvent.press(screen.getByText('取消'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
