/*
 * Opens addresses and the phone's own pages through React Native's Linking.
 */
import { applicationId } from 'expo-application';
import { Linking, Platform } from 'react-native';
import type { Links } from './types';

const openAddress = async (address: string) => void (await Linking.openURL(address));

const links = {
  // iOS also answers false for schemes that the app's Info.plist doesn't list.
  canOpen: (address) => Linking.canOpenURL(address),
  open: openAddress,
  // Android ignores the argument and builds the address from the app's own id.
  openStorePage: (appleAddress) =>
    openAddress(Platform.OS === 'ios' ? appleAddress : `market://details?id=${applicationId}`),
  openSettings: () => Linking.openSettings(),
} satisfies Links;

export const { canOpen, open, openStorePage, openSettings } = links;
