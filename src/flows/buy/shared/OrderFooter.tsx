/*
 * Shows either the price of the order with the button that goes on, or why there is no price with
 * a button to ask again. The error is looked at first, and its branch never uses `onPress`, so a
 * failed price can't be passed by.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { SummaryFooter } from '../../../ui/footers/SummaryFooter';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

type Props = { label: string; onPress(): void; testID?: string };

/** The price of the order and the button that goes on. Nobody can go on with a price that isn't this order's. */
export function OrderFooter({ label, onPress, testID }: Props) {
  const { planSummary, isPriceCurrent, refreshPlanSummary } = useBuyContext();
  if (planSummary.error) {
    return (
      <View testID={testID} style={styles.failure}>
        <Text role="alert" style={styles.message}>
          {planSummary.error.message}
        </Text>
        <ButtonRounded onPress={refreshPlanSummary}>Try again</ButtonRounded>
      </View>
    );
  }
  // `data` is handed over even while it may belong to an earlier state of the order; `isLoading`
  // stays on until the price is current and is what tells the footer so.
  return (
    <SummaryFooter
      testID={testID}
      data={planSummary.data}
      isLoading={!isPriceCurrent}
      label={label}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  failure: {
    width: '100%',
    marginTop: 30,
    paddingVertical: 24,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET,
    gap: 16,
    backgroundColor: Colors.PINK,
  },
  message: { fontFamily: Fonts.Euclid_Medium, fontSize: 16, lineHeight: 24, color: Colors.BLACK },
});
