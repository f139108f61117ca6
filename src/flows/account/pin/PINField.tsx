/*
 * Draws a PIN entry as a row of dots, while the digits go to a transparent input one pixel in
 * size. The parent owns the digits: typing leaves through `onChange`, and the dots fill by the
 * length of the `value` that comes back. A tap on the dots and the `focus` given to the parent
 * both lead to the hidden input. A refusal turns the status line red and shakes the dots once.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { type InputHandle, InputText } from '../../../ui/fields/InputText';
import { useFrontCheck } from '../../../ui/hooks/useFrontCheck';
import { useLater } from '../../../ui/hooks/useLater';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../../ui/motion/useNativeDriver';
import { LiveRegion } from '../../../ui/text/LiveRegion';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  ref?: Ref<{ focus(): void }>;
  /**
   * The digits so far. The parent has to pass back what `onChange` gave it, or the dots stay as
   * they are.
   */
  value: string;
  onChange: (text: string) => void;
  /** The line under the dots. */
  status: string;
  /** Shakes the dots when it turns true. */
  isRefused?: boolean;
  /**
   * Dims the dots and stops a tap on them from calling `focus`.
   */
  isDisabled?: boolean;
};

const { pinCodeLength } = AppConfig.constants;
/**
 * One index for each dot. A dot is filled while its index is below the length of `value`: two
 * digits fill places 0 and 1.
 */
const places = Array.from({ length: pinCodeLength }, (_, i) => i);

/** Distance and duration of each swing. */
const SHAKE = [
  [10, 40],
  [-10, 120],
  [10, 100],
  [-5, 100],
  [0, 150],
];
/**
 * The swings run one after another, so their durations add up: 40 + 120 + 100 + 100 + 150 = 510
 * ms.
 */
export const SHAKE_TIME = SHAKE.reduce((sum, [, duration]) => sum + duration, 0);

/** Takes a PIN: the digits go to a field that nobody sees, and show as dots. */
export function PINField({ ref, value, onChange, status, isRefused = false, isDisabled = false }: Props) {
  const input = useRef<InputHandle>(null);
  const later = useLater();
  const isInFront = useFrontCheck();
  const offset = useAnimatedValue(0);

  /** Some phones show the keyboard again only for a field that had lost the focus. */
  function focus() {
    input.current?.blur();
    later(() => isInFront() && input.current?.focus(), 200); // not from under a page that has opened since
  }
  // Without a dependency list the handle is renewed after each render, so the parent calls the
  // latest `focus`.
  useImperativeHandle(ref, () => ({ focus }));

  // Runs when `isRefused` changes, so a second refusal shakes only if the flag was false in
  // between. The last swing ends at 0, which leaves the dots in their place.
  useEffect(() => {
    if (!isRefused) return;
    const swings = SHAKE.map(([toValue, duration]) => Animated.timing(offset, { toValue, duration, useNativeDriver }));
    Animated.sequence(swings).start();
  }, [isRefused, offset]);

  return (
    <View style={styles.field}>
      <View style={styles.hidden}>
        <InputText
          ref={input}
          testID="pin-input"
          label="PIN"
          value={value}
          onChange={onChange}
          mask={'%i'.repeat(pinCodeLength)}
          keyboardType="number-pad"
          returnKeyType="go"
          disableBoundingBox
        />
      </View>
      <TouchableOpacityActionWrapper
        testID="pin-dots"
        ctaText={status}
        disabled={isDisabled}
        onPress={focus}
        style={styles.area}
      >
        <Animated.View
          style={[styles.dots, isDisabled && styles.disabled, { transform: [{ translateX: offset }] }]}
          aria-label={`${value.length} of ${pinCodeLength}`}
        >
          {places.map((place) => (
            <View key={place} style={[styles.dot, place < value.length && styles.filled]} />
          ))}
        </Animated.View>
        <LiveRegion>
          <StyledText style={[styles.status, isRefused && styles.refused]}>{status}</StyledText>
        </LiveRegion>
      </TouchableOpacityActionWrapper>
    </View>
  );
}

/**
 * `hidden` keeps the input mounted, and so able to take the focus, but out of the layout and of
 * reach for touches. The `minHeight` of `status` keeps the height steady when a text is short.
 */
const styles = StyleSheet.create({
  field: { width: '100%', alignItems: 'center' },
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden', pointerEvents: 'none' },
  area: { width: '100%', alignItems: 'center', paddingVertical: 24, paddingHorizontal: 36 },
  dots: { flexDirection: 'row', gap: 26, paddingVertical: 10 },
  disabled: { opacity: 0.2 },
  dot: { width: 18, height: 18, borderRadius: 9, borderWidth: 1.5, borderColor: Colors.BLACK },
  filled: { backgroundColor: Colors.BLACK },
  status: {
    minHeight: 48,
    marginTop: 18,
    ...TextStyles.large,
    fontFamily: Fonts.Euclid_Medium,
    textAlign: 'center',
  },
  refused: { color: Colors.RED },
});
