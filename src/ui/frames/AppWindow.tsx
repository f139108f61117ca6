import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { CLIPPED } from './frameStyles';

/**
 * What the whole app is drawn in: the screen, or a phone's width in the middle of a wide window. Pages keep the measures
 * of the start, so they are shrunk as a whole when the phone has been folded since.
 */
export function AppWindow({ children }: { children: ReactNode }) {
  const scale = Math.min(1, useWindowDimensions().width / AppDimensions.FULL_WIDTH);
  return (
    <View style={styles.surroundings}>
      <View style={[styles.window, scale < 1 && { height: `${100 / scale}%`, transform: [{ scale }] }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  surroundings: { flex: 1, alignItems: 'center', backgroundColor: Colors.GREY },
  window: {
    width: AppDimensions.FULL_WIDTH,
    height: '100%',
    transformOrigin: 'top',
    overflow: CLIPPED,
    backgroundColor: Colors.WHITE,
  },
});
