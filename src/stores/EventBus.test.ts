import { EventBus } from './EventBus';

test('one bus carries every event, and a removed listener is gone from all of them', () => {
  const heard: unknown[] = [];
  const listener = (data: unknown) => heard.push(data);
  const bus = EventBus.getInstance();
  bus.fireEvent('nobody listens');
  bus.addListener('a', listener);
  bus.addListener('a', listener);
  bus.addListener('b', listener);

  new EventBus().fireEvent('a', 1);
  bus.fireEvent('b');
  expect(heard).toEqual([1, 1, undefined]);

  bus.removeListener(listener);
  expect(bus.eventListeners.size).toBe(0);
});
