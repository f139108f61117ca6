import type { ReactNode } from 'react';
import { type DimensionValue, Platform, StyleSheet, Text, View } from 'react-native';
import { LiveRegion } from '../text/LiveRegion';
import { StyledText } from '../text/StyledText';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { type PriceOptions, priceLines } from './priceLines';

type Props = PriceOptions & { testID?: string; color?: string; children?: ReactNode };

/** The panel that closes a purchase summary: the price, and under it what the customer can do. */
export function PricePanel({ testID, color = Colors.PINK, children, ...options }: Props) {
  const { headline, lines } = priceLines(options);
  return (
    <View testID={testID} style={styles.panel}>
      <View style={[styles.filler, { backgroundColor: color }]} />
      <LiveRegion style={styles.price}>
        <Text style={styles.headline}>{headline}</Text>
        {lines.map((line, i) => (
          <StyledText key={i} style={styles.line}>
            {line}
          </StyledText>
        ))}
      </LiveRegion>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    width: AppDimensions.FULL_WIDTH,
    marginTop: 30,
    paddingTop: 22,
    paddingBottom: AppDimensions.BOTTOM_INSET ? 5 : 18,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET,
    backgroundColor: Colors.PINK,
  },
  /** Colours what phones show below the panel when a page is pulled up. Browsers would let people scroll through it. */
  filler: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: AppDimensions.FULL_WIDTH,
    height: Platform.select<DimensionValue>({ web: '100%', default: 10000 }),
  },
  price: { minHeight: 46, marginBottom: 12 },
  headline: { fontFamily: Fonts.Euclid_Medium, fontSize: 18, color: Colors.BLACK },
  line: { fontFamily: Fonts.Euclid_Regular, fontSize: 12, color: Colors.BLACK },
});
