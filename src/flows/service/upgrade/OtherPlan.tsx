/*
 * Draws one plan of the list as a card: its data and monthly price as the heading, a row for each
 * usage item, and a button that reports the pick through onPick. It holds no state and leaves the
 * service store alone, so the parent decides what a pick does. A row that carries info can open it
 * in a modal page.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { formatPrice } from '../../../models/formatters/money';
import { type Product, ProductItem } from '../../../models/SDKModels';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { ChoosePlanCard } from '../../../ui/cards/ChoosePlanCard';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { PlanChoice } from '../../common/purchase/PlanChoice';
import { dataOf } from '../../common/purchase/planWords';

type Props = { plan: Product; onPick(): void };

/** The largest plan has the most to say. */
const LARGEST = 'TARVELa';

/** One plan that the customer can change to. */
export function OtherPlan({ plan, onPick }: Props) {
  const { navigateInfoModalPage } = useNavigationHelper(useAppNavigation());
  // The plan code only affects layout: an exact match with LARGEST makes the rows compact, and any
  // other code gives normal ones.
  const { appUserData, planCode } = plan.responseData;
  // If any link in the chain is missing, an empty array goes in instead of undefined. The rows are
  // shown by ascending order, so 3, 1, 2 becomes 1, 2, 3. Labels serve as React keys and must
  // differ within a plan.
  const lines = ProductItem.ConstructList(appUserData?.productSummary?.usageText ?? []);
  return (
    <View style={styles.plan}>
      <ChoosePlanCard testID={`plan-${plan.id}`}>
        <StyledText role="heading" style={styles.headline}>
          {`${dataOf(plan)} | ${formatPrice(plan.price)}/mth`}
        </StyledText>
        {lines
          .sort((a, b) => a.order - b.order)
          .map(({ responseData, label, info }) => (
            <CardLineItem
              key={label}
              isCompact={planCode === LARGEST}
              iconRef={responseData.iconRef || 'confirm'}
              label={label}
              onSeeMorePress={info && (() => navigateInfoModalPage(info))}
            />
          ))}
        <PlanChoice testID={`plan-${plan.id}-pick`} label="Pick this plan" onPress={onPick} />
      </ChoosePlanCard>
    </View>
  );
}

const styles = StyleSheet.create({
  plan: { marginTop: 20 },
  headline: { ...TextStyles.heading, paddingTop: 8, paddingBottom: 6, paddingHorizontal: 22 },
});
