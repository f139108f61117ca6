/** A number in groups of three digits from the right, the first group up to four: "0412 345 678", "61 412 345 678". */
export function FormatMobile<Text extends string | null | undefined>(number: Text) {
  if (!number || !/^\d+$/.test(number)) return number;
  return String(number) // the back end may send a JSON number
    .replace(/\d(?=(\d{3})+$)/g, '$& ')
    .replace(/^(\d) /, '$1');
}
