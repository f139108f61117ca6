/*
 * Draws the header as a strip of full-width cells inside a clipping bar and moves the strip
 * sideways to the cell in front. Whether the page params carry a title key decides both the target
 * of the animation and which cell is marked as in view. The last title is kept in state, so the
 * title cell still has its text while it leaves. A plan change puts an extra cell at the front of
 * the strip, which shifts the places of the others by one.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { AppNavigation, PageParams } from '../../base/routeParams';
import { platform } from '../../native/device';
import { openHelp } from '../../stores/EventBus';
import { BarControl } from '../../ui/bars/BarControl';
import { NavBar } from '../../ui/bars/NavBar';
import { HelpButton } from '../../ui/help/HelpButton';
import { IconFont } from '../../ui/icons/IconFont';
import { transitionSpec } from '../../ui/motion/transitionSpec';
import { useAnimatedValue } from '../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../ui/motion/useNativeDriver';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { Fonts } from '../../ui/theme/Fonts';

type Props = {
  /** Of the page in front. One with a title, even an empty one, turns the header to its title. */
  params?: PageParams & { navToEditPlanPage?: boolean };
  /**
   * Leaves the back button out of the help cell, since a first page has nothing to go back to.
   */
  isFirstPage: boolean;
  navigation: AppNavigation;
};

/**
 * It reads styles, which is defined further down; that works because the lookup happens on
 * rendering, after the module has loaded.
 */
const Back = ({ onPress, disabled }: { onPress: () => void; disabled?: boolean }) => (
  <BarControl testID="nav-back-button" kind="back" disabled={disabled} onPress={onPress} style={styles.back} />
);

const Help = () => <HelpButton testID="nav-help-button" onPress={openHelp} />;

/** In a browser the keyboard must not reach what has slid away. */
const away: object = { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '450ms' };

type CellProps = { testID: string; isInView: boolean; children: ReactNode };

/**
 * Cells stay mounted out of view so that they can be seen sliding. That is why they must be hidden
 * from assistive technology explicitly.
 */
const Cell = ({ testID, isInView, children }: CellProps) => (
  <View testID={testID} aria-hidden={!isInView} style={[styles.cell, !isInView && away]}>
    {children}
  </View>
);

/** The header of the signed-in pages. Its cells lie side by side, and it slides to the one that the page in front needs. */
export function NavBarDashboard({ params = {}, isFirstPage, navigation }: Props) {
  // The presence of the key counts, not its value, so even an undefined navbarTitle makes a page
  // titled.
  const isTitled = 'navbarTitle' in params;
  // The update below runs during rendering, so React renders again with the new title before
  // anything is shown. The comparison is what keeps this from repeating without end.
  const [title, setTitle] = useState(params.navbarTitle);
  // A page without a title leaves the last one there, so that it doesn't vanish while it slides away.
  if (isTitled && params.navbarTitle !== title) setTitle(params.navbarTitle);

  const position = useAnimatedValue(0);
  // Runs on the first render and when isTitled changes. Moving between two titled pages changes
  // the text but starts no slide.
  useEffect(() => {
    const toValue = isTitled ? 1 : 0;
    Animated.timing(position, { ...transitionSpec.open.config, toValue, useNativeDriver }).start();
  }, [isTitled, position]);
  // Maps the position to a shift of one cell: with a width of 400, position 0.5 gives -200 and
  // position 1 gives -400.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, -AppDimensions.FULL_WIDTH] });

  // Phones with Android have a back button of their own.
  const back = platform === 'ios' && <Back disabled={params.isFrozen} onPress={() => navigation.pop()} />;
  const hasEditCell = params.navToEditPlanPage === true;
  // Places count from the left. Without the extra cell, help is 0 and title is 1; with it, Home is
  // 0, help is 1 and title is 2. An untitled plan change therefore shows Home.
  const isInView = (place: number) => place === (isTitled ? 1 : 0);
  return (
    <NavBar pointerEvents="box-none" style={styles.bar}>
      <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
        {hasEditCell && (
          <Cell testID="bar-dashboard-Home" isInView={isInView(0)}>
            <IconFont iconRef="logo" size={38} />
            <Back onPress={() => navigation.navigate('UpgradePlanPage')} />
          </Cell>
        )}
        <Cell testID="bar-dashboard-help" isInView={isInView(hasEditCell ? 1 : 0)}>
          {!isFirstPage && !isTitled && back}
          <Help />
        </Cell>
        <Cell testID="bar-dashboard-title" isInView={isInView(hasEditCell ? 2 : 1)}>
          {title ? (
            <StyledText role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
              {title}
            </StyledText>
          ) : (
            <Help />
          )}
          {back}
        </Cell>
      </Animated.View>
    </NavBar>
  );
}

/**
 * The cell width must equal the distance of the slide above, or the strip would stop between two
 * cells.
 */
const { FULL_WIDTH, TOP_INSET, NAVBAR_HEIGHT, HORIZONTAL_INSET } = AppDimensions;

/**
 * The header lies over the pages, so box-none lets presses on its empty parts through to them. The
 * title ignores touches altogether, as its box overlaps the area of the back button. Its line
 * height equals the bar height, which centres the single line vertically.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  strip: {
    position: 'absolute',
    top: TOP_INSET,
    left: 0,
    height: NAVBAR_HEIGHT,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  cell: {
    width: FULL_WIDTH,
    height: NAVBAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  back: { left: HORIZONTAL_INSET, width: 100, paddingLeft: 5 },
  title: {
    position: 'absolute',
    left: 70,
    right: 42,
    fontFamily: Fonts.Euclid_Medium,
    fontSize: 18,
    lineHeight: NAVBAR_HEIGHT,
    textAlign: 'right',
    color: Colors.BLACK,
    pointerEvents: 'none',
  },
});
