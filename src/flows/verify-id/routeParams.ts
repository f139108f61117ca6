export {};

declare module '../../base/routeParams' {
  /** What the pages of this flow take when they are opened. */
  interface OwnRouteParams {
    SetupPage: undefined;
  }
}
