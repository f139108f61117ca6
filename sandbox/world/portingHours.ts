import { DateTime } from 'luxon';
import { PortingConfig } from '../../src/models/PortingConfig';
import type { Switches } from './World';

const byClock = (day: number) =>
  day > 5 ? { startTime: '10:00', endtime: '18:00' } : { startTime: '08:00', endtime: '20:00' };
const hours = {
  'by the clock': byClock,
  /** Open until 22:30: the app starts no switch in the last 90 minutes. */
  open: () => ({ startTime: '0:00', endtime: '24:00' }),
  closed: () => ({ startTime: '0:00', endtime: '0:00' }),
};

/** The hours in which numbers are brought over, for each day of the week. */
export const portingHours = ({ portingHours: choice }: Switches) =>
  [1, 2, 3, 4, 5, 6, 7].map((day) => ({ day, ...hours[choice](day) }));

/** Whether a switch that is confirmed now begins at once. */
export const isPortingTime = (switches: Switches) =>
  switches.portingHours === 'open' || PortingConfig.Construct(portingHours(switches)).isInPortingHours(DateTime.now());
