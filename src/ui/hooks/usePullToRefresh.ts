import { useState } from 'react';
import { block } from '../../base/wait';

/** Reloads a tab that is pulled down, and lets the spinner be seen. What it gives goes to `TabLayout`. */
export function usePullToRefresh(reload: () => unknown) {
  const [refreshing, setRefreshing] = useState(false);
  async function onRefresh() {
    setRefreshing(true);
    await block(reload, 2000);
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}
