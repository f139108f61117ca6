import type { ReactNode } from 'react';

/** What the owner of a text field says about its content, and the texts to show. */
export type FieldVerdict = {
  /** Only true lets the content be submitted; only false counts as wrong. */
  isValid?: boolean | null;
  /** Keeps the error in view. */
  hasFailedValidation?: boolean;
  /** Goes before every other message: a failure of the back end, or a notice of the page. */
  forcedMessage?: string | null;
  /** For a field that was submitted empty. */
  emptyMessage?: string | null;
  validMessage?: string | null;
  invalidMessage?: string | null;
  /** Stands there while nothing else applies. */
  infoMessage?: ReactNode;
};

/** How many characters a masked field takes: one for each slot of the mask, and its separators. */
export const fieldLength = (mask: string) => mask.replaceAll('%', '').length;

/** Whether the error shows from now on. A masked field shows it as soon as it is full. */
export function showsError(
  shows: boolean,
  text: string,
  isValid: FieldVerdict['isValid'],
  mask: string | null | undefined,
) {
  if (mask && text && text.length === fieldLength(mask) && isValid === false) return true;
  if (!text || isValid === true) return false;
  return shows;
}

export type FieldMessage = { text: ReactNode; isError: boolean; part?: 'valid-text' | 'error-text' | 'info-text' };

/** The one message under the field: the first that applies. */
export function fieldMessage(text: string, errorShows: boolean, field: FieldVerdict): FieldMessage {
  const { isValid, hasFailedValidation, forcedMessage, emptyMessage, validMessage, invalidMessage, infoMessage } =
    field;
  if (forcedMessage) return { text: forcedMessage, isError: isValid !== true || hasFailedValidation === true };
  if (isValid === false && !text && emptyMessage && errorShows) return { text: emptyMessage, isError: true };
  if (isValid === true && validMessage) return { text: validMessage, isError: false, part: 'valid-text' };
  if (errorShows && invalidMessage) return { text: invalidMessage, isError: true, part: 'error-text' };
  return { text: infoMessage, isError: false, part: 'info-text' };
}
