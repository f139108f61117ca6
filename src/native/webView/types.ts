export type WebPageProps = {
  address: string;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** Whether the page has another one to go back to; the browser preview never tells. */
  onCanGoBackChange?: (canGoBack: boolean) => void;
  /** An address outside the shown site: true lets the page follow it. */
  onLink?: (address: string) => boolean;
};
