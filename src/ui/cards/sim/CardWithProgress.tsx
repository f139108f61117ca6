/*
 * Shows a progress ring with a title and, beneath it, one or more texts, an optional button and an
 * optional closing band. The caller supplies the progress and the wording; the component holds no
 * state or timer. Whether `text` is a list or a single value changes the layout, since separators
 * and the space after the text depend on it.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonRounded } from '../../buttons/ButtonRounded';
import { StyledText } from '../../text/StyledText';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card, type CardProps } from '../Card';
import { CardSeparator } from '../CardSeparator';
import { cardStyles } from '../cardStyles';
import { ProgressRing } from './ProgressRing';

type Props = Omit<CardProps, 'children'> & {
  title: string;
  /** Several texts stand under each other, with lines between them. */
  text?: string | readonly string[] | null;
  /**
   * The button needs both a label and a handler. An `onPress` of null removes it, while leaving
   * `onPress` out keeps it with a handler that does nothing.
   */
  buttonLabel?: string | null;
  onPress?: (() => void) | null;
  /** In a red band that closes the card. */
  footer?: string | null;
  /** The filled share of the ring, in percent. */
  progress?: number;
  /** In the middle of the ring. */
  progressLabel?: string | null;
  /**
   * Passed to the ring next to `progress`; the card itself looks the same either way.
   */
  isSpinning?: boolean;
};

/** Something that takes its time. */
export function CardWithProgress({
  testID = 'card-with-icon',
  title,
  text,
  buttonLabel,
  onPress = () => {},
  footer,
  progress = 0,
  progressLabel,
  isSpinning = false,
  style,
  ...card
}: Props) {
  // `typeof null` is also 'object', hence the second check. A string, null or undefined becomes a
  // list of one, so the rendering below has a single path.
  const paragraphs = typeof text === 'object' && text ? text : [text];
  // Each paragraph is its own React key, so the texts of one card must differ. A separator
  // precedes each one but the first: three texts get two separators. Only a `text` that is not a
  // list is followed by the spacer of 45.
  return (
    <Card testID={testID} style={[styles.card, style]} {...card}>
      <ProgressRing progress={progress} isSpinning={isSpinning}>
        {progressLabel ? <Text style={cardStyles.text}>{progressLabel}</Text> : null}
      </ProgressRing>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {paragraphs.map((paragraph, i) => (
        <Fragment key={paragraph}>
          {i > 0 && <CardSeparator style={styles.separator} />}
          <StyledText style={styles.text}>{paragraph}</StyledText>
        </Fragment>
      ))}
      {!Array.isArray(text) && <View style={styles.afterText} />}
      {buttonLabel && onPress ? (
        <ButtonRounded disableBoundingBox onPress={onPress} style={styles.button}>
          {buttonLabel}
        </ButtonRounded>
      ) : null}
      {footer ? (
        <View style={styles.band}>
          <Text style={[cardStyles.text, styles.footer]}>{footer}</Text>
        </View>
      ) : null}
    </Card>
  );
}

/**
 * The band's side margins of -20 undo this card's horizontal padding of 20, so the two must change
 * together. A caller's `style` is merged after `card` and can override it.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 20, paddingTop: 20, paddingHorizontal: 20, alignItems: 'center' },
  title: {
    marginTop: 20,
    marginBottom: 25,
    fontFamily: Fonts.Euclid_Medium,
    fontSize: 24,
    color: Colors.BLACK,
    textAlign: 'center',
  },
  text: { fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 24, color: Colors.BLACK, textAlign: 'center' },
  separator: { width: '90%', marginVertical: 12 },
  afterText: { height: 45 },
  button: { marginVertical: 10 },
  /** Cancels the card's own space. */
  band: {
    alignSelf: 'stretch',
    marginTop: 20,
    marginHorizontal: -20,
    marginBottom: -10,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.WATERMELON,
  },
  footer: { color: Colors.WHITE, textAlign: 'center' },
});
