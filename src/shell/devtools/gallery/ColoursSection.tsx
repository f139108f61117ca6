/*
 * Draws each named colour as a disc and each theme as a framed label. Both lists are read from the
 * theme modules, so new entries appear without a change here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { availableThemes, fromType } from '../../../ui/theme/Themes';
import { Specimen } from './Specimen';

export function ColoursSection() {
  // Names are made readable for the caption: SALMON_MID becomes "salmon mid". The unchanged name
  // is the key.
  return (
    <>
      <Specimen label="The named colours">
        <View style={styles.swatches}>
          {Object.entries(Colors).map(([name, color]) => (
            <View key={name} style={styles.swatch}>
              <View style={[styles.disc, { backgroundColor: color }]} />
              <Text style={styles.name}>{name.toLowerCase().replaceAll('_', ' ')}</Text>
            </View>
          ))}
        </View>
      </Specimen>
      <Specimen label="The themes: background, companion colour, text">
        <View style={styles.themes}>
          {availableThemes.map((name) => {
            // One box shows all three colours of a theme: the fill is the background, the border
            // the companion colour and the caption the text colour.
            const { backgroundColor, secondaryColor, foregroundColor } = fromType(name);
            return (
              <View key={name} style={[styles.theme, { backgroundColor, borderColor: secondaryColor }]}>
                <Text style={{ fontFamily: Fonts.Euclid_Medium, color: foregroundColor }}>{name}</Text>
              </View>
            );
          })}
        </View>
      </Specimen>
    </>
  );
}

/**
 * At a width of 20% five swatches fit in a row. The thin grey border keeps the outline of a pale
 * disc visible.
 */
const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, rowGap: 12 },
  swatch: { width: '20%', alignItems: 'center', gap: 4 },
  disc: { width: 40, height: 40, borderRadius: 20, borderWidth: 1, borderColor: Colors.GREY_PALE },
  name: { fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLACK, textAlign: 'center' },
  themes: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 27, gap: 8 },
  theme: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 10, borderWidth: 3 },
});
