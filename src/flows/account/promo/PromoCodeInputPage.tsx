/*
 * Shows a one-field form in a modal and passes the trimmed text to a submit function: the opener's
 * `handleSubmit`, or else the one from `useOrderPromoCode`. That function receives the page's
 * setters and navigation, so it runs the spinner, reports refusals and decides where to go next.
 * The page itself only clears a refusal, at each edit and at each new submit.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useAnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { InputText } from '../../../ui/fields/InputText';
import { withoutUnseen } from '../../../ui/fields/plainText';
import { type FieldFailure, verdictOf } from '../../../ui/fields/verdictOf';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { useOrderPromoCode } from './useOrderPromoCode';

/**
 * Goes with a refusal that arrives as bare text, so that `verdictOf` gets a message and a status
 * code just as it does from a `FieldFailure`.
 */
const REFUSED = 400;

/** Takes a promo code. What is done with it is up to whoever opens the page; else it goes to the order being built. */
export function PromoCodeInputPage() {
  const navigation = useAppNavigation();
  const applyToOrder = useOrderPromoCode();
  // The default steps in when the route has no params or no `handleSubmit`. The hook above runs in
  // either case, because hooks can't be called conditionally.
  const { handleSubmit = applyToOrder } = useRouteParams<'PromoCodeInputPage'>();
  const planName = useBuyContext((store) => store.plan.name);
  const logFormStep = useAnalyticsContext((store) => store.logFormStep);
  const [code, setCode] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [message, setForcedMessage] = useState<string | FieldFailure | null>(null);

  // Without a plan name nothing is logged.
  useOnOpen(() => planName && logFormStep(FormsNamesEnum.APP_BUY, 'Promo Code', { plan_name: planName }));

  function submit(typed: string) {
    const wanted = typed.trim(); // keyboards and pasting put a blank behind it
    if (!wanted || isLoading) return; // the keyboard's return key can submit once more while a check runs
    setForcedMessage(null);
    // Not awaited: the submit function has to call `setIsLoading(false)` itself, or the check
    // above turns down every later submit.
    void handleSubmit(wanted, { setIsLoading, setForcedMessage, navigation });
  }

  return (
    <ModalLayout theme="pink" onClose={() => navigation.goBack()} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <ComponentLayout
        testID="promo-code"
        title={AppTexts.PCIP_Title}
        subtitle={AppTexts.PCIP_Subtitle}
        buttonLabel={AppTexts.PCIP_Verifybutton}
        isLoading={isLoading}
      >
        <InputText
          testID="promo-code-input"
          label={AppTexts.PCIP_Label}
          placeholder={AppTexts.PCIP_Placeholder}
          keyboardType="ascii-capable"
          isUppercase
          clean={withoutUnseen}
          returnKeyType="go"
          value={code}
          {...verdictOf(typeof message === 'string' ? { message, statusCode: REFUSED } : message)}
          onChange={(text) => {
            setCode(text);
            // The refusal was about the text that was sent, so it goes with the first edit.
            setForcedMessage(null);
          }}
          onSubmit={submit}
        />
      </ComponentLayout>
    </ModalLayout>
  );
}
