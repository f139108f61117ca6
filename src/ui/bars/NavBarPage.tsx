import { StyleSheet, Text, View } from 'react-native';
import { openHelp } from '../../stores/EventBus';
import { HelpButton } from '../help/HelpButton';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { BarControl } from './BarControl';

type Props = {
  /** The page's own handle: it closes that page, whatever lies on top. */
  navigation: { goBack(): void };
  title?: string | null;
  showBackButton?: boolean;
  /** Of the back control, for pages that are dark behind it. */
  color?: string;
  showHelpButton?: boolean;
  /** In place of opening the help sheet. */
  onHelp?: () => void;
  showCloseButton?: boolean;
  /** Runs when the page before is in front again. */
  onBack?: () => void;
  /** In place of closing the page. */
  onClose?: (() => void) | null;
  /** Neither control leaves the page. */
  isFrozen?: boolean;
};

/** The header that a page draws over its own content. */
export function NavBarPage({
  navigation,
  title,
  showBackButton = true,
  color,
  showHelpButton = false,
  onHelp = openHelp,
  showCloseButton = false,
  onBack,
  onClose,
  isFrozen = false,
}: Props) {
  const goBack = () => {
    navigation.goBack();
    onBack?.();
  };
  return (
    <View style={[styles.bar, { flexDirection: showCloseButton ? 'row' : 'row-reverse' }]}>
      {showBackButton && (
        <BarControl testID="buy-nav-back-button" kind="back" color={color} disabled={isFrozen} onPress={goBack} />
      )}
      {Boolean(title) && (
        <Text
          role="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.6}
          style={[styles.title, showCloseButton && styles.besideCross]}
        >
          {title}
        </Text>
      )}
      {showHelpButton && <HelpButton testID="progress-nav-help-button" onPress={onHelp} />}
      {showCloseButton && (
        <BarControl
          testID="nav-back-button"
          kind="close"
          disabled={isFrozen}
          onPress={onClose ?? (() => navigation.goBack())}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: AppDimensions.TOP_INSET,
    left: 0,
    zIndex: 1,
    width: AppDimensions.FULL_WIDTH,
    height: AppDimensions.NAVBAR_HEIGHT,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  title: {
    flexShrink: 1,
    marginLeft: 66,
    marginRight: 37,
    fontFamily: Fonts.Euclid_Medium,
    fontSize: 18,
    color: Colors.BLACK,
    textAlign: 'right',
  },
  besideCross: { marginLeft: 37, marginRight: 60 },
});
