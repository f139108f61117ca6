/*
 * Draws each key of glyphs.json with IconFont and writes the name beneath it. The JSON is the only
 * list, so a glyph added there appears here without a change.
 */
import { StyleSheet, Text, View } from 'react-native';
import glyphs from '../../../ui/icons/glyphs.json';
import { IconFont } from '../../../ui/icons/IconFont';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { Specimen } from './Specimen';

export function IconsSection() {
  return (
    <Specimen label="Every glyph by its name">
      <View style={styles.glyphs}>
        {Object.keys(glyphs).map((name) => (
          <View key={name} style={styles.glyph}>
            <IconFont iconRef={name} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </Specimen>
  );
}

/**
 * Five glyphs of 20% fill a row exactly. A gap between columns would push the fifth onto the next
 * row, which is why only rowGap is set.
 */
const styles = StyleSheet.create({
  glyphs: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 4, rowGap: 16 },
  glyph: { width: '20%', alignItems: 'center', gap: 4 },
  name: { fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLUE },
});
