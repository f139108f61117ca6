import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { frameStyles } from './frameStyles';

type Props = {
  testID?: string;
  /** Starts the content below a header that doesn't scroll. */
  insetForFixedNavBar?: boolean;
  backgroundColor?: string;
  children?: ReactNode;
};

/** A plain page that reaches up behind the status bar. */
export const NavBarLayout = ({
  testID = 'baseLayout',
  insetForFixedNavBar = false,
  backgroundColor,
  children,
}: Props) => (
  <View testID={testID} style={[frameStyles.clip, { backgroundColor }]}>
    <View
      testID={`${testID}-content`}
      style={[frameStyles.column, styles.clipped, insetForFixedNavBar && styles.belowNavBar]}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  belowNavBar: { marginTop: AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT },
});
