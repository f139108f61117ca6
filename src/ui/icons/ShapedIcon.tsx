import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '../icons/Spinner';
import { Colors } from '../theme/Colors';
import { IconFont } from './IconFont';

type Props = {
  iconRef: string;
  /** The disc's largest diameter: in a small space it shrinks. */
  size?: number;
  /** The page's theme. Unused: the badge is white on all. */
  theme?: string;
  style?: StyleProp<ViewStyle>;
  disableBoundingBox?: boolean;
};

/** The round badge that holds a page's glyph, or a spinner for "loading". */
export function ShapedIcon({ iconRef, size = 136, style }: Props) {
  const [measured, setMeasured] = useState(0);
  const diameter = measured ? Math.min(size, measured) : size;
  const round = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View
      onLayout={({ nativeEvent }) => setMeasured((known) => known || nativeEvent.layout.height)}
      style={[styles.disc, round, measured ? styles.measured : styles.unmeasured, style]}
    >
      <View style={[styles.clip, round]}>
        {iconRef === 'loading' ? (
          <Spinner size="large" color={Colors.BLACK} />
        ) : (
          <IconFont iconRef={iconRef} size={diameter / 1.5} fineOn={Colors.WHITE} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    backgroundColor: Colors.WHITE,
    boxShadow: '0 7px 20px rgba(34, 35, 33, 0.1)',
  },
  // Until the first layout tells how much room there is, the disc may be squeezed, and isn't seen.
  unmeasured: { flexShrink: 1, minHeight: 0, opacity: 0 },
  measured: { flexShrink: 0 },
  clip: { position: 'absolute', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
