import { NavigationService } from '../base/NavigationService';

type Opened = { name: string; params?: any };

/** Stands in tests for the navigator, and lists the pages that were opened. */
export function openedPages() {
  const pages: Opened[] = [];
  const dispatch = ({ payload }: { payload?: Opened }) => {
    if (payload?.name) pages.push(payload);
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
