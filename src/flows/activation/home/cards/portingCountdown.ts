import { Service } from '../../../../models/SDKModels';

const MINUTE = 60_000;
const LIMIT = Service.PortingTimeoutMinutes;

const between = (least: number, value: number, most: number) => Math.min(most, Math.max(least, value));

/** What is left of the time that a switch may take, in percent and in words. Null when nobody knows its start. */
export function portingCountdown(start: number | null, now: number) {
  if (start === null) return null;
  const elapsed = between(0, (now - start) / MINUTE, LIMIT);
  const left = Math.floor(LIMIT + 1 - elapsed); // the last minute still counts as one
  const [hours, minutes] = [Math.floor(left / 60), left % 60];
  return { progress: (1 - elapsed / LIMIT) * 100, label: hours ? `${hours}h ${minutes}m` : `${minutes}m` };
}
