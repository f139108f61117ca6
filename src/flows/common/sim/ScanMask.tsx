import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../ui/pictures/Picture';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';

const SIDE = 29;
const HEIGHT = AppDimensions.FULL_HEIGHT - AppDimensions.BOTTOM_INSET;

type Room = {
  /** Where the text above the window ends: large text moves it down. */
  textEnd: number;
  /** Where the part under the window begins. */
  foot?: number;
  /** If there is room for it. */
  windowHeight?: number;
};

type Props = Room & {
  /** Of what is covered. */
  color?: string;
  cornerColor?: string;
  /** Fills the window. */
  children?: ReactNode;
};

/** Where the window stands, and how far that is below the middle. */
export function placeWindow({ textEnd, foot = HEIGHT, windowHeight = HEIGHT / 4 }: Room) {
  const height = Math.max(0, Math.min(windowHeight, foot - textEnd));
  const middle = (HEIGHT - height) / 2;
  const top = Math.max(Math.min(middle, foot - height), textEnd);
  return { top, height, shift: top - middle };
}

/** Covers a picture but for a window in the middle, where the barcode or the document belongs. */
export function ScanMask({
  color: backgroundColor = `${Colors.SALMON}D9`, // lets the picture through a little
  cornerColor = Colors.WHITE,
  children,
  ...room
}: Props) {
  const { top, height } = placeWindow(room);
  const bottom = HEIGHT - height - top;
  const corners = [
    { top, right: SIDE, turn: '0deg' },
    { bottom, right: SIDE, turn: '90deg' },
    { bottom, left: SIDE, turn: '180deg' },
    { top, left: SIDE, turn: '270deg' },
  ];
  return (
    <View style={styles.mask}>
      <View style={[styles.band, { backgroundColor, top: 0, bottom: 0, left: 0, width: SIDE }]} />
      <View style={[styles.band, { backgroundColor, top: 0, bottom: 0, right: 0, width: SIDE }]} />
      <View style={[styles.band, { backgroundColor, top: 0, height: top, left: SIDE, right: SIDE }]} />
      <View style={[styles.band, { backgroundColor, bottom: 0, height: bottom, left: SIDE, right: SIDE }]} />
      <View style={[styles.band, { top, bottom, left: SIDE, right: SIDE }]}>{children}</View>
      {height > 0 &&
        corners.map(({ turn, ...place }) => (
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
}

const styles = StyleSheet.create({
  mask: { position: 'absolute', top: 0, width: '100%', height: HEIGHT, pointerEvents: 'none' },
  band: { position: 'absolute' },
  corner: { position: 'absolute' },
});
