import type { AppInfo } from '../appInfo';
import type { Outcome } from '../Outcome';

export type VersionVerdict = {
  /** There is a newer version to offer. */
  updateRequired: boolean;
  /** The customer can't go on without it. */
  forceUpgrade?: boolean;
  title?: string;
  subtitle?: string;
};

export type VersionOperations = {
  checkVersion(info: AppInfo): Outcome<VersionVerdict>;
};
