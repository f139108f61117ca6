import * as SplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';
import type { Splash } from './types';

/** iOS takes its launch picture away by itself, once something is drawn. */
const isOurs = Platform.OS === 'android';

const splash = {
  keepSplash() {
    if (isOurs) void SplashScreen.preventAutoHideAsync();
  },
  hideSplash() {
    if (isOurs) SplashScreen.hide();
  },
} satisfies Splash;

export const { keepSplash, hideSplash } = splash;
