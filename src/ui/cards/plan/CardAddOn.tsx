/*
 * Offers an add-on with its name, its inclusions and a button to add it. The body, the button and
 * the footer all share one handler, built from onAddPress, which reports the press before passing
 * it on. Without onAddPress there is no such handler, and the button is disabled.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { ButtonRounded } from '../../buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../../icons/IconFont';
import { StyledText } from '../../text/StyledText';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { cardStyles } from '../cardStyles';

type Props = {
  testID?: string;
  isLoading?: boolean;
  /**
   * Null, undefined or an empty text leaves the icon out, and the name moves to the left edge.
   */
  iconRef?: string | null;
  name?: string | null;
  /**
   * The texts serve as React keys, so each may occur only once in the list.
   */
  inclusions?: readonly string[] | null;
  onAddPress?: (() => void) | null;
  disableBoundingBox?: boolean;
};

/** An add-on to take along. Pressed anywhere, it does the same. */
export function CardAddOn({
  testID = 'cardAddOn',
  isLoading = false,
  iconRef,
  name,
  inclusions,
  onAddPress,
  disableBoundingBox,
}: Props) {
  // Stays null or undefined when onAddPress is, which the button reads as disabled. The body and
  // the button turn null into undefined for their onPress, while the footer gets the value as it
  // is.
  const add =
    onAddPress &&
    (() => {
      // Reported first, so that the event is sent even if the handler leaves the page or throws.
      // The text is the same for each add-on and for each of the three places to press, the footer
      // included.
      Actioner.trigger(keyDefs.CTA_CLICK, { cta_text: 'Add IDD' });
      onAddPress();
    });
  // The body is for fingers; screen readers and keyboards use its button.
  return (
    <Card testID={testID} isLoading={isLoading} disableBoundingBox={disableBoundingBox}>
      <TouchableOpacityActionWrapper
        accessible={false}
        accessibilityRole="none"
        focusable={false}
        activeOpacity={0.7}
        onPress={add ?? undefined}
        style={styles.body}
      >
        <View style={styles.top}>
          {iconRef ? <IconFont iconRef={iconRef} size={36} style={cardStyles.glyph} /> : null}
          <Text style={[cardStyles.text, styles.name]}>{name}</Text>
        </View>
        {inclusions?.map((inclusion) => (
          <StyledText key={inclusion} style={styles.inclusion}>
            {inclusion}
          </StyledText>
        ))}
        <View style={styles.button}>
          <ButtonRounded
            testID={`${testID}-add-button`}
            autoWidth
            disableBoundingBox
            disabled={!add}
            onPress={add ?? undefined}
          >
            {AppTexts.CAO_AddButton}
          </ButtonRounded>
        </View>
      </TouchableOpacityActionWrapper>
      <CardFooter testID="buy-plan-idd-about" label={AppTexts.BPSP_AboutIDD} onPress={add} />
    </Card>
  );
}

/**
 * The name fills the rest of the top row, so that a long one wraps beside the icon instead of
 * running out of the card.
 */
const styles = StyleSheet.create({
  body: { width: '100%', paddingHorizontal: 22, paddingBottom: 12 },
  top: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: 16 },
  inclusion: {
    paddingVertical: 3,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.BLACK,
  },
  button: { marginTop: 8, alignItems: 'flex-end' },
});
