/*
 * Exercises the event hub through its public functions: how a payload becomes a record, what the
 * error reporter gets to see, how removal behaves during and after a dispatch, and how groups of
 * keys are chosen. The tests use the real keys and the hub's one shared set of registrations,
 * which is emptied after each test.
 */
import * as errorReporter from '../native/errorReporter';
import { Actioner, keyDefs, PerformanceActionKeys, useActionTrigger } from './Actioner';

const heard = (key = keyDefs.CTA_CLICK) => {
  const records: object[] = [];
  const handle = Actioner.addListener(key, (record) => records.push(record));
  return { records, handle };
};

// Otherwise a listener from one test would still hear the triggers of the next, and the spy on the
// reporter would stay in place.
afterEach(() => {
  Actioner.removeAllListener();
  jest.restoreAllMocks();
});

test.each([
  ['a record as it is', { a: 1 }, { a: 1 }],
  ['a text', 'abc', { value: 'abc' }],
  ['0', 0, { value: 0 }],
  ['null', null, { value: null }],
  ['nothing', undefined, {}],
  ['a list', ['x', 'y'], { 0: 'x', 1: 'y' }],
])('listeners receive %s', (_, payload, fields) => {
  const { records } = heard();
  Actioner.trigger(keyDefs.CTA_CLICK, payload);
  expect(records).toEqual([{ actionKey: keyDefs.CTA_CLICK, ...fields }]);
});

test('personal data reaches the listeners but not the error reporter', () => {
  const breadcrumb = jest.spyOn(errorReporter, 'breadcrumb');
  const { records } = heard(keyDefs.BUY_SET_DOB);
  Actioner.trigger(keyDefs.BUY_SET_DOB, '01/02/1990');
  expect(records).toEqual([{ actionKey: keyDefs.BUY_SET_DOB, value: '01/02/1990' }]);
  expect(JSON.stringify(breadcrumb.mock.calls)).toContain('BUY_SET_DOB');
  expect(JSON.stringify(breadcrumb.mock.calls)).not.toContain('1990');
});

test('a listener removed during a dispatch is not called, and no other is skipped', () => {
  const calls: string[] = [];
  const key = keyDefs.ERROR;
  const handles = ['a', 'b', 'c'].map((name) =>
    Actioner.addListener(key, () => {
      calls.push(name);
      // Runs while the dispatch is at its first entry: b is already in the list being walked, yet
      // must be passed over, and c must keep its turn.
      if (name === 'a') handles[1].remove();
    }),
  );
  Actioner.trigger(key);
  expect(calls).toEqual(['a', 'c']);
});

test('a handle from before removeAllListener leaves later listeners alone', () => {
  const { handle } = heard();
  Actioner.removeAllListener();
  const { records } = heard();
  handle.remove();
  Actioner.trigger(keyDefs.CTA_CLICK);
  expect(records).toHaveLength(1);
});

test('all keys but some groups', () => {
  const excluded = { ...PerformanceActionKeys, ERROR: keyDefs.ERROR };
  // The first count follows the key definitions and changes when a key is added; the exclusion
  // takes away 89 - 86 = 3.
  expect(Actioner.addListenerToAllKeys(() => {})).toHaveLength(89);
  expect(Actioner.addListenerToAllKeysExcluding(excluded, () => {})).toHaveLength(86);
});

test('a wrapped handler raises its keys with its result, else with its arguments', () => {
  const { records } = heard();
  useActionTrigger((a: number, b: number) => a + b, [keyDefs.CTA_CLICK])(1, 2);
  // This handler returns undefined, so the arguments become the payload, under their positions 0
  // and 1.
  useActionTrigger((_: string, __: number) => {}, [keyDefs.CTA_CLICK])('a', 2);
  expect(records).toEqual([
    { actionKey: keyDefs.CTA_CLICK, value: 3 },
    { actionKey: keyDefs.CTA_CLICK, 0: 'a', 1: 2 },
  ]);
});
