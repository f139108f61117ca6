import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../ui/pictures/Picture';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';

const SIDE = 29;
const HEIGHT = AppDimensions.FULL_HEIGHT - AppDimensions.BOTTOM_INSET;
const WINDOW = HEIGHT / 4;
const ABOVE = (HEIGHT - WINDOW) / 2;

const corners = [
  { top: ABOVE, right: SIDE, turn: '0deg' },
  { bottom: ABOVE, right: SIDE, turn: '90deg' },
  { bottom: ABOVE, left: SIDE, turn: '180deg' },
  { top: ABOVE, left: SIDE, turn: '270deg' },
];

type Props = {
  /** Of what is covered. */
  color?: string;
  cornerColor?: string;
};

/** Covers a picture but for a window in the middle, where the barcode or the document belongs. */
export const ScanMask = ({
  color: backgroundColor = 'rgba(255, 170, 152, 0.85)',
  cornerColor = Colors.WHITE,
}: Props) => (
  <View style={styles.mask}>
    <View style={[styles.band, { backgroundColor, top: 0, bottom: 0, left: 0, width: SIDE }]} />
    <View style={[styles.band, { backgroundColor, top: 0, bottom: 0, right: 0, width: SIDE }]} />
    <View style={[styles.band, { backgroundColor, top: 0, height: ABOVE, left: SIDE, right: SIDE }]} />
    <View style={[styles.band, { backgroundColor, bottom: 0, height: ABOVE, left: SIDE, right: SIDE }]} />
    {corners.map(({ turn, ...place }) => (
      <Picture
        key={turn}
        name="scannerCorner"
        size={31}
        color={cornerColor}
        style={[styles.corner, place, { transform: [{ rotate: turn }] }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  mask: { position: 'absolute', top: 0, width: '100%', height: HEIGHT, pointerEvents: 'none' },
  band: { position: 'absolute' },
  corner: { position: 'absolute' },
});
