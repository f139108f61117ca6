/*
 * Runs the reducer of a paged history through lists of actions, without React, timers or requests.
 * Each case folds its actions over a new history for May and compares only the fields it names.
 * The order of actions matters: a page is taken only after a `more` has set the load to loading.
 */
import { type HistoryAction, newHistory, type PagedHistory, pagedHistory } from './pagedHistory';

type State = PagedHistory<string, string>;
type Action = HistoryAction<string, string>;

const restart = (filter: string): Action => ({ type: 'restart', filter });
const more: Action = { type: 'more' };
const again: Action = { type: 'again' };
/**
 * Window 0 is that of a new history. After one restart the window is 1, so a reply with the
 * default counts as one to the period before.
 */
const failed = (window = 0): Action => ({ type: 'failed', window });
const received = (content: string[], last = false, window = 0): Action => ({
  type: 'received',
  window,
  page: { content, last },
});

/**
 * `reduce` hands over an index and the array as well, which the reducer ignores.
 */
const after = (...actions: Action[]) => actions.reduce<State>(pagedHistory, newHistory<string, string>('May'));

// Giving up takes three failures because PAUSES has three entries: counts 1 and 2 are below its
// length and stay loading, 3 is not.
test.each<[string, Action[], Partial<State>]>([
  ['asks for the first page', [more], { load: 'loading', nextPage: 0 }],
  ['adds page after page', [more, received(['a']), more, received(['b'])], { rows: ['a', 'b'], nextPage: 2 }],
  ['ends with the last page', [more, received(['a'], true), more], { isComplete: true, load: 'idle' }],
  ['ends with an empty page too', [more, received(['a']), more, received([]), more], { load: 'idle' }],
  ['never adds a page twice', [more, received(['a']), received(['a'])], { rows: ['a'] }],
  ['tries a page again', [more, failed()], { load: 'loading', failures: 1 }],
  ['gives up after three tries', [more, failed(), failed(), failed()], { load: 'failed' }],
  ['asks no more by itself then', [more, failed(), failed(), failed(), more], { load: 'failed' }],
  [
    'goes on with the failed page when the customer asks',
    [more, received(['a']), more, failed(), failed(), failed(), again],
    { load: 'loading', nextPage: 1, rows: ['a'], failures: 0 },
  ],
  ['clears the rows for another period', [more, received(['a']), restart('June')], { rows: [], filter: 'June' }],
  [
    'drops replies that belong to the period before',
    [more, restart('June'), more, received(['a']), failed()],
    { rows: [], load: 'loading', failures: 0 },
  ],
  ['takes those of the new one', [more, restart('June'), more, received(['b'], true, 1)], { rows: ['b'] }],
])('a history %s', (_, actions, expected) => {
  expect(after(...actions)).toMatchObject(expected);
});

// With a null filter `more` returns the state unchanged, so no page is asked for before a restart
// brings a filter.
test('a history waits until it is known what to ask for', () => {
  expect(pagedHistory(newHistory<string, string>(null), more).load).toBe('idle');
});
