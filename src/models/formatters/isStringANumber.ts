/** Tells "40" from "Unlimited". */
export const isStringANumber = (text?: string | number | null) => /^-?\d+(\.\d+)?$/.test(String(text ?? ''));
