/*
 * Draws a scrolling page in four layers: a coloured ground, the safe area, a column and the scroll
 * view. The colour sits on the outermost layer, so it also shows behind the insets that the safe
 * area keeps free.
 */
import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppDimensions } from '../theme/AppDimensions';
import { frameStyles } from './frameStyles';

type Props = {
  ref?: Ref<ScrollView>;
  testID?: string;
  /**
   * Null and undefined both fall back to the page's testID with "-scrollview" added.
   */
  scrollViewTestID?: string | null;
  backgroundColor?: string;
  /**
   * Comes after the frame's own content style, so a vertical padding given here replaces the 10.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Starts the content below a header that doesn't scroll. */
  insetForFixedNavBar?: boolean;
  children?: ReactNode;
};

/** A page that scrolls. */
export const ScrollLayout = ({
  ref,
  testID = 'scrollLayout',
  scrollViewTestID,
  backgroundColor,
  contentContainerStyle,
  insetForFixedNavBar = false,
  children,
}: Props) => (
  <View testID={testID} style={[frameStyles.clip, { backgroundColor }]}>
    <SafeAreaView edges={['top', 'bottom']} style={frameStyles.fill}>
      <View testID={`${testID}-content`} style={[frameStyles.column, insetForFixedNavBar && styles.belowNavBar]}>
        <ScrollView
          ref={ref}
          testID={scrollViewTestID ?? `${testID}-scrollview`}
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          style={[frameStyles.fill, Platform.OS === 'ios' && frameStyles.openScrollArea]}
          contentContainerStyle={[styles.content, contentContainerStyle]}
        >
          {children}
        </ScrollView>
      </View>
    </SafeAreaView>
  </View>
);

/**
 * The header's height is enough as a margin here, because the safe area has already added the top
 * inset.
 */
const styles = StyleSheet.create({
  belowNavBar: { marginTop: AppDimensions.NAVBAR_HEIGHT },
  content: { flexGrow: 1, paddingVertical: 10 },
});
