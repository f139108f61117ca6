/*
 * Shows how far the delivery of a SIM has come, above a standing piece of advice. The component
 * fills in defaults and passes the delivery to trackDelivery, which decides on the expected-date
 * text, on whether the steps appear and on what stands in the top corner. The rest is layout, plus
 * one handler that opens the tracking page in the app's web view.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { opacifyColor } from '../../../models/formatters/opacifyColor';
import { Spinner } from '../../../ui/icons/Spinner';
import { ButtonSmall } from '../../buttons/ButtonSmall';
import { Picture } from '../../pictures/Picture';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';
import { cardStyles } from '../cardStyles';
import { DeliverySteps } from './DeliverySteps';
import { type Delivery, trackDelivery } from './delivery';

/**
 * All delivery fields may be missing. The status then defaults to -1, which equals no step's
 * index, so DeliverySteps would mark none.
 */
type Props = Partial<Delivery> & {
  testID?: string;
  isLoading?: boolean;
  /**
   * Leaving this out gives the default title, whereas null or an empty string shows none.
   */
  title?: string | null;
  disableBoundingBox?: boolean;
};

/** Where the ordered SIM is, and what to do before it is used. */
export function CardTracker({
  testID = 'cardTracker',
  isLoading = false,
  title = AppTexts.CT_Title,
  text = AppTexts.CT_Subtitle,
  date,
  status = -1,
  trackingUrl,
  simChannel = SIMChannelEnum.NON_RETAIL,
  disableBoundingBox,
}: Props) {
  const navigation = useAppNavigation();
  // Gets the values after defaulting, so what is drawn and what is decided rest on the same
  // delivery.
  const { expected, hasSteps, corner } = trackDelivery({ text, date, status, trackingUrl, simChannel });
  const track = () => {
    // The buttons can be pressed without a tracking URL; the press then does nothing and the web
    // page is not opened empty.
    if (!trackingUrl) return;
    navigation.navigate('DynamicWebViewPage', {
      url: trackingUrl,
      initialTitle: 'Track your delivery - Australia Post',
    });
  };
  // Keyed by the `corner` that trackDelivery returns. The "delivered" button opens the same
  // tracking page as "track"; only its look and label differ.
  const corners = {
    soon: <Text style={styles.soon}>{AppTexts.CT_TrackSoon}</Text>,
    track: (
      <ButtonSmall iconRef="arrow_up_right" onPress={track}>
        {AppTexts.CT_TrackDelivery}
      </ButtonSmall>
    ),
    delivered: (
      <ButtonSmall success preIconRef="tick_mark" iconRef="arrow_up_right" onPress={track}>
        {AppTexts.CT_Delivered}
      </ButtonSmall>
    ),
  };
  // The top row is left out when it would be empty, as it would otherwise still cost the card's
  // gap of 20. While loading, the spinner takes the place of the corner.
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox} style={styles.card}>
      {(title || expected || isLoading || corner) && (
        <View style={styles.top}>
          <View style={styles.words}>
            {title ? <Text style={cardStyles.text}>{title}</Text> : null}
            {expected && <Text style={styles.expected}>{expected}</Text>}
          </View>
          {isLoading ? <Spinner color={Colors.BLACK} style={styles.spinner} /> : corner && corners[corner]}
        </View>
      )}
      {hasSteps && <DeliverySteps current={status} />}
      <View style={styles.warning}>
        <Picture name="simTracker" size={123} style={styles.sim} />
        <Text style={styles.advice}>{AppTexts.CT_Warning}</Text>
      </View>
    </Card>
  );
}

/**
 * The picture's left margin of -40 outweighs the card's padding of 22, and its bottom margin of
 * -34 outweighs the padding of 20. It therefore reaches 18 and 14 past the edges, where `overflow:
 * 'hidden'` cuts it off. Changing the padding moves the cut.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 22, paddingVertical: 20, overflow: 'hidden', gap: 20 },
  top: { width: '100%', flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  words: { flex: 1, gap: 4 },
  expected: { fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLACK },
  spinner: { opacity: 0.7 },
  soon: {
    minHeight: 21,
    paddingHorizontal: 8,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: opacifyColor(Colors.BLACK, 0.12),
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 10,
    lineHeight: 19,
    color: opacifyColor(Colors.BLACK, 0.5),
  },
  warning: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** Slides in from the card's corner. */
  sim: { alignSelf: 'flex-end', marginLeft: -40, marginBottom: -34 },
  advice: { flex: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 19, color: Colors.BLACK },
});
