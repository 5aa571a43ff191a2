import { act, fireEvent, screen } from '@testing-library/react-native';
import { createContext, use, useState } from 'react';
import { BackHandler, Keyboard } from 'react-native';

import { CommonModal } from '@/components/overlay/CommonModal';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { DarkModal } from '@/components/overlay/DarkModal';
import { TabPageContext } from '@/components/TabView/tabsContext';
import { Text } from '@/components/Text';
import { reportLog } from '@/core/reportLog';
import { renderApp } from '@/testing/renderApp';

jest.mock('@/core/reportLog', () => ({ reportLog: jest.fn(), uploadErrorLogsWith() {} }));

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
const backListeners: BackListener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  backListeners.push(listener);
  return { remove: () => void backListeners.splice(backListeners.indexOf(listener), 1) };
});
const pressBack = () => act(() => void backListeners.at(-1)?.({} as never));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const finishClosing = () => act(() => jest.advanceTimersByTimeAsync(500));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Opener({ name, children }: { name: string; children: React.ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>{name}</Text>
      <DarkModal isOpen={isOpen} onClose={() => setIsOpen(false)}>
        {children}
      </DarkModal>
    </>
  );
}

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>count {count}</Text>;
}

test('a render error is reported and closes that overlay alone, which can open again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  function Card() {
    if (isBroken) throw new Error('odd record');
    return <Text>card</Text>;
  }
  renderApp(
    <Opener name="outer">
      <Opener name="inner">
        <Card />
      </Opener>
    </Opener>,
  );
  press('outer');
  press('inner');
  await finishClosing();
  expect(jest.mocked(reportLog).mock.calls).toEqual([
    [{ type: 'reactError', error: new Error('odd record') }],
  ]);
  expect(screen.getAllByTestId('backdrop', { includeHiddenElements: true })).toHaveLength(1);

  isBroken = false;
  press('inner');
  expect(screen.getByText('card')).toBeTruthy();
});

test('an overlay opens inside another, and the back key closes the upper one first', async () => {
  renderApp(
    <Opener name="outer">
      <Opener name="inner">
        <Text>card</Text>
      </Opener>
    </Opener>,
  );
  press('outer');
  press('inner');
  expect(screen.getByText('card')).toBeTruthy();
  pressBack();
  await finishClosing();
  expect(screen.queryByText('card', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('inner')).toBeTruthy();
});

test('content follows the contexts of the place that opens it, but is no part of its tab page', () => {
  const RoleContext = createContext(-1);
  const Role = () => (
    <Text>
      role {use(RoleContext)} on {use(TabPageContext)?.name ?? 'no page'}
    </Text>
  );
  const ui = (role: number) => (
    <RoleContext value={1}>
      <TabPageContext value={{ name: 'runs', index: 0 }}>
        <RoleContext value={role}>
          <Opener name="outer">
            <Opener name="inner">
              <Role />
              <Counter />
            </Opener>
          </Opener>
        </RoleContext>
      </TabPageContext>
    </RoleContext>
  );
  renderApp(ui(7));
  press('outer');
  press('inner');
  press('count 0');
  expect(screen.getByText('role 7 on no page')).toBeTruthy();
  screen.rerender(ui(8));
  expect(screen.getByText('role 8 on no page')).toBeTruthy();
  expect(screen.getByText('count 1')).toBeTruthy();
});

test('an overlay is out of the way while its screen is covered, and comes back as it was', async () => {
  const { navigation } = renderApp(
    <Opener name="open">
      <Counter />
    </Opener>,
  );
  press('open');
  press('count 0');
  act(() => navigation.navigate('settingScreen'));
  expect(screen.queryByText('count 1')).toBeNull();
  pressBack();
  await finishClosing();
  expect(navigation.getCurrentRoute()?.name).toBe('hotTopicScreen');
  expect(screen.getByText('count 1')).toBeTruthy();
});

test.each([
  ['a number', () => 1],
  ['an action', () => ({ type: 'save' })],
])('a question stays usable when its handler returns %s', async (_name, handler) => {
  const onOk = jest.fn<unknown, []>(handler);
  renderApp(<CommonModal isOpen title="确认？" onOk={onOk} />);
  await act(async () => press('确定'));
  await act(async () => press('确定'));
  expect(onOk).toHaveBeenCalledTimes(2);
});

test("a sheet's children render above its panel", () => {
  renderApp(
    <DActionsheet isOpen contentChildren={<Text>panel</Text>}>
      <Text>message</Text>
    </DActionsheet>,
  );
  expect(screen.getAllByText(/panel|message/).map(({ props }) => props.children)).toEqual([
    'panel',
    'message',
  ]);
});

test.each([
  [false, 1],
  [true, 0],
])('a sheet with keepsKeyboard %s dismisses the keyboard %i times', (keepsKeyboard, times) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  renderApp(<DActionsheet isOpen keepsKeyboard={keepsKeyboard} />);
  expect(dismiss).toHaveBeenCalledTimes(times);
});
