import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { frameStyles } from './frameStyles';

type Props = {
  testID?: string;
  /** Starts the content below a header that doesn't scroll. */
  insetForFixedNavBar?: boolean;
  backgroundColor?: string;
  /** Of a modal page: one with a cross. Screen readers say its name. */
  isDialog?: boolean;
  label?: string | null;
  children?: ReactNode;
};

/** A plain page that reaches up behind the status bar. */
export const NavBarLayout = ({
  testID = 'baseLayout',
  insetForFixedNavBar = false,
  backgroundColor,
  isDialog = false,
  label,
  children,
}: Props) => (
  <View
    testID={testID}
    {...(isDialog && { role: 'dialog', 'aria-modal': true, 'aria-label': label || 'Dialog' })}
    style={[frameStyles.clip, { backgroundColor }]}
  >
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
