/*
 * Frames a page for a SIM that is already in hand. The logo stays outside the animated part, so
 * only what lies under it fades and slides. Children and footer share one scroll view: they stand
 * at opposite ends when short and scroll together when tall.
 */
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedLogo, LOGO_TOP_SIZE, LOGO_TOP_Y } from '../../../ui/background/AnimatedLogo';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { CONTENT_TRANSITION_IN_OFFSET_Y } from '../../../ui/theme/SpringConfigs';

type Props = {
  testID: string;
  /** From 0 to 1 as the content comes in. */
  contentIn?: Animated.Value;
  children: ReactNode;
  /** Stays at the lower edge. */
  footer?: ReactNode;
};

/** The pages for somebody who has a SIM already: the logo, and under it what to do. */
export function RetailLayout({ testID, contentIn, children, footer }: Props) {
  // Without `contentIn` this is undefined, which a style array ignores, so the content stands
  // still at full opacity. At 0.5 it has half the opacity and half the offset.
  const motion = contentIn && {
    opacity: contentIn,
    transform: [
      { translateY: contentIn.interpolate({ inputRange: [0, 1], outputRange: [CONTENT_TRANSITION_IN_OFFSET_Y, 0] }) },
    ],
  };
  return (
    <View testID={testID} style={styles.page}>
      <AnimatedLogo />
      <Animated.View style={[styles.fill, motion]}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.belowLogo}
          contentContainerStyle={styles.content}
        >
          <View style={styles.part}>{children}</View>
          <View style={styles.part}>{footer}</View>
        </ScrollView>
      </Animated.View>
    </View>
  );
}

/**
 * `flexGrow` stretches short content to the height of the scroll view, which gives `space-between`
 * the room to push the footer down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PINK },
  fill: { flex: 1 },
  belowLogo: { marginTop: LOGO_TOP_Y + LOGO_TOP_SIZE + 8 },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 24,
    paddingTop: 24,
    paddingBottom: AppDimensions.BOTTOM_INSET + 20,
  },
  part: { width: '100%', alignItems: 'center' },
});
