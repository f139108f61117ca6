/*
 * Shows how the plan stands, choosing by planLoad between the full card, a failure message and a
 * spinner. Once the plan is loaded, KnownPlan puts the result of usePlanFacts through planCard and
 * draws what comes back, so headline, banner, note, figure and actions are decided there and not
 * in the views.
 */
import { StyleSheet, View } from 'react-native';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { HomeDataBankWidget } from './HomeDataBankWidget';
import { PlanCardActions } from './PlanCardActions';
import { PlanCardBanner } from './PlanCardBanner';
import { PlanCardDataFigure } from './PlanCardDataFigure';
import { PlanCardNumberStrip } from './PlanCardNumberStrip';
import { PlanCardPaymentFailureNote } from './PlanCardPaymentFailureNote';
import { planCard } from './planCardContent';
import { usePlanFacts } from './usePlanFacts';

/** At one glance: how much data is left, how the plan stands, and what to do next. */
export function PlanCard() {
  const load = useServiceContext((store) => store.planLoad);
  // KnownPlan is a component of its own so that usePlanFacts runs only with a loaded plan. When
  // the load leaves this state, KnownPlan unmounts and whatever state its children hold is lost.
  if (load === 'loaded') return <KnownPlan />;
  // Anything but 'loaded' and 'failed' counts as loading. The widget then shows its spinner and
  // doesn't mount LoadFailure.
  return (
    <View style={styles.card}>
      <HomeDataBankWidget testID="plan-card" isLoading={load !== 'failed'}>
        <View style={styles.failure}>
          <LoadFailure />
        </View>
      </HomeDataBankWidget>
    </View>
  );
}

function KnownPlan() {
  const { headline, banner, note, hasUsageBadge, figure, actions } = planCard(usePlanFacts());
  return (
    <>
      <StyledText role="heading" style={styles.headline}>
        {headline}
      </StyledText>
      <View style={styles.card}>
        <HomeDataBankWidget testID="plan-card">
          {banner && <PlanCardBanner banner={banner} />}
          {note && <PlanCardPaymentFailureNote note={note} />}
          <PlanCardNumberStrip hasUsageBadge={hasUsageBadge} />
          {/* The key lets a plan that becomes unlimited read its usage then: what was read before is last month's. */}
          <PlanCardDataFigure key={figure.kind} figure={figure} />
          <View style={styles.spacer} />
          <PlanCardActions actions={actions} />
        </HomeDataBankWidget>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  headline: {
    ...TextStyles.heading,
    marginTop: 2,
    marginBottom: 4,
    marginHorizontal: AppDimensions.HORIZONTAL_INSET + 12,
    fontSize: 24,
    lineHeight: 30,
  },
  card: { marginVertical: 10 },
  failure: { paddingVertical: 10 },
  spacer: { height: 20 },
});
