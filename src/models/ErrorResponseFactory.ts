/*
 * Makes functions that turn a raw failure into an `ErrorResponse`, one for each operation listed.
 * A `Source` selects the maker that knows how that service words its errors, a table of texts is
 * bound next, and the failure comes last, when a request has failed. The bound functions are made
 * once, when the module loads, and share no changing state.
 */
import { ErrorResponse } from './ErrorResponse';
import { type ErrorResponseMap, ErrorResponseMapDefs as texts } from './failures/ErrorResponseMapDefs';

enum Source {
  /** The back end. */
  HALM = 0,
  /** The address look-up. */
  PSMA = 1,
  CONTENTFUL = 2,
  /** Any other HTTP service. */
  NONE = 3,
}

/**
 * The `Record` type demands a maker for each source. The static methods are passed without their
 * class, which works because they call `ErrorResponse` by name and never use `this`.
 */
const makers: Record<Source, (table: ErrorResponseMap, failure: any) => ErrorResponse> = {
  [Source.HALM]: ErrorResponse.ConstructHALMErrorResponse,
  [Source.PSMA]: ErrorResponse.ConstructPSMAErrorResponse,
  // The table is dropped: the message comes from the failure itself.
  [Source.CONTENTFUL]: (_, failure) => ErrorResponse.ConstructContentfulErrorResponse(failure),
  [Source.NONE]: ErrorResponse.ConstructFromHttpError,
};

/**
 * An omitted table is empty, so only the default texts apply, as with `HALM()`.
 */
const Make =
  (source: Source) =>
  (table: ErrorResponseMap = {}) =>
  (failure: any) =>
    makers[source](table, failure);

const HALM = Make(Source.HALM);
const PSMA = Make(Source.PSMA);
const Contentful = Make(Source.CONTENTFUL);

/** Turns a failed request into what the customer is told, by operation. */
export const ErrorResponseFactory = {
  Source,
  Make,
  HALM,
  PSMA,
  Contentful,
  ErrorDefaults: HALM(texts.Defaults),
  ErrorGetProducts: HALM(texts.GetProducts),
  ErrorGetPlan: HALM(texts.GetPlan),
  ErrorGetPlanSummary: HALM(texts.GetPlanSummary),
  ErrorVerifyPhoneNumber: HALM(texts.VerifyPhoneNumber),
  ErrorValidatePassword: HALM(texts.ValidatePassword),
  ErrorChangePassword: HALM(texts.ChangePassword),
  ErrorVerifyEmail: HALM(texts.VerifyEmail),
  ErrorVerifyPromoCode: HALM(texts.VerifyPromoCode),
  ErrorOnboarding: HALM(texts.Onboarding),
  ErrorGetDeliveryETA: HALM(texts.GetDeliveryETA),
  ErrorGetAddress: PSMA(texts.GetAddress),
  ErrorGetAddressSuggestions: PSMA(texts.GetAddressSuggestions),
  ErrorGetPaymentToken: HALM(),
  ErrorGetWelcomeCarouselSlides: Contentful(),
  ErrorGetLegalContent: Contentful(),
  ErrorGetSIMPage: Contentful(),
  ErrorGetImpactPage: Contentful(),
  ErrorGetImpactRanges: Contentful(),
  ErrorGetFAQPage: Contentful(),
  ErrorGetReferAFriendPage: Contentful(),
  ErrorPreviousProviderPage: Contentful(),
  ErrorGetAsset: Contentful(),
  ErrorActivateVerifyEmail: HALM(texts.ActivateVerifyEmail),
  ErrorVerifyOTPCode: HALM(texts.VerifyOTPCode),
  ErrorLogin: HALM(texts.Login),
  ErrorVerifySIM: HALM(texts.VerifySIM),
  ErrorActivateService: HALM(texts.ActivateService),
  ErrorValidateName: HALM(texts.ValidateName),
};
