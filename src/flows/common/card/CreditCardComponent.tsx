import { useRef, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { braintreeDataProvider } from '../../../client/braintree';
import { usePaymentDataProvider } from '../../../client/dataProviders/usePaymentDataProvider';
import { useSDKContext } from '../../../client/SDKContext';
import { CCLast4Digits } from '../../../models/formatters/CCLast4Digits';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import type { CardDetails } from './cardRules';
import { InputCreditCard, type InputCreditCardProps } from './InputCreditCard';

/** What remains of a card: enough to show it and to charge it once. */
export type CardNonceResult = { last4Digits: string; expiry: string; token: string; nonce: string };

type Props = Pick<InputCreditCardProps, 'navigation' | 'card' | 'resetFnRef'> &
  Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> & {
    prefixTestID?: string;
    forceLoading?: boolean;
    onSubmit?(result: CardNonceResult): void;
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
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const isRunning = useRef(false);
  useOnChange(isLoading, onLoading);

  async function makeNonce(details: CardDetails): Promise<CardNonceResult | null> {
    const { name, number, expiry } = details;
    const token = await getPaymentToken();
    if (!token) return null;
    const { getNonce } = braintreeDataProvider(clientRef.current.halmHttpClient);
    const [nonce] = await getNonce(token, { ...details, cardholderName: name, expirationDate: expiry });
    return nonce === null ? null : { last4Digits: CCLast4Digits(number) ?? '', expiry, token, nonce };
  }

  async function submit(details: CardDetails) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    const result = await makeNonce(details).catch(() => null);
    isRunning.current = false;
    setIsLoading(false);
    if (result) onSubmit(result);
    else setFailure(AppTexts.ICC_BraintreeCCError);
  }

  return (
    <ComponentLayout
      testID={prefixTestID}
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      marginTop={0}
      isLoading={forceLoading || isLoading}
    >
      <InputCreditCard
        testID="buy-creditcard-input"
        navigation={navigation}
        card={card}
        resetFnRef={resetFnRef}
        isLoading={forceLoading || isLoading}
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
