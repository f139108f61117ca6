/** A count with a comma before each group of three digits: "1,234". Words around the digits stay. */
export const treeCount = (count: number | string | null) =>
  count ? String(count).replace(/\d+/g, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, ',')) : '';
