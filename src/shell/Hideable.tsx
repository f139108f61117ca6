import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootContext } from '../client/RootContext';
import { Covered } from '../native/covered';
import { useFreshContext } from '../stores/chat/FreshContext';

/** Keeps all pages out of reach beneath the help, and shows none while the app is hidden. */
export function Hideable({ children }: { children: ReactNode }) {
  const isHidden = useRootContext((root) => root.isAppHidden);
  const isHelpOpen = useFreshContext((chat) => chat.showChatModal);
  const isCovered = isHidden || isHelpOpen;
  return (
    // React Native leaves out a view that draws nothing: hiding it would then attach all pages anew.
    <View collapsable={false} aria-hidden={isCovered} style={[styles.pages, isHidden && styles.hidden]}>
      <Covered isCovered={isCovered}>{children}</Covered>
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1, pointerEvents: 'box-none' },
  hidden: { opacity: 0 },
});
