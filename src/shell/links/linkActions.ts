import type { RouteParams } from '../../base/routeParams';
import type { LinkParams } from './linkData';

/** Whether, and how well, the customer is signed in when a link arrives. */
export const AppStateDefs = {
  NO_AUTH: 'NO_AUTH',
  /** Locked, such as after too long away. */
  AUTH_TIMED_OUT: 'AUTH_TIMED_OUT',
  AUTHED: 'AUTHED',
  /** With a security code that still holds. */
  OTP_AUTHED: 'OTP_AUTHED',
} as const;
export type AppState = keyof typeof AppStateDefs;

/** What is loaded before a link's page opens. */
export const HydrationTypes = { DASHBOARD: 'DASHBOARD', BUY: 'BUY', NONE: 'NONE' } as const;

/** What the app can do when it is opened. */
export const ACTIONS = {
  START_APP: 'START_APP',
  FORWARD: 'FORWARD',
  OS_SETTINGS: 'OS_SETTINGS',
  REDIRECT_LOCK: 'REDIRECT_LOCK',
  REDIRECT_LOGIN: 'REDIRECT_LOGIN',
  FORCE_LOCK: 'FORCE_LOCK',
  FORCE_LOGIN: 'FORCE_LOGIN',
  REDIRECT_OTP: 'REDIRECT_OTP',
  FORCE_OTP: 'FORCE_OTP',
  NO_ACTION: 'NO_ACTION',
} as const;
export type Action = keyof typeof ACTIONS;

/** Something that only some targets do, in place of a named action. */
export type TargetOperation = (link: DeepLink) => Promise<unknown>;

/** A screen that a link can open. */
export type LinkTarget = {
  hydration: keyof typeof HydrationTypes;
  /** What opens in place of the page that the link names. */
  page?: keyof RouteParams;
  actions: Record<AppState, Action | TargetOperation>;
};

export type DeepLink = LinkTarget & { routeName: string; params: LinkParams };
