import type { Address } from '../../models/SDKModels';
import type { CardNonceResult } from '../shared/card/CreditCardComponent';
import type { CardDetails } from '../shared/card/cardRules';

type Edit<Value> = {
  title?: string;
  subtitle?: string;
  buttonLabel?: string;
  value?: string;
  onDone?(value: Value): void;
};

/** Lets the opener of a name page refuse the name there. */
export type NameCheck = (
  name: string,
  setForceError: (isWrong: boolean) => void,
  setInvalidMessage: (message: string) => void,
) => void | Promise<void>;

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

/** What the pages of this flow take when they are opened. */
export type BuyRouteParams = {
  BuyStack: undefined;
  PaymentMethodPage: { total?: number } | undefined;
  EditCreditCardDetailsPage:
    | { title?: string; buttonLabel?: string; card?: Partial<CardDetails>; onDone?(result: CardNonceResult): void }
    | undefined;
  EditMobileNumberPage: (Edit<string> & { placeholder?: string; validate?: boolean }) | undefined;
  EditEmailPage: Edit<string> | undefined;
  EditDOBPage: Edit<string> | undefined;
  EditPreferredNamePage:
    | (Omit<Edit<string>, 'onDone'> & {
        placeholder?: string;
        emptyMessage?: string;
        maxLength?: number;
        profanityCheck?: boolean;
        onDone?: NameCheck;
      })
    | undefined;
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
  /** With `confirmDeliveryAddress` a SIM card is only taken with an address to send it to. */
  EditSIMTypePage: { confirmDeliveryAddress?: boolean } | undefined;
  EditDeliveryAddressPage: DeliveryAddressParams;
  EditConfirmDeliveryAddressPage: ConfirmDeliveryAddressParams;
};
