export type CrashReports = {
  /** All errors of the same title are listed as one. */
  recordError(error: Error, title: string): void;
};
