/*
 * Draws a bar pinned to the top of a document's stack, with a progress bar above the title. It
 * reads its progress from the navigation state, so it follows the customer forwards and back
 * without any state of its own. `withDocument` draws it after the pages, and touches pass through
 * it to them.
 */
import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '../../../ui/bars/ProgressBar';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

type Props = { title: string; state: StackNavigationState<ParamListBase> };

/** Even the first page has begun. */
const LEAST = 0.03;

/** The header over the pages of a document: its name, and how far the customer has come. */
export function NavBarVerifyIdFlow({ title, state: { routeNames, routes, index } }: Props) {
  // Counts the place of the open page among the declared routes, not the depth of the stack, so a
  // page that was skipped still counts. The second of five gives 1 / 5 = 0.2; the first gives 0,
  // which `LEAST` lifts to 0.03.
  const progress = routeNames.indexOf(routes[index].name) / routeNames.length;
  return (
    <View style={styles.bar}>
      <ProgressBar progress={Math.max(LEAST, progress)} disableBoundingBox />
      <StyledText role="heading" numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.title}>
        {title}
      </StyledText>
    </View>
  );
}

const { FULL_WIDTH, TOP_INSET, NAVBAR_HEIGHT, HORIZONTAL_INSET } = AppDimensions;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    width: FULL_WIDTH,
    height: TOP_INSET + NAVBAR_HEIGHT,
    paddingTop: TOP_INSET + 8,
    paddingHorizontal: HORIZONTAL_INSET,
    gap: 8,
    backgroundColor: Colors.SALMON,
    boxShadow: '0 8px 24px rgba(234, 93, 72, 0.18)',
    pointerEvents: 'none',
  },
  title: { fontFamily: Fonts.Euclid_Medium, fontSize: 14, lineHeight: 18, color: Colors.BLACK },
});
