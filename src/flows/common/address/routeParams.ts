import type { Address } from '../../../models/SDKModels';

export type ListSelectParams = {
  title: string;
  options: { key: string; value: string }[];
  selected?: string | null;
  onDone(key: string): void;
  showBackButton?: boolean;
};

export type DeliveryAddressParams = {
  residentialAddress?: string;
  onUseResidentialAddress?(): void;
  onChooseDeliveryAddress?(address: Address): void;
  /** A close control for the whole stack, in place of back and help. */
  showCloseButton?: boolean;
};
export type ConfirmDeliveryAddressParams = { deliveryAddress?: string; onDone?(): void };

/** Receives the finished address. If it returns a promise, the page waits: null closes it, a message keeps it open. */
export type AddressReceiver = ((address: Address) => void) | ((address: Address) => Promise<string | null>);

declare module '../../../base/routeParams' {
  interface OwnRouteParams {
    AddressLookupPage:
      | {
          onDone?: AddressReceiver;
          /** Whether the page closes itself before that. */
          popOnDone?: boolean;
          showBusinessName?: boolean;
          placeholder?: string;
          value?: string;
        }
      | undefined;
    AddressInputPage: { onDone?: AddressReceiver; showBusinessName?: boolean } | undefined;
    AddressInputListSelectPage: ListSelectParams;
    DynamicListSelectPage: ListSelectParams;
    EditDeliveryAddressPage: DeliveryAddressParams;
    EditConfirmDeliveryAddressPage: ConfirmDeliveryAddressParams;
  }
}
