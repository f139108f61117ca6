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

declare module '../../../base/routeParams' {
  interface OwnRouteParams {
    AddressLookupPage:
      | {
          /** Receives the finished address. */
          onDone?(address: Address): void;
          /** Whether the page closes itself after that. */
          popOnDone?: boolean;
          showBusinessName?: boolean;
          placeholder?: string;
          value?: string;
        }
      | undefined;
    AddressInputPage: { onDone?(address: Address): void; showBusinessName?: boolean } | undefined;
    AddressInputListSelectPage: ListSelectParams;
    DynamicListSelectPage: ListSelectParams;
    EditDeliveryAddressPage: DeliveryAddressParams;
    EditConfirmDeliveryAddressPage: ConfirmDeliveryAddressParams;
  }
}
