/*
 * Reads the facts about phone and build once, when the module loads, and exports them as plain
 * constants. Missing facts about the build get a text in their place, whereas those about the
 * phone stay null, so callers must expect null there.
 */
import * as Application from 'expo-application';
import * as Phone from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

const device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  appId: Application.applicationId ?? '',
  appName: Application.applicationName ?? 'tarvel',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  brand: Phone.brand,
  manufacturer: Phone.manufacturer,
  model: Phone.modelName,
  deviceName: Phone.deviceName,
  osName: Phone.osName,
  osVersion: Phone.osVersion,
  isTablet: Phone.deviceType === Phone.DeviceType.TABLET,
  // Asked for at each call, unlike the constants. Android gets null at once, which tells callers
  // that there is no date to compare with.
  getInstallationTime: async () => (Platform.OS === 'ios' ? Application.getInstallationTimeAsync() : null),
} satisfies Device;

export const {
  platform,
  appId,
  appName,
  appVersion,
  buildNumber,
  brand,
  manufacturer,
  model,
  deviceName,
  osName,
  osVersion,
  isTablet,
  getInstallationTime,
} = device;
