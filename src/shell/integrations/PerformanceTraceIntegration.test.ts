/*
 * Drives the performance trace integration through its real start and end keys, with a fake native
 * module that notes the name of each trace it stops. The integration's current trace lives on
 * between tests, as only the list of stopped names is emptied. A test that leaves a trace running
 * therefore has to come last, as the one on the trace's name does.
 */
import { Actioner, keyDefs } from '../../base/Actioner';
import { startTrace } from '../../native/performance';
import { PerformanceTraceIntegration } from './PerformanceTraceIntegration';

jest.mock('../../native/performance', () => ({ startTrace: jest.fn() }));

const stopped: string[] = [];
/**
 * A zero timeout fires after the pending promise callbacks, so starts and stops already under way
 * have finished by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));
const start = (name: string) => Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, name);
const end = () => Actioner.trigger(keyDefs.PERFORMANCE_TRACE_END);

beforeAll(PerformanceTraceIntegration.start);
beforeEach(() => {
  stopped.length = 0;
  jest.mocked(startTrace).mockImplementation(async (name) => {
    if (name.startsWith('BROKEN')) throw new Error('not started');
    // Cuts the time off again: 'A_TRACE_START_' followed by a timestamp is noted as 'A'.
    return { stop: async () => void stopped.push(name.split('_TRACE_START_')[0]) };
  });
});

test.each<[string, (() => void)[], string[]]>([
  ['a trace ends once', [() => start('A'), end, end], ['A']],
  ['a later trace takes the place of the earlier', [() => start('A'), () => start('B'), end, end], ['B']],
  ['one that fails to start leaves the place as it was', [() => start('A'), () => start('BROKEN'), end], ['A']],
  ['nothing runs, nothing ends', [end], []],
])('%s', async (_, steps, expected) => {
  for (const step of steps) {
    step();
    await settled();
  }
  expect(stopped).toEqual(expected);
});

// Nothing settles between the first three steps, so the end takes A's pending promise out of its
// place before B moves in.
test('a trace that is ended before it has started stops at once, and a later end is not its affair', async () => {
  start('A');
  end();
  start('B');
  await settled();
  expect(stopped).toEqual(['A']);
  end();
  await settled();
  expect(stopped).toEqual(['A', 'B']);
});

test('the name tells the start in universal time', () => {
  start('ONBOARDING_TIMER');
  expect(startTrace).toHaveBeenLastCalledWith(
    expect.stringMatching(/^ONBOARDING_TIMER_TRACE_START_\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
  );
});
