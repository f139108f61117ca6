/*
 * Shows a history's title, the dates of its period and a button for the filters. `period` has
 * three cases: left out, there is no line for dates and the title is plain; null keeps the line
 * with a blank, so the heading doesn't jump when the dates arrive; a period fills it.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../../models/formatters/dates';
import type { UsagePeriod } from '../../../models/makeUsagePeriods';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../../../ui/icons/IconFont';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  title: string;
  /** Null until it is known: its line is empty then. */
  period?: UsagePeriod | null;
  onFilter: () => void;
};

/**
 * The year stands only at the end, even if the period began in the year before: "15 Dec - 14 Jan
 * 2031".
 */
const datesOf = ({ startDate, endDate }: UsagePeriod) =>
  `${formatDate(startDate, 'dd MMM')} - ${formatDate(endDate, 'dd MMM yyyy')}`;

/** Says which part of a history is shown, and leads to the others. */
export const HistoryHeading = ({ title, period, onFilter }: Props) => (
  <View style={styles.row}>
    <View style={styles.words}>
      <StyledText role="heading" style={period === undefined ? styles.title : styles.strong}>
        {title}
      </StyledText>
      {period !== undefined && <StyledText style={styles.dates}>{period ? datesOf(period) : ' '}</StyledText>}
    </View>
    <TouchableOpacityActionWrapper aria-label="Filters" hitSlop={8} onPress={onFilter}>
      <IconFont iconRef="FAQ" size={36} />
    </TouchableOpacityActionWrapper>
  </View>
);

const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 54, paddingHorizontal: 22, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  title: { ...TextStyles.body },
  strong: { ...TextStyles.strong },
  dates: { ...TextStyles.small },
});
