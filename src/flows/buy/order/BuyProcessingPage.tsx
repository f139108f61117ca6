import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
import { useNoWayBack } from '../../../ui/hooks/useNoWayBack';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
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
  const [state, setState] = useState<'processing' | 'placed' | 'refused'>('processing');
  const [content, setContent] = useState(processing);
  const [isOpening, setIsOpening] = useState(false);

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
      setContent(refused(result.getFailure()));
      setState('refused');
      setOnboardingDetails(noPayment);
      return;
    }
    setContent(placed(order, result.getSuccess()?.maxDate));
    setState('placed');
    logFormStep(form, "You're all set", plan);
    Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, {
      form_name: form,
      ...timeToComplete(),
      phone_number_choice: order.keepCurrentNumber ? 'KeepNumber' : 'NewNumber',
      simcard_type: order.simType,
    });
    logFormStep(AnalyticsContext.getState().currentForm, 'BuySuccessPage');
  }

  useNoWayBack();
  useEffect(() => {
    void placeOrder();
  }, []);

  async function openAccount() {
    setIsOpening(true);
    const result = await ActivateContext.getState().hydrate();
    if (result.isOk()) await DashboardContext.getState().hydrate();
    setIsOpening(false);
    navigation.navigate(result.isOk() ? 'HomeBottomTabNavigator' : 'ErrorModalPage');
  }

  const actions = {
    processing: {},
    placed: { onPrimaryAction: openAccount, onSecondaryAction: () => navigation.navigate('BuyEmailUpdatePage') },
    refused: { onPrimaryAction: () => navigation.navigate('BuySummaryPage') },
  };

  return (
    <View style={styles.page}>
      <DynamicModalContent
        testID="buy-processing"
        theme="salmon"
        {...content}
        {...actions[state]}
        isLoading={isOpening}
        onDismiss={() => {}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT,
    backgroundColor: Colors.PINK,
  },
});
