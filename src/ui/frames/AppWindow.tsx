import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { CLIPPED } from './frameStyles';

/** What the whole app is drawn in: the screen, or a phone's width in the middle of a wide browser window. */
export const AppWindow = ({ children }: { children: ReactNode }) => (
  <View style={styles.surroundings}>
    <View style={styles.window}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  surroundings: { flex: 1, alignItems: 'center', backgroundColor: Colors.GREY },
  window: { flex: 1, width: AppDimensions.FULL_WIDTH, overflow: CLIPPED, backgroundColor: Colors.WHITE },
});
