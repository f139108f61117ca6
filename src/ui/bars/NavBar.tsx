import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';

type Props = {
  height?: number;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The row of a header that moves; its controls stand in order from the right edge. */
export const NavBar = ({
  height = AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT,
  pointerEvents = 'auto',
  style,
  children,
}: Props) => <View style={[styles.row, { height, pointerEvents }, style]}>{children}</View>;

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row-reverse', alignItems: 'center' },
});
