/**
 * Drops a single full stop at the very end: "Wait..." gives "Wait..".
 */
export const removeTrailingFullstop = (text: string) => text.replace(/\.$/, '');
