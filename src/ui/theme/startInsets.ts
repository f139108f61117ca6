/** What the phone's bars cover when the app is first drawn. */
export const startInsets = { top: 0, bottom: 0 };
