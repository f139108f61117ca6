/*
 * Shows a product's allowances as bars, under its title and expiry date, with an optional button
 * for the usage history and an optional footer. The body, the history button and the footer each
 * have their own handler. The expiry line is a separate component that follows the store, so that
 * its countdown is worked out anew after a reload.
 */
import type { DateTime } from 'luxon';
import { StyleSheet, Text, View } from 'react-native';
import { formatDate } from '../../../models/formatters/dates';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { PictureButton } from '../../buttons/PictureButton';
import { TouchableOpacityActionWrapper } from '../../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../../icons/IconFont';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { cardStyles } from '../cardStyles';
import { countdown } from '../countdown';
import type { Allowance } from './allowanceText';
import { Graph } from './Graph';

type Props = {
  testID?: string;
  title?: string | null;
  /**
   * Without a date, the whole expiry line is left out.
   */
  expiry?: DateTime | null;
  /** Of the footer. */
  label?: string | null;
  iconRef?: string | null;
  /**
   * Drawn in this order, one bar each. The position is the key, so the same label may occur twice.
   */
  data: readonly Allowance[];
  onPress?: (() => void) | null;
  /**
   * Matters only with a label, since the footer isn't drawn without one.
   */
  onFooterPress?: (() => void) | null;
  /**
   * This alone decides whether the history button appears; if onPressUsageGraphIcon is missing,
   * pressing it does nothing.
   */
  showUsageGraph?: boolean;
  onPressUsageGraphIcon?: (() => void) | null;
  disableBoundingBox?: boolean;
};

/** What is left of a product's allowances, and until when. */
export const CardUsage = ({
  testID = 'cardTracker',
  title,
  expiry,
  label,
  iconRef,
  data,
  onPress,
  onFooterPress,
  showUsageGraph = false,
  onPressUsageGraphIcon,
  disableBoundingBox,
}: Props) => (
  <Card testID={testID} disableBoundingBox={disableBoundingBox} style={styles.card}>
    <TouchableOpacityActionWrapper
      testID={`${testID}-clickable`}
      activeOpacity={0.7}
      onPress={onPress ?? undefined}
      style={styles.body}
    >
      <View style={styles.top}>
        {iconRef ? <IconFont iconRef={iconRef} size={36} style={cardStyles.glyph} /> : null}
        <Text style={[cardStyles.strong, styles.title]}>{title}</Text>
      </View>
      {expiry && <Expiry date={expiry} />}
      {data.map((allowance, i) => (
        // A usage wallet computes what it tells, so that it can't be spread.
        <Graph
          key={i}
          progress={allowance.progress}
          data={allowance.data}
          total={allowance.total}
          unit={allowance.unit}
          unlimited={allowance.unlimited}
          iconRef={allowance.iconRef}
          label={allowance.label}
        />
      ))}
    </TouchableOpacityActionWrapper>
    {showUsageGraph && (
      // Beside the body, not in it, so that screen readers reach both.
      <View style={styles.usage}>
        <PictureButton
          testID={`${testID}-usage`}
          name="usage"
          size={18}
          accessibilityLabel="Usage history"
          onPress={() => onPressUsageGraphIcon?.()}
        />
      </View>
    )}
    {label ? <CardFooter label={label} onPress={onFooterPress} /> : null}
  </Card>
);

/**
 * The highest number of days left at which the red countdown shows: 10 days show it, 11 don't, and
 * neither does 0 or less.
 */
const SOON = 10;

/**
 * Separate from CardUsage, so that only cards with an expiry date subscribe to the store, and a
 * reload needs to redraw just this line.
 */
function Expiry({ date }: { date: DateTime }) {
  // Re-renders after each reload, also of the same product: the day and the time zone may have changed.
  useServiceContext(({ service }) => service);
  // The number decides whether the words are shown; both come from one call, so they can't
  // disagree about the day.
  const { days, words } = countdown(date);
  return (
    <View style={styles.expiry}>
      <Text style={[cardStyles.small, styles.date]}>Expires on {formatDate(date.toLocal(), 'dd MMM yyyy')}</Text>
      {days > 0 && days <= SOON && <Text style={[cardStyles.small, cardStyles.red]}>{words}</Text>}
    </View>
  );
}

/**
 * The usage button is taken out of the layout, so the title must leave room for it: the body's
 * padding of 22 and the margin of 30 end the title 52 from the right, while the picture, 18 wide
 * and set at 19, reaches to 37.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Colors.PINK },
  body: { width: '100%', paddingHorizontal: 22, paddingBottom: 12, gap: 10 },
  top: { minHeight: 36, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 30 },
  usage: { position: 'absolute', top: 17, right: 19 },
  expiry: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  date: { flexShrink: 1, fontFamily: Fonts.Euclid_Light },
});
