import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteName } from './RouteNames';

/** Parameters that every page understands. */
export type PageParams = {
  transition?: 'slideFromLeft' | 'slideFromRight' | 'none';
  /** Where the animated background stands, and its colour, while the page is in front. */
  backgroundPosition?: unknown;
  backgroundColor?: unknown;
  navbarTitle?: string | null;
  /** The home's header doesn't lead back from the page. */
  isFrozen?: boolean;
  /** Of a stack: the page to open in it, and that page's parameters. */
  screen?: string;
  params?: object;
};

/** What each page takes of its own. Every flow adds its pages in a file called routeParams.ts. */
// biome-ignore lint/suspicious/noEmptyInterface: the flows fill it
export interface OwnRouteParams {}

/** A page that takes nothing of its own still takes what every page understands. */
type WithPageParams<Own> = [Own] extends [undefined]
  ? PageParams | undefined
  : undefined extends Own
    ? (NonNullable<Own> & PageParams) | undefined
    : Own & PageParams;

/** Names in the table that no navigator has a page for. */
type WithoutPage =
  | 'SlidingIntermediateStack'
  | 'MainStack'
  | 'TabHomeActivate'
  | 'TabHomeUse'
  | 'TabServiceActivate'
  | 'TabServiceUse'
  | 'SimCardArrivedPage'
  | 'BuyChangePlanPage'
  | 'ChangePlan'
  | 'HelpStack'
  | 'ActivateSimArrivingTodayPage'
  | 'EditDeliveryMethodPage'
  | 'ChangePaymentMethodPage'
  | 'NeedNewSIMPage'
  | 'StateModalPage';

/** What each page takes when it is opened. Pages that no flow names take only what every page understands. */
export type RouteParams = {
  [Name in Exclude<RouteName, WithoutPage> | keyof OwnRouteParams]: Name extends keyof OwnRouteParams
    ? WithPageParams<OwnRouteParams[Name]>
    : PageParams | undefined;
};

export type AppNavigation = StackNavigationProp<RouteParams> & Pick<NavigationProp<RouteParams>, 'getState'>;

/** The page's own navigation handle. */
export const useAppNavigation = () => useNavigation<AppNavigation>();

/** The parameters that the page was opened with; an empty record when there were none. */
export const useRouteParams = <Name extends keyof RouteParams>() =>
  (useRoute().params ?? {}) as NonNullable<RouteParams[Name]>;
