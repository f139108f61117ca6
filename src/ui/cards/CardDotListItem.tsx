/*
 * Draws a heading with a bulleted list under it, or nothing at all when there are no items, so the
 * heading can't stand alone. The heading is a CardTodoItem that gets isActive but no onPress: its
 * label is bold and undimmed, yet it has no arrow and no press action.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { CardTodoItem } from './CardTodoItem';

type Props = {
  testID?: string;
  iconRef?: string | null;
  label?: string | null;
  /**
   * Null, undefined and an empty list hide the heading too. Rows are keyed by index, so equal
   * strings may repeat.
   */
  items?: readonly string[] | null;
  style?: StyleProp<ViewStyle>;
};

/** A heading and a dotted list under it. */
export const CardDotListItem = ({ testID = 'cardDotListItem', iconRef, label, items, style }: Props) =>
  items?.length ? (
    <View testID={testID} style={[styles.block, style]}>
      <CardTodoItem iconRef={iconRef} label={label} isActive style={styles.heading} />
      <View style={styles.list}>
        {items.map((item, i) => (
          <View key={i} style={styles.item}>
            <View style={styles.dot} />
            <Text style={styles.text}>{item}</Text>
          </View>
        ))}
      </View>
    </View>
  ) : null;

/**
 * The dot's centre lies 7 + 2.5 = 9.5 below the top of the text, about the middle of its first 18
 * high line, so it stays beside that line when an item wraps.
 */
const styles = StyleSheet.create({
  block: { width: '100%', minHeight: 85, paddingHorizontal: 22, paddingBottom: 15 },
  heading: { paddingLeft: 0, paddingRight: 0 },
  list: { marginTop: -5, marginLeft: 25 },
  item: { flexDirection: 'row', paddingVertical: 5 },
  dot: { width: 5, height: 5, marginTop: 7, marginRight: 10, borderRadius: 2.5, backgroundColor: Colors.BLACK },
  text: { flex: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 18, color: Colors.BLACK },
});
