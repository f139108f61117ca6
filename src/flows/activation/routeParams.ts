import type { Address } from '../../models/SDKModels';
import type { ConfirmDeliveryAddressParams, DeliveryAddressParams } from '../common/address/routeParams';
import type { Journey } from './swap/swapRules';

/** What the last page of the porting details sends along with its proof. */
type Port = { msisdn: string; planType: 'PREPAID' | 'POSTPAID' };

declare module '../../base/routeParams' {
  interface OwnRouteParams {
    ActivateNumberPage: undefined;
    /** `msisdn`: the number that was checked. */
    ActivatePreviousProviderPage: { msisdn: string };
    ActivatePlanTypePage: { msisdn: string };
    ActivateAccountDOBPage: Port;
    ActivateAccountIDPage: Port;
    ReviewProviderInfoPlanTypePage: { msisdn: string };
    ReviewProviderInfoDOBPage: Port;
    ReviewProviderInfoAccountIDPage: Port;
    /** `forceSetup`: the customer has seen the confirmation code. */
    ESIMProcessingPage: { forceSetup?: boolean } | undefined;
    ESIMNotCompatiblePage: { subtitle_key: 'setup' | 'physical_esim' | 'esim_esim' };
    /** Both actions run after the page has closed itself. Without the second there is no way on. */
    WifiAlertPage: { key: 'setup' | 'activation'; onPrimaryAction?(): void; onSecondaryAction?(): void };
    /** Without a number the service moves to the eSIM of the open swap. */
    SIMSwitchPage: { simCardNumber?: string };
    ConfirmReplacementSIMPage: { journeyType: Journey };
    ReplacementSIMProcessingPage: { journeyType: Journey };
    /** From the link of an e-mail, so nothing of it is certain. */
    SIMComingPage: { tarvelAppCustomData?: unknown; journeyType?: unknown; timestamp?: number };
    PlasticSIMDeliveryAddressPage: DeliveryAddressParams;
    PlasticSIMConfirmDeliveryAddressPage: ConfirmDeliveryAddressParams;
    ReplacementSIMConfirmPage: { address: Address; onDone(): void };
    PlasticSIMSwapConfirmPage: { journeyType: Journey; address: Address; onDone(): void };
    /** `address`: where the card goes, if that has to be stored first. */
    PlasticSIMSwapProcessingPage: { orderToken: string; journeyType: Journey; address?: Address };
    ChangeOrderToPlasticPage: { journeyType: Journey } | undefined;
    ChangeOrderToPlasticProcessingPage: { journeyType: Journey };
    ChangeOrderProcessingPage: { orderType: 'NEW_NUMBER' | 'PORT_NUMBER'; msisdn?: string };
  }
}
