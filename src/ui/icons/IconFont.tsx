import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '../theme/Colors';
import glyphTable from './glyphs.json';

/** To add a glyph, name it in scripts/icons.mjs and run that. */
const glyphs = new Map(Object.entries(glyphTable));

type Props = {
  /** Also what a screen reader says. Without one the glyph is decoration, and the text beside it speaks. */
  testID?: string;
  iconRef?: string;
  size?: number;
  color?: string;
  /** For large glyphs on a plain ground of this colour: draws them with finer strokes. */
  fineOn?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

/** One glyph by its name. Names come from remote records too: one that the app doesn't know draws nothing. */
export function IconFont({ testID, iconRef = '', size = 26, color = Colors.BLACK, fineOn, style, ref }: Props) {
  const path = glyphs.get(iconRef);
  return (
    <View
      ref={ref}
      testID={testID ?? 'iconFont'}
      role={testID ? 'img' : undefined}
      aria-label={testID}
      aria-hidden={!testID}
      importantForAccessibility={testID ? 'auto' : 'no-hide-descendants'}
      style={[styles.box, style]}
    >
      <Svg width={size} height={size} viewBox="0 0 24 24">
        {path && <Path d={path} fill={color} stroke={fineOn} strokeWidth={fineOn && 0.55} strokeLinejoin="round" />}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'visible' },
});
