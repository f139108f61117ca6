/*
 * Lays out a message card from top to bottom: icon and title, a subtitle between separators, the
 * text, then a button. The title row is fixed, while each part below it depends on its own prop
 * and takes its separators or spacing with it when it is left out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { ButtonRounded } from '../../buttons/ButtonRounded';
import { IconFont } from '../../icons/IconFont';
import { StyledText } from '../../text/StyledText';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card, type CardProps } from '../Card';
import { CardSeparator } from '../CardSeparator';
import { cardStyles } from '../cardStyles';

/**
 * `children` is left out because the card builds its whole content itself. The other card props
 * pass through to Card.
 */
type Props = Omit<CardProps, 'children'> & {
  title: string;
  iconRef: string;
  /** Between two lines under the title. */
  subtitle?: string | null;
  /**
   * Goes through StyledText, unlike the title and subtitle, which are plain. Null or an empty
   * string draws nothing.
   */
  text?: string | null;
  /**
   * The button depends on this flag alone, not on `onPress`. Without a button the card gets a
   * bottom padding of 30 instead.
   */
  showButton?: boolean;
  onPress?: () => void;
};

/** What a message to the customer is about. */
export const CardSMS = ({ title, iconRef, subtitle, text, showButton = false, onPress = () => {}, ...card }: Props) => (
  <Card style={[styles.card, !showButton && styles.withoutButton]} {...card}>
    <View style={styles.header}>
      <IconFont iconRef={iconRef} size={30} />
      <Text role="heading" style={[cardStyles.strong, styles.title]}>
        {title}
      </Text>
    </View>
    {subtitle ? (
      <>
        <CardSeparator style={styles.separator} />
        <Text style={styles.subtitle}>{subtitle}</Text>
        <CardSeparator style={styles.separator} />
      </>
    ) : null}
    {text ? <StyledText style={styles.text}>{text}</StyledText> : null}
    {showButton && (
      <ButtonRounded disableBoundingBox onPress={onPress} style={styles.button}>
        {AppTexts.CS_Button}
      </ButtonRounded>
    )}
  </Card>
);

/**
 * The title may shrink, so a long one wraps beside the icon and does not push past the edge. The
 * subtitle's line height equals its minimum height of 30, which centres a single line between the
 * separators.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  withoutButton: { paddingBottom: 30 },
  header: { minHeight: 54, paddingHorizontal: 22, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1 },
  separator: { width: '90%' },
  subtitle: {
    minHeight: 30,
    paddingHorizontal: 22,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 10,
    lineHeight: 30,
    color: Colors.BLACK,
    textAlign: 'center',
  },
  text: {
    alignSelf: 'stretch',
    marginTop: 20,
    paddingHorizontal: 26,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    lineHeight: 24,
    color: Colors.BLACK,
  },
  button: { maxWidth: '88%', marginTop: 30, marginBottom: 5 },
});
