import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { getNodeText } from '../../models/formatters/getNodeText';
import { reportPress } from '../buttons/reportPress';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { CardSeparator } from './CardSeparator';
import { cardStyles } from './cardStyles';
import { LineItemContent, type LineItemContentProps } from './LineItemContent';

type Props = LineItemContentProps & {
  /** A caption above the label. It is all that a press reports, since the label may be the customer's own data. */
  title?: ReactNode;
  showSeparator?: boolean;
  /** For rows that stand close together. */
  isCompact?: boolean;
  onPress?: (() => void) | null;
  isDisabled?: boolean;
  hideArrow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The main row of cards: a glyph, a label and an amount, or a caption above its value. */
export function CardLineItem({
  testID = 'cardLineItem',
  title,
  showSeparator = false,
  isCompact = false,
  onPress,
  isDisabled = false,
  hideArrow = false,
  onSeeMorePress,
  style,
  ...content
}: Props) {
  const { label, iconRef, iconImage, onRemovePress } = content;
  const seeMore =
    onSeeMorePress &&
    (() => {
      Actioner.trigger(keyDefs.CTA_CLICK, { cta_text: label });
      onSeeMorePress();
    });
  const isPressable = Boolean(onPress) && !isDisabled;
  const hasCaption = Boolean(title && label);
  const isTopAligned = !hasCaption && Boolean(iconRef || iconImage);
  const look = [cardStyles.row, styles.row, isCompact && styles.compact, isTopAligned && styles.topAligned, style];
  const row = (
    <>
      {hasCaption ? (
        <View style={[styles.field, isDisabled && styles.faded]}>
          <Text style={styles.caption}>{title}</Text>
          <Text style={[cardStyles.text, styles.value]}>{label}</Text>
        </View>
      ) : (
        <LineItemContent testID={testID} onSeeMorePress={seeMore} {...content} />
      )}
      {isPressable && !hideArrow && <IconFont iconRef="forward" size={14} style={styles.arrow} />}
      {showSeparator && <CardSeparator style={styles.separator} />}
    </>
  );
  if (!onPress) {
    // Read out as one, unless something in the row can be pressed.
    return (
      <View testID={testID} accessible={!seeMore && !onRemovePress} style={look}>
        {row}
      </View>
    );
  }
  const press = () => {
    onPress();
    reportPress(getNodeText(title));
  };
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={isDisabled}
      onPress={press}
      // Screen readers take a pressable row as one, and can't reach the glyph in it.
      accessibilityActions={seeMore ? [{ name: 'more', label: `More about ${label}` }] : undefined}
      onAccessibilityAction={() => seeMore?.()}
      style={look}
    >
      {row}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 5 },
  compact: { minHeight: 40, paddingTop: 5, paddingBottom: 0 },
  topAligned: { alignItems: 'flex-start' },
  field: { flex: 1, minWidth: 0 }, // so that a long address breaks
  faded: { opacity: 0.2 },
  caption: { marginBottom: 4, fontFamily: Fonts.Euclid_Regular, fontSize: 10, color: Colors.BLACK },
  value: { lineHeight: 24 },
  arrow: { alignSelf: 'center', marginLeft: 5 },
  separator: { position: 'absolute', left: 22, right: 0, bottom: 1 },
});
