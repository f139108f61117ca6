/*
 * Shows the smaller decorative pieces: icons, bars, a shape, a gradient and a divider. Only the
 * progress bar and the pager react, and they share one page number, so that turning the pager also
 * moves the bar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedGradient } from '../../../ui/background/AnimatedGradient';
import { TarvelShape } from '../../../ui/background/TarvelShape';
import { Pager } from '../../../ui/bars/Pager';
import { ProgressBar } from '../../../ui/bars/ProgressBar';
import { ShapedIcon } from '../../../ui/icons/ShapedIcon';
import { DividerWithText } from '../../../ui/text/DividerWithText';
import { Colors } from '../../../ui/theme/Colors';
import { Specimen } from './Specimen';

/**
 * Three stops at offsets 0, 1/3 and 2/3, with opacity falling from 0.25 through 0.07 to 0. The
 * shadow has thus faded out two thirds of the way along.
 */
const headerShadow = [0.25, 0.07, 0].map((opacity, i) => ({ color: Colors.SALMON_SHADOW, opacity, offset: i / 3 }));
const or = 'or';

export function ElementsSection() {
  // The bar shows page / 4, so it starts at a quarter and is full at page 4, the last of five when
  // counted from 0.
  const [page, setPage] = useState(1);
  return (
    <>
      <Specimen label="ShapedIcon" on={Colors.PINK}>
        <View style={styles.badges}>
          <ShapedIcon iconRef="envelope" />
          <ShapedIcon iconRef="loading" size={100} />
          <ShapedIcon iconRef="sale" size={64} />
        </View>
      </Specimen>
      <Specimen label="ProgressBar and Pager, which turns when pressed" on={Colors.SALMON}>
        <ProgressBar progress={page / 4} />
        <Pager amount={5} current={page} onPress={setPage} />
      </Specimen>
      <Specimen label="TarvelShape">
        <TarvelShape size={64} />
      </Specimen>
      <Specimen label="AnimatedGradient, the shadow under a header">
        <AnimatedGradient stops={headerShadow} />
      </Specimen>
      <Specimen label="DividerWithText">
        <View style={styles.inset}>
          <DividerWithText>{or}</DividerWithText>
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-around',
    rowGap: 12,
    padding: 24,
  },
  inset: { paddingHorizontal: 27, paddingTop: 10 },
});
