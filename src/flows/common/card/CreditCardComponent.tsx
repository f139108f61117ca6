import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { braintreeDataProvider } from '../../../client/braintree';
import { usePaymentDataProvider } from '../../../client/dataProviders/usePaymentDataProvider';
import { useSDKContext } from '../../../client/SDKContext';
import { CCLast4Digits } from '../../../models/formatters/CCLast4Digits';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useRequest } from '../../../ui/hooks/useRequest';
import type { CardDetails } from './cardRules';
import { InputCreditCard, type InputCreditCardProps } from './InputCreditCard';

/** What remains of a card: enough to show it and to charge it once. */
export type CardNonceResult = { last4Digits: string; expiry: string; token: string; nonce: string };

type Props = Pick<InputCreditCardProps, 'navigation' | 'card' | 'resetFnRef'> &
  Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> & {
    prefixTestID?: string;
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
  const [failure, setFailure] = useState<string | null>(null);
  useOnChange(isBusy, onLoading);

  async function makeNonce(details: CardDetails): Promise<CardNonceResult | null> {
    const { name, number, expiry } = details;
    const token = await getPaymentToken();
    if (!token) return null;
    const { getNonce } = braintreeDataProvider(clientRef.current.halmHttpClient);
    const [nonce] = await getNonce(token, { ...details, cardholderName: name, expirationDate: expiry });
    return nonce === null ? null : { last4Digits: CCLast4Digits(number) ?? '', expiry, token, nonce };
  }

  const submit = (details: CardDetails) =>
    send(
      () => makeNonce(details).catch(() => null),
      (result) => (result ? onSubmit(result) : setFailure(AppTexts.ICC_BraintreeCCError)),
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
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
