/*
 * Draws a track with a coloured fill behind a label and a balance. The share is turned into a
 * number, an animated value runs towards it, and the fill's width follows that value as a
 * percentage. A new share or delay starts another run from wherever the fill stands, not from
 * empty.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '../icons/IconFont';
import { useAnimatedValue } from '../motion/useAnimatedValue';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = {
  /** The filled share in percent. */
  share: number | string;
  /** Waits so long, so that the halves fill one after the other. */
  delay: number;
  color: string;
  /**
   * Changes just the colour of the track here; the fill keeps its own.
   */
  isPaused: boolean;
  iconRef: string;
  iconSize: number;
  label: string;
  balance: number | string;
};

/**
 * In milliseconds, and also the unit of `delay`: a delay of 1 starts the fill after 1000 ms, just
 * when a half with delay 0 is full.
 */
const FILL_TIME = 1000;

/** On the smallest phones the words need the glyph's place. */
const HAS_GLYPH = AppDimensions.FULL_WIDTH >= 350;

/** One half of the data pill: how much is used, and what is left. */
export function DataHalf({ share, delay, color, isPaused, iconRef, iconSize, label, balance }: Props) {
  // Texts such as "12.5" count as numbers; whatever gives no finite number, such as "unlimited",
  // leaves the half empty.
  const percent = Number.isFinite(Number(share)) ? Number(share) : 0;
  const fill = useAnimatedValue(0);
  useEffect(() => {
    const filling = { toValue: percent, duration: FILL_TIME, delay: delay * FILL_TIME };
    // The native driver can't animate a width, so this runs in JavaScript. The easing returns the
    // time unchanged, for an even pace.
    Animated.timing(fill, { ...filling, easing: (time) => time, useNativeDriver: false }).start();
  }, [fill, percent, delay]);
  // Clamping happens here and not on `percent`: a share of 130 animates to 130, but the width
  // stops at 100%.
  const width = fill.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <View style={[styles.track, { backgroundColor: isPaused ? Colors.GREY_PALE : Colors.SALMON_MID }]}>
      <Animated.View style={[styles.fill, { width, backgroundColor: color }]} />
      <View style={styles.label}>
        <View style={styles.line}>
          {HAS_GLYPH && <IconFont iconRef={iconRef} size={iconSize} />}
          <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.text}>
            {label}
          </Text>
        </View>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.text, styles.balance]}>
          {balance}GB left
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, height: '100%' },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  label: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { flexShrink: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 11, color: Colors.BLACK },
  balance: { fontSize: 13 },
});
