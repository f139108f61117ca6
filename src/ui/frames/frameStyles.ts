import { Platform, StyleSheet } from 'react-native';

/** What the page frames have in common. */
export const frameStyles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
  clip: { flex: 1, width: '100%', overflow: 'hidden' },
  column: { flex: 1, width: '100%', flexDirection: 'column', justifyContent: 'flex-start', alignItems: 'center' },
  /** Lets shadows reach over the edge of a scroll area. In a browser an area that doesn't clip doesn't scroll either. */
  openScrollArea: Platform.select({ web: {}, default: { overflow: 'visible' } }),
});
