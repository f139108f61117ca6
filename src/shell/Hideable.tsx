import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootContext } from '../client/RootContext';
import { Covered } from '../native/covered';
import { fromType } from '../ui/theme/Themes';
import { WaitingView } from './pages/WaitingView';

/** Keeps all pages out of sight and reach while a lock is due, except that a lost connection is told. */
export function Hideable({ children }: { children: ReactNode }) {
  const isHidden = useRootContext((root) => root.isAppHidden && root.isConnected);
  return (
    <>
      <View aria-hidden={isHidden} style={styles.pages}>
        <Covered isCovered={isHidden}>{children}</Covered>
      </View>
      {isHidden && (
        <View testID="app-cover" style={styles.cover}>
          <WaitingView />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1, pointerEvents: 'box-none' },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: fromType('salmon').backgroundColor },
});
