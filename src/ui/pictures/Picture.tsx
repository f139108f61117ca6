import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path, Text } from 'react-native-svg';
import { Colors } from '../theme/Colors';
import { drawings, type PictureName } from './drawings';
import type { Drawing } from './shapes';

type Props = {
  name: PictureName;
  /** The width; the height follows. Without it the picture fills the space that `style` gives it. */
  size?: number;
  /** Colour of the parts that take one; most pictures have their own colours. */
  color?: string;
  /** What a screen reader says. Without it the picture is decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const fits = { cover: 'xMidYMid slice', stretch: 'none' };

/** One of the app's own drawings. */
export function Picture({ name, size, color = Colors.BLACK, label, style, testID }: Props) {
  const { width, height, shapes, fit }: Drawing = drawings[name];
  return (
    <View
      testID={testID}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      style={[size === undefined ? styles.filling : { width: size, height: (size * height) / width }, style]}
    >
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${width} ${height}`}
        preserveAspectRatio={fit && fits[fit]}
        color={color}
      >
        {shapes.map(({ text, d, ...look }, i) =>
          text ? (
            <Text key={i} {...look}>
              {text}
            </Text>
          ) : (
            <Path key={i} d={d} strokeLinecap="round" strokeLinejoin="round" {...look} fill={look.fill ?? 'none'} />
          ),
        )}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ filling: { width: '100%', height: '100%' } });
