import { Children, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { getNodeText } from '../../models/formatters/getNodeText';
import { useFrontCheck } from '../hooks/useFrontCheck';

/**
 * Screen readers say its texts whenever they change, and those of an alert also when it appears. iPhones know no such
 * regions and have to be told what to say, but for pages beneath.
 */
export function LiveRegion({ children, ...others }: ViewProps) {
  const isAlert = others.role === 'alert';
  const text = Children.toArray(children).map(getNodeText).join(' ').trim();
  const last = useRef(isAlert ? '' : text);
  const isInFront = useFrontCheck();
  useEffect(() => {
    if (Platform.OS === 'ios' && text && text !== last.current && isInFront()) {
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    }
    last.current = text;
  }, [text, isInFront]);
  return (
    <View aria-live={isAlert ? 'assertive' : 'polite'} {...others}>
      {children}
    </View>
  );
}
