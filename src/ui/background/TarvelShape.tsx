/*
 * A plain view with one square size and a corner radius of its own at the top right, inside a
 * BoundingBox that can be switched off. At 32 the three round corners get a radius of 16 and the
 * fourth about 1.4. The caller's style comes last and so wins over size and colour.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';

type Props = ViewProps & { size?: number; color?: string; disableBoundingBox?: boolean };

/** The brand's shape: round, but for one nearly sharp corner. */
export function TarvelShape({ size = 32, color = Colors.SALMON, disableBoundingBox, style, ...others }: Props) {
  return (
    <BoundingBox disableBoundingBox={disableBoundingBox}>
      <View
        {...others}
        style={[
          styles.shape,
          {
            width: size,
            height: size,
            borderRadius: size / 2,
            borderTopRightRadius: size / 23,
            backgroundColor: color,
          },
          style,
        ]}
      />
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  shape: { maxWidth: '100%', maxHeight: '100%', alignItems: 'center', justifyContent: 'center' },
});
