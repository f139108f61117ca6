import { useNativeDriver } from './useNativeDriver';

type Glide = {
  property: 'transform' | 'opacity' | 'visibility' | 'background-color';
  duration: number;
  curve?: string;
};

/**
 * For animated views that only change places. Phones run such an animation off the event loop. A browser would draw the
 * view anew for each frame: there the value jumps, and the style lets the browser move the view by itself.
 */
export const glide = ({ property, duration, curve = 'ease-in-out' }: Glide): { duration: number; style: object } =>
  useNativeDriver
    ? { duration, style: {} }
    : {
        duration: 0,
        style: {
          transitionProperty: property,
          transitionDuration: `${duration}ms`,
          transitionTimingFunction: curve,
        },
      };
