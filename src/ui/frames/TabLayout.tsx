/*
 * Frames a tab page: a heading with the title and perhaps the mobile number, then the page's
 * content, all in one scroll view. The number comes from the activation store, while the title and
 * the state of refreshing come from the caller. The bars lie over the page, so paddings built from
 * their heights keep the content clear of them.
 */
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FormatMobile } from '../../models/formatters/FormatMobile';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { frameStyles } from './frameStyles';

type Props = {
  title?: string | null;
  /**
   * Changes the font and its size, from 24 to 16; the left margin stays.
   */
  hasSmallTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** Shows the customer's mobile number once the service is active. */
  showNumber?: boolean;
  /** Runs when the page is pulled down. */
  onRefresh?: (() => void) | null;
  /**
   * The caller owns this flag: it has to turn true when a refresh starts and false when it ends,
   * or the spinner won't match the work.
   */
  refreshing?: boolean;
  children?: ReactNode;
  testID?: string;
};

/** The frame of the tabs that a signed-in customer sees. */
export function TabLayout({
  title,
  hasSmallTitle = false,
  titleStyle,
  showNumber = true,
  onRefresh,
  refreshing = false,
  children,
  testID = 'tabLayout',
}: Props) {
  // Null until activation is completed, which hides the number even if the store already holds
  // one.
  const number = useActivateContext(({ service }) => (service.isActivationCompleted ? service.msisdn : null));
  // The number takes over the title's final left margin, so both stay in line when a caller moves
  // the title: 39 by default, 20 if titleStyle says 20.
  const { marginLeft } = StyleSheet.flatten([styles.title, titleStyle]);
  return (
    <SafeAreaView edges={['top']} style={frameStyles.clip}>
      <View testID={testID} style={[frameStyles.column, styles.above]}>
        <ScrollView
          style={[frameStyles.fill, focusInView]}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          bounces={Boolean(onRefresh)}
          overScrollMode="never"
          refreshControl={
            onRefresh ? (
              <RefreshControl
                refreshing={refreshing}
                onRefresh={onRefresh}
                tintColor={Colors.BLACK}
                colors={[Colors.BLACK]}
              />
            ) : undefined
          }
        >
          <View style={styles.heading}>
            <View style={styles.beside}>
              {Boolean(title) && (
                <Text role="heading" style={[styles.title, hasSmallTitle && styles.smallTitle, titleStyle]}>
                  {title}
                </Text>
              )}
            </View>
            {showNumber && number ? <Text style={[styles.number, { marginLeft }]}>{FormatMobile(number)}</Text> : null}
          </View>
          {children}
        </ScrollView>
      </View>
    </SafeAreaView>
  );
}

/**
 * Read once when the module loads, so the styles below keep these sizes from then on.
 */
const { CONTENT_HEIGHT, NAVBAR_HEIGHT, TABBAR_HEIGHT, BOTTOM_INSET } = AppDimensions;

/** Browsers scroll a control that gets the focus clear of the bars that lie over the page. */
const focusInView: object = {
  scrollPaddingTop: NAVBAR_HEIGHT + 4,
  scrollPaddingBottom: TABBAR_HEIGHT + BOTTOM_INSET + 24,
};

/**
 * The last content must scroll clear of the tab bar: with a bottom inset of 34 it gets the bar's
 * height plus 54, without an inset the bar's height plus 30.
 */
const styles = StyleSheet.create({
  above: { zIndex: 1 },
  content: { minHeight: CONTENT_HEIGHT, paddingBottom: TABBAR_HEIGHT + (BOTTOM_INSET ? BOTTOM_INSET + 20 : 30) },
  heading: { paddingRight: 80 },
  /** In line with the help glyph of the header that floats over the page. */
  beside: { minHeight: NAVBAR_HEIGHT, paddingVertical: 6, justifyContent: 'center' },
  title: { marginLeft: 39, fontFamily: Fonts.Euclid_SemiBold, fontSize: 24, color: Colors.BLACK },
  smallTitle: { fontFamily: Fonts.Euclid_Regular, fontSize: 16 },
  number: {
    marginTop: -6,
    minHeight: 20,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    color: Colors.BLACK,
    opacity: 0.5,
  },
});
