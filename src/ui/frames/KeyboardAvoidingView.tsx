import type { ReactNode } from 'react';
import { KeyboardAvoidingView as PlatformView, type StyleProp, type ViewStyle } from 'react-native';
import { frameStyles } from './frameStyles';

type Props = {
  /** Distance from the top of the screen to this container. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Lifts its content above the keyboard. */
export const KeyboardAvoidingView = ({ offset = 0, style, children }: Props) => (
  <PlatformView behavior="padding" keyboardVerticalOffset={offset} style={[frameStyles.fill, style]}>
    {children}
  </PlatformView>
);
