import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { PageTitle } from '../../../ui/text/PageTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { placeWindow, ScanMask } from '../../common/sim/ScanMask';

type Props = {
  title: string;
  subtitle: string;
  color: string;
  backgroundColor: string;
  /** What covers the picture outside the window. Without it nothing does. */
  maskColor?: string;
  /** Fills the screen, its middle in that of the window; a wide one fits into the window. */
  picture: ReactNode;
  isWide?: boolean;
  /** Stands at the bottom. */
  children: ReactNode;
};

/** A picture of the document, of which a window in the middle is seen, between the title and the button. */
export function PhotoLayout({ title, subtitle, color, backgroundColor, maskColor, picture, isWide, children }: Props) {
  const navigation = useAppNavigation();
  const [textEnd, setTextEnd] = useState(0);
  const [foot, setFoot] = useState<number>();
  // With the largest text the picture needs the room of the words. Screen readers still tell them.
  const hasRoomForTitle = foot === undefined || foot - textEnd >= WINDOW_HEIGHT / 2;
  const room = { textEnd: hasRoomForTitle ? textEnd : TOP, foot, windowHeight: WINDOW_HEIGHT };
  return (
    <View testID="activate-plan-type-page" style={[styles.page, { backgroundColor }]}>
      {!isWide && <View style={[styles.picture, { top: placeWindow(room).shift }]}>{picture}</View>}
      {maskColor && (
        <ScanMask {...room} color={maskColor} cornerColor={color}>
          {isWide && picture}
        </ScanMask>
      )}
      {hasRoomForTitle ? (
        <View style={styles.title} onLayout={({ nativeEvent: { layout } }) => setTextEnd(layout.y + layout.height)}>
          <PageTitle
            title={title}
            subtitle={subtitle}
            color={color}
            enforceMinimumHeight={false}
            style={styles.heading}
          />
        </View>
      ) : (
        <View accessible role="heading" aria-label={`${title}. ${subtitle}`} style={[styles.title, styles.unseen]} />
      )}
      <View style={styles.bottom} onLayout={({ nativeEvent: { layout } }) => setFoot(layout.y)}>
        {children}
      </View>
      <NavBarPage navigation={navigation} color={color} />
    </View>
  );
}

const { FULL_HEIGHT, TOP_INSET, BOTTOM_INSET, NAVBAR_HEIGHT } = AppDimensions;

const TOP = TOP_INSET + NAVBAR_HEIGHT;

/** A passport fits in. */
const WINDOW_HEIGHT = (FULL_HEIGHT - TOP_INSET - BOTTOM_INSET + 3 * NAVBAR_HEIGHT) / 4;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: FULL_HEIGHT - BOTTOM_INSET },
  title: { marginTop: TOP },
  /** On a small phone the text just ends above the window. */
  heading: { marginTop: 0 },
  /** Screen readers pass over what has no height. */
  unseen: { height: 1 },
  bottom: {
    position: 'absolute',
    bottom: BOTTOM_INSET + 45,
    width: '100%',
    paddingTop: 10,
    alignItems: 'center',
    gap: 10,
  },
});
