/*
 * Announces the plan change that is scheduled for the next renewal and leads to the page that
 * cancels it. One sentence is filled from the store's next plan and renewal date, shown here and
 * handed to that page.
 */
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { getDaysLeft } from '../../../models/formatters/getDaysLeft';
import { getFormattedAmount } from '../../../models/formatters/money';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { CardIconTextItem } from '../CardIconTextItem';

type Props = { testID?: string; navigation: Pick<AppNavigation, 'navigate'> };

/** The plan that the next renewal brings, with the way to call it off. */
export function CardScheduledPlan({ testID = 'CardScheduledPlan', navigation }: Props) {
  const plan = useServiceContext((service) => service.nextPlan);
  const date = useServiceContext((service) => service.nextRenewal);
  // No change is scheduled, so the card vanishes. The hooks stand above this return because React
  // needs them in the same order on each render.
  if (!plan) return null;
  // An empty inclusion text falls back on the plan's name. Without a renewal date the days are
  // left blank, and trim removes a space that this may leave at the end.
  const schedule = fillText(AppTexts.CSP_Label, {
    dataInclusion: plan.dataInclusionText || plan.name,
    price: getFormattedAmount(plan.price),
    daysLeft: date ? getDaysLeft(date.toLocal()) : '',
  }).trim();
  return (
    <Card testID={testID}>
      <CardIconTextItem testID="CardScheduledPlan-PlanName" iconRef="warning" label={schedule} />
      <CardFooter
        label={AppTexts.CSP_ButtonLabel}
        onPress={() => navigation.navigate('ConfirmCancelScheduledPlanPage', { schedule })}
      />
    </Card>
  );
}
