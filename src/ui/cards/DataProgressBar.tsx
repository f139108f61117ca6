import { StyleSheet, View } from 'react-native';
import { Picture } from '../pictures/Picture';
import { Colors } from '../theme/Colors';
import { DataHalf } from './DataHalf';

type Props = {
  /** Filled share of the plan's half, in percent. */
  progress?: number | string;
  /** Filled share of the data bank's half, in percent. */
  dbProgress?: number | string;
  planValue?: string;
  /** Gigabytes left of the plan's data. */
  CRBalance?: number | string;
  /** Gigabytes left in the data bank. */
  DBBalance?: number | string;
  color?: string;
  height?: number;
  borderRadius?: number;
  isPaused?: boolean;
};

/** The split pill of the plan card: the plan's own data and the data bank. */
export const DataProgressBar = ({
  progress = 0,
  dbProgress = 0,
  planValue = '',
  CRBalance = 0,
  DBBalance = 0,
  color = '#FFF2EF',
  height = 44,
  borderRadius = 22,
  isPaused = false,
}: Props) => (
  <View style={[styles.pill, { height, borderRadius }]}>
    <DataHalf
      share={progress}
      delay={0}
      iconRef="tarvel"
      iconSize={18}
      label={`Plan data | ${planValue}`}
      balance={CRBalance}
      {...{ color, isPaused }}
    />
    <View style={styles.divider} />
    <DataHalf
      share={dbProgress}
      delay={1}
      iconRef="databanking"
      iconSize={16}
      label="Data bank"
      balance={DBBalance}
      {...{ color, isPaused }}
    />
    <View style={styles.middle}>
      <View style={styles.plus}>
        <Picture name="plus" size={10} />
      </View>
    </View>
    {isPaused && <View style={styles.veil} />}
  </View>
);

const styles = StyleSheet.create({
  pill: { width: '100%', flexDirection: 'row', overflow: 'hidden' },
  divider: { width: 4, height: '100%', backgroundColor: Colors.WHITE },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  plus: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE,
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(244,244,244,0.7)' },
});
