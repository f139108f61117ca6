import { type ReactElement, useRef } from 'react';
import { FlatList, Platform, StyleSheet } from 'react-native';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { Spinner } from '../../../ui/icons/Spinner';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { LoadAgain } from './LoadAgain';
import type { History } from './useHistory';

type Props<Row> = {
  testID: string;
  history: History<Row>;
  /** Scrolls with the rows. */
  header?: ReactElement;
  renderRow: (row: Row) => ReactElement;
  emptyLabel: string;
  /** In place of the spinner while there are no rows. */
  loadingLabel?: string;
  /** How near its end must come before the list asks for more, in heights of the list. */
  threshold?: number;
};

/** Android reads on by itself; elsewhere the next page comes when the end is in view. */
const THRESHOLD = Platform.select({ android: 100, default: 0 });

/** Of the spinner at the end. Whoever sees it waits for more, so more must be on its way. */
const SPINNER_HEIGHT = 60;

/** The rows of a history. It asks for them page by page. */
export function HistoryList<Row>({
  testID,
  history,
  header,
  renderRow,
  emptyLabel,
  loadingLabel,
  threshold = THRESHOLD,
}: Props<Row>) {
  const { rows, window, load, isComplete, more, again } = history;
  const isEmpty = !rows.length;

  /** The list's own word of its end comes late or never while it is scrolled or has room for all its rows. */
  const place = useRef({ list: 0, content: 0, offset: 0 });
  function measure(part: Partial<typeof place.current>) {
    const { list, content, offset } = Object.assign(place.current, part);
    if (content - offset - list <= Math.max(SPINNER_HEIGHT, threshold * list)) more();
  }
  useOnOpenOrChange(window, () => {
    place.current.offset = 0;
    if (isEmpty) more();
  });

  const end = () => {
    if (load === 'failed') return <LoadAgain onPress={again} />;
    if (isComplete) return isEmpty ? <StyledText style={styles.label}>{emptyLabel}</StyledText> : null;
    if (isEmpty && loadingLabel) return <StyledText style={styles.label}>{loadingLabel}</StyledText>;
    return <Spinner color={Colors.BLACK} style={styles.spinner} />;
  };
  return (
    <FlatList
      key={String(isEmpty)} // one that began empty draws new rows in idle moments only
      testID={testID}
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={header}
      ListFooterComponent={end()}
      onLayout={({ nativeEvent }) => measure({ list: nativeEvent.layout.height })}
      onContentSizeChange={(_, height) => measure({ content: height })}
      onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', flexGrow: 0, flexShrink: 1 },
  spinner: { height: SPINNER_HEIGHT, opacity: 0.7 },
  label: { ...TextStyles.body, marginVertical: 30, textAlign: 'center' },
});
