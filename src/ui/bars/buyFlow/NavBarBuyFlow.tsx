/*
 * Turns the state of the page stack into one header. The route in front names a panel by number,
 * and a strip of equally wide panels is shifted until that one fills the screen. While it slides,
 * the panels between the old and the new number are drawn; afterwards only the new one is. The
 * buttons and the plan summary act on the route in front, through its own navigation object.
 */
import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../base/routeParams';
import { platform } from '../../../native/device';
import { CLIPPED } from '../../frames/frameStyles';
import { HelpButton } from '../../help/HelpButton';
import { useSupportChat } from '../../help/useSupportChat';
import { transitionSpec } from '../../motion/transitionSpec';
import { useAnimatedValue } from '../../motion/useAnimatedValue';
import { useNativeDriver } from '../../motion/useNativeDriver';
import { AppDimensions } from '../../theme/AppDimensions';
import { Colors } from '../../theme/Colors';
import { BarControl } from '../BarControl';
import { NavBar } from '../NavBar';
import type { BuyFlowRouteParams } from './BuyFlowRouteParams';
import { flowProgress } from './flowProgress';
import { NavBarBuySummary } from './NavBarBuySummary';
import { restartFromWelcome } from './restartFromWelcome';

export type StackOfPages = {
  state: StackNavigationState<ParamListBase>;
  descriptors: Record<string, { navigation: unknown }>;
};

const { TOP_INSET, NAVBAR_HEIGHT, FULL_WIDTH, FULL_HEIGHT } = AppDimensions;
/**
 * These numbers are both the values of navbarPosition and the places on the strip, so neither can
 * change without the other.
 */
const PLAIN = 1;
const SUMMARY = 2;
const EMAIL = 4;
/**
 * Counts the places 0 to 5. Those without content still take a screen's width, or the panels after
 * them would stand wrong.
 */
const PANELS = 6;

/** The steps of the shop-SIM branch on which customers may need to ask somebody. */
const STEPS_WITH_HELP = [4, 5];

/**
 * Two plain pages have a way back other than the page below them in the stack. The choice of plan
 * is tested first, so it wins if a route carries both marks; on the other panels the marks count
 * for nothing.
 */
function goBack(navigation: AppNavigation, { navbarPosition, fromChoose, fromRetail }: BuyFlowRouteParams) {
  const isPlain = navbarPosition === PLAIN;
  if (isPlain && fromChoose === 1) {
    navigation.navigate('WelcomeCarouselPage', { initialWelcomeOverlay: false, transition: 'slideFromRight' });
  } else if (isPlain && fromRetail === 1) restartFromWelcome(navigation);
  else navigation.goBack();
}

/** The header of the whole buy flow: panels side by side, which slide past as the customer moves on. */
export function NavBarBuyFlow({ state, descriptors }: StackOfPages) {
  const { key, params = {} } = state.routes[state.index];
  // Belongs to the route in front, so refocusInput, set when the summary has closed, reaches the
  // page that is seen.
  const navigation = descriptors[key]?.navigation as AppNavigation;
  const route = params as BuyFlowRouteParams;
  const position = route.navbarPosition ?? SUMMARY;
  const isJump = route.disableNavbarAnimation === true;

  // The strip starts at the plain panel whatever the first route asks for. A first route with
  // position 2 therefore slides in from 1, unless it asks for a jump.
  const strip = useAnimatedValue(PLAIN);
  const lastPosition = useRef(PLAIN);
  // The far end of the range that isDrawn covers. It equals position when nothing slides.
  const [movingFrom, setMovingFrom] = useState(position);
  const [isExpanded, setExpanded] = useState(false);
  if (isExpanded && position !== SUMMARY) setExpanded(false); // else it would open by itself the next time
  const openSupportChat = useSupportChat();

  // Before the next drawing, so that the panel that leaves is there all the way.
  useLayoutEffect(() => {
    const from = lastPosition.current;
    // Noted before the branch, so that a jump also counts as the place the next slide starts from.
    lastPosition.current = position;
    if (isJump) {
      strip.setValue(position);
      setMovingFrom(position);
      return;
    }
    setMovingFrom(from);
    const { config } = transitionSpec.open;
    // A slide cut short by a newer one ends with finished false and leaves movingFrom to its
    // successor.
    Animated.timing(strip, { ...config, toValue: position, useNativeDriver }).start(({ finished }) => {
      if (finished) setMovingFrom(position);
    });
  }, [strip, position, isJump]);

  // On a screen 400 wide, position 4 shifts the strip by -1600, which brings the panel at left
  // 1600 to the edge.
  const translateX = strip.interpolate({ inputRange: [0, PANELS - 1], outputRange: [0, (1 - PANELS) * FULL_WIDTH] });
  // Panels out of sight hold no controls that a keyboard or a screen reader could reach.
  const isDrawn = (panel: number) => panel >= Math.min(movingFrom, position) && panel <= Math.max(movingFrom, position);

  // During a slide two panels may each show this control. Both follow the route in front, not the
  // panel they are drawn on.
  const back = (panel: number) =>
    platform === 'ios' &&
    route.hideBackButton !== true && (
      <BarControl
        testID={`buy-position-${panel}-back-button`}
        kind="back"
        disabled={route.isFrozen}
        onPress={() => goBack(navigation, route)}
      />
    );
  const help = <HelpButton testID="buy-help-button" onPress={openSupportChat} />;

  return (
    <View style={styles.header}>
      <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
        {isDrawn(PLAIN) && (
          <View
            aria-hidden={position !== PLAIN}
            style={[styles.panel, at(PLAIN), { backgroundColor: route.navBarBackgroundColor ?? Colors.SALMON }]}
          >
            <NavBar height={NAVBAR_HEIGHT} pointerEvents="box-none">
              {back(PLAIN)}
              {STEPS_WITH_HELP.includes(route.fromRetail ?? 0) && help}
            </NavBar>
          </View>
        )}
        {isDrawn(SUMMARY) && (
          <View aria-hidden={position !== SUMMARY} style={[styles.summary, at(SUMMARY)]}>
            <NavBarBuySummary
              progress={flowProgress(state.routes.slice(0, state.index + 1))}
              isExpanded={isExpanded}
              onExpandedChange={setExpanded}
              onCollapsed={() => navigation.setParams({ refocusInput: true } as never)}
            />
          </View>
        )}
        {isDrawn(EMAIL) && (
          <View aria-hidden={position !== EMAIL} style={[styles.panel, at(EMAIL)]}>
            <NavBar height={NAVBAR_HEIGHT} pointerEvents="box-none">
              {back(EMAIL)}
              {help}
            </NavBar>
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const at = (panel: number) => ({ left: panel * FULL_WIDTH });

/**
 * The summary has no top padding and no height here: NavBarBuySummary adds TOP_INSET itself and
 * grows as it unfolds.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: FULL_WIDTH,
    /** Room for the open summary. What isn't drawn takes no touch. */
    height: TOP_INSET + FULL_HEIGHT,
    overflow: CLIPPED,
    pointerEvents: 'box-none',
  },
  strip: { width: PANELS * FULL_WIDTH, height: '100%', pointerEvents: 'box-none' },
  panel: {
    position: 'absolute',
    top: 0,
    width: FULL_WIDTH,
    height: TOP_INSET + NAVBAR_HEIGHT,
    paddingTop: TOP_INSET,
    pointerEvents: 'box-none',
  },
  summary: { position: 'absolute', top: 0, width: FULL_WIDTH, pointerEvents: 'box-none' },
});
