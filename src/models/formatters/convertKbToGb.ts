import { KILOBYTES_IN_GB } from '../../base/constants';

/** Gigabytes with one decimal; halves round up. */
export const convertKbToGb = (kilobytes: number) => (Math.round((kilobytes / KILOBYTES_IN_GB) * 10) / 10).toFixed(1);
