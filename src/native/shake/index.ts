/*
 * Listens to the accelerometer and calls the listener for strong movements, at most once a second
 * for each subscription.
 */
import { Accelerometer } from 'expo-sensors';
import type { Shakes } from './types';

const STRONG = 2.2; // times gravity
const AT_MOST_EVERY = 1000;

export const onShake: Shakes['onShake'] = (listener) => {
  let last = 0;
  Accelerometer.setUpdateInterval(100);
  return Accelerometer.addListener(({ x, y, z }) => {
    // At rest the length is about 1, gravity itself, in whatever direction the phone is held.
    if (Math.hypot(x, y, z) < STRONG || Date.now() - last < AT_MOST_EVERY) return;
    last = Date.now();
    listener();
  });
};
