/*
 * Centres its children in a padded box of the app's full width, or hands them back without a box
 * when `disableBoundingBox` is set.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDimensions } from './AppDimensions';

type Props = {
  testID?: string;
  children?: ReactNode;
  paddingVertical?: number;
  paddingHorizontal?: number;
  disableBoundingBox?: boolean;
};

/** The frame that nearly every control draws around itself: as wide as the window, its content centred. */
export function BoundingBox({
  testID,
  children = null,
  paddingVertical = 5,
  paddingHorizontal = 5,
  disableBoundingBox = false,
}: Props) {
  // Without the View, `testID` and both paddings have no effect.
  if (disableBoundingBox) return children;
  return (
    <View testID={testID} style={[styles.box, { paddingVertical, paddingHorizontal }]}>
      {children}
    </View>
  );
}

/**
 * `FULL_WIDTH` stops at the column's width: in a browser window 1200 wide the box is 430.
 */
const styles = StyleSheet.create({
  box: {
    width: AppDimensions.FULL_WIDTH,
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    overflow: 'visible',
  },
});
