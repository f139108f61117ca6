/*
 * Exchanges the card from the form for a nonce and hands that on. A submitted card goes through
 * `send` to `makeNonce`, which fetches a token and then trades token and card for the nonce.
 * Success reaches `onSubmit` without the full number or the security code. A failure is kept as
 * state and flows back into the form as a message, until a change in the form or a new attempt
 * clears it.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { braintreeDataProvider } from '../../../client/braintree';
import { usePaymentDataProvider } from '../../../client/dataProviders/usePaymentDataProvider';
import { useSDKContext } from '../../../client/SDKContext';
import { CCLast4Digits } from '../../../models/formatters/CCLast4Digits';
import { Failure, type Result, Success } from '../../../models/SDKModels';
import { CardRefused } from '../../../native/payments';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { useRequest } from '../../../ui/hooks/useRequest';
import type { CardDetails } from './cardRules';
import { InputCreditCard, type InputCreditCardProps } from './InputCreditCard';

/** What remains of a card: enough to show it and to charge it once. */
export type CardNonceResult = { last4Digits: string; expiry: string; token: string; nonce: string };
/** Unless the card was refused, it can be sent again as it is. */
type CardFailure = { isRefused: boolean };

type Props = Pick<InputCreditCardProps, 'navigation' | 'card' | 'resetFnRef'> &
  Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> & {
    prefixTestID?: string;
    /**
     * Locks the form as a request of its own would, but is not reported through `onLoading`.
     */
    forceLoading?: boolean;
    /** The form counts as loading until its work is done. */
    onSubmit?(result: CardNonceResult): unknown;
    onLoading?(isLoading: boolean): void;
  };

/** The card form as the body of a page. The card goes to the payment gateway alone. */
export function CreditCardComponent({
  prefixTestID,
  navigation,
  title,
  subtitle,
  buttonLabel,
  resetFnRef,
  card,
  forceLoading = false,
  onSubmit = () => {},
  onLoading = () => {},
}: Props) {
  const { clientRef } = useSDKContext('clientRef');
  const { getPaymentToken } = usePaymentDataProvider(clientRef);
  const { isBusy, send } = useRequest();
  // Null means no message. Any failure shows the same text; `isRefused` decides whether the number
  // also counts as wrong.
  const [failure, setFailure] = useState<CardFailure | null>(null);
  useOnOpenOrChange(isBusy, onLoading);

  // Expected failures come back as a `Failure`, not as an exception. Anything that rejects on the
  // way is left to `send`.
  async function makeNonce(details: CardDetails): Promise<Result<CardNonceResult, CardFailure>> {
    const { name, number, expiry } = details;
    const token = await getPaymentToken();
    // The card has not been sent anywhere at this point, so it can't count as refused.
    if (!token) return Failure({ isRefused: false });
    const { getNonce } = braintreeDataProvider(clientRef.current.halmHttpClient);
    // The gateway call gets the form's own fields and, beside them, name and expiry under the
    // names `cardholderName` and `expirationDate`.
    const [nonce, error] = await getNonce(token, { ...details, cardholderName: name, expirationDate: expiry });
    // Only a `CardRefused` blocks the same card from being sent again. After any other error the
    // message shows, but the customer can simply press the button once more.
    if (nonce === null) return Failure({ isRefused: error instanceof CardRefused });
    return Success({ last4Digits: CCLast4Digits(number) ?? '', expiry, token, nonce });
  }

  const submit = (details: CardDetails) =>
    send(
      () => {
        // Takes the old message away before the new attempt, so that it doesn't stand beside a
        // running request.
        setFailure(null);
        return makeNonce(details);
      },
      (result) => result.when<unknown>({ success: onSubmit, failure: setFailure }),
    );

  return (
    <ComponentLayout
      testID={prefixTestID}
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      marginTop={0}
      isLoading={forceLoading || isBusy}
    >
      <InputCreditCard
        testID="buy-creditcard-input"
        navigation={navigation}
        card={card}
        resetFnRef={resetFnRef}
        isLoading={forceLoading || isBusy}
        forcedMessage={failure && AppTexts.ICC_BraintreeCCError}
        isRefused={failure?.isRefused}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
