/** What the pages of this flow take when they are opened. */
export type ServiceRouteParams = {
  ForwardingNumberPage: { onSave(number: string): void };
  /** `schedule`: what is scheduled, in words. */
  ConfirmCancelScheduledPlanPage: { schedule: string };
};
