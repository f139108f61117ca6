import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type BlurProps = { intensity?: number; style?: StyleProp<ViewStyle>; children?: ReactNode };
