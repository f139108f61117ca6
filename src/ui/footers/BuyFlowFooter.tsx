import { useRoute } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationService } from '../../base/NavigationService';
import { ButtonRounded } from '../buttons/ButtonRounded';
import { IconLink } from '../buttons/IconLink';
import { HelpLink } from '../help/HelpLink';
import { useSupportChat } from '../help/useSupportChat';

type Props = {
  buttonLabel?: string;
  /** Without it the button is off. */
  onPress?: () => void;
  isLoading?: boolean;
  /** Else the help link takes its place. */
  showButton?: boolean;
  helpLinkOpacity?: number;
  forceHideBackButton?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Positions of the buy flow's header on pages that have nothing to go back to, and on the one that only leads back. */
const FIRST_PAGES = [1, 2];
const ONLY_BACK = 101;

/** Closes a page of the buy flow: its button, "Back" and "Need help?". */
export function BuyFlowFooter({
  buttonLabel = 'Next',
  onPress,
  isLoading = false,
  showButton = true,
  helpLinkOpacity,
  forceHideBackButton = false,
  testID = 'buyFlowFooter',
  style,
}: Props) {
  const { key, params } = useRoute();
  const { navbarPosition = 0 } = (params ?? {}) as { navbarPosition?: number };
  const openSupportChat = useSupportChat();

  const backLink = (
    <IconLink testID={`${testID}-back-link`} iconRef="chevron_left" onPress={() => NavigationService.close(key)}>
      Back
    </IconLink>
  );
  const helpLink = <HelpLink opacity={helpLinkOpacity} onPress={openSupportChat} />;

  if (navbarPosition === ONLY_BACK) return <View style={[styles.onlyBack, style]}>{backLink}</View>;
  return (
    <View style={[styles.block, style]}>
      <View style={styles.row}>
        {showButton ? (
          <ButtonRounded
            testID={`${testID}-button`}
            autoWidth
            useMinWidth
            disableBoundingBox
            isLoading={isLoading}
            disabled={!onPress || isLoading}
            onPress={onPress}
            style={styles.button}
          >
            {buttonLabel}
          </ButtonRounded>
        ) : (
          helpLink
        )}
        {!FIRST_PAGES.includes(navbarPosition) && !forceHideBackButton && backLink}
      </View>
      {showButton && helpLink}
    </View>
  );
}

const styles = StyleSheet.create({
  onlyBack: { width: '100%', flexDirection: 'row' },
  block: { width: '100%', alignItems: 'flex-end', gap: 16 },
  // From right to left, so that the button stays at the right without "Back".
  row: { width: '100%', flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  /** With large system fonts its label breaks, so that "Back" stays in view. */
  button: { flexShrink: 1 },
});
