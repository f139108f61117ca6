/*
 * Draws the card's data figure in one of three layouts, chosen by figure.kind. The figure arrives
 * ready to read, except for the usage of an unlimited plan, which comes from the usage summary
 * provider. That usage is asked for when the app returns with stale data, and a blank keeps its
 * place until it is known.
 */
import { StyleSheet, View } from 'react-native';
import { useSDKContext } from '../../../client/SDKContext';
import { DataProgressBar } from '../../../ui/cards/DataProgressBar';
import { useOnAppReturnIfStale } from '../../../ui/hooks/useOnAppReturnIfStale';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { useUsageSummaryDataProvider } from '../service/useUsageSummaryDataProvider';
import type { PlanCardContent } from './planCardContent';

/**
 * Taken from what planCard returns, so a kind added or changed there shows up here as a type
 * error.
 */
type Figure = PlanCardContent['figure'];

/** The one large number of the home. */
const Gigabytes = ({ value, after, isFaint = false }: { value: string; after?: string; isFaint?: boolean }) => (
  <View accessible style={[styles.line, isFaint && styles.faint]}>
    <StyledText maxFontSizeMultiplier={1.4} style={styles.number}>
      {value}
    </StyledText>
    <StyledText style={styles.unit}>GB</StyledText>
    {after && <StyledText style={styles.after}>{after}</StyledText>}
  </View>
);

/**
 * The amount is faint, but the lock stands beside Gigabytes and not inside it, so it keeps its
 * full strength.
 */
function LockedBank({ gigabytes }: { gigabytes: string }) {
  return (
    <View style={styles.box}>
      <View style={styles.title}>
        <Picture name="bank" size={22} />
        <StyledText style={styles.strong}>Your data bank</StyledText>
      </View>
      <View style={styles.line}>
        <Gigabytes value={gigabytes} isFaint />
        <Picture name="lockDataBank" size={26} label="Locked" style={styles.lock} />
      </View>
    </View>
  );
}

/** How much data there is: what is left, what was used of unlimited data, or what a plan that has ended left banked. */
export function PlanCardDataFigure({ figure }: { figure: Figure }) {
  // A plan without a limit has no rest to show, only what was used.
  const { unlimitedDataUsage, load } = useUsageSummaryDataProvider(useSDKContext((sdk) => sdk.clientRef));
  // The hooks stand above the early returns because React needs the same hooks in the same order
  // on each render, while figure.kind can change between two renders. Other kinds skip load, as
  // they don't show this usage.
  useOnAppReturnIfStale(() => figure.kind === 'used' && load());
  // From here on each return narrows figure to fewer kinds, so a layout can read only the fields
  // its own kind has.
  if (figure.kind === 'locked') return <LockedBank gigabytes={figure.gigabytes} />;
  // An empty or absent usage shows the blank, while the text "0" counts as known and reads 0.0.
  // Text such as "12.34" becomes 12.3, and text that doesn't start with a number falls back to
  // 0.0.
  if (figure.kind === 'used') {
    return (
      <View style={styles.box}>
        <StyledText style={styles.unlimited}>Unlimited data</StyledText>
        {unlimitedDataUsage ? (
          <Gigabytes value={(Number.parseFloat(unlimitedDataUsage) || 0).toFixed(1)} after="Used" isFaint />
        ) : (
          <View style={styles.unknown} />
        )}
        {figure.renewal && <StyledText style={styles.renewal}>{figure.renewal}</StyledText>}
      </View>
    );
  }
  // What remains is the kind 'available'. Its bar object is spread into DataProgressBar, so the
  // names of its fields must stay those of the bar's props. A renewal or speed note that is null
  // leaves no gap.
  return (
    <View style={styles.box}>
      <Gigabytes value={figure.gigabytes} after="Available" />
      {figure.renewal && <StyledText style={styles.renewal}>{figure.renewal}</StyledText>}
      <View style={styles.bar}>
        <DataProgressBar {...figure.bar} height={44} borderRadius={22} color="#FFF2EF" />
      </View>
      {figure.speedNote && <StyledText style={styles.speed}>{figure.speedNote}</StyledText>}
    </View>
  );
}

/**
 * A line aligns on the baseline, so the small unit stands at the foot of the large number, and it
 * wraps when enlarged text gets too wide. The lock has no text to align by and is centred instead.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 22 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  faint: { opacity: 0.5 },
  number: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 48, lineHeight: 56, color: Colors.BLACK },
  unit: { ...TextStyles.heading, marginLeft: 3, marginRight: 8 },
  after: TextStyles.body,
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  strong: TextStyles.strong,
  lock: { alignSelf: 'center', marginLeft: 4 },
  /** As high as the number that takes its place. */
  unknown: { height: 56 },
  unlimited: { ...TextStyles.heading, fontSize: 24, lineHeight: 32 },
  renewal: { ...TextStyles.small, marginTop: 2 },
  bar: { marginTop: 18 },
  speed: { ...TextStyles.small, marginTop: 14, textAlign: 'center' },
});
