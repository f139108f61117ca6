export {};

declare module '../../base/routeParams' {
  /** What the pages of this flow take when they are opened. */
  interface OwnRouteParams {
    ForwardingNumberPage: { onSave(number: string): void };
    /** `schedule`: what is scheduled, in words. */
    ConfirmCancelScheduledPlanPage: { schedule: string };
  }
}
