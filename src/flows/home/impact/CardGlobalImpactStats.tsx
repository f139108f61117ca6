/*
 * Draws a card with the trees of everybody, the customer's own trees and, when useMyLevel returns
 * one, the headline and text of the level reached. The total comes from the dashboard store, the
 * customer's count from the loyalty points in the service store. Both go through Count, which
 * leaves the formatting to treeCount.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { treesLabel } from '../../../ui/cards/impact/treesLabel';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { treeCount } from './treeCount';
import { useMyLevel } from './useMyLevel';

/**
 * A count may be a string such as "1m+", which is shown as it stands.
 */
type CountProps = { count: number | string | null; label: string; more?: string };

/**
 * 1234 is drawn as "1,234". For 0 and null treeCount gives an empty string, so the number is left
 * out and the label stands alone. treesLabel receives the raw count, not the formatted one.
 * `accessible` makes the texts one element for screen readers.
 */
const Count = ({ count, label, more }: CountProps) => (
  <View accessible style={styles.count}>
    {treeCount(count) ? <StyledText style={styles.number}>{treeCount(count)}</StyledText> : null}
    <StyledText style={styles.strong}>{treesLabel(label, count)}</StyledText>
    {more && <StyledText style={styles.text}>{more}</StyledText>}
  </View>
);

/** The trees of everybody, and the customer's own among them. */
export function CardGlobalImpactStats({ testID = 'cardTracker', disableBoundingBox = false }) {
  // A total that is 0 or not there yet gives way to the configured constant.
  const totalTrees = useDashboardContext((dashboard) => dashboard.totalTrees);
  // Null while unknown. Number(null) is 0, so an unknown count looks the same as having no trees:
  // a label without a number.
  const myTrees = useServiceContext((store) => store.loyaltyPoints);
  const level = useMyLevel();
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox} style={styles.card}>
      <View style={styles.landscape}>
        <Picture name="treeIntersect" style={styles.ground} />
        <Picture name="treeArch" style={styles.trees} />
      </View>
      <View style={styles.body}>
        <Count count={totalTrees || AppConfig.constants.totalTrees} label={AppTexts.TIP_Trees} />
        <Count count={Number(myTrees)} label={AppTexts.TIP_YourTrees} more={AppTexts.TIP_YourTreesSub} />
        {level && (
          <>
            <StyledText style={styles.strong}>{level.headline}</StyledText>
            <CardSeparator style={styles.line} />
            <StyledText style={styles.text}>{level.text}</StyledText>
          </>
        )}
      </View>
    </Card>
  );
}

/**
 * The landscape lies behind the body, clipped to rounded corners, and lets touches through.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  landscape: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: 20,
    pointerEvents: 'none',
  },
  ground: { position: 'absolute', top: 70, bottom: 0, height: undefined },
  trees: { position: 'absolute', top: 10, height: 130 },
  body: { width: '100%', paddingTop: 96, paddingBottom: 28, paddingHorizontal: 30, alignItems: 'center' },
  count: { marginBottom: 22, alignItems: 'center' },
  number: { ...TextStyles.heading, fontSize: 40, lineHeight: 48 },
  strong: { ...TextStyles.strong, textAlign: 'center' },
  text: { ...TextStyles.small, textAlign: 'center' },
  line: { width: '70%', marginVertical: 12 },
});
