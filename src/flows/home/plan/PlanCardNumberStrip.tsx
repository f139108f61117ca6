/*
 * Shows the formatted phone number of the active service on the left and a button to the usage
 * history on the right. When hasUsageBadge is set, a labelled picture stands between the two,
 * right before the button. The button is there with or without the badge.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { PictureButton } from '../../../ui/buttons/PictureButton';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** The customer's number, and the way to where the data went. The badge points at it when data runs low. */
export function PlanCardNumberStrip({ hasUsageBadge }: { hasUsageBadge: boolean }) {
  const navigation = useAppNavigation();
  // Selects just the number and leaves it unformatted; FormatMobile is applied while rendering.
  const number = useActivateContext(({ service }) => service.msisdn);
  return (
    <View style={styles.row}>
      <StyledText style={styles.number}>{FormatMobile(number)}</StyledText>
      {hasUsageBadge && (
        <View>
          <Picture name="usageBanner" size={62} />
          <StyledText style={styles.badge}>Usage</StyledText>
        </View>
      )}
      <PictureButton
        testID="plan-card-usage"
        name="usage"
        size={18}
        accessibilityLabel="Usage history"
        onPress={() => navigation.navigate('UsageHistoryGraphPage')}
      />
    </View>
  );
}

/**
 * The number takes all the free width, which pushes badge and button to the right edge. The
 * badge's word is laid over its picture by fixed offsets, so they have to change along with the
 * picture's size of 62.
 */
const styles = StyleSheet.create({
  row: { minHeight: 54, paddingLeft: 22, paddingRight: 19, flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: { ...TextStyles.small, flex: 1, opacity: 0.5 },
  badge: { ...TextStyles.smallStrong, position: 'absolute', top: 2, left: 11, color: Colors.WHITE },
});
