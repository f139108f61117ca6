import type { ReactNode, Ref } from 'react';

export type WebPageState = {
  address: string;
  /** Null when the page doesn't tell. */
  title: string | null;
  isLoading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
};

export type WebPageHandle = { goBack(): void; goForward(): void };

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  /** The first address; the customer may follow links from there. */
  address: string;
  onChange(state: WebPageState): void;
  /** Stands in place of a page that couldn't be loaded. Browsers show a page of their own. */
  renderFailure(reload: () => void): ReactNode;
};
