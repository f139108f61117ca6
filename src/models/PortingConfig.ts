import type { DateTime } from 'luxon';
import { TIMEZONE } from '../base/constants';

/** The back end writes the second field without a capital. */
export type PortingHours = { day: number; startTime?: string; endtime?: string };

/** A switch that starts late in the day would not be finished in time. */
const CLOSES_BEFORE_END = 90;

/** The weekly hours in which numbers are brought over, in the operator's time zone. */
export class PortingConfig {
  private constructor(readonly weekPortingHours: PortingHours[]) {}

  static Construct(weekPortingHours: PortingHours[]) {
    return new PortingConfig(weekPortingHours);
  }

  static ConstructEmpty() {
    return new PortingConfig([]);
  }

  /** Monday is 1, Sunday 7. */
  static getDayOfWeek = ({ weekday }: DateTime) => weekday;

  /** Minutes since midnight; "24:00" is the end of the day. */
  static PortingHoursToMinutes(time: string) {
    const [hour, minute] = time.split(':').map((part) => Number.parseInt(part, 10));
    if (hour === 24 && minute === 0) return 24 * 60;
    if (hour < 0 || hour > 23 || minute < 0 || minute > 60) return 0;
    return hour * 60 + minute;
  }

  static DayPortingHoursToMinutes({ startTime, endtime }: PortingHours) {
    if (!startTime || !endtime) return { startMinutes: 0, endMinutes: 0 };
    return {
      startMinutes: PortingConfig.PortingHoursToMinutes(startTime),
      endMinutes: PortingConfig.PortingHoursToMinutes(endtime),
    };
  }

  isInPortingHours(time: DateTime) {
    const local = time.setZone(TIMEZONE);
    const today = this.weekPortingHours.find(({ day }) => day === PortingConfig.getDayOfWeek(local));
    if (!today) return false;
    const { startMinutes, endMinutes } = PortingConfig.DayPortingHoursToMinutes(today);
    const now = local.hour * 60 + local.minute;
    return startMinutes <= now && now <= endMinutes - CLOSES_BEFORE_END;
  }
}
