import type { AppOpen } from '../native/attribution/types';

let report: (opening: AppOpen) => void;
jest.mock('../native/attribution', () => ({
  onAppOpen(listener: typeof report) {
    report = listener;
    return () => {};
  },
}));

let appStart: typeof import('./appStart').appStart;
const handled: unknown[] = [];
let finish: () => void = () => {};

beforeEach(() => {
  jest.useFakeTimers();
  handled.length = 0;
  jest.isolateModules(() => {
    ({ appStart } = require('./appStart'));
  });
  appStart.followOpenings(({ uri = 'no link' }) => {
    handled.push(uri);
    return new Promise<void>((resolve) => {
      finish = resolve;
    });
  });
});
afterEach(() => jest.useRealTimers());

test('a link service that stays silent holds the start up for ten seconds', async () => {
  void appStart.withDeepLinking(() => {});
  await jest.advanceTimersByTimeAsync(9900);
  expect(handled).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(handled).toEqual(['no link']);
});

test('openings wait for the first flow, and for each other', async () => {
  report({ uri: 'first' });
  report({ uri: 'second' });
  await jest.advanceTimersByTimeAsync(20000);
  expect(handled).toEqual([]);
  const started = jest.fn();
  void appStart.withDeepLinking(() => {}).then(started);
  await jest.advanceTimersByTimeAsync(0);
  expect(handled).toEqual(['first']);
  expect(started).not.toHaveBeenCalled();
  finish();
  await jest.advanceTimersByTimeAsync(0);
  expect(handled).toEqual(['first', 'second']);
  expect(started).toHaveBeenCalled();
  report({ uri: 'third' }); // the second one hangs
  await jest.advanceTimersByTimeAsync(30000);
  expect(handled).toEqual(['first', 'second', 'third']);
});

test('whoever asks for a start joins the one under way', async () => {
  const start = jest.fn(async () => {});
  await Promise.all([appStart.run(start), appStart.run(start)]);
  expect(start).toHaveBeenCalledTimes(1);
  await appStart.run(start);
  expect(start).toHaveBeenCalledTimes(2);
});
