import { View } from 'react-native';
import type { BlurProps } from './types';

const isPlain = globalThis.matchMedia?.('(prefers-reduced-transparency: reduce)').matches;

/** Blurs what lies beneath it, or covers it for customers who ask for plain surfaces. */
export const Blur = ({ amount, style, children }: BlurProps) => (
  <View style={[isPlain ? { backgroundColor: '#fff' } : ({ backdropFilter: `blur(${amount}px)` } as object), style]}>
    {children}
  </View>
);
