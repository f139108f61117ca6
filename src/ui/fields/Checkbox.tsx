/*
 * Draws a round box with a label, where a press on either asks the owner to flip `checked`. The
 * component keeps no ticked state of its own, only the colour and progress of a ripple. The ripple
 * plays through the callback tied to `checked`, or when a parent calls the handle. `demand` goes
 * one step further and also leads the user to the box.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type AccessibilityProps,
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { useAnimatedValue } from '../motion/useAnimatedValue';
import { useNativeDriver } from '../motion/useNativeDriver';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { leadTo } from './leadTo';

export type CheckboxHandle = {
  /** Plays the ripple. */
  animate(color?: string): void;
  /** Leads to the box, which must be ticked first: with a red ripple and the focus. */
  demand(): void;
};

/**
 * The two accessibility props travel in `others` to the inner box, which is the element that
 * screen readers use.
 */
type Props = Pick<AccessibilityProps, 'accessibilityActions' | 'onAccessibilityAction'> & {
  ref?: Ref<CheckboxHandle>;
  testID?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Of the label. */
  maxFontSizeMultiplier?: number;
  /** The box never ticks itself: its owner flips `checked`. */
  onPress?: () => void;
  checked?: boolean;
  checkedColor?: string;
  isDisabled?: boolean;
  disableAnimation?: boolean;
  disableBoundingBox?: boolean;
  /** In a group of which one is chosen. */
  accessibilityRole?: 'checkbox' | 'radio';
};

export function Checkbox({
  ref,
  testID = 'checkbox',
  children,
  style,
  labelStyle,
  maxFontSizeMultiplier,
  onPress,
  checked = false,
  checkedColor = Colors.BLACK,
  isDisabled = false,
  disableAnimation = false,
  disableBoundingBox,
  accessibilityRole = 'checkbox',
  ...others
}: Props) {
  // Also colours the border while the box is unticked, so after `demand` the border stays red
  // until a ripple in another colour plays.
  const [rippleColor, setRippleColor] = useState<string>(Colors.BLACK);
  const progress = useAnimatedValue(0);
  // The plain text of the children. It names the box, because the visible label lies outside it,
  // and goes to both touch areas as `ctaText`.
  const label = getNodeText(children);

  function animate(color: string = Colors.BLACK) {
    setRippleColor(color);
    // Starts over from 0, because a finished ripple leaves the value at 1 and a second one would
    // have nowhere to go. Setting the value also stops a ripple that is still running.
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration: 600,
      easing: Easing.out(Easing.poly(4)),
      useNativeDriver,
    }).start();
  }
  // Points to the inner box and not to the row, which is not accessible and so can't take a screen
  // reader's focus.
  const target = useRef<View>(null);
  // Without a dependency list the handle is made anew on each render, so a parent should call it
  // through the ref and not keep its methods.
  useImperativeHandle(ref, () => ({
    animate,
    demand() {
      animate(Colors.RED);
      leadTo(target.current);
    },
  }));
  // `disableAnimation` silences only this ripple; a parent that calls `animate` or `demand` still
  // gets one.
  useOnOpenOrChange(checked, () => disableAnimation || animate());

  return (
    <BoundingBox disableBoundingBox={disableBoundingBox} paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}>
      {/* The row is for fingers. Screen readers and keyboards use the box, and reach the links in the text beside it. */}
      <TouchableOpacityActionWrapper
        accessible={false}
        accessibilityRole="none"
        focusable={false}
        ctaText={label}
        activeOpacity={0.7}
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.row, style]}
      >
        <TouchableOpacityActionWrapper
          {...others}
          ref={target}
          testID={testID}
          accessibilityRole={accessibilityRole}
          aria-checked={checked}
          aria-label={label || undefined}
          ctaText={label}
          activeOpacity={0.7}
          disabled={isDisabled}
          onPress={onPress}
          style={styles.target}
        >
          <View
            testID={`${testID}-checkbox`}
            style={[styles.box, { borderColor: checked ? checkedColor : rippleColor }]}
          >
            <Animated.View style={[styles.ripple, { borderColor: rippleColor }, rippleAt(progress)]} />
            {checked && (
              <View testID={`${testID}-checkbox-checked`} style={[styles.disc, { backgroundColor: checkedColor }]} />
            )}
          </View>
        </TouchableOpacityActionWrapper>
        {children != null && (
          <View testID={`${testID}-checkbox-label`} style={styles.label}>
            <Text
              testID={`${testID}-checkbox-label-text`}
              maxFontSizeMultiplier={maxFontSizeMultiplier}
              style={[styles.text, labelStyle]}
            >
              {children}
            </Text>
          </View>
        )}
      </TouchableOpacityActionWrapper>
    </BoundingBox>
  );
}

/**
 * Invisible at both ends, so the ring needs no removal when it is done. At a progress of 0.6 the
 * opacity is halfway down from 0.5, at 0.25, and the scale is 1.6, which makes the 22 wide ring
 * about 35 wide.
 */
const rippleAt = (progress: Animated.Value) => ({
  opacity: progress.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 0.5, 0] }),
  transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 2] }) }],
});

/**
 * The sizes depend on each other. The target is the box of 22 plus a padding of 1 on each side,
 * and its margin of -1 brings the box back to the row's edge. Absolute positions count from inside
 * the border: -1 lays the ripple over the border, and 3 + 14 + 3 fills the inner 20, which centres
 * the disc.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  target: { width: 24, height: 24, marginLeft: -1, padding: 1 },
  box: { width: 22, height: 22, borderRadius: 11, borderWidth: 1 },
  ripple: { position: 'absolute', top: -1, left: -1, width: 22, height: 22, borderRadius: 11, borderWidth: 2 },
  disc: { position: 'absolute', top: 3, left: 3, width: 14, height: 14, borderRadius: 7 },
  label: { flex: 1, marginLeft: 15 },
  text: { minHeight: 15, fontFamily: Fonts.Euclid_Regular, fontSize: 12, color: Colors.BLACK },
});
