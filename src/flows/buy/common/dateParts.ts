/** Day, month and year of a date as typed, "DD/MM/YYYY"; an empty date stays as it is. */
export function dateParts(date: string) {
  if (!date) return date;
  const [day, month, year] = date.split('/').map(Number);
  return { day, month, year };
}
