import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { Colors } from '../theme/Colors';

/** Something loads. Phones know no `aria-label` for it. */
export const Spinner = ({ color = Colors.BLACK, ...others }: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel="Loading" color={color} {...others} />
);
