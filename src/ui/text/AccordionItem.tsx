import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { RichText } from '../../models/content/pageItems';
import { EASING } from '../background/positions';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../icons/IconFont';
import { useMovingValue } from '../motion/useMovingValue';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { parse } from './parse';

type Props = {
  label: string;
  content: RichText;
  /** How the row first shows; from then on only presses open and close it. */
  isExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A question that opens to show its answer. */
export function AccordionItem({ label, content, isExpanded = false, style, testID = 'accordion' }: Props) {
  const [isOpen, setIsOpen] = useState(isExpanded);
  const [answerHeight, setAnswerHeight] = useState(0);
  const progress = useMovingValue(isOpen ? 1 : 0, { duration: 250, easing: EASING, useNativeDriver: false });

  const toggle = () => setIsOpen(!isOpen);
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['270deg', '90deg'] });
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 15 + answerHeight + 25] });
  // The row itself is for fingers. Screen readers and keyboards use its header, and reach the links of the answer.
  return (
    <TouchableOpacityActionWrapper
      testID={testID}
      accessible={false}
      accessibilityRole="none"
      focusable={false}
      ctaText={label}
      activeOpacity={0.7}
      onPress={toggle}
      style={[styles.row, style]}
    >
      <TouchableOpacityActionWrapper
        testID={`${testID}-header`}
        aria-expanded={isOpen}
        activeOpacity={0.7}
        onPress={toggle}
        style={styles.header}
      >
        <IconFont iconRef="tarvel" size={36} />
        <Text style={styles.label}>{label}</Text>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <IconFont iconRef="back" size={14} />
        </Animated.View>
      </TouchableOpacityActionWrapper>
      <Animated.View aria-hidden={!isOpen} style={[styles.box, !isOpen && closed, { height }]}>
        <Animated.View style={[styles.divider, { opacity: progress }]} />
        <View style={styles.answer} onLayout={({ nativeEvent }) => setAnswerHeight(nativeEvent.layout.height)}>
          {parse(content)}
        </View>
      </Animated.View>
    </TouchableOpacityActionWrapper>
  );
}

/** In a browser the keyboard must not reach links that can't be seen. */
const closed: object = { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '250ms' };

const styles = StyleSheet.create({
  row: { width: '100%', paddingLeft: 27, paddingRight: 37, paddingVertical: 10 },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  label: {
    flex: 1,
    marginLeft: 7,
    paddingRight: 20,
    fontFamily: Fonts.Euclid_SemiBold,
    fontSize: 14,
    color: Colors.BLACK,
  },
  box: { width: '100%', overflow: 'hidden' },
  divider: { position: 'absolute', top: 10, left: '7%', width: '86%', height: 1, backgroundColor: Colors.GREY },
  // Laid out at its full height even while the box around it is closed.
  answer: { position: 'absolute', top: 25, left: 0, right: 0, paddingHorizontal: 9 },
});
