/*
 * Lists the drawings with their names in two groups, split by natural width and each drawn at one
 * size. The lists are worked out once, on import, from the keys of drawings.
 */
import { StyleSheet, Text, View } from 'react-native';
import { drawings, type PictureName } from '../../../ui/pictures/drawings';
import { Picture } from '../../../ui/pictures/Picture';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { Specimen } from './Specimen';

/**
 * Object.keys yields plain strings, so the cast is needed to look up drawings by name.
 */
const names = Object.keys(drawings) as PictureName[];
const small = names.filter((name) => drawings[name].width < 100);
/**
 * A width of exactly 100 counts as large. Names ending in one of these suffixes are left out
 * unless they start with NSW or VIC: 'QLD_dob' would go, 'NSW_dob' would stay.
 */
const large = names.filter(
  (name) => drawings[name].width >= 100 && !/^(?!NSW|VIC).*_(name|dob|licence_number|card_number)$/.test(name),
);

const row = (shown: PictureName[], size: number) => (
  <View style={styles.pictures}>
    {shown.map((name) => (
      <View key={name} style={styles.picture}>
        <Picture name={name} size={size} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

export function PicturesSection() {
  return (
    <>
      <Specimen label="Marks">{row(small, 48)}</Specimen>
      <Specimen label="Larger pictures" on={Colors.PINK}>
        {row(large, 160)}
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', padding: 16, gap: 14, alignItems: 'flex-end' },
  picture: { alignItems: 'center', gap: 4 },
  name: { fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLUE },
});
