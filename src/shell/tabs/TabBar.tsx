/*
 * Draws the row of tab buttons and turns a press into reports followed by a navigation. The bar
 * keeps no state of its own: the open tab comes from the navigator's state, and a press changes it
 * only through `navigate`. What ties a button to its tab for the highlight is its position in
 * `buttons`, while the press goes by route name, so the two orders must agree.
 */
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import type { AppNavigation } from '../../base/routeParams';
import { opacifyColor } from '../../models/formatters/opacifyColor';
import { TouchableOpacityActionWrapper } from '../../ui/buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../../ui/icons/IconFont';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { Fonts } from '../../ui/theme/Fonts';

/** In the order of the navigator's tabs. Each icon has a second glyph for the open tab, with "_on" behind its name. */
const buttons = [
  { label: 'Home', iconRef: 'tarvel', route: 'TabHome' },
  { label: 'Service', iconRef: 'service', route: 'TabService' },
  { label: 'Impact', iconRef: 'tree', route: 'TabImpact', visited: 'Impact Page' },
  { label: 'Settings', iconRef: 'more', route: 'TabSettings' },
] as const;
/**
 * `as const` above keeps each route as a literal type, so that `navigate` accepts only names that
 * exist.
 */
type Button = (typeof buttons)[number];

type Props = { testID?: string; navigation: Pick<AppNavigation, 'getState' | 'navigate'> };

/** Turns to the tabs of a signed-in customer. It lies over the foot of their pages. */
export function TabBar({ testID = 'tabbar', navigation }: Props) {
  // Read once per render and not subscribed to: the highlight moves when the bar is rendered
  // again.
  const { index } = navigation.getState();
  // There is no check for the open tab, so pressing it is reported and passed on like any other
  // press.
  const open = (button: Button) => {
    Actioner.trigger(keyDefs.TAB_BAR_NAVIGATE, { action_bar_click: button.label });
    // Only the entry with `visited` reports a page visit, and `in` narrows the type to it.
    if ('visited' in button) Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: button.visited });
    navigation.navigate(button.route);
  };
  return (
    <View testID={testID} role="tablist" style={styles.bar}>
      {buttons.map((button, i) => {
        // With index 2 the third button is selected: it shows `tree_on` instead of `tree`, and its
        // label turns semi-bold.
        const isSelected = i === index;
        return (
          <TouchableOpacityActionWrapper
            key={button.route}
            testID={`${testID}-${button.label}`}
            accessibilityRole="tab"
            aria-label={button.label}
            aria-selected={isSelected}
            activeOpacity={0.7}
            onPress={() => open(button)}
            style={styles.button}
          >
            <IconFont iconRef={isSelected ? `${button.iconRef}_on` : button.iconRef} size={36} />
            <StyledText maxFontSizeMultiplier={1.2} style={[styles.label, isSelected && styles.selected]}>
              {button.label}
            </StyledText>
          </TouchableOpacityActionWrapper>
        );
      })}
    </View>
  );
}

const { TABBAR_HEIGHT, BOTTOM_INSET } = AppDimensions;

/**
 * The bar is taken out of the layout, so pages have to leave room for it themselves. It is taller
 * than its buttons by `BOTTOM_INSET`, which leaves that strip at the foot of the screen free of
 * them.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: TABBAR_HEIGHT + BOTTOM_INSET,
    paddingHorizontal: 25,
    flexDirection: 'row',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 -5px 20px ${opacifyColor(Colors.SHADOW, 0.08)}`,
  },
  button: { flex: 1, height: TABBAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: -2, fontFamily: Fonts.Euclid_Regular, fontSize: 12, lineHeight: 16, color: Colors.BLACK },
  selected: { fontFamily: Fonts.Euclid_SemiBold },
});
