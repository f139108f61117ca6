import { DateTime } from 'luxon';
import type { Customer } from './Customer';
import { endPeriod } from './changes';
import type { World } from './World';

const day = /^\d{4}-\d\d-\d\d$/;
const moment = /^\d{4}-\d\d-\d\dT[\d:.]+(Z|[+-]\d\d:\d\d)?$/;
/** Dates of birth and other customers don't age. */
const untouched = ['dob', 'birthdate', 'friend'];

function earlier(text: string, days: number) {
  const date = DateTime.fromISO(text, { setZone: true }).minus({ days });
  return day.test(text) ? date.toISODate() : date.toISO({ includeOffset: Boolean(moment.exec(text)?.[1]) });
}

/** Puts all that the record dates further back. */
function age(record: Record<string, any>, days: number) {
  for (const [name, value] of Object.entries(record)) {
    if (untouched.includes(name)) continue;
    if (typeof value === 'string' && (day.test(value) || moment.test(value))) record[name] = earlier(value, days);
    else if (value && typeof value === 'object') age(value, days);
  }
}

/** Days go by for a customer, and with them the renewal when it is due. */
export function letPass(customer: Customer, days: number, world: World) {
  const isRunning = customer.service?.hasProducts && customer.nextRenewal;
  const left = isRunning ? DateTime.fromISO(customer.nextRenewal!).diffNow('days').days : Number.POSITIVE_INFINITY;
  const first = Math.min(days, Math.max(0, Math.ceil(left)));
  age(customer, first);
  if (left > days) return;
  endPeriod(customer, world.nextId(), world.switches);
  age(customer, days - first);
}
