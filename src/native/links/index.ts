import { Linking } from 'react-native';
import type { Links } from './types';

const links = {
  canOpen: (address) => Linking.canOpenURL(address),
  open: async (address) => void (await Linking.openURL(address)),
  openSettings: () => Linking.openSettings(),
} satisfies Links;

export const { canOpen, open, openSettings } = links;
