/*
 * Couples the reducer of a paged history to a request. `more` or `again` sets the load to loading,
 * the effect asks for the next page, and the outcome goes back to the reducer. A failure that
 * leaves the load at loading still raises `failures`, which runs the effect again with the next
 * pause.
 */
import { useEffect, useEffectEvent, useMemo, useReducer } from 'react';
import type { Outcome } from '../../../client/Outcome';
import {
  type HistoryAction,
  type HistoryPage,
  newHistory,
  PAUSES,
  type PagedHistory,
  pagedHistory,
} from './pagedHistory';

/**
 * Reads a history page by page; whoever shows it asks for `more`. Without an `initial` filter it waits for `restart`,
 * which clears the rows.
 */
export function useHistory<Filter, Row>(
  request: (filter: Filter, page: number) => Outcome<HistoryPage<Row>>,
  initial: Filter | null = null,
) {
  const [state, dispatch] = useReducer(
    pagedHistory as (state: PagedHistory<Filter, Row>, action: HistoryAction<Filter, Row>) => PagedHistory<Filter, Row>,
    newHistory<Filter, Row>(initial),
  );
  const { filter, window, nextPage, load, failures } = state;

  // Reads the latest `request` and filter without being a dependency, so a caller may pass a new
  // function on each render and the timer isn't started over.
  const ask = useEffectEvent((page: number) => request(filter as Filter, page));
  useEffect(() => {
    if (load !== 'loading') return;
    const timer = setTimeout(async () => {
      const result = await ask(nextPage);
      dispatch(result.isOk() ? { type: 'received', window, page: result.getSuccess() } : { type: 'failed', window });
    }, PAUSES[failures]);
    // Stops only a try that hasn't begun. A request under way runs on, and the window it was made
    // in lets the reducer drop its reply after a restart.
    return () => clearTimeout(timer);
  }, [load, window, nextPage, failures]);

  const steps = useMemo(
    () => ({
      restart: (next: Filter) => dispatch({ type: 'restart', filter: next }),
      more: () => dispatch({ type: 'more' }),
      again: () => dispatch({ type: 'again' }),
    }),
    [],
  );
  return { ...state, ...steps };
}

export type History<Row> = Omit<ReturnType<typeof useHistory<unknown, Row>>, 'filter' | 'restart'>;
