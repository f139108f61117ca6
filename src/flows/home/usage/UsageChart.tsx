/*
 * Draws usage rows as one bar per day and tells the day and amount of the bar that was pressed.
 * makeBars turns the rows into bars, and their number sets the step from one bar to the next. The
 * drawing, the list for screen readers, the day labels and the reading of a press all rest on that
 * same step, so they have to change together. The index of the pressed bar then decides both the
 * badge above the chart and the bar that turns black.
 */
import { useMemo, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';
import { AppTexts } from '../../../base/AppTexts';
import type { UsageHistoryRecord } from '../../../models/UsageRecord';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { highestOf, labelledBars, makeBars } from './usageBars';

const WIDTH = AppDimensions.FULL_WIDTH - 92 - 2 * AppDimensions.HORIZONTAL_INSET;
const HEIGHT = 160;
const LABEL_WIDTH = 50;
/**
 * The lines across the chart, in quarters of the highest value: 0 is the base and 4 the top.
 */
const SECTIONS = [0, 1, 2, 3, 4];

/** A bar and the space after it. */
const STEP = 9;
const DAYS_IN_MONTH = 31;

/** A month fits as a whole; more days are scrolled, since nobody could tell their bars apart. */
const sizeFor = (count: number) =>
  count > DAYS_IN_MONTH ? { step: STEP, width: count * STEP } : { step: Math.min(STEP, WIDTH / count), width: WIDTH };

/**
 * Draws a bar from its lower left corner, with a round top. A height of 80 and a width of 8 give a
 * radius of 4: the side goes up by 76, two arcs meet without a flat piece between them, and the
 * other side comes down by 76.
 */
const barShape = (x: number, height: number, width: number) => {
  // The radius is held to the height, as a larger one would make the sides of a low bar run
  // downwards, below the base. A bar without height gets a radius of 0.
  const r = Math.min(width / 2, height);
  return `M${x} ${HEIGHT}v${r - height}a${r} ${r} 0 0 1 ${r} ${-r}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - r}z`;
};

/** Under the middle of its bar, unless it would reach over an edge. */
function placeLabel(middle: number, width: number) {
  // With 40 bars the chart is 360 wide. The first bar has its middle at 5.5, so its label would
  // start at -19.5 and is moved to 1. The last has its middle at 356.5, so its label would start
  // at 331.5 and is moved back to 310, where the text is aligned to the right.
  const left = middle - LABEL_WIDTH / 2;
  if (left < 1) return { left: 1 };
  const end = width - LABEL_WIDTH;
  return left > end ? { left: end, textAlign: 'right' as const } : { left, textAlign: 'center' as const };
}

/** The data of each day. A press on a bar tells more about it. */
export function UsageChart({ rows }: { rows: UsageHistoryRecord[] }) {
  const days = useRef<ScrollView>(null);
  // An index into bars. Null means that nothing is chosen, since 0 is the first bar.
  const [chosen, setChosen] = useState<number | null>(null);
  const bars = useMemo(() => makeBars(rows), [rows]); // there can be thousands
  // This is at least 1 even without bars, so that heightOf can divide by it.
  const highest = highestOf(bars);
  // Without bars, WIDTH / 0 is Infinity, so the smaller value, STEP, still gives a usable step.
  const { step, width } = sizeFor(bars.length);
  const labels = labelledBars(bars.length, Platform.OS !== 'android');
  // The heights follow the rounded figures that the badge shows: 1.5 on a scale up to 2 becomes
  // 120 of 160.
  const heightOf = (value: string) => (HEIGHT * Number(value)) / highest;
  const colorOf = (i: number) => (i === chosen ? Colors.BLACK : i % 2 ? Colors.SALMON_LIGHT : Colors.SALMON);
  // The first bar starts at 1, hence the subtraction: with a step of 9, a press at 100 gives 99 /
  // 9, which is index 11. A press left of the bars counts for the first one, and a press in the
  // free space to their right for the last.
  const barAt = (x: number) => Math.max(0, Math.min(bars.length - 1, Math.floor((x - 1) / step)));
  const selected = chosen === null ? undefined : bars[chosen];
  return (
    <View style={styles.chart}>
      <View style={styles.top}>
        <StyledText style={styles.highest}>{bars.length ? `${highest} GB` : ''}</StyledText>
        {selected && (
          <View aria-live="polite" style={styles.badge}>
            <StyledText style={styles.badgeDay}>{selected.day}</StyledText>
            <StyledText style={styles.value}>{`${selected.value} GB`}</StyledText>
          </View>
        )}
      </View>
      <ScrollView
        ref={days}
        horizontal
        alwaysBounceHorizontal={false}
        onContentSizeChange={() => days.current?.scrollToEnd({ animated: false })} // the newest matter most
      >
        <View style={{ width }}>
          <View>
            <Svg width={width} height={HEIGHT} aria-hidden>
              {SECTIONS.map((section) => {
                // The half keeps lines of thickness 1 wholly inside the drawing: the lowest lies
                // at 159.5 and the highest at 0.5.
                const y = HEIGHT - 0.5 - (section * (HEIGHT - 1)) / 4;
                return <Line key={section} x1={0} x2={width} y1={y} y2={y} stroke={Colors.GREY_MID} strokeWidth={1} />;
              })}
              {bars.map(({ value }, i) => (
                <Path key={i} d={barShape(1 + i * step, heightOf(value), step - 1)} fill={colorOf(i)} />
              ))}
            </Svg>
            {/* Bars are too thin to be pressed one by one, so the whole chart takes the press. */}
            <View
              style={styles.days}
              onStartShouldSetResponder={() => bars.length > 0}
              onResponderRelease={({ nativeEvent }) => setChosen(barAt(nativeEvent.locationX))}
            >
              <View
                role="list"
                aria-label={bars.length ? AppTexts.UHGP_DataHeader : AppTexts.UHGP_EmptyLabel}
                style={styles.bars}
              >
                {bars.map(({ day, value }, i) => (
                  <View key={i} accessible role="listitem" aria-label={`${day}: ${value} GB`} style={{ width: step }} />
                ))}
              </View>
            </View>
          </View>
          <View aria-hidden style={styles.labels}>
            {labels.map((i) => (
              <StyledText key={i} style={[styles.label, placeLabel(1 + (i + 0.5) * step, width)]}>
                {bars[i].day}
              </StyledText>
            ))}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * With box-only the days layer itself receives the press instead of one of the views in it, so
 * that locationX counts from the left edge of the whole chart, as barAt expects.
 */
const styles = StyleSheet.create({
  chart: { width: WIDTH },
  top: { height: 50, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  highest: { ...TextStyles.fine },
  badge: { marginBottom: 8, paddingVertical: 4, paddingHorizontal: 10, borderRadius: 8, backgroundColor: Colors.BLACK },
  days: { ...StyleSheet.absoluteFill, pointerEvents: 'box-only' },
  bars: { flex: 1, flexDirection: 'row' },
  badgeDay: { ...TextStyles.small, lineHeight: 15, color: Colors.WHITE },
  value: { ...TextStyles.strong, lineHeight: 17, color: Colors.WHITE },
  labels: { height: 20, marginTop: 4 },
  label: {
    position: 'absolute',
    width: LABEL_WIDTH,
    fontFamily: Fonts.Euclid_Medium,
    fontSize: 10,
    color: Colors.BLACK,
  },
});
