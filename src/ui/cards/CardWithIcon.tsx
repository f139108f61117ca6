/*
 * Draws a centred card with a large icon, a title, an optional text and an optional button. The
 * icon's name decides whether a Picture or an IconFont draws it, and the button depends on both
 * its label and onPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonRounded } from '../buttons/ButtonRounded';
import { IconFont } from '../icons/IconFont';
import { Picture } from '../pictures/Picture';
import { StyledText } from '../text/StyledText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Card } from './Card';

type Props = {
  testID?: string;
  /** "success" and "error" have pictures; any other name is a glyph. */
  iconRef: string;
  title: string;
  text?: string | null;
  /**
   * Null, undefined or an empty string leaves the button out.
   */
  buttonLabel?: string | null;
  /** Of the button. */
  isLoading?: boolean;
  /**
   * Undefined and null differ here. Left out, it falls back to an empty function, so a buttonLabel
   * still gets its button; null isn't replaced by the default and hides the button.
   */
  onPress?: (() => void) | null;
  disableBoundingBox?: boolean;
};

/** How something ended, and what to do next. */
export const CardWithIcon = ({
  testID = 'card-with-icon',
  iconRef,
  title,
  text,
  buttonLabel,
  isLoading = false,
  onPress = () => {},
  disableBoundingBox,
}: Props) => (
  <Card testID={testID} disableBoundingBox={disableBoundingBox} style={styles.card}>
    <View style={styles.icon}>
      {iconRef === 'success' || iconRef === 'error' ? (
        <Picture name={iconRef} size={66} />
      ) : (
        <IconFont iconRef={iconRef} size={100} fineOn={Colors.WHITE} />
      )}
    </View>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {text ? <StyledText style={styles.text}>{text}</StyledText> : null}
    {buttonLabel && onPress ? (
      <ButtonRounded disableBoundingBox isLoading={isLoading} onPress={onPress} style={styles.button}>
        {buttonLabel}
      </ButtonRounded>
    ) : null}
  </Card>
);

/**
 * The icon's box has a fixed height of 126, and both the 66 picture and the 100 glyph are centred
 * in it. The title therefore starts at the same place for either, 20 + 126 + 20 = 166 below the
 * card's top.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: 20, alignItems: 'center' },
  icon: { height: 126, marginBottom: 20, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: Fonts.Euclid_Medium, fontSize: 24, color: Colors.BLACK, textAlign: 'center' },
  text: {
    marginTop: 20,
    marginBottom: 10,
    fontFamily: Fonts.Euclid_Light,
    fontSize: 16,
    lineHeight: 24,
    color: Colors.BLACK,
    textAlign: 'center',
  },
  button: { marginTop: 15, marginBottom: 5 },
});
