import { Children, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';

/**
 * Screen readers say its texts whenever they change, and those of an alert also when it appears. iPhones know no such
 * regions and have to be told what to say.
 */
export function LiveRegion({ children, ...others }: ViewProps) {
  const isAlert = others.role === 'alert';
  const text = Children.toArray(children).map(getNodeText).join(' ').trim();
  const last = useRef(isAlert ? '' : text);
  useEffect(() => {
    if (Platform.OS === 'ios' && text && text !== last.current) {
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    }
    last.current = text;
  }, [text]);
  return (
    <View aria-live={isAlert ? 'assertive' : 'polite'} {...others}>
      {children}
    </View>
  );
}
