/*
 * Puts the customer's current plan back on the next renewal by describing that request to
 * PurchasePage, which runs it. The description says what to send, how the service state shows that
 * it has worked, and what to tell the customer in either case.
 */
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { Product } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { type PurchaseOf, PurchasePage } from '../purchase/PurchasePage';

const keepPlan: PurchaseOf<'ProcessCancelScheduledPlanPage'> = (_, { navigation }) => {
  const { myPlan, setAddonNotification, setUpgradeNotification } = ServiceContext.getState();
  return {
    charge: null,
    isShownAtOnce: true,
    processing: { title: AppTexts.PCSPP_Loading_Title, subtitle: AppTexts.PCSPP_Loading_Subtitle },
    async send() {
      const client = currentClient();
      // If this request fails or lists no plan, the plan known when the description was made is
      // used instead.
      const products = await client.getServiceProducts(); // staff may have replaced the plan
      const plan = products.getSuccess()?.find(Product.IsPlan) ?? myPlan;
      return client.scheduleProducts([plan.id]);
    },
    // Both plans come from the state passed in, and this myPlan hides the outer one, so a plan
    // replaced in the meantime is compared with its own schedule.
    isDone: ({ myScheduledPlan, myPlan }) => myScheduledPlan?.id === myPlan.id,
    // The notifications are cleared only on success; after a refusal they stay.
    done() {
      setAddonNotification(null);
      setUpgradeNotification(null);
      return {
        iconRef: 'sale',
        title: AppTexts.PCSPP_Success_Title,
        subtitle: AppTexts.PCSPP_Success_Subtitle,
        primaryButton: AppTexts.PCSPP_Success_Button,
        onPrimaryAction: () => navigation.navigate('TabHome'),
      };
    },
    refused: () => ({
      iconRef: 'error',
      title: AppTexts.PCSPP_Failure_Title,
      subtitle: AppTexts.PCSPP_Failure_Subtitle,
      primaryButton: AppTexts.PCSPP_Failure_Button,
      onPrimaryAction: () => navigation.navigate('TabService'),
      showHelp: true,
    }),
  };
};

/** Lets the current plan renew after all. */
export const ProcessCancelScheduledPlanPage = () => <PurchasePage purchase={keepPlan} />;
