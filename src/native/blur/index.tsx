import { BlurView } from 'expo-blur';
import type { BlurProps } from './types';

/** Blurs what lies beneath it; phones that can't do that show a light tint. */
export const Blur = ({ intensity = 40, ...props }: BlurProps) => (
  <BlurView intensity={intensity} tint="light" {...props} />
);
