import { Platform, StyleSheet } from 'react-native';

/** Cuts off what reaches over the edge. A browser would still scroll there when something out of sight takes the focus. */
export const CLIPPED = Platform.select<'hidden'>({ web: 'clip' as 'hidden', default: 'hidden' });

/** What the page frames have in common. */
export const frameStyles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
  clip: { flex: 1, width: '100%', overflow: CLIPPED },
  column: { flex: 1, width: '100%', flexDirection: 'column', justifyContent: 'flex-start', alignItems: 'center' },
  /** Lets shadows reach over the edge of a scroll area. In a browser an area that doesn't clip doesn't scroll either. */
  openScrollArea: Platform.select({ web: {}, default: { overflow: 'visible' } }),
});
