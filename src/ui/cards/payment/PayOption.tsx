/*
 * Draws one payment choice as a row with a picture, a title and an icon button. The row and the
 * button run the same handler, and the row can be switched off so that only the button reacts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonIcon } from '../../buttons/ButtonIcon';
import { TouchableOpacityActionWrapper } from '../../buttons/TouchableOpacityActionWrapper';
import { Card } from '../Card';
import { cardStyles } from '../cardStyles';

type Props = {
  testID?: string;
  /**
   * Also the name that screen readers give the button, as the row itself is hidden from them.
   */
  title?: string;
  /** The picture before the title. */
  Img?: ReactNode;
  iconRef?: string;
  /**
   * May be missing or null; a press then does nothing.
   */
  onPress?: (() => void) | null;
  /** Only the button takes presses. */
  disableCardClick?: boolean;
  /** Space on both sides of the title. */
  paddingHorizontal?: number;
};

/** One way to pay, among others. */
export function PayOption({
  testID = 'cardAddOn',
  title = '',
  Img,
  iconRef = 'back',
  onPress,
  disableCardClick = false,
  paddingHorizontal = 20,
}: Props) {
  // Shared by row and button. With disableCardClick the row gets no handler at all, while the
  // button keeps this one.
  const choose = () => onPress?.();
  // The row is for fingers; screen readers and keyboards use its button.
  return (
    <Card style={styles.card}>
      <TouchableOpacityActionWrapper
        testID={testID}
        accessible={false}
        accessibilityRole="none"
        focusable={false}
        activeOpacity={0.7}
        onPress={disableCardClick ? undefined : choose}
        style={styles.row}
      >
        <View style={styles.picture}>{Img}</View>
        <Text maxFontSizeMultiplier={1.4} style={[cardStyles.strong, styles.title, { paddingHorizontal }]}>
          {title}
        </Text>
        <ButtonIcon
          testID={`${testID}-button`}
          accessibilityLabel={title}
          iconRef={iconRef}
          disableBoundingBox
          onPress={choose}
        />
      </TouchableOpacityActionWrapper>
    </Card>
  );
}

/**
 * The card gives up its vertical padding because the row brings its own, and the row's minimum
 * height keeps options equally tall while their titles are short. The title takes the space left
 * over and may shrink, so that a long one doesn't push the button out.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  row: {
    width: '100%',
    minHeight: 80,
    paddingHorizontal: 20,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  picture: { minHeight: 40, justifyContent: 'center' },
  title: { flex: 1, minWidth: 0, fontSize: 16 },
});
