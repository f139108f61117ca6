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

/**
 * Receives the finished address. Whoever has to store it first gives back a promise: the page waits, then closes, or
 * stays with the message that the promise resolves.
 */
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
