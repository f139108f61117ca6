import type { BackgroundPosition } from '../../background/positions';

/** What every route of the buy flow tells the header and the background. Openers lay their own parameters over it. */
export type BuyFlowRouteParams = {
  /** The header panel: 0 nothing, 1 plain bar, 2 plan summary (also without a value), 3 nothing, 4 back and help, 5 nothing. */
  navbarPosition?: number;
  /** The step of the branch for a SIM from a shop. */
  fromRetail?: number;
  /** 1 on the online plan choice, from which "back" returns to the welcome page's sign-up content. */
  fromChoose?: 0 | 1;
  /** What the route adds to the steps done, and to all steps, of the progress bar. */
  index?: number;
  total?: number;
  backgroundPosition?: BackgroundPosition;
  navBarBackgroundColor?: string;
  hideBackButton?: boolean;
  /** The header doesn't lead back from the page. */
  isFrozen?: boolean;
  /** The header jumps to this route's panel. */
  disableNavbarAnimation?: boolean;
};
