import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { useAppNavigation } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { Failure } from '../../../models/SDKModels';
import * as errorReporter from '../../../native/errorReporter';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { timeToComplete } from '../../../stores/analytics/timeToComplete';
import { BuyContext } from '../../../stores/buy/BuyContext';
import { DashboardContext } from '../../../stores/dashboard/DashboardContext';

import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { placed, processing, refused } from './outcomes';

const form = FormsNamesEnum.APP_BUY;
const noPayment = {
  creditCardDetails: { last4Digits: '', expiry: '' },
  paymentDetails: { token: '', nonce: '', deviceData: '{}' },
};

/** Places the order, once, and says how it went. */
export function BuyProcessingPage() {
  const navigation = useAppNavigation();
  // The store empties the order once it is placed; the welcome still speaks of it.
  const [order] = useState(() => BuyContext.getState().onboardingDetails);

  async function openAccount() {
    const result = await ActivateContext.getState().hydrate();
    if (result.isOk()) await DashboardContext.getState().hydrate();
    navigation.navigate(result.isOk() ? 'HomeBottomTabNavigator' : 'ErrorModalPage');
  }

  async function placeOrder() {
    const { onboard, setOnboardingDetails } = BuyContext.getState();
    const { logFormStep } = AnalyticsContext.getState();
    const plan = { plan_name: order.plan.name };
    const result = await block(() => onboard(order), 2000).catch((error) => {
      errorReporter.captureException(error);
      return Failure();
    });
    if (!result.isOk()) {
      logFormStep(form, 'Error', plan);
      setOnboardingDetails(noPayment);
      return { ...refused(result.getFailure()), onPrimaryAction: () => navigation.navigate('BuySummaryPage') };
    }
    logFormStep(form, "You're all set", plan);
    Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, {
      form_name: form,
      ...timeToComplete(),
      phone_number_choice: order.keepCurrentNumber ? 'KeepNumber' : 'NewNumber',
      simcard_type: order.simType,
    });
    logFormStep(AnalyticsContext.getState().currentForm, 'BuySuccessPage');
    return {
      ...placed(order, result.getSuccess()?.maxDate),
      onPrimaryAction: openAccount,
      onSecondaryAction: () => navigation.navigate('BuyEmailUpdatePage'),
    };
  }

  return <ProcessingPage testID="buy-processing" iconTheme="salmon" {...processing} work={placeOrder} />;
}
