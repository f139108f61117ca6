/*
 * Draws one plan of the list as a card, with an optional promotion ribbon on top. The sales
 * channel and the plan paid for with a shop SIM decide the wording: an online order sees the plain
 * monthly price, while a shop SIM also sees what remains to pay for the first month. The choose
 * button and the footer both call onChoose, so the parent alone decides what happens next. Info
 * texts of the single lines open from here.
 */
import { StyleSheet, View } from 'react-native';
import { SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { formatPrice, subtractPrices } from '../../../models/formatters/money';
import type { PlanProduct } from '../../../models/SDKModels';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { ChoosePlanCard } from '../../../ui/cards/ChoosePlanCard';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { PlanChoice } from '../../common/purchase/PlanChoice';
import { dataOf } from '../../common/purchase/planWords';

/**
 * The parent passes simPlan when the SIM's plan is known. Without it the first-month line is left
 * out, even in the retail channel.
 */
type Props = {
  plan: PlanProduct;
  simChannel: SIMChannelEnum;
  /** The plan that the SIM from the shop has paid for. */
  simPlan?: PlanProduct;
  /**
   * Text of the ribbon above the card; when it is undefined, no ribbon is drawn.
   */
  promotion?: string;
  onChoose(): void;
};

const { NON_RETAIL, RETAIL } = AppTexts.CPP_Button;

/** One plan: what it holds, what it costs, and the button that takes it. */
export function PlanOffer({ plan, simChannel, simPlan, promotion, onChoose }: Props) {
  const navigation = useAppNavigation();
  const { navigateInfoModalPage } = useNavigationHelper(navigation);
  // Used twice below: in the headline and, followed by 'Plan', as the ctaText of the button.
  const data = dataOf(plan);
  const price = formatPrice(plan.price);
  // Checked together with simPlan for the first-month line, so a simPlan passed with an online
  // order changes nothing on the card.
  const isRetail = simChannel === SIMChannelEnum.RETAIL;
  // Strictly dearer. With a SIM plan at 25, a plan at 40 is an upgrade, and the plan at 25 itself
  // gets the label for the current plan.
  const isUpgrade = simPlan && plan.price > simPlan.price;
  const retailLabel = isUpgrade ? RETAIL.Upgrade : RETAIL.CurrentPlan;
  const lines = plan.usageTexts.sort((a, b) => a.order - b.order);

  // The first month costs the difference between the two prices: a plan at 40 with a SIM plan at
  // 25 leaves 15 to pay, then 40 a month. For the SIM's own plan the difference is 0. The lines
  // are keyed by label, so labels must differ within a plan, and a line without an iconRef falls
  // back to 'confirm'.
  return (
    <View style={styles.offer}>
      {promotion && (
        <View style={styles.ribbon}>
          <Picture name="upgradeTick" size={20} color={Colors.WHITE} />
          <StyledText style={styles.promotion}>{promotion}</StyledText>
        </View>
      )}
      <ChoosePlanCard testID={`plan-${plan.id}`}>
        <StyledText role="heading" style={styles.headline}>
          {data} <StyledText style={styles.bar}>|</StyledText> {price}
          <StyledText style={styles.month}>/mth</StyledText>
        </StyledText>
        {isRetail && simPlan && (
          <StyledText style={styles.firstMonth}>
            Pay {formatPrice(subtractPrices(plan.price, simPlan.price))} for your first month, {price}/mth thereafter.
          </StyledText>
        )}
        {lines.map(({ responseData, label, info }) => (
          <CardLineItem
            key={label}
            isCompact
            iconRef={responseData.iconRef || 'confirm'}
            label={label}
            onPress={info && (() => navigateInfoModalPage(info))}
          />
        ))}
        <PlanChoice
          testID={`plan-${plan.id}-choose`}
          label={isRetail ? retailLabel : NON_RETAIL}
          useMinWidth
          ctaText={`${data} Plan`}
          onPress={onChoose}
        />
        <CardFooter label={AppTexts.CPP_AboutPlan} onPress={onChoose} />
      </ChoosePlanCard>
    </View>
  );
}

/**
 * The ribbon takes 0.8 of the width between the page insets: on a screen 400 wide with insets of
 * 20, that is 0.8 * 360 = 288. Only its top corners are rounded, as the card follows directly
 * beneath.
 */
const styles = StyleSheet.create({
  offer: { marginBottom: 24, alignItems: 'center' },
  ribbon: {
    width: 0.8 * (AppDimensions.FULL_WIDTH - 2 * AppDimensions.HORIZONTAL_INSET),
    minHeight: 32,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Colors.WATERMELON,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  promotion: { flexShrink: 1, ...TextStyles.strong, color: Colors.WHITE },
  headline: {
    paddingHorizontal: 22,
    paddingTop: 8,
    paddingBottom: 6,
    fontFamily: Fonts.Euclid_SemiBold,
    fontSize: 24,
    lineHeight: 32,
    color: Colors.BLACK,
  },
  bar: { fontFamily: Fonts.Euclid_Light },
  month: { ...TextStyles.body },
  firstMonth: {
    paddingHorizontal: 22,
    paddingBottom: 8,
    ...TextStyles.body,
  },
});
