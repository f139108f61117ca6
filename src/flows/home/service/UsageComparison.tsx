/*
 * Draws the card that compares this month's usage with the month before. It loads nothing itself:
 * the page passes in the summary, and the card picks between a spinner, an error line and a
 * headline with the figures. The footer leads to the usage history in each of these states.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardStatItem } from '../../../ui/cards/CardStatItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { Spinner } from '../../../ui/icons/Spinner';
import type { useUsageSummaryDataProvider } from './useUsageSummaryDataProvider';

type Summary = ReturnType<typeof useUsageSummaryDataProvider>;

/**
 * A kind without an earlier figure takes precedence over the average. Otherwise the sign picks the
 * text and the number is shown without it: -33 gives the "down" text with 33. A change of 0 also
 * takes the "down" text.
 */
function headlineOf({ hasEmptyUsageItem, averagePercentageChange: change }: Summary) {
  if (hasEmptyUsageItem) return AppTexts.TSeP_Usage_NextMonth;
  const text = change > 0 ? AppTexts.TSeP_Usage_Subtitle_Up : AppTexts.TSeP_Usage_Subtitle_Down;
  return fillText(text, { percentage: Math.abs(change) });
}

function Comparison({ summary }: { summary: Summary }) {
  // Figures are looked for first, so those already held stay visible during a reload or after a
  // failed one. Without figures, the spinner covers the time before the first load ends and any
  // later attempt; the error line is left for an attempt that ended with nothing to show.
  if (!summary.usageSummaryData.length) {
    if (!summary.isInitialised || summary.isLoading) return <Spinner style={styles.spinner} />;
    return <CardLineItem iconRef="alert" label="Something went wrong." />;
  }
  return (
    <>
      <CardTextItem text={headlineOf(summary)} />
      {summary.usageSummaryData.map((item) => (
        <CardStatItem key={item.label} {...item} />
      ))}
    </>
  );
}

/** What the customer used this month, beside the month before. */
export function UsageComparison({ summary }: { summary: Summary }) {
  const navigation = useAppNavigation();
  return (
    <Card testID="service-usage">
      <CardLineItem isBold showSeparator label={AppTexts.TSeP_Usage_Title} />
      <Comparison summary={summary} />
      <CardFooter
        label={AppTexts.TSeP_Usage_Footer}
        onPress={() => navigation.navigate('UsageHistoryGraphPage')}
        style={styles.footer}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  spinner: { width: '100%', marginVertical: 77 }, // as high as the figures
  footer: { marginTop: 10 },
});
