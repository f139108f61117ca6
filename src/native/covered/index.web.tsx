import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoveredProps } from './types';

/** Neither the keyboard nor a screen reader gets there. It is set before anything of the page in front takes the focus. */
export function Covered({ isCovered, name, children }: CoveredProps) {
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    (box.current as unknown as HTMLElement).inert = isCovered;
  }, [isCovered]);
  return (
    // The name tells in the browser's tools, and to journeys, which page this is.
    <View ref={box} {...{ dataSet: { page: name } }} style={{ flex: 1, pointerEvents: 'box-none' }}>
      {children}
    </View>
  );
}
