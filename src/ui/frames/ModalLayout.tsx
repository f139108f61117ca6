import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type EdgeRecord, SafeAreaView } from 'react-native-safe-area-context';
import { NavBarModal } from '../bars/NavBarModal';
import { useIsInFront } from '../hooks/useIsInFront';
import { useNoWayBack } from '../hooks/useNoWayBack';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { fromType, knownTheme } from '../theme/Themes';
import { frameStyles } from './frameStyles';

type Props = {
  /** A theme's name, perhaps from a remote record. */
  theme?: string | null;
  /** Without it there is no close bar. */
  onClose?: (() => void) | null;
  /** Takes every way out of the page, the phone's back button too. */
  isFrozen?: boolean;
  closeIconWithBackground?: boolean;
  hideCloseButton?: boolean;
  paddingTop?: number;
  navBarTitle?: string;
  /** What the page is called, for screen readers. */
  label?: string | null;
  forceInset?: EdgeRecord;
  children?: ReactNode;
  testID?: string;
};

/** The frame of every modal page: the screen in its theme's colour, with a close control. */
export function ModalLayout({
  theme,
  onClose,
  isFrozen = false,
  closeIconWithBackground = false,
  hideCloseButton = false,
  paddingTop = 0,
  navBarTitle = '',
  label,
  forceInset,
  children,
  testID = 'modalLayout',
}: Props) {
  const { backgroundColor } = fromType(knownTheme(theme, 'salmon'));
  const isInFront = useIsInFront();
  useNoWayBack(isFrozen && isInFront); // what runs would end unseen
  return (
    <SafeAreaView
      edges={{ bottom: 'additive', ...forceInset }}
      role="dialog"
      aria-modal
      aria-label={label || navBarTitle || 'Dialog'}
      style={[frameStyles.clip, styles.screen, { backgroundColor }]}
    >
      {Boolean(navBarTitle) && (
        <Text role="heading" numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.6} style={styles.title}>
          {navBarTitle}
        </Text>
      )}
      <View testID={testID} style={[frameStyles.column, { paddingTop }]}>
        {children}
        {onClose && <NavBarModal {...{ onClose, isFrozen, closeIconWithBackground, hideCloseButton }} />}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: AppDimensions.MODAL_TOP },
  title: {
    position: 'absolute',
    top: AppDimensions.MODAL_TOP + 10,
    left: 30,
    right: 60, // the cross stands there
    fontFamily: Fonts.Euclid_Medium,
    fontSize: 20,
    lineHeight: 24,
    color: Colors.BLACK,
  },
});
