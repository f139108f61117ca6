/** For services whose libraries keep or freeze what they are given: all listeners of a key share one record. */
export const clone = <Value extends object>(record: Value): Value => JSON.parse(JSON.stringify(record));
