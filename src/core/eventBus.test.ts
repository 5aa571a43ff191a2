import { EventBus } from './eventBus';

afterEach(() => ['a', 'b'].forEach(EventBus.removeAllListeners));

test('listeners run in order with the argument, and as often as they were added', () => {
  const calls: string[] = [];
  const first = (value: string) => calls.push(`first ${value}`);
  EventBus.on('a', first);
  EventBus.on('a', () => calls.push('second'));
  EventBus.on('a', first);
  EventBus.emit('a', 'x');
  expect(calls).toEqual(['first x', 'second', 'first x']);
  EventBus.removeListener('a', first);
  expect(EventBus.getListeners('a')).toBe(1);
});

test('a one-shot listener is one-shot under every name', () => {
  const listener = jest.fn();
  EventBus.once('a', listener);
  EventBus.on('b', listener);
  ['a', 'a', 'b', 'b'].forEach((name) => EventBus.emit(name));
  expect(listener).toHaveBeenCalledTimes(2);
});

test('an emit under way calls the listeners that it began with', () => {
  const added = jest.fn();
  const removed = jest.fn();
  EventBus.on('a', () => {
    EventBus.on('a', added);
    EventBus.removeListener('a', removed);
  });
  EventBus.on('a', removed);
  EventBus.emit('a');
  expect(removed).toHaveBeenCalledTimes(1);
  expect(added).not.toHaveBeenCalled();
});

test('a throw reaches the sender and ends the emit', () => {
  const later = jest.fn();
  EventBus.on('a', () => {
    throw new Error('broken');
  });
  EventBus.on('a', later);
  expect(() => EventBus.emit('a')).toThrow('broken');
  expect(later).not.toHaveBeenCalled();
});

test('an unknown name has no listeners', () => {
  expect(EventBus.getListeners('never')).toBeUndefined();
  EventBus.emit('never');
  EventBus.removeListener('never', jest.fn());
  expect(EventBus.getListeners('never')).toBe(0);
  EventBus.removeAllListeners('never');
});
