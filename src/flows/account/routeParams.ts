/** What the pages of this flow take when they are opened. */
export type AccountRouteParams = {
  ResetPasswordNewPasswordStack: undefined;
};
