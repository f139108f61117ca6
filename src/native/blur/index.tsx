import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import type { BlurProps } from './types';

/** Customers can ask their phone for plain surfaces. */
function usePlainSurfaces() {
  const [isPlain, setPlain] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceTransparencyEnabled().then(setPlain, () => {});
    const subscription = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setPlain);
    return () => subscription.remove();
  }, []);
  return isPlain;
}

/** Blurs what lies beneath it; Android shows a light tint. */
export function Blur({ amount, style, children }: BlurProps) {
  if (usePlainSurfaces()) return <View style={[{ backgroundColor: '#fff' }, style]}>{children}</View>;
  return (
    <BlurView intensity={amount} tint="light" style={style}>
      {children}
    </BlurView>
  );
}
