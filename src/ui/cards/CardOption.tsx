/*
 * Draws a card with a title, optional content and a button at the bottom right. A press on the
 * card and a press on its button both end in the same choose function, which calls onPress. The
 * outer touchable is hidden from accessibility and focus, so the button has to carry the action
 * there. The info glyph is a touchable of its own inside the card and leads to onSeeMorePress
 * instead.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonRounded } from '../buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Card } from './Card';
import { cardStyles } from './cardStyles';

type Props = {
  testID?: string;
  title?: string | null;
  text?: string | null;
  /** Between the title and the text. */
  children?: ReactNode;
  /**
   * Wrapped in its own padded view under the text, while children are placed without padding and
   * have to bring their own.
   */
  contentBeneathText?: ReactNode;
  /** Beside the button. */
  footerLeft?: ReactNode;
  /** Without a label the button shows a glyph. */
  buttonLabel?: string | null;
  /**
   * Matters only together with a buttonLabel; without one the glyph button is drawn whatever this
   * says.
   */
  smallButton?: boolean;
  /**
   * Used by the glyph button alone, so it has no effect once there is a buttonLabel.
   */
  iconRef?: string;
  /**
   * Passed to the large labelled button; the pill and the glyph button don't read it.
   */
  isLoading?: boolean;
  onPress?: (() => void) | null;
  /** Only the button takes presses. */
  disableCardClick?: boolean;
  /**
   * Also makes the info glyph appear, and narrows the title to make room for it.
   */
  onSeeMorePress?: (() => void) | null;
  /** Reported in place of what the card says. Give one wherever that is the customer's own data. */
  ctaText?: string;
  disableBoundingBox?: boolean;
};

/** Something to choose. The whole card can be pressed, and so can its button. */
export function CardOption({
  testID = 'cardAddOn',
  title = '',
  text = '',
  children,
  contentBeneathText,
  footerLeft,
  buttonLabel = '',
  smallButton = false,
  iconRef = 'back',
  isLoading = false,
  onPress,
  disableCardClick = false,
  onSeeMorePress,
  ctaText,
  disableBoundingBox,
}: Props) {
  // Shared by the card and the three kinds of button. Without an onPress it does nothing.
  const choose = () => onPress?.();
  // Both this and glyphButton are created on each render, but just one is placed in the tree, and
  // an element that isn't placed is never mounted. The pill is at least 25 high, and its hitSlop
  // of 10 on each side makes that 45 for a finger.
  const button = smallButton ? (
    <TouchableOpacityActionWrapper
      testID={`${testID}-edit-name-button`}
      activeOpacity={0.7}
      hitSlop={10}
      onPress={choose}
      style={styles.pill}
    >
      <Text style={styles.pillLabel}>{buttonLabel}</Text>
    </TouchableOpacityActionWrapper>
  ) : (
    <ButtonRounded
      testID={`${testID}-button`}
      autoWidth
      useMinWidth
      disableBoundingBox
      isLoading={isLoading}
      onPress={choose}
    >
      {buttonLabel}
    </ButtonRounded>
  );
  // A glyph has no text to read out, so the title names the button. An empty title becomes
  // undefined rather than an empty label.
  const glyphButton = (
    <ButtonIcon
      testID={`${testID}-button`}
      accessibilityLabel={title || undefined}
      iconRef={iconRef}
      disableBoundingBox
      onPress={choose}
    />
  );
  // The card itself is for fingers; screen readers and keyboards use its button.
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox}>
      <TouchableOpacityActionWrapper
        accessible={false}
        accessibilityRole="none"
        focusable={false}
        activeOpacity={0.7}
        ctaText={ctaText}
        onPress={disableCardClick ? undefined : choose}
        style={styles.area}
      >
        <View style={styles.content}>
          <Text style={[cardStyles.strong, styles.title, onSeeMorePress && styles.besideInfo]}>{title}</Text>
          {onSeeMorePress && (
            <TouchableOpacityActionWrapper
              testID={`${testID}-info-container`}
              aria-label={`More about ${title}`}
              activeOpacity={0.8}
              onPress={onSeeMorePress}
              style={styles.info}
            >
              <IconFont iconRef="info" size={36} />
            </TouchableOpacityActionWrapper>
          )}
          {children}
          {text ? <Text style={styles.text}>{text}</Text> : null}
          {contentBeneathText && <View style={styles.beneath}>{contentBeneathText}</View>}
        </View>
        <View style={styles.line}>
          <View style={styles.footerLeft}>{footerLeft}</View>
          {buttonLabel ? button : glyphButton}
        </View>
      </TouchableOpacityActionWrapper>
    </Card>
  );
}

/**
 * The area is at least 130 high and the content grows to fill it, which keeps the button line at
 * the bottom of a card with little text. besideInfo leaves 48 on the right: the info glyph covers
 * 36 + 7 = 43 of that, so 5 stay free between it and a long title.
 */
const styles = StyleSheet.create({
  area: { width: '100%', minHeight: 130 },
  content: { flexGrow: 1 },
  title: { marginTop: 10, marginBottom: 5, paddingHorizontal: 20, fontSize: 16 },
  besideInfo: { paddingRight: 48 },
  info: { position: 'absolute', top: 5, right: 7 },
  text: {
    marginBottom: 15,
    paddingHorizontal: 20,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    color: Colors.BLACK,
  },
  beneath: { marginBottom: 10, paddingHorizontal: 20 },
  line: { marginBottom: 8, paddingHorizontal: 20, flexDirection: 'row', alignItems: 'flex-end' },
  footerLeft: { flex: 1 },
  pill: {
    minHeight: 25,
    paddingHorizontal: 18,
    borderRadius: 10,
    backgroundColor: Colors.PINK,
    justifyContent: 'center',
  },
  pillLabel: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 10, color: Colors.BLACK },
});
