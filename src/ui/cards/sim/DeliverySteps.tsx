/*
 * Draws the delivery steps side by side, with a dotted line leading to each one but the first. A
 * step is marked when its index equals `current`, so a value outside the list, such as -1, marks
 * none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '../../pictures/Picture';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { deliverySteps } from './delivery';

/**
 * Six dots for each line; the numbers serve only as keys.
 */
const dots = [0, 1, 2, 3, 4, 5];

/** The way of a SIM to the customer. Only the step that it has reached is marked. */
export const DeliverySteps = ({ current }: { current: number }) => (
  <View style={styles.steps}>
    {deliverySteps.map((label, i) => (
      <View key={label} accessible style={styles.step}>
        {i > 0 && (
          <View style={styles.way}>
            {dots.map((dot) => (
              <View key={dot} style={styles.dot} />
            ))}
          </View>
        )}
        <View style={styles.marker}>
          {i === current ? <Picture name="tick" size={27} label="Now" /> : <View style={styles.station} />}
        </View>
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
);

/**
 * Steps have equal widths, so a line from -50% to 50% runs from the middle of the step before to
 * the middle of this one. The padding of 17 clears half of the 27-wide tick, 13.5, at both ends.
 */
const styles = StyleSheet.create({
  steps: { width: '100%', flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  /** From the marker before to this one. */
  way: {
    position: 'absolute',
    top: 12,
    left: '-50%',
    right: '50%',
    paddingHorizontal: 17,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: Colors.GREY },
  marker: { height: 27, justifyContent: 'center' },
  station: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: Colors.GREY },
  label: { maxWidth: 80, fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLACK, textAlign: 'center' },
});
