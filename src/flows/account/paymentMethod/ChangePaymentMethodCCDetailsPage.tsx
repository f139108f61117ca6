/*
 * Takes a tokenised card from CreditCardComponent, has replaceMethod make it the payment method,
 * and leads to the page for the outcome. While that runs, the form shows as loading and useStay is
 * told of it. The account supplies the name on the card, and a route param can have the form
 * emptied.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useRequest } from '../../../ui/hooks/useRequest';
import { useStay } from '../../../ui/hooks/useStay';
import { type CardNonceResult, CreditCardComponent } from '../../common/card/CreditCardComponent';
import { replaceMethod } from './replaceMethod';

/** The card that pays for the subscription from now on. */
export function ChangePaymentMethodCCDetailsPage() {
  const navigation = useAppNavigation();
  const { forceClear = false } = useRouteParams<'ChangePaymentMethodCCDetailsPage'>();
  const { firstName, lastName } = useAccountContext(({ account }) => account.names);
  // Does nothing until the card form puts its own reset function here, so calling it early is
  // harmless.
  const clear = useRef(() => {});
  const { isBusy, send } = useRequest();
  useStay(isBusy);

  useFocusEffect(
    useCallback(() => {
      // Runs whenever the page gains focus, also on coming back from a later page. The useCallback
      // keeps it from running again at each render in between.
      if (forceClear) clear.current();
    }, [forceClear]),
  );

  const change = ({ nonce, last4Digits, expiry }: CardNonceResult) =>
    send(
      async () => {
        const answer = await replaceMethod({ nonce, card: { last4Digits, expiry } });
        // Triggered only for a finished change, not for one that is in doubt or waits for a code.
        if (answer === 'done') Actioner.trigger(keyDefs.USE_UPDATE_CREDIT_CARD);
        return answer;
      },
      (answer) => {
        if (answer === 'needs code') return; // the page for it is open
        // An answer of 'open' means the outcome is unknown, so the failure page gets isInDoubt
        // true; for a plain failure it gets false.
        if (answer === 'done') navigation.navigate('ChangePaymentMethodSuccessPage');
        else navigation.navigate('ChangePaymentMethodFailedPage', { isInDoubt: answer === 'open' });
      },
    );

  return (
    <NavBarLayout testID="payment-method-card-details" insetForFixedNavBar>
      <CreditCardComponent
        navigation={navigation}
        title={AppTexts.BCCDP_Title}
        buttonLabel={AppTexts.BCCDP_NextButton}
        forceLoading={isBusy}
        card={{ name: [firstName, lastName].filter(Boolean).join(' ') }}
        resetFnRef={clear}
        onSubmit={change}
      />
    </NavBarLayout>
  );
}
