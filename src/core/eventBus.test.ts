import {
  BUS_EVENT_TAG_PRESS as A,
  BUS_EVENT_LIKE_UPDATE as B,
  BUS_SCROLL_TO_TOP as UNUSED,
  EventBus,
} from './eventBus';

afterEach(() => ([A, B] as const).forEach(EventBus.removeAllListeners));

test('listeners run in order with the argument, and as often as they were added', () => {
  const calls: string[] = [];
  const first = (value: string) => calls.push(`first ${value}`);
  EventBus.on(A, first);
  EventBus.on(A, () => calls.push('second'));
  EventBus.on(A, first);
  EventBus.emit(A, 'x');
  expect(calls).toEqual(['first x', 'second', 'first x']);
  EventBus.removeListener(A, first);
  expect(EventBus.getListeners(A)).toBe(1);
});

test('a one-shot listener is one-shot under every name', () => {
  const listener = jest.fn();
  EventBus.once(A, listener);
  EventBus.on(B, listener);
  for (let time = 0; time < 2; time++) {
    EventBus.emit(A, 'x');
    EventBus.emit(B, { target: 'x', _relation: '' });
  }
  expect(listener).toHaveBeenCalledTimes(2);
});

test('an emit in progress calls the listeners that it started with', () => {
  const added = jest.fn();
  const removed = jest.fn();
  EventBus.on(A, () => {
    EventBus.on(A, added);
    EventBus.removeListener(A, removed);
  });
  EventBus.on(A, removed);
  EventBus.emit(A, 'x');
  expect(removed).toHaveBeenCalledTimes(1);
  expect(added).not.toHaveBeenCalled();
});

test('a throw reaches the sender and ends the emit', () => {
  const later = jest.fn();
  EventBus.on(A, () => {
    throw new Error('broken');
  });
  EventBus.on(A, later);
  expect(() => EventBus.emit(A, 'x')).toThrow('broken');
  expect(later).not.toHaveBeenCalled();
});

test('an unknown name has no listeners', () => {
  expect(EventBus.getListeners(UNUSED)).toBeUndefined();
  EventBus.emit(UNUSED);
  EventBus.removeListener(UNUSED, jest.fn());
  expect(EventBus.getListeners(UNUSED)).toBe(0);
  EventBus.removeAllListeners(UNUSED);
});
