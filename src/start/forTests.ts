import { NavigationService } from '../base/NavigationService';

type Opened = { name: string; params?: any };

/** Stands in tests for the navigator, and lists the pages that were opened. `begin`: what the first page does. */
export function openedPages(begin: () => unknown = () => {}) {
  const pages: Opened[] = [];
  const dispatch = ({ type, payload }: { type: string; payload?: Opened }) => {
    if (payload?.name) pages.push(payload);
    if (type !== 'RESET') return;
    pages.length = 0;
    begin();
  };
  beforeEach(() => {
    pages.length = 0;
    NavigationService.setTopLevelNavigator({ isReady: () => true, getState: () => undefined, dispatch } as any);
  });
  return {
    names: () => pages.map(({ name }) => name),
    last: () => pages.at(-1)!,
  };
}
