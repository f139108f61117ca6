/*
 * Leaves the order of the handlers to React Native, which asks the newest first.
 */
import { BackHandler } from 'react-native';
import type { BackButton } from './types';

export const onBackButton: BackButton['onBackButton'] = (handler) =>
  BackHandler.addEventListener('hardwareBackPress', handler);
