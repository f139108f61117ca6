import { Platform } from 'react-native';

/** For animations of moves, scales and opacities, which phones run off the event loop. Browsers can't, and would warn. */
export const useNativeDriver = Platform.OS !== 'web';
