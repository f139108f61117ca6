import type { StyleProp, ViewStyle } from 'react-native';

export type CardScannerProps = { style?: StyleProp<ViewStyle>; onNumber: (number: string) => void };
