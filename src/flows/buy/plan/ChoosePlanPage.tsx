/*
 * Lists the plans for sale and starts the order with the one chosen. The same page serves buyers
 * of a new SIM and holders of one from a shop: the store's channel decides on colour, title,
 * banner, footer and the way back, while a plan tied to the SIM adds its credit above the offers.
 * Opening the page starts the form log and reloads the promotions. A choice is stored, reported
 * and followed by the plan summary, in that order.
 */
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { LegalTypeEnum, type PlanProduct } from '../../../models/SDKModels';
import { useAnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { reportCart } from '../../../stores/buy/reports';
import { BuyFlowFooter } from '../../../ui/footers/BuyFlowFooter';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { PageTitle } from '../../../ui/text/PageTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { LegalLink } from '../../common/purchase/LegalLink';
import { PlanOffer } from './PlanOffer';
import { planOffers } from './planOffers';
import { SimCredit } from './SimCredit';
import { usePromoCodeOfLink } from './usePromoCodeOfLink';

const { APP_BUY, APP_ACTIVATE_RETAIL_SIM } = FormsNamesEnum;

/** The plans for sale, for a new SIM as for one from a shop. */
export function ChoosePlanPage() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'ChoosePlanPage'>();
  const buy = useBuyContext(
    'loadPlanPromos',
    'onboardingDetails',
    'planPromos',
    'promoCode',
    'selectedProducts',
    'setOnboardingDetails',
    'simChannel',
    'simProductId',
  );
  const { onboardingDetails, simChannel, selectedProducts, promoCode, setOnboardingDetails, planPromos } = buy;
  const { logFormStart, logFormStep } = useAnalyticsContext('logFormStart', 'logFormStep');
  // The SIM's product id from the route goes first; a missing or empty one falls back to the id in
  // the store.
  const { simPlan, offers } = planOffers(onboardingDetails.plans, params.simProductId || buy.simProductId);
  const isRetail = simChannel === SIMChannelEnum.RETAIL;
  // The general promotion may have two parts: 'Half price | for 3 months' gives bold 'Half price'
  // and regular 'for 3 months'. Without the separator the whole text is bold and regular stays
  // empty, which also hides the dividing line. Without a promotion both are empty, and no banner
  // is shown.
  const [bold = '', regular = ''] = planPromos.all?.split(' | ') ?? [];

  // The form is started here, before choose can log any of its steps.
  useOnOpen(() => {
    Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, { value: 'ChoosePlanPage timer' });
    logFormStart(APP_BUY);
    buy.loadPlanPromos(); // they may have changed since the start
  });
  usePromoCodeOfLink(params.tarvelAppCustomData);
  // With a retail SIM the customer returns to the page they came from. Otherwise Back leads to the
  // welcome page, whatever lies below this one.
  useBackButton(() => {
    if (isRetail) navigation.goBack();
    else navigation.navigate('WelcomeCarouselPage', { initialWelcomeOverlay: false, transition: 'slideFromRight' });
  });

  // The plan must be in the store before the summary opens, because that page checks the store on
  // focus and goes back to the plan list if no plan is chosen.
  function choose(plan: PlanProduct) {
    if (!navigation.isFocused()) return; // a second tap, while the next page comes in
    setOnboardingDetails({ plan });
    const plan_name = plan.name;
    logFormStep(APP_BUY, 'Choose your plan', { plan_name });
    // A retail choice is logged in the activation form as well, next to the plan that came with
    // the SIM, so the two can be compared. That plan may be missing, and current_plan is then
    // undefined. Other buyers get a plan name report instead.
    if (isRetail) {
      logFormStep(APP_ACTIVATE_RETAIL_SIM, 'Confirm Mobile Plan', { plan_name, current_plan: simPlan?.name });
    } else Actioner.trigger(keyDefs.BUY_PLAN_NAME, { planName: plan_name });
    // Takes the plan from the argument, since the values read from the store belong to the render
    // before the choice.
    reportCart({ plan, selectedProducts, promoCode });
    logFormStep(APP_BUY, 'Subscription summary', { plan_name });
    // Push puts a new summary on top even if one is already open further down, so Back from it
    // leads to this list.
    navigation.push('BuyPlanSummaryPage');
    Actioner.trigger(keyDefs.BUY_SET_PLAN, {});
  }

  // An offer finds its promotion by its plan code. A plan without a code looks under the empty
  // key.
  return (
    <ScrollLayout testID="choose-plan" insetForFixedNavBar backgroundColor={isRetail ? Colors.PINK : undefined}>
      {!isRetail && <PageTitle title={AppTexts.CPP_Title.NON_RETAIL} enforceMinimumHeight={false} />}
      {!isRetail && bold !== '' && (
        <View style={styles.banner}>
          <StyledText style={TextStyles.strong}>{bold}</StyledText>
          {regular !== '' && <View style={styles.line} />}
          <StyledText style={styles.bannerText}>{regular}</StyledText>
        </View>
      )}
      {simPlan && <SimCredit simPlan={simPlan} />}
      {simPlan && <PageTitle title={AppTexts.CPP_Title.RETAIL} enforceMinimumHeight={false} />}
      <View style={styles.offers}>
        {offers.map((plan) => (
          <PlanOffer
            key={plan.id}
            plan={plan}
            simChannel={simChannel}
            simPlan={simPlan}
            promotion={planPromos[plan.responseData.planCode ?? '']}
            onChoose={() => choose(plan)}
          />
        ))}
      </View>
      <StyledText style={styles.notice}>
        All for use in Australia. For personal use only and not a broadband replacement. Does not include premium
        services, calls or text to international countries, and third-party content. Additional data is $10/10GB.
      </StyledText>
      <StyledText style={styles.notice}>
        Terms and Fair Use Policy apply. Please refer to our{' '}
        <LegalLink ctaText="Critical Information Summaries" legalText={LegalTypeEnum.CRITICALINFO} style={styles.link}>
          Critical Information Summaries.
        </LegalLink>
      </StyledText>
      {!isRetail && <BuyFlowFooter showButton={false} helpLinkOpacity={1} style={styles.footer} />}
    </ScrollLayout>
  );
}

/**
 * In the banner, the dividing line stretches to the full height although the row centres its other
 * children, and the regular text takes the width that the bold part leaves.
 */
const styles = StyleSheet.create({
  banner: {
    marginHorizontal: AppDimensions.HORIZONTAL_INSET,
    marginTop: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: Colors.PINK,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  bannerText: { flex: 1, ...TextStyles.body },
  line: { width: 1, alignSelf: 'stretch', backgroundColor: Colors.BLACK },
  offers: { paddingTop: 20 },
  notice: {
    marginHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
    marginBottom: 12,
    ...TextStyles.small,
  },
  link: { fontFamily: Fonts.Euclid_SemiBold },
  footer: { paddingHorizontal: AppDimensions.HORIZONTAL_INSET, paddingVertical: 12 },
});
