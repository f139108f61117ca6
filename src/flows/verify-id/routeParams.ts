import type { GreenIdSourceGroupEnum, GreenIdVerificationStatusEnum } from '../../base/AppEnums';

declare module '../../base/routeParams' {
  /** What the pages of this flow take when they are opened. */
  interface OwnRouteParams {
    SetupPage: undefined;
    VerifyingPage:
      | {
          /** Whose form is sent. */
          group?: GreenIdSourceGroupEnum;
          /** "PENDING" and "LOCKED_OUT" show that without sending anything. */
          forcedStatus?: GreenIdVerificationStatusEnum;
        }
      | undefined;
    VerifyIdErrorModalPage:
      | {
          /** Only its status decides what the page says. */
          error?: { statusCode?: number; message?: string; detail?: string };
          title?: string;
          subtitle?: string;
          iconRef?: string;
          /** Without it there is no button. */
          buttonText?: string;
          buttonAction?(): void;
        }
      | undefined;
    ManualUploadVerifyingPage:
      | {
          /** "PENDING" and "REJECTED" show that without sending anything. */
          forcedStatus?: GreenIdVerificationStatusEnum;
        }
      | undefined;
    ConfirmPhotoPage:
      | {
          /** In place of the upload. */
          onSubmit?(): void;
          /** The photo is wider than high. */
          isWide?: boolean;
        }
      | undefined;
  }
}
