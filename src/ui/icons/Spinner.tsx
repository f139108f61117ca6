import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { Colors } from '../theme/Colors';

/** Something loads. */
export const Spinner = ({ color = Colors.BLACK, ...others }: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label="Loading" color={color} {...others} />
);
