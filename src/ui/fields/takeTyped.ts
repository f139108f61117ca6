import { maskText } from '../../models/formatters/maskText';
import { fieldLength } from './fieldRules';
import { plainDigits, plainText } from './plainText';

export type FieldForm = {
  /** Input mask in the notation of `maskText`. */
  mask?: string | null;
  /** For a mask that depends on the content, such as a card's: the mask of what was just typed or pasted. */
  maskFor?: (typed: string) => string | null;
  /** Brings what was typed, pasted or filled in into the usual form, before the mask sees it. */
  clean?: (typed: string) => string;
  isUppercase?: boolean;
  isLowercase?: boolean;
};

export type FieldContent = {
  /** What the field holds: that is checked, stored and sent. */
  text: string;
  /** What it shows meanwhile. */
  shown: string;
  /** Whether the last edit was before the end. */
  isInside: boolean;
  /** What was dropped last for lack of room: a digit, or the separator after it, too. */
  refused?: 'digit' | 'separator';
};

export const contentOf = (text: string): FieldContent => ({ text, shown: text, isInside: false });

const lettersAndDigits = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '');

/** Lengths of the common prefix (`before`) and suffix (`behind`). */
function keptOf(shown: string, entered: string) {
  const shorter = Math.min(shown.length, entered.length);
  let before = 0;
  while (before < shorter && shown[before] === entered[before]) before += 1;
  let behind = 0;
  while (behind < shorter && shown.at(-1 - behind) === entered.at(-1 - behind)) behind += 1;
  return { before, behind, shorter };
}

/** The diff of an edit: what it removed, and what it inserted. */
function changeOf({ shown, isInside }: FieldContent, entered: string) {
  const kept = keptOf(shown, entered);
  // A "1" beside another may have been typed on either side: at the end if the last edit was there.
  const isLast = kept.before === shown.length && !isInside;
  const before = isLast ? kept.before : Math.min(kept.before, kept.shorter - kept.behind);
  const behind = Math.min(kept.behind, kept.shorter - before);
  return {
    removed: shown.slice(before, shown.length - behind),
    added: entered.slice(before, entered.length - behind),
    isInside: behind > 0,
  };
}

/**
 * A separator ends a number of a date, which may lack its 0. Where two digits make a year, all four may be written. And
 * calendars write the year first.
 */
function completeDate(mask: string, typed: string) {
  const date = typed
    .replace(/[ .,/-]+/g, '/')
    .replace(/^\//, '')
    .replace(/^(\d{4})\/(\d\d?)\/(\d\d?)\b/, '$3/$2/$1')
    .replace(/\b([1-9])\//g, '0$1/');
  return mask.endsWith('/%Y%Y') ? date.replace(/^((\d\d\/?)+)20(\d\d?)$/, '$1$3') : date;
}

/** Formats a text for the field. `isLost`: some letters or digits didn't fit the mask. */
function formText({ mask: fixedMask, maskFor, clean, ...form }: FieldForm, entered: string, isGoingOn: boolean) {
  const plain = fixedMask || maskFor ? plainText(entered).replace(/\s+/g, ' ').trimStart() : entered;
  const cleaned = clean?.(plain) ?? plain;
  const mask = maskFor ? maskFor(cleaned) : fixedMask;
  const typed = mask?.includes('/') ? completeDate(mask, cleaned) : cleaned;
  // Only typing at the end adds separators and refuses impossible days and months. A pasted or corrected date may be
  // invalid for a while: its check says so.
  const masked = mask && (isGoingOn ? maskText(mask, typed) : maskText(mask.replace(/%[DM]/g, '%d'), typed, true));
  const text = masked ?? typed;
  const isLost = lettersAndDigits(text).length < lettersAndDigits(typed).length;
  const isFull = text.length >= fieldLength(mask ?? '');
  return { text: form.isUppercase ? text.toUpperCase() : form.isLowercase ? text.toLowerCase() : text, isLost, isFull };
}

/**
 * The whole number that was pasted into another one. Both may share digits where they meet, so several parts can be it:
 * likely the shortest that fits the mask, is formatted like the field, and begins like the old number.
 */
function pastedNumber(form: FieldForm, shown: string, entered: string) {
  const { before, behind } = keptOf(shown, entered);
  let best = { text: '', likeness: 0 };
  const most = Math.min(before + behind, shown.length);
  const least = 2 * most - entered.length + 2; // a few keys typed ahead of a busy app are no number
  for (let kept = most; kept >= least; kept -= 1) {
    for (let start = Math.max(0, kept - behind); start <= Math.min(before, kept); start += 1) {
      const part = entered.slice(start, start + entered.length - kept);
      const { text, isLost } = formText(form, part, false);
      const isWritten = part === text && part !== lettersAndDigits(part);
      const isAtEnd = start === shown.length; // where a tap puts the cursor
      const likeness = isLost ? 1 : 2 + keptOf(shown, text).before + (isWritten ? 100 : 0) + (isAtEnd ? 1.5 : 0);
      if (likeness > best.likeness && text.trimEnd().length >= shown.length) best = { text: text.trimEnd(), likeness };
    }
  }
  return best.text;
}

/**
 * A field *holds* the formatted text at all times. It *shows* the raw input during a correction, or while only separators
 * and case differ: changing the text moves the phone's cursor, and composing keyboards would insert it twice.
 */
export function takeTyped(form: FieldForm, content: FieldContent, written: string): FieldContent {
  const isMasked = Boolean(form.mask || form.maskFor);
  const entered = isMasked ? plainDigits(written) : written;
  const { removed, added, isInside } = changeOf(content, entered);
  const isGoingOn = added.length === 1 && !isInside;
  const isCorrected = added.length < 2 && !isGoingOn;
  // After a refused digit, ignore separators: else "02/13/" became January, "32/05" the 30th.
  const isBehindGap = content.refused === 'separator' || (content.refused && !lettersAndDigits(added));
  if (isBehindGap && added.length === 1 && !removed && form.mask?.includes('/')) {
    return { ...content, refused: 'separator' };
  }
  const { text, isLost, isFull } = formText(form, entered, isGoingOn);
  // No mask while the first characters change: a passport lacks its letter, a card looks like a shorter brand.
  if (isLost && isCorrected && (!added || form.maskFor)) return { text: entered, shown: entered, isInside };
  if (isLost && (isFull || added.length === 1)) {
    // A full field ignores further keys, but a pasted whole number replaces its content.
    const whole = added.length > 1 && pastedNumber(form, content.shown, entered);
    if (whole) return contentOf(whole);
    if (!removed) return { ...content, refused: 'digit' };
  }
  const plain = plainText(entered);
  const isSame = plain === text || (isGoingOn && plain.toLowerCase() === text.toLowerCase());
  const shown = isSame || (isCorrected && !isLost) ? entered : text;
  return {
    text: isMasked ? text.trimEnd() : text, // nobody sees a blank at the end
    shown,
    isInside,
    refused: isLost && added.length === 1 ? 'digit' : undefined,
  };
}
