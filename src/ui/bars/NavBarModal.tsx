/*
 * A strip as high as the navigation bar that holds nothing but a BarControl, and lets touches
 * beside that control through to the page.
 */
import { StyleSheet, View } from 'react-native';
import { AppDimensions } from '../theme/AppDimensions';
import { BarControl } from './BarControl';

type Props = {
  onClose?: () => void;
  /** The close control shows, but takes no press. */
  isFrozen?: boolean;
  closeIconWithBackground?: boolean;
  /**
   * Takes the Escape key away as well, since BarControl is what listens for it. With isFrozen it
   * still listens, but the key closes nothing.
   */
  hideCloseButton?: boolean;
};

/** The close bar over a modal page. */
export function NavBarModal({
  onClose = () => {},
  isFrozen = false,
  closeIconWithBackground = false,
  hideCloseButton = false,
}: Props) {
  return (
    <View style={styles.bar}>
      {!hideCloseButton && (
        <BarControl
          testID="nav-bar-modal-close"
          kind="close"
          onPress={onClose}
          disabled={isFrozen}
          hasDisc={closeIconWithBackground}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: AppDimensions.FULL_WIDTH,
    height: AppDimensions.NAVBAR_HEIGHT,
    pointerEvents: 'box-none',
  },
});
