/*
 * Shows the service's other plans as slides of a carousel, each with its picture, monthly price,
 * inclusions and a note filled with the next renewal date. Plans and date are read from the
 * service store. Nothing is booked here: Select only hands the whole plan object to
 * ChangePlanSummaryPage as a route parameter, and the change goes on from there.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillDated } from '../../../models/formatters/fillDated';
import { formatPrice } from '../../../models/formatters/money';
import type { Product } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardWithImage } from '../../../ui/cards/CardWithImage';
import { Carousel } from '../../../ui/cards/Carousel';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { InclusionRows } from '../purchase/InclusionRows';

/** The other plans, one beside the other. */
export function ChangePlanCarouselPage() {
  // NewPlanAvailablePage leads here only when there are at least two plans; with a single one it
  // opens the summary directly.
  const plans = useServiceContext((service) => service.otherPlanProducts);
  return (
    <ScrollLayout testID="new-plans" insetForFixedNavBar>
      <Carousel itemWidth={AppDimensions.FULL_WIDTH} disableBoundingBox>
        {plans.map((plan) => (
          <PlanSlide key={plan.id} plan={plan} />
        ))}
      </Carousel>
    </ScrollLayout>
  );
}

/**
 * The test IDs carry the plan's id and not its place in the carousel, so they stay with a plan
 * when the order changes.
 */
function PlanSlide({ plan }: { plan: Product }) {
  const navigation = useAppNavigation();
  const renewal = useServiceContext((service) => service.nextRenewal);
  return (
    <CardWithImage testID={`new-plan-${plan.id}`} imageURL={plan.imageURL} alwaysShowImageSpace>
      <CardLineItem iconRef="sphere" label={plan.name} amount={`${formatPrice(plan.price)}/mth`} showSeparator />
      <InclusionRows items={plan.items} />
      <CardTextItem text={fillDated(AppTexts.CPCP_Note, renewal, 'dd MMM')} />
      <View style={styles.button}>
        <ButtonRounded
          testID={`new-plan-${plan.id}-select`}
          disableBoundingBox
          onPress={() => navigation.navigate('ChangePlanSummaryPage', { selectedPlan: plan })}
        >
          Select
        </ButtonRounded>
      </View>
    </CardWithImage>
  );
}

const styles = StyleSheet.create({ button: { width: '100%', paddingHorizontal: 22, paddingVertical: 10 } });
