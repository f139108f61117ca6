import type { DateTime } from 'luxon';
import type { AppNavigation } from '../../base/routeParams';
import type { Campaign } from '../../models/SDKModels';
import type { FieldFailure } from '../../ui/fields/verdictOf';

type Done = () => void;

/**
 * What the opener of the promo-code page does with a code. It runs the page's spinner and shows its own refusals, and goes
 * no further once the customer has left the page.
 */
export type PromoCodeSubmit = (
  code: string,
  page: {
    setIsLoading(isLoading: boolean): void;
    /** A text refuses the code. After a failure that says nothing about it, the same can be sent again. */
    setForcedMessage(message: string | FieldFailure | null): void;
    navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>;
  },
) => unknown;

/** What the opener of the form for a new e-mail address hears: that its message was sent, or that this is unknown. */
type NewEmail = { onSuccess?(email: string): unknown; onDoubt?(): void };

/** `onDismiss` is called once, when the customer has accepted or declined. */
type Offer = { onDismiss?: Done };
/** The texts are fixed by the routes. */
type PINOffer = Offer & { title?: string; subtitle?: string; primaryButton?: string; secondaryButton?: string };

/** `tarvelAppCustomData`: the token of the link. `timestamp`: when it was opened. */
type VerificationLink = { tarvelAppCustomData?: string; timestamp?: number };

declare module '../../base/routeParams' {
  interface OwnRouteParams {
    /** `onLogin` goes on once the customer is signed in or unlocked. */
    LoginPage: { onLogin?: Done; forceDefaultLoginFlow?: boolean; transitionContentIn?: boolean } | undefined;
    PINCodePage: { onLogin?: Done } | undefined;
    /** `email`: as it was typed to log in. */
    ResetPasswordPage: { email?: string } | undefined;
    ResetPasswordConfirmationPage: { email?: string } | undefined;
    /** `isInDoubt`: an earlier response got lost, so the password may be set. */
    ResetPasswordFailurePage: { isInDoubt?: boolean } | undefined;
    ResetPasswordNewPasswordStack: undefined;
    /** `tarvelAppCustomData`: the token of the link. */
    ResetPasswordNewPasswordPage: { tarvelAppCustomData?: string } | undefined;
    SetBioAuthModalPage: Offer | undefined;
    SetPINCodeInfoPage: PINOffer | undefined;
    SetPINCodeInputPage: Offer | undefined;
    SetPINCodeSuccessPage: PINOffer | undefined;
    EmailUpdatedConfirmationPage: { email?: string } | undefined;
    UpdateEmailInputPage: (NewEmail & { showCloseButton?: boolean; showBackButton?: boolean }) | undefined;
    UpdateEmailSuccessPage: { email?: string } | undefined;
    UpdateEmailCheckPage: (NewEmail & { email?: string }) | undefined;
    OTPCodeInputModalPage:
      | {
          /** Goes on, with the time until which the code counts. */
          onSuccess?(otpExpiry: DateTime): void;
          /** Closes the page without a code, in place of its own way out. */
          popForce?(): void;
        }
      | undefined;
    /** `currentPassword`: as the back end has just accepted it. */
    ChangePasswordNewPasswordPage: { currentPassword?: string } | undefined;
    /** `isInDoubt`: the response got lost, so the password may be set. */
    ChangePasswordFailurePage: { isInDoubt?: boolean } | undefined;
    /** `isInDoubt`: the response got lost, so the new way to pay may count. */
    ChangePaymentMethodFailedPage: { isInDoubt?: boolean } | undefined;
    /** `forceClear`: after a failure, nothing that was typed is kept. */
    ChangePaymentMethodSettingsPage: { forceClear?: boolean } | undefined;
    ChangePaymentMethodCCDetailsPage: { forceClear?: boolean } | undefined;
    PromoCodeInputPage: { handleSubmit?: PromoCodeSubmit } | undefined;
    PromoCodeSuccessPage: { campaign: Campaign };
    UseEmailVerifiedPage: VerificationLink | undefined;
    ActivateEmailVerifiedPage: (VerificationLink & { manuallyGetVerificationToken?: boolean }) | undefined;
  }
}
