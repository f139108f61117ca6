/*
 * The props that `Blur` takes on the phone and in the browser.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type BlurProps = {
  /** 0 to 100 */
  amount: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
