/*
 * Shows the customer's number of trees and the overall total in front of a drawn landscape, with a
 * footer that calls onPress. The customer's points come from the service store and serve twice: as
 * the large figure and, together with the donated points, as input to `forest`, which returns a
 * name and a position for each tree to draw. The landscape comes first so that the texts lie over
 * it, and it is hidden from screen readers and lets touches through.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Picture } from '../../pictures/Picture';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { cardStyles } from '../cardStyles';
import { forest } from './forest';
import { Stat } from './Stat';

type Props = {
  testID?: string;
  title?: string | null;
  /**
   * Left out with its margin when empty, unlike the title, whose line is drawn either way.
   */
  text?: string | null;
  /** Trees of all customers; 0 while nobody knows. */
  totalNumber?: number;
  onPress?: () => void;
  disableBoundingBox?: boolean;
};

/** The trees that were planted for the customer, and for everybody. */
export function CardImpactStats({
  testID = 'cardTracker',
  title,
  text,
  totalNumber = 0,
  onPress = () => {},
  disableBoundingBox,
}: Props) {
  const points = useServiceContext((service) => service.loyaltyPoints);
  // Affects only the trees drawn; no figure on the card shows it.
  const donatedPoints = useServiceContext((service) => service.donatedPoints);
  // A totalNumber of 0 falls back to the total in AppConfig. The trees use their x as key, so
  // `forest` must not return the same x twice.
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox} style={styles.card}>
      <View style={styles.area}>
        <View aria-hidden style={styles.landscape}>
          <Picture name="treeIntersect" style={styles.ground} />
          {forest(points, donatedPoints).map(({ x, y, name }) => (
            <Picture key={x} name={name} size={39} style={[styles.tree, { marginLeft: x, marginTop: y }]} />
          ))}
        </View>
        <Text style={[cardStyles.strong, styles.title]}>{title}</Text>
        <Stat value={points} largeNumber label={AppTexts.CIS_MyStatLabel} desc={AppTexts.CIS_MyStatCounting} />
        <Stat value={totalNumber || AppConfig.constants.totalTrees} desc={AppTexts.CIS_TotalStatLabel} />
        {text ? <Text style={[cardStyles.small, styles.text]}>{text}</Text> : null}
      </View>
      <CardFooter iconRef="play" label={AppTexts.CIS_FooterLabel} onPress={onPress} />
    </Card>
  );
}

/**
 * Trees are placed from the middle of the area, 84 below its top: an x of -60 puts a tree's left
 * edge 60 left of the centre. `area` clips the landscape and repeats the card's upper corners for
 * that.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 0 },
  area: { width: '100%', paddingTop: 10, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  landscape: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  ground: { position: 'absolute', bottom: 0, height: '68%' },
  tree: { position: 'absolute', top: 84, left: '50%' },
  title: { marginTop: 10, marginBottom: 62, textAlign: 'center' },
  text: { marginBottom: 20, paddingHorizontal: 30, textAlign: 'center' },
});
