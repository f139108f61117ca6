import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onEscape } from '../../native/escapeKey';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { useIsInFront } from '../hooks/useIsInFront';
import { IconFont } from '../icons/IconFont';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';

type Props = {
  testID: string;
  kind: 'back' | 'close';
  onPress: () => void;
  disabled?: boolean;
  /** Draws a light disc behind the glyph, for bars that lie over a picture. */
  hasDisc?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

const labels = { back: 'Back', close: 'Close' };

/** In a browser the Escape key does what the cross of the page in front does. */
function useEscape(isCross: boolean, press: (() => void) | undefined) {
  const isInFront = useIsInFront();
  const pressEscape = useEffectEvent(() => {
    if (!isInFront) return false;
    press?.();
    return true;
  });
  useEffect(() => {
    if (!isCross) return;
    const handle = onEscape(() => pressEscape());
    return () => handle.remove();
  }, [isCross]);
}

/** The control that leaves a page: an area as high as its bar, at its left or right edge. */
export function BarControl({ testID, kind, onPress, disabled, hasDisc, color, style }: Props) {
  useEscape(kind === 'close', disabled ? undefined : onPress);
  return (
    <TouchableOpacityActionWrapper
      testID={testID}
      aria-label={labels[kind]}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.area, styles[kind], style]}
    >
      {hasDisc && <View style={styles.disc} />}
      <IconFont iconRef={kind} size={27} color={color} />
    </TouchableOpacityActionWrapper>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, bottom: 0, width: 120, justifyContent: 'center' },
  back: { left: 0, alignItems: 'flex-start', paddingLeft: 32 },
  close: { right: 0, alignItems: 'flex-end', paddingRight: AppDimensions.HORIZONTAL_INSET },
  disc: {
    position: 'absolute',
    right: 25.5 - 6,
    width: 42,
    height: 42,
    borderRadius: 21,
    backgroundColor: Colors.WHITE,
    opacity: 0.8,
  },
});
