import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, Platform, KeyboardAvoidingView as PlatformView, type StyleProp, type ViewStyle } from 'react-native';
import { frameStyles } from './frameStyles';

type Props = {
  /** Distance from the top of the screen to this container. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

function useIsKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsOpen(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsOpen(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isOpen;
}

/** Lifts its content above the keyboard. */
export function KeyboardAvoidingView({ offset = 0, style, children }: Props) {
  const isOpen = useIsKeyboardOpen();
  return (
    <PlatformView
      enabled={isOpen || Platform.OS !== 'android'} // Android's end of the keyboard would be taken for a low one
      behavior="padding"
      keyboardVerticalOffset={offset}
      style={[frameStyles.fill, style]}
    >
      {children}
    </PlatformView>
  );
}
