/** How far the phone's clock is behind the back end's. People set theirs by hand, and travellers by hours. */
let lag = 0;

/** Learns the back end's time from the "Date" of a fresh reply. Browsers may keep that to themselves. */
export function setBackEndTime(date = '') {
  const time = Date.parse(date);
  if (time) lag = time - Date.now();
}

/** The present moment by the clock of the back end, for comparisons with moments that it has named. */
export const backEndNow = () => Date.now() + lag;
