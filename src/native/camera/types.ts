import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Photo = {
  /** Where the picture lay. Its file is deleted at once. */
  uri: string;
  base64: string;
  /** Wider than high: the phone was held sideways. */
  isWide: boolean;
};

export type CameraHandle = {
  /** Takes a photo 1000 points wide, fit to be sent. */
  takePhoto(): Promise<Photo>;
};

export type CameraProps = {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  /** Reads barcodes while it is given. */
  onBarcode?: (text: string) => void;
};
