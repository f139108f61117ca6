/*
 * Stands in for the phone's facts in a browser, with fixed values except for the platform. That
 * follows the user agent: one that contains "Android" gives 'android', and everything else,
 * desktops included, gives 'ios'.
 */
import type { Device } from './types';

const device = {
  platform: /Android/.test(globalThis.navigator?.userAgent ?? '') ? 'android' : 'ios',
  appId: 'au.com.zerik.preview',
  appName: 'tarvel',
  appVersion: '1.0.0',
  buildNumber: '1',
  brand: null,
  manufacturer: null,
  model: 'Browser preview',
  deviceName: null,
  osName: 'Browser',
  osVersion: null,
  isTablet: false,
  getInstallationTime: async () => null,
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
