import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useRootContext } from '../client/RootContext';
import { Covered } from '../native/covered';
import { useFreshContext } from '../stores/chat/FreshContext';
import { useNoWayBack } from '../ui/hooks/useNoWayBack';
import { transitionSpec } from '../ui/motion/transitionSpec';
import { fromType } from '../ui/theme/Themes';
import { NoNetworkView } from './pages/NoNetworkView';
import { WaitingView } from './pages/WaitingView';

/** Hides all pages while a lock is due, and keeps them out of reach beneath the help. */
export function Hideable({ children }: { children: ReactNode }) {
  const isHidden = useRootContext((root) => root.isAppHidden);
  const isConnected = useRootContext((root) => root.isConnected);
  const isHelpOpen = useFreshContext((chat) => chat.showChatModal);
  const [isSettled, setIsSettled] = useState(true);
  useNoWayBack(isHidden);
  useEffect(() => {
    if (isHidden) {
      Keyboard.dismiss(); // it would still type into the page
      return setIsSettled(false);
    }
    // What comes now may have to slide over the customer's page first.
    const timer = setTimeout(() => setIsSettled(true), transitionSpec.open.config.duration);
    return () => clearTimeout(timer);
  }, [isHidden]);
  return (
    <>
      <View aria-hidden={isHidden} style={styles.pages}>
        <Covered isCovered={isHidden || isHelpOpen}>{children}</Covered>
      </View>
      {(isHidden || !isSettled) && (
        <View testID="hidden-app" style={styles.above}>
          {isConnected ? <WaitingView /> : <NoNetworkView />}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1, pointerEvents: 'box-none' },
  above: { ...StyleSheet.absoluteFill, backgroundColor: fromType('salmon').backgroundColor },
});
