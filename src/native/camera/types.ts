import type { StyleProp, ViewStyle } from 'react-native';

export type Photo = { uri: string; base64: string };
export type CameraHandle = {
  /** Takes a photo no wider than 1000 points, fit to be sent. */
  takePhoto(): Promise<Photo>;
};
export type CameraProps = {
  style?: StyleProp<ViewStyle>;
  /** Reads barcodes while it is given. */
  onBarcode?: (text: string) => void;
};
