export type CrashReports = { recordError(error: Error): void };
