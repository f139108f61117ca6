/*
 * Draws a title and, if there is a date, a line under it with the day, the countdown and an
 * optional amount. The days that countdown returns choose the colours, and its words are shown as
 * they come.
 */
import type { DateTime } from 'luxon';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { formatDate } from '../../models/formatters/dates';
import { cardStyles } from './cardStyles';
import { countdown } from './countdown';

type Props = {
  testID?: string;
  title?: string | null;
  date?: DateTime | null;
  /** Shown as it is, and only beside a date. */
  amount?: string | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * In days, and inclusive: at 5 the countdown is red, at 6 it is faded.
 */
const SOON = 5;

/** What happens on a day, and how long it is until then. Red once the day has come. */
export function CardScheduleItem({ testID = 'cardScheduleItem', title, date, amount, style }: Props) {
  // Without a date, 1 day stands in, so that the title isn't coloured as if the day had come.
  const { days, words } = date ? countdown(date) : { days: 1, words: '' };
  // Either the red style or false, which a style array ignores. At 0 days the title and the date
  // turn red, while the countdown goes back to faded because isSoon needs more than 0.
  const hasCome = days <= 0 && cardStyles.red;
  const isSoon = days > 0 && days <= SOON;
  return (
    <View testID={testID} accessible style={[cardStyles.row, styles.item, style]}>
      <Text style={[cardStyles.text, hasCome]}>{title}</Text>
      {date && (
        <View style={styles.line}>
          <Text style={[cardStyles.amount, styles.day, hasCome]}>{formatDate(date.toLocal(), 'dd MMM')}</Text>
          <Text style={[cardStyles.small, styles.countdown, isSoon ? cardStyles.red : styles.faded]}>{words}</Text>
          {amount ? <Text style={cardStyles.amount}>{amount}</Text> : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'column', alignItems: 'flex-start', justifyContent: 'center', gap: 4 },
  line: { width: '100%', flexDirection: 'row', alignItems: 'baseline' },
  day: { marginLeft: 0 },
  countdown: { flex: 1, marginLeft: 10 },
  faded: { opacity: 0.3 },
});
