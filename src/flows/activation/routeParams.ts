export {};

declare module '../../base/routeParams' {
  interface OwnRouteParams {
    ActivateNumberPage: undefined;
    SIMSwitchPage: { simCardNumber?: string };
  }
}
