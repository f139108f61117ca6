/*
 * Shows the credit that comes with a shop SIM: a picture, the price of the SIM's plan as the
 * amount for the first month, and a promotion if there is one. The plan comes from the parent,
 * while the promotion text is read from the buy store and matched to the plan by retailPromoFor.
 */
import { StyleSheet, View } from 'react-native';
import { fillText } from '../../../models/formatters/fillText';
import { formatPrice } from '../../../models/formatters/money';
import type { PlanProduct } from '../../../models/SDKModels';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { retailPromoFor } from '../../../stores/buy/derive';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** What the SIM from the shop has paid for. */
export function SimCredit({ simPlan }: { simPlan: PlanProduct }) {
  // The hook runs as an argument, so it is called in each render whatever the plan is.
  const promo = retailPromoFor(
    simPlan,
    useBuyContext((buy) => buy.retailPromoText),
  );
  // Detail and message are joined by a line break after empty ones are dropped, so a promotion
  // with only a message shows one line and no blank one above it.
  return (
    <View testID="sim-credit" style={styles.row}>
      <Picture name="shopSim" size={115} />
      <View style={styles.words}>
        <StyledText style={styles.text}>Your tarvel SIM includes:</StyledText>
        <StyledText style={styles.text}>
          <StyledText style={styles.amount}>{formatPrice(simPlan.price)} </StyledText>credit for first month
        </StyledText>
        {promo && (
          <StyledText style={[styles.text, styles.promo]}>
            {[promo.detail && fillText(promo.detail, {}), promo.message].filter(Boolean).join('\n')}
          </StyledText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET,
    paddingBottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
  },
  words: { flex: 1 },
  text: { ...TextStyles.body },
  amount: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 32, lineHeight: 44 },
  promo: { marginTop: 8 },
});
