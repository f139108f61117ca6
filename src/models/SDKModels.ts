// The one place from which the rooms above take the models.
export { Account } from './Account';
export { ActivateState } from './ActivateState';
export { AddonProduct } from './AddonProduct';
export { Address } from './Address';
export { AddressSuggestion } from './AddressSuggestion';
export { ATUSchedule } from './ATUSchedule';
export { Benefit, BenefitTypeEnum } from './Benefit';
export { BoosterProduct } from './BoosterProduct';
export { Campaign } from './Campaign';
export { Asset } from './content/Asset';
export { FAQPage } from './content/FAQPage';
export { ImpactPage } from './content/ImpactPage';
export { ImpactRange } from './content/ImpactRange';
export { LegalContent, LegalTypeEnum } from './content/LegalContent';
export { PreviousProviderPage } from './content/PreviousProviderPage';
export { SIMPage } from './content/SIMPage';
export { WelcomeCarouselSlide } from './content/WelcomeCarouselSlide';
export { DeliveryProduct } from './DeliveryProduct';
export { ErrorResponse, OwnStatus } from './ErrorResponse';
export { ErrorResponseFactory } from './ErrorResponseFactory';
export { ErrorResponseMapDefs } from './failures/ErrorResponseMapDefs';
export { GreenId } from './greenid/GreenId';
export { GreenIdFields } from './greenid/GreenIdFields';
export { GreenIdSourceGroup } from './greenid/GreenIdSourceGroup';
export { GreenIdSources } from './greenid/GreenIdSources';
export { GreenIdStatus } from './greenid/GreenIdStatus';
export { getSourceGroupNiceName } from './greenid/getSourceGroupNiceName';
export {
  makeDefaultUsagePeriod,
  makeUsagePeriod,
  makeUsagePeriods,
  makeUsagePeriodsFromResponseContent,
} from './makeUsagePeriods';
export { OnboardingDetails } from './OnboardingDetails';
export { Order, OriginType } from './Order';
export { OTPAuthenticator } from './OTPAuthenticator';
export { PaymentMethod } from './PaymentMethod';
export { PlanProduct } from './PlanProduct';
export { PlanSummary } from './PlanSummary';
export { PlanSummaryProduct } from './PlanSummaryProduct';
export { PortingConfig } from './PortingConfig';
export { Product } from './Product';
export { ProductGrouper } from './ProductGrouper';
export { type InfoAction, ProductInfo } from './ProductInfo';
export { ProductItem } from './ProductItem';
export { mapStringProductFamily, mapStringProductType, ProductFamilyEnum, ProductTypeEnum } from './productKinds';
export { Failure, Result, Success } from './Result';
export { Service } from './Service';
export { SimCardDetails } from './SimCardDetails';
export { ActivateDashboardStateEnum } from './states/ActivateDashboardStateEnum';
export {
  hasPlanEnded,
  isRenewalUnpaid,
  PlanStateEnum,
  PlanStateMachine,
  willPlanPause,
} from './states/PlanStateMachine';
export { getState, not, or, Predicate } from './states/Predicate';
export { UsageEvent, UsageRecord, UsageType } from './UsageRecord';
export { UsageTotal } from './UsageTotal';
export { UsageWallet, UsageWalletTypeEnum } from './UsageWallet';
