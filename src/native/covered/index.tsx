import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CoveredProps } from './types';

/** In milliseconds: how soon the second tap follows when somebody taps twice. */
const SECOND_TAP = 300;

/**
 * The navigators' own cards hide what lies beneath from screen readers. But they let a page be touched while it still
 * arrives, and the second tap was not meant for it.
 */
export function Covered({ isCovered, children }: CoveredProps) {
  const [isWithinReach, setIsWithinReach] = useState(false);
  useEffect(() => {
    if (isCovered) return;
    const timer = setTimeout(() => setIsWithinReach(true), SECOND_TAP);
    return () => {
      clearTimeout(timer);
      setIsWithinReach(false);
    };
  }, [isCovered]);
  return (
    <>
      {children}
      {!isWithinReach && <View testID="shield" style={styles.shield} />}
    </>
  );
}

const styles = StyleSheet.create({
  /** As high as the pages' own headers, and drawn after them. */
  shield: { ...StyleSheet.absoluteFill, zIndex: 1 },
});
