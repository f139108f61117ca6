/*
 * Checks that all EventBus instances are one bus, that a listener added twice hears an event
 * twice, and that removal leaves no empty entries.
 */
import { EventBus } from './EventBus';

test('one bus carries every event, and a removed listener is gone from all of them', () => {
  const heard: unknown[] = [];
  const listener = (data: unknown) => heard.push(data);
  const nothing = undefined as never;
  const bus = EventBus.getInstance();
  bus.fireEvent('nobody listens');
  bus.addListener('a', listener);
  bus.addListener('a', listener);
  bus.addListener('b', listener);
  bus.addListener('b', nothing);
  bus.addListener('b', listener);

  new EventBus().fireEvent('a', 1);
  bus.fireEvent('b');
  // Event a reaches its two listeners; b reaches two and skips the undefined one.
  expect(heard).toEqual([1, 1, undefined, undefined]);

  for (const one of [listener, nothing]) bus.removeListener(one);
  expect(bus.eventListeners.size).toBe(0);
});
