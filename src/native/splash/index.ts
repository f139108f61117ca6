import * as SplashScreen from 'expo-splash-screen';
import type { Splash } from './types';

const splash = {
  keepSplash: () => void SplashScreen.preventAutoHideAsync(),
  hideSplash: () => SplashScreen.hide(),
} satisfies Splash;

export const { keepSplash, hideSplash } = splash;
