import type { Product } from '../../models/SDKModels';
import type { CardNonceResult } from '../common/card/CreditCardComponent';
import type { CardDetails } from '../common/card/cardRules';

type Edit<Value> = {
  title?: string;
  subtitle?: string;
  buttonLabel?: string;
  value?: string;
  onDone?(value: Value): void;
};

/** Lets the opener of a name page refuse the name there, or say why it was not stored: then it can be sent again. */
export type NameCheck = (
  name: string,
  setForceError: (isWrong: boolean) => void,
  setInvalidMessage: (message: string) => void,
  setFailure: (message: string | null) => void,
) => void | Promise<void>;

export type PlanChoiceParams = {
  /** The plan that the SIM from the shop came with. */
  simProductId?: Product['id'];
  /** What the link said that opened the page. */
  tarvelAppCustomData?: { code?: string } | string | null;
};

declare module '../../base/routeParams' {
  interface OwnRouteParams {
    BuyStack: undefined;
    WelcomeCarouselPage:
      | {
          /** Shows the welcome overlay first. */
          initialWelcomeOverlay?: boolean;
          disableNavbarAnimation?: boolean;
          transitionContentIn?: boolean;
          /** The order still holds what was decided for a SIM from a shop. */
          backFromRetail?: boolean;
        }
      | undefined;
    BuyActivateNewSimPage: { transitionContentIn?: boolean } | undefined;
    /** Where the SIM comes from; ordered online if nothing is said. */
    BuyHowToActivatePage: { instruction?: 'online' | 'inStore' } | undefined;
    /** Without `from` the page was opened by a link. */
    BuySimCardEnterPage: { from?: 'BuyFlow' } | undefined;
    RetailChoosePlanPage: PlanChoiceParams | undefined;
    ChoosePlanPage: PlanChoiceParams | undefined;
    BuyEmailUpdatedConfirmationPage: { email?: string } | undefined;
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
    /** With `confirmDeliveryAddress` a SIM card is only taken with an address to send it to. */
    EditSIMTypePage: { confirmDeliveryAddress?: boolean } | undefined;
  }
}
