import { StyleSheet } from 'react-native';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

export const contentStyles = StyleSheet.create({
  /** Around a rich text, which has no margins of its own. */
  text: { width: '100%', paddingHorizontal: AppDimensions.HORIZONTAL_INSET },
});
