/*
 * Explains what moving from one plan to another will do. planChange chooses between two layouts: a
 * cheaper plan gets its price and a note about the later switch, any other gets the amount to pay,
 * the extras it brings and, once the total is known, the reductions and the sum for today. The
 * plans and total come from the parent, while the renewal day is read from the service store.
 */
import { StyleSheet } from 'react-native';
import { formatPrice } from '../../../models/formatters/money';
import type { PlanSummary, Product } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardFooterSummary } from '../../../ui/cards/CardFooterSummary';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { planHeadline } from '../../common/purchase/planWords';
import { reductionLines } from '../purchase/TotalCard';
import { iconOfExtra, planChange, renewalDay, renewsWhen } from './planChange';

type Props = {
  from: Product;
  to: Product;
  /** What is paid today; null until that is known. */
  total: PlanSummary | null;
};

/** Tells what a change of plan does: today for a dearer plan, with the next renewal for a cheaper one. */
export function WhatHappens({ from, to, total }: Props) {
  const renewal = useServiceContext((service) => service.nextRenewal);
  const { isDowngrade, difference } = planChange(from, to);
  const plan = planHeadline(to);
  if (isDowngrade) {
    // The fragment brings its own leading space, so the sentence still reads properly when the
    // renewal is unknown: "switch to the" plan, then directly ", when your current plan expires".
    const day = renewal ? ` on ${renewalDay(renewal)}` : '';
    return (
      <>
        <SectionTitle>What happens next</SectionTitle>
        <Card>
          <CardLineItem iconRef="tarvel" label={plan} amount={formatPrice(to.price)} />
        </Card>
        <StyledText style={styles.note}>
          {`You will automatically switch to the ${plan}${day}, when your current plan expires. Your data bank data will be transferred to your new subscription.`}
        </StyledText>
      </>
    );
  }
  // Equal prices arrive here too, since only a strictly lower price is a downgrade: 40 to 40 gives
  // a difference of 0.
  const [from$, to$] = [formatPrice(from.price), formatPrice(to.price)];
  // Two amounts can appear. The first row states the gap between the plan prices, 15 for 30 to 45,
  // and is there at once. "Pay today" takes its amount from the loaded total, so it waits, with
  // the reduction lines, until total is no longer null. Each extra's text is also its React key,
  // so the texts must differ within a plan.
  return (
    <>
      <SectionTitle>What happens today</SectionTitle>
      <Card>
        <CardLineItem
          iconImage="upgrade"
          label={`Pay ${formatPrice(difference)} to upgrade from ${from$} to ${to$} plan`}
        />
        {to.extraInclusions.map((text) => (
          <CardLineItem key={text} iconRef={iconOfExtra(text)} label={text} />
        ))}
        {total && reductionLines(total).map((line) => <CardLineItem key={line.label} {...line} />)}
        {total && (
          <CardFooterSummary
            testID="switch-plan-today"
            showSeparator
            title="Pay today"
            subtitle={total.promotionalText[1] ?? ''}
            amount={formatPrice(total.totalAmount)}
          />
        )}
      </Card>
      {renewal && <StyledText style={styles.note}>{`Your plan renews ${renewsWhen(renewal)}`}</StyledText>}
    </>
  );
}

const styles = StyleSheet.create({
  note: { ...TextStyles.small, paddingVertical: 10, paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
});
