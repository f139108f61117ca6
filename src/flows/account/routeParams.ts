type Done = () => void;

/** What the pages of this flow take when they are opened. */
export type AccountRouteParams = {
  /** `onLogin` goes on once the customer is signed in or unlocked. */
  LoginPage: { onLogin?: Done; forceDefaultLoginFlow?: boolean; transitionContentIn?: boolean } | undefined;
  PINCodePage: { onLogin?: Done } | undefined;
  ResetPasswordConfirmationPage: { email?: string } | undefined;
  ResetPasswordNewPasswordStack: undefined;
  ResetPasswordNewPasswordPage: { tarvelAppCustomData?: unknown } | undefined;
  /** `onDismiss` is called once, when the customer has accepted or declined. */
  SetBioAuthModalPage: { onDismiss?: Done } | undefined;
  SetPINCodeInfoPage: { onDismiss?: Done } | undefined;
  SetPINCodeInputPage: { onDismiss?: Done } | undefined;
  SetPINCodeSuccessPage: { onDismiss?: Done } | undefined;
  EmailUpdatedConfirmationPage: { email?: string } | undefined;
  UpdateEmailInputPage:
    | { showCloseButton?: boolean; showBackButton?: boolean; onSuccess?(email: string): unknown }
    | undefined;
  UpdateEmailSuccessPage: { email?: string } | undefined;
  UpdateEmailCheckPage: { email?: string; onSuccess?(email: string): unknown } | undefined;
  UseEmailVerifiedPage: { tarvelAppCustomData?: unknown; timestamp?: number } | undefined;
};
