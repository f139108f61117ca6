/** A date as the customer types it, "DD/MM/YYYY", as the back end expects it: "YYYY-MM-DD". */
export function coerceSlashDelimitedDate(date: string) {
  return date.split('/').reverse().join('-');
}
