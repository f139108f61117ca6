/*
 * Shows the result of a password or payment change on one shared modal page. The name of the
 * current route picks the texts, the icon and the way out from a table, and a second table
 * replaces some of them when the outcome is in doubt. The ways out that follow a possible change
 * of payment method reload the service data before they navigate.
 */
import { useRoute } from '@react-navigation/native';
import { AppTexts } from '../../base/AppTexts';
import { isStillOn } from '../../base/isStillOn';
import { type AppNavigation, useAppNavigation, useRouteParams } from '../../base/routeParams';
import { PlanStateEnum } from '../../models/SDKModels';
import { inDoubt } from '../../stores/inDoubt';
import { ServiceContext } from '../../stores/service/ServiceContext';
import { ModalPage } from '../../ui/modal/ModalPage';
import { resetToHomeTab } from '../common/resetToHomeTab';

/** The cards of the home then show the new payment method. A renewal that is still unpaid can be paid with it at once. */
async function reloadAndGoHome(navigation: AppNavigation) {
  await ServiceContext.getState().hydrate();
  // The customer may have left the page during the reload; then nothing may navigate any more.
  if (!(await isStillOn(navigation))) return;
  // Reads the store again after the reload, since a state taken before it could still hold the old
  // plan state.
  if (ServiceContext.getState().planState === PlanStateEnum.PAYMENT_HOLIDAY) navigation.navigate('BillingInfoPage');
  else resetToHomeTab(navigation);
}

/**
 * Goes to the billing page whatever the plan state is, because the text of the page asks the
 * customer to check the payment method.
 */
async function reloadAndShow(navigation: AppNavigation) {
  await ServiceContext.getState().hydrate();
  if (await isStillOn(navigation)) navigation.navigate('BillingInfoPage');
}

/**
 * The keys must match the route names, as the page looks itself up by its name.
 */
const results = {
  ChangePasswordSuccessPage: {
    iconRef: 'family',
    title: AppTexts.CPSP_Title,
    subtitle: AppTexts.CPSP_Subtitle,
    primaryButton: AppTexts.CPSP_PrimaryButton,
    leave: resetToHomeTab,
  },
  ChangePasswordFailurePage: {
    iconRef: 'family',
    title: AppTexts.CPFP_Title,
    subtitle: AppTexts.CPFP_Subtitle,
    primaryButton: AppTexts.CPFP_PrimaryButton,
    leave: resetToHomeTab,
  },
  ChangePaymentMethodSuccessPage: {
    iconRef: 'wallet',
    title: AppTexts.CPMSP_Title,
    subtitle: AppTexts.CPMSP_Subtitle,
    primaryButton: AppTexts.CPMSP_ButtonLabel,
    back: 'primary' as const, // the pages beneath still show the method before
    leave: reloadAndGoHome,
  },
  PayPalSuccessPage: {
    iconRef: 'wallet',
    title: AppTexts.CPMSP_Title,
    subtitle: AppTexts.PAYPALUPDATED_SUBTITLE,
    primaryButton: AppTexts.CPMSP_ButtonLabel,
    back: 'primary' as const,
    leave: reloadAndGoHome,
  },
  ChangePaymentMethodFailedPage: {
    iconRef: 'wallet',
    title: AppTexts.CPMFP_Title,
    subtitle: AppTexts.CPMFP_Subtitle,
    primaryButton: AppTexts.CPMFP_ButtonLabel,
    // Leads back without a reload, unlike the version for an unknown outcome.
    leave: (navigation: AppNavigation) => navigation.navigate('ChangePaymentMethodSettingsPage', { forceClear: true }),
  },
};

/** Shown when the outcome is unknown. */
const resultsInDoubt: Partial<Record<string, (typeof results)[keyof typeof results]>> = {
  ChangePasswordFailurePage: {
    ...results.ChangePasswordFailurePage,
    title: AppTexts.CPFP_Title_InDoubt,
    subtitle: AppTexts.CPFP_Subtitle_InDoubt,
  },
  ChangePaymentMethodFailedPage: {
    ...inDoubt,
    subtitle: 'Please check your payment method before you try again.',
    primaryButton: AppTexts.CPMFP_ButtonLabel,
    back: 'primary' as const,
    leave: reloadAndShow,
  },
};

/** Tells how the change of a password or payment method ended. Five routes show it. */
export function ChangeResultPage() {
  const navigation = useAppNavigation();
  const { name } = useRoute();
  // Routes opened without this parameter count as certain.
  const { isInDoubt = false } = useRouteParams<'ChangePasswordFailurePage'>();
  // A route without an entry for doubt falls back to its usual one: ChangePaymentMethodSuccessPage
  // looks the same with isInDoubt set. The leave function is taken out because it needs the
  // navigation, and the rest goes to the modal as it is.
  const { leave, ...content } = (isInDoubt && resultsInDoubt[name]) || results[name as keyof typeof results];
  return <ModalPage {...content} theme="salmon" iconTheme="pink" onPrimaryAction={() => leave(navigation)} />;
}
