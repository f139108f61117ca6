import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';
import { reportPress } from './reportPress';

type Props = Omit<TouchableOpacityProps, 'onPress'> & {
  ref?: Ref<View>;
  onPress?: () => void;
  /** Reported in place of the text that the area shows. Give one wherever that text is the customer's own data. */
  ctaText?: string;
};

/** The pressable area under everything that can be pressed and is no button. Each press is reported after its action. */
export function TouchableOpacityActionWrapper({
  onPress,
  ctaText,
  testID = 'touchable-action-wrapper',
  children,
  style,
  ...others
}: Props) {
  const press = () => {
    onPress?.();
    reportPress(ctaText || getNodeText(children) || testID);
  };
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      focusable={Boolean(onPress)}
      activeOpacity={onPress ? undefined : 1}
      {...others}
      testID={testID}
      style={[style, !onPress && { cursor: 'auto' }]}
      onPress={onPress && press}
    >
      {children}
    </TouchableOpacity>
  );
}
