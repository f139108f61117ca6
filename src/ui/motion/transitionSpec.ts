import { Easing } from 'react-native';

const timing = (duration: number) => ({
  animation: 'timing' as const,
  config: { duration, easing: Easing.out(Easing.poly(4)) },
});

/** How pages come and go, and what moves along with them. */
export const transitionSpec = { open: timing(450), close: timing(350) };
