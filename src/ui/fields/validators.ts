/**
 * Turns a pattern into a yes-or-no check of a text; the patterns have no "g" flag, so calls keep
 * no position between them.
 */
const test = (pattern: RegExp) => (text: string) => pattern.test(text);

export const isValidMobile = test(/04\d{2}\s?\d{3}\s?\d{3}/);
/** "00" begins a foreign number. */
export const isValidPhone = test(/^0[1-9]\d{2}\s?\d{3}\s?\d{3}$/);
export const isValidEmail = test(/^[\w.+-]+@[a-z\d-]+\.[a-z\d.-]+$/i);
export const isValidAccountId = test(/^[a-z\d]+$/i);
