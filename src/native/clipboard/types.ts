/**
 * Contract of the phone's and the browser's clipboard: the promise carries no value, only
 * completion or failure.
 */
export type Clipboard = { copyText(text: string): Promise<void> };
