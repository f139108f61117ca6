/** The operator's time zone. */
export const TIMEZONE = 'Australia/Sydney';

/** All amounts of data travel in kilobytes. */
export const KILOBYTES_IN_GB = 1048576;

/** What one donation gives. Several texts name the amount. */
export const DATA_TO_DONATE_IN_GB = 20;
export const DATA_TO_DONATE_IN_KB = DATA_TO_DONATE_IN_GB * KILOBYTES_IN_GB;
/** The least that must be in the data bank for a donation. */
export const MIN_DATA_TO_DONATE_IN_GB = 30;
