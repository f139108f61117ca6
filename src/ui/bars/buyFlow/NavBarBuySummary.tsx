/*
 * A header band with a progress bar and a plan title, which unfolds into the full price over a
 * blurred page. Whether it is open is the parent's to say: taps only call onExpandedChange, and
 * the new isExpanded then starts an effect with two animations. One value fades and turns things,
 * the other sets the height of the fold. The overlay and the details are mounted only from the
 * start of opening until the fold has shut.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Keyboard, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { Blur } from '../../../native/blur';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { TouchableOpacityActionWrapper } from '../../buttons/TouchableOpacityActionWrapper';
import { PlanSummaryList } from '../../cards/plan/PlanSummaryList';
import { useBackButton } from '../../hooks/useBackButton';
import { IconFont } from '../../icons/IconFont';
import { useAnimatedValue } from '../../motion/useAnimatedValue';
import { useNativeDriver } from '../../motion/useNativeDriver';
import { AppDimensions, HEADER_CONDENSED_HEIGHT } from '../../theme/AppDimensions';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { ProgressBar } from '../ProgressBar';
import { promotionLines } from './promotionLines';

type Props = {
  progress?: number;
  isExpanded?: boolean;
  onExpandedChange?(isExpanded: boolean): void;
  /** Runs shortly after the summary has closed. */
  onCollapsed?(): void;
};

const { TOP_INSET, BOTTOM_INSET, FULL_WIDTH, FULL_HEIGHT, HORIZONTAL_INSET } = AppDimensions;
/**
 * Leaves room below the open summary, where a tap on the tint closes it. With a screen of 800,
 * insets of 40 and 30 and a header of 80, the details get 570 at most, and longer ones scroll.
 */
const MAX_DETAILS = FULL_HEIGHT - TOP_INSET - BOTTOM_INSET - 2 * HEADER_CONDENSED_HEIGHT;

/** The header of the pages that ask for details: how far the customer has come, and the chosen plan. A tap opens the whole price. */
export function NavBarBuySummary({
  progress = 0,
  isExpanded = false,
  onExpandedChange = () => {},
  onCollapsed = () => {},
}: Props) {
  const { planSummary, simType, simChannel, retailSimPrice } = useBuyContext(
    'planSummary',
    'simType',
    'simChannel',
    'retailSimPrice',
  );
  const summary = planSummary.data;
  // Without a plan among the products, or without its data text, the title falls back to "Your
  // plan".
  const plan = summary.responseData.purchasedProducts.find(({ type }) => type === 'PLAN');
  const data = plan?.appUserData?.productSummary?.dataInclusionText;
  // An empty string means that there is no such line, and its Text is left out.
  const { first, details, hint } = promotionLines(summary.promotionalText);

  // Two values, because opacity and rotation can run on the native driver but a height can't, and
  // one value can't be driven both ways. Both start at their end for the first isExpanded, so
  // nothing moves on mounting.
  const open = useAnimatedValue(isExpanded ? 1 : 0);
  const unfolded = useAnimatedValue(isExpanded ? 1 : 0);
  // Height of the content as the scroll view reports it, cut at MAX_DETAILS: 300 stays 300, 900
  // becomes 570 in the example above. It is 0 until the details have been mounted once, and the
  // fold can't open before it is known.
  const [detailsHeight, setDetailsHeight] = useState(0);
  // Not simply the opposite of isExpanded: it stays false while the fold is closing, or the
  // details would vanish at the first moment of it.
  const [isClosed, setClosed] = useState(!isExpanded);
  const [isFading, setFading] = useState(false);
  // Tells a real closing from the first run of the effect, which also ends with isExpanded false
  // when the summary starts closed. Without it, onCollapsed would run on mounting.
  const wasExpanded = useRef(isExpanded);

  // An effect event, so the effect needn't depend on onCollapsed. A parent that passes a new
  // function at each render would otherwise restart the animations. The 50 ms count from the end
  // of the 250 ms fade, so the call comes about 300 ms after closing begins, while the fold takes
  // 350.
  const tellCollapsed = useEffectEvent(() => void setTimeout(onCollapsed, 50));
  useEffect(() => {
    const toValue = isExpanded ? 1 : 0;
    const easing = Easing.out(Easing.ease);
    if (isExpanded) {
      Keyboard.dismiss();
      // The details must be mounted before they can unfold and report their height.
      setClosed(false);
    }
    Animated.timing(unfolded, { toValue, duration: 350, easing, useNativeDriver: false }).start(({ finished }) => {
      // If the summary is opened again halfway, the closing run ends with finished false and the
      // details stay.
      if (finished && !isExpanded) setClosed(true);
    });
    setFading(true);
    Animated.timing(open, { toValue, duration: 250, easing, useNativeDriver }).start(({ finished }) => {
      if (finished) setFading(false);
      if (finished && !isExpanded && wasExpanded.current) tellCollapsed();
      // Must come after the test above, which needs the previous value. It also runs for a cut-off
      // animation: opened and closed again after 100 ms, the summary still counts as having been
      // open, and the closing is told.
      wasExpanded.current = isExpanded;
    });
  }, [isExpanded, open, unfolded]);

  useBackButton(() => onExpandedChange(false), isExpanded);

  // Runs against open: at 0.25 the progress bar and the promotion lines are still at 0.75. They
  // give way as the title row rises and the details repeat the promotion.
  const fading = { opacity: open.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) };
  const turn = { transform: [{ rotate: open.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }) }] };
  // Made anew at each render, so a height reported during the opening changes the end of the fold
  // without a new animation.
  const height = unfolded.interpolate({ inputRange: [0, 1], outputRange: [0, detailsHeight] });

  return (
    <>
      {!isClosed && (
        <Animated.View style={[styles.overlay, { opacity: open }]}>
          {/* Browsers blur nothing while it fades in, and begin only with another amount. */}
          <Blur amount={isFading ? 6 : 7} style={StyleSheet.absoluteFill} />
          <Pressable
            role="button"
            aria-label="Close the summary"
            disabled={!isExpanded}
            onPress={() => onExpandedChange(false)}
            style={styles.tint}
          />
        </Animated.View>
      )}
      <View style={styles.box}>
        <View style={styles.band}>
          <Animated.View style={[styles.progress, fading]}>
            <ProgressBar progress={progress} disableBoundingBox />
          </Animated.View>
          <TouchableOpacityActionWrapper
            testID="buy-summary-header"
            aria-expanded={isExpanded}
            activeOpacity={0.7}
            onPress={() => onExpandedChange(!isExpanded)}
            style={[styles.row, isExpanded && styles.raised]}
          >
            <Text numberOfLines={2} maxFontSizeMultiplier={1.4} style={styles.title}>
              {data ? `${data} mobile plan` : 'Your plan'}
            </Text>
            <Animated.View style={[styles.promotions, fading]}>
              {first !== '' && (
                <Text maxFontSizeMultiplier={1.4} style={styles.promotion}>
                  {first}
                </Text>
              )}
              {hint !== '' && (
                <Text numberOfLines={2} maxFontSizeMultiplier={1.4} style={styles.hint}>
                  {hint}
                </Text>
              )}
            </Animated.View>
            <View style={styles.chevron}>
              <Animated.View style={[styles.disc, { opacity: open }]} />
              <Animated.View style={turn}>
                <IconFont iconRef="chevron_down" size={36} />
              </Animated.View>
            </View>
          </TouchableOpacityActionWrapper>
          {!isClosed && (
            <Animated.View style={[styles.fold, { height }]}>
              <ScrollView
                testID="buy-summary-details"
                bounces={false}
                showsVerticalScrollIndicator={false}
                style={styles.scroll}
                contentContainerStyle={styles.details}
                onContentSizeChange={(_, contentHeight) => setDetailsHeight(Math.min(contentHeight, MAX_DETAILS))}
              >
                <PlanSummaryList
                  data={summary}
                  eSIM={simType === SIMTypeEnum.ESIM}
                  showSimType={simChannel === SIMChannelEnum.NON_RETAIL}
                  retailCredit={retailSimPrice}
                  showAddPromoCode={false}
                  itemStyle={styles.item}
                />
                <View style={styles.line} />
                <View style={styles.promotionDetails}>
                  {first !== '' && <Text style={styles.largePromotion}>{first}</Text>}
                  {details !== '' && <Text style={styles.smallPromotion}>{details}</Text>}
                </View>
              </ScrollView>
            </Animated.View>
          )}
        </View>
      </View>
    </>
  );
}

const text = { fontFamily: Fonts.Euclid_Regular, color: Colors.BLACK };
/**
 * The "as const" keeps the literal type; as a plain string, textAlign wouldn't fit a text style.
 */
const right = { textAlign: 'right' } as const;

/**
 * Closed, the row's margin of 16 and its height add up to the condensed header. Raised, it loses
 * the margin, and the band's minHeight keeps the header from shrinking while the fold is still
 * low. The fold's negative margins cancel the band's padding, so the details scroll across the
 * full width and bring the inset back themselves.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, width: FULL_WIDTH, height: FULL_HEIGHT },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(230, 230, 235, 0.5)', cursor: 'auto' },
  box: { width: FULL_WIDTH, paddingTop: TOP_INSET, backgroundColor: Colors.WHITE },
  band: { minHeight: HEADER_CONDENSED_HEIGHT, paddingHorizontal: HORIZONTAL_INSET, backgroundColor: Colors.SALMON },
  progress: { position: 'absolute', top: 8, left: HORIZONTAL_INSET, right: HORIZONTAL_INSET },
  row: { height: HEADER_CONDENSED_HEIGHT - 16, marginTop: 16, flexDirection: 'row', alignItems: 'center' },
  raised: { marginTop: 0 },
  title: { flexShrink: 1, fontFamily: Fonts.Euclid_SemiBold, fontSize: 14, color: Colors.BLACK },
  promotions: { flex: 1, marginLeft: 12 },
  promotion: { ...text, ...right, fontFamily: Fonts.Euclid_SemiBold, fontSize: 12 },
  hint: { ...text, ...right, fontSize: 10 },
  chevron: { width: 36, height: 36, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', width: 24, height: 24, borderRadius: 12, backgroundColor: Colors.WHITE },
  fold: { marginHorizontal: -HORIZONTAL_INSET, overflow: 'hidden' },
  scroll: { maxHeight: MAX_DETAILS },
  details: { paddingHorizontal: HORIZONTAL_INSET },
  item: { minHeight: 40, paddingHorizontal: 0, paddingTop: 4, paddingBottom: 5 },
  line: { height: 1, marginVertical: 10, backgroundColor: Colors.BLACK, opacity: 0.15 },
  promotionDetails: { paddingBottom: 16 },
  largePromotion: { ...text, ...right, fontFamily: Fonts.Euclid_Medium, fontSize: 18 },
  smallPromotion: { ...text, ...right, marginTop: 4, fontSize: 12, lineHeight: 18 },
});
