import type { PagedResult } from '../../../client/adapters/service';

export type HistoryPage<Row> = Pick<PagedResult<Row>, 'content' | 'last'>;

/** A history that is read page by page. */
export type PagedHistory<Filter, Row> = {
  /** What the rows belong to, such as a period; null until that is known. */
  filter: Filter | null;
  /** Counts the restarts: a reply to an earlier one is dropped. */
  window: number;
  rows: Row[];
  /** The page to ask for next. */
  nextPage: number;
  isComplete: boolean;
  load: 'idle' | 'loading' | 'failed';
  /** Tries of the next page that have failed. */
  failures: number;
};

export type HistoryAction<Filter, Row> =
  | { type: 'restart'; filter: Filter }
  /** Asks for the next page, unless one is on its way or a failure waits for the customer. */
  | { type: 'more' }
  /** The customer asks for the page that has failed. */
  | { type: 'again' }
  | { type: 'received'; window: number; page: HistoryPage<Row> }
  | { type: 'failed'; window: number };

/** Milliseconds before each try of a page. After the last one it is up to the customer. */
export const PAUSES = [0, 500, 2000];

export const newHistory = <Filter, Row>(filter: Filter | null, window = 0): PagedHistory<Filter, Row> => ({
  filter,
  window,
  rows: [],
  nextPage: 0,
  isComplete: false,
  load: 'idle',
  failures: 0,
});

export function pagedHistory<Filter, Row>(
  state: PagedHistory<Filter, Row>,
  action: HistoryAction<Filter, Row>,
): PagedHistory<Filter, Row> {
  const startWhen = (mayStart: boolean) => (mayStart ? { ...state, load: 'loading' as const, failures: 0 } : state);
  switch (action.type) {
    case 'restart':
      return newHistory(action.filter, state.window + 1);
    case 'more':
      return startWhen(state.load === 'idle' && !state.isComplete && state.filter !== null);
    case 'again':
      return startWhen(state.load === 'failed');
    case 'received': {
      const { content, last } = action.page;
      if (action.window !== state.window || state.load !== 'loading') return state;
      return {
        ...state,
        rows: [...state.rows, ...content],
        nextPage: state.nextPage + 1,
        isComplete: last || !content.length, // an empty page that isn't the last would be followed by others without end
        load: 'idle',
        failures: 0,
      };
    }
    case 'failed': {
      if (action.window !== state.window) return state;
      const failures = state.failures + 1;
      return { ...state, failures, load: failures < PAUSES.length ? 'loading' : 'failed' };
    }
  }
}
