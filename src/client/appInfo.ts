import { AppConfig, isTestBuild } from '../base/AppConfig';
import * as device from '../native/device';

/** What the app shows as its version. */
export const version = () =>
  `App version ${device.appVersion}.${device.buildNumber}${isTestBuild ? ' - Test Build' : ''}`;

export const appVersion = version();
export const { appName } = device;
export const httpVersionHeader = `${appName}/${appVersion}`;

/** Browsers refuse to send a name of our choice. */
export const userAgent = device.osName === 'Browser' ? {} : { 'User-Agent': httpVersionHeader };

/** What the version check is told about this build. */
export const appInfo = {
  appId: device.appId,
  appName,
  appVersion: device.appVersion,
  buildNumber: device.buildNumber,
  /** The service knows no other. */
  os: 'android',
  environment: AppConfig.ENVIRONMENT,
};
export type AppInfo = typeof appInfo;
