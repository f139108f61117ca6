import type { AppInfo } from '../appInfo';
import { attempt, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export type VersionVerdict = {
  /** There is a newer version to offer. */
  updateRequired: boolean;
  /** The customer can't go on without it. */
  forceUpgrade?: boolean;
  title?: string;
  subtitle?: string;
};

/** A verdict that takes longer comes too late to be shown. */
const TIMEOUT = 1000;

/** Needs a client without a token: every build asks production, which must not get another environment's. */
export const createHALMVersionAdapter = (http: HttpClient) => ({
  checkVersion: (info: AppInfo): Outcome<VersionVerdict> =>
    attempt(() => http.post('version/check', info, { timeout: TIMEOUT }).then(payload)),
});
