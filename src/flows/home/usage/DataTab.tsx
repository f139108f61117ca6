/*
 * Shows the data history as a chart once its last page is there, and until then a spinner or,
 * after a failure, a way to load again.
 */
import { StyleSheet, View } from 'react-native';
import type { UsageHistoryRecord } from '../../../models/UsageRecord';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { Spinner } from '../../../ui/icons/Spinner';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { LoadAgain } from '../../common/history/LoadAgain';
import type { History } from '../../common/history/useHistory';
import { UsageChart } from './UsageChart';

/** The chart needs all rows, so they are read one page after the other. */
export function DataTab({ history }: { history: History<UsageHistoryRecord> }) {
  const { rows, load, isComplete, more, again } = history;
  // Each page that arrives changes rows, which asks for the next page, so the loading keeps itself
  // going without any scrolling.
  useOnOpenOrChange(rows, more);
  return (
    <View style={styles.box}>
      {load === 'failed' && <LoadAgain onPress={again} />}
      {load !== 'failed' && !isComplete && <Spinner />}
      {isComplete && <UsageChart rows={rows} />}
    </View>
  );
}

/**
 * The box is 44 wider than the chart inside, which leaves 22 at either side. The chart with its
 * padding is 254 high, less than the minimum of 262, so that the box keeps its height when the
 * chart replaces the spinner.
 */
const styles = StyleSheet.create({
  box: {
    width: AppDimensions.FULL_WIDTH - 48 - 2 * AppDimensions.HORIZONTAL_INSET,
    minHeight: 262,
    marginTop: 6,
    marginBottom: 14,
    paddingVertical: 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.GREY_LIGHTER,
  },
});
