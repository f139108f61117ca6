import type { StyleProp, ViewStyle } from 'react-native';

/** Needs the permission for the camera. */
export type CardScannerProps = {
  style?: StyleProp<ViewStyle>;
  onNumber(number: string): void;
  /** The camera can't be used, or the phone can't read. */
  onError(error: Error): void;
};
