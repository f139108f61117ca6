/** What the pages of this flow take when they are opened. */
export type ActivationRouteParams = {
  ActivateNumberPage: undefined;
  SIMSwitchPage: { simCardNumber?: string };
};
